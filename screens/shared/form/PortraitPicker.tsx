import { StyleSheet, View } from 'react-native'
import type { PickedPicture } from '@/app/platform/picture'
import type { Form } from '@/state/form'
import { useRole } from '@/state/roles'
import { KVImagePicker } from '@/ui/KVImagePicker'
import { KVText } from '@/ui/KVText'
import { Portrait } from '../Portrait'
import { FormField } from './FormField'

type Props = {
  /** Holds the new picture, if there is one, in the list that is uploaded. */
  form: Form<{ picture: PickedPicture[] }>
  /** Of the picture that the server has. */
  path?: string
  caption: string
}

/** A member's round picture in a form. A press takes or chooses another one, and cuts it to a square. */
export function PortraitPicker({ form, path, caption }: Props) {
  const { accent } = useRole()
  return (
    <FormField form={form} name="picture">
      {({ input }) => (
        <KVImagePicker
          isCustomCrop
          aspectRatioConfig="1_1"
          onImageResult={picked => input.onChange([picked])}
          style={styles.place}
        >
          <View style={styles.picker}>
            <View style={[styles.ring, { borderColor: accent }]}>
              <Portrait path={input.value[0]?.uri ?? path} size={120} />
            </View>
            <KVText style={{ color: accent }}>{caption}</KVText>
          </View>
        </KVImagePicker>
      )}
    </FormField>
  )
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center' },
  picker: { alignItems: 'center', gap: 8 },
  ring: { borderWidth: 2, borderRadius: 999 },
})
