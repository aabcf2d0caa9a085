import { useState } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { TermsSheet } from './TermsSheet'
import type { Terms } from './useTerms'

/** Which of the texts a link opens, in the order in which the server sends them. */
const order = ['terms', 'privacy', 'cancellation']

type Props = { terms: Terms[]; sentence: string; style?: TextStyle; linkStyle?: TextStyle }

/** A sentence with links, such as "I accept the [Terms and Conditions](terms).", which open the texts to read. */
export function TermsText({ terms, sentence, style, linkStyle }: Props) {
  const [opened, setOpened] = useState(0)
  const [isReading, setReading] = useState(false)
  const parts = [...sentence.matchAll(/\[(.+?)\]\((\w+)\)|[^[]+/g)]
  return (
    <>
      <KVText numberOfLines={10} style={style}>
        {parts.map(([plain, link, name]) =>
          link ? (
            <KVText
              key={name}
              accessibilityRole="link"
              style={[styles.link, linkStyle]}
              onPress={() => {
                setOpened(order.indexOf(name))
                setReading(true)
              }}
            >
              {link}
            </KVText>
          ) : (
            plain
          ),
        )}
      </KVText>
      <TermsSheet terms={terms[opened]} visible={isReading} onClose={() => setReading(false)} />
    </>
  )
}

const styles = StyleSheet.create({ link: { color: COLORS.COLOR_TERMS_AND_CONDITIONS } })
