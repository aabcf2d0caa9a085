import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { keyboard } from '@/app/platform/keyboard'
import type { PickedPicture } from '@/app/platform/picture'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { typeChat } from '@/state/slices/outbox'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVImagePicker } from '@/ui/KVImagePicker'
import { KVTextInput } from '@/ui/KVTextInput'
import { testIdProps } from '@/ui/testIdProps'

type Props = { room: string; onText: (text: string) => void; onPicture: (picture: PickedPicture) => void }

/** Where a message is written; it grows with its text. */
export function Composer({ room, onText, onPicture }: Props) {
  const t = useStrings()
  const role = useRole()
  const dispatch = useDispatch()
  const text = useSelector(({ typedChats }: RootState) => typedChats[role.name][room] ?? '')
  const setText = (typed: string) => dispatch(typeChat({ role: role.name, room, text: typed }))
  const send = () => {
    if (!text) return
    setText('')
    onText(text)
  }
  return (
    <View style={styles.bar}>
      <KVImagePicker
        {...testIdProps('btnPicture')}
        accessibilityLabel={t.select_a_photo}
        hitSlop={10}
        style={styles.picture}
        onImageResult={onPicture}
      >
        <Icon name="picture" size={30} color={COLORS.GREY_DANK} />
      </KVImagePicker>
      <KVTextInput
        accessibilityLabel={t.message}
        {...testIdProps('txtMessage')}
        multiline
        value={text}
        onChangeText={setText}
        style={styles.input}
      />
      <KVButton
        {...testIdProps('btnSend')}
        {...keyboard.staysOpen}
        text={t.send}
        height={40}
        customColorButton={role.button}
        styleText={styles.send}
        onPress={send}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, padding: 10, backgroundColor: COLORS.GREY },
  picture: { height: 40, justifyContent: 'center' },
  input: {
    flex: 1,
    minHeight: 40,
    maxHeight: 120,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 4,
    fontSize: 16,
    lineHeight: 20,
    backgroundColor: COLORS.WHITE,
  },
  send: { fontSize: 16, fontWeight: 'bold', color: COLORS.WHITE },
})
