import { Image, StyleSheet, View } from 'react-native'
import { IC_CLOSE_SWITCH } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { HtmlView } from '@/app/platform/html'
import { Sheet } from '@/app/platform/Sheet'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import type { Terms } from './useTerms'

type Props = { terms: Terms; visible: boolean; onClose: () => void }

/** Covers the screen with a text to read. */
export function TermsSheet({ terms, visible, onClose }: Props) {
  const t = useStrings()
  return (
    <Sheet whole visible={visible} onClose={onClose}>
      <View style={styles.title}>
        <KVText testID="termsTitle" size="medium" style={styles.titleText}>
          {terms.title}
        </KVText>
      </View>
      <HtmlView html={terms.content} style={styles.text} />
      <KVTouchable testID="btnCloseTerms" accessibilityLabel={t.cancel} style={styles.close} onPress={onClose}>
        <Image source={IC_CLOSE_SWITCH} style={styles.cross} />
      </KVTouchable>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  title: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
  titleText: { textAlign: 'center' },
  text: { flex: 8, marginHorizontal: 20 },
  close: { alignSelf: 'center' },
  cross: { width: 95, height: 95 },
})
