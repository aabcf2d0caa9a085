import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { PaymentPageProps } from './types'

/** A browser keeps its cookies, and lets the app read only pages of the server that the app comes from. */
export function PaymentPage({ address, onStep, onResult, onError }: PaymentPageProps) {
  const [isLoading, setLoading] = useState(true)
  const fail = useEffectEvent(onError)
  useEffect(() => {
    // A frame doesn't tell that its page is missing.
    fetch(address, { method: 'HEAD', mode: 'no-cors' }).catch(() => fail())
  }, [address])
  return (
    <View style={styles.page}>
      <iframe
        title="Checkout"
        src={address}
        style={{ flex: 1, border: 0 }}
        onLoad={({ currentTarget: { contentDocument, contentWindow } }) => {
          setLoading(false)
          // A page that broke off on its way can't be read either.
          if (!contentDocument) return
          onStep(false)
          contentWindow?.addEventListener('pagehide', () => onStep(true))
          const result = contentDocument.querySelector('pre')
          if (!result) return
          result.style.color = 'white'
          onResult(result.textContent)
        }}
      />
      {isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
