import { useState } from 'react'
import { card } from '@/app/platform/card'
import { google } from '@/app/platform/google'
import { links } from '@/app/platform/links'
import { pickPicture } from '@/app/platform/picture'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import type { FrameProps } from '../frames'

const apps: Record<string, () => Promise<unknown>> = {
  'Card form': () => card.open('pk_test'),
  'Wallet app': async () => (await links.canOpen('payme://pay')) && links.open('payme://pay'),
  'Google sign-in': () => google.signIn().then(google.tokens),
  Camera: () => pickPicture('camera'),
  'Picture library': () => pickPicture('library'),
}

export function OtherApps({ close }: FrameProps) {
  const [answer, setAnswer] = useState('')
  const show = (value: unknown) => setAnswer(value instanceof Error ? value.message : (JSON.stringify(value) ?? 'Done'))
  return (
    <ScreenFrame title="Other apps" back={close} style={{ gap: 10, padding: 10 }}>
      {Object.entries(apps).map(([name, open]) => (
        <KVButton key={name} text={name} onPress={() => open().then(show, show)} />
      ))}
      <KVText numberOfLines={5}>{answer}</KVText>
    </ScreenFrame>
  )
}
