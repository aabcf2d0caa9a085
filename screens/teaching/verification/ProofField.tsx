import { View } from 'react-native'
import { useStrings } from '@/app/i18n'
import type { PickedPicture } from '@/app/platform/picture'
import { FormField } from '@/screens/shared/form/FormField'
import type { Form } from '@/state/form'
import { FieldError } from '@/ui/FieldError'
import { KVMultiImagePicker } from '@/ui/KVMultiImagePicker'

/** A tutor's identity card, or a company's registration. */
export function ProofField({ form }: { form: Form<{ picture: PickedPicture[] }> }) {
  const t = useStrings()
  return (
    <FormField form={form} name="picture">
      {({ input, meta }) => (
        <View>
          <KVMultiImagePicker
            addMarginRight
            keepPhotos={false}
            maxImage={2}
            text={t.chooseAFile}
            onImageResult={input.onChange}
          />
          <FieldError meta={meta} />
        </View>
      )}
    </FormField>
  )
}
