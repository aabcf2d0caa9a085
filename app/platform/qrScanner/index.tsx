import { CameraView, Camera as Permissions } from 'expo-camera'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { scannerWith } from './scannerWith'
import type { CameraProps } from './types'

function Camera({ onCode, onRefused }: CameraProps) {
  const [allowed, setAllowed] = useState(false)
  const refuse = useEffectEvent(onRefused)
  useEffect(() => {
    Permissions.requestCameraPermissionsAsync().then(
      ({ granted }) => (granted ? setAllowed(true) : refuse()),
      () => refuse(),
    )
  }, [])
  if (!allowed) return null
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={onRefused}
    />
  )
}

export const QrScanner = scannerWith(Camera)
