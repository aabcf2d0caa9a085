import { StyleSheet, View } from 'react-native'
import { IMAGE_16_9, IMAGE_4_3 } from '@/app/constants/codes'
import { autoCrop43, type PickedPicture } from '@/app/platform/picture'
import { FormField } from '@/screens/shared/form/FormField'
import { KVMultiImagePicker } from '@/ui/KVMultiImagePicker'
import type { CourseFormParts } from './CourseFields'

/** A tile for each kind of picture. The 4:3 one of the lists is cut from the wide one. */
export function CoursePictures({ form, lists }: Omit<CourseFormParts, 'listing'>) {
  const choose = (id: string, image?: PickedPicture) => {
    const replaced = id === IMAGE_16_9 ? [id, IMAGE_4_3] : [id]
    const others = form.current().listImages.filter(picture => !replaced.includes(picture.id))
    form.change({ listImages: image ? [...others, { id, image }] : others })
    if (!image || id !== IMAGE_16_9) return
    void autoCrop43(image.uri, image.width || 200, image.height || 100, cut => {
      const { listImages } = form.current()
      const isStillThere = listImages.some(picture => picture.image === image)
      if (isStillThere) form.change({ listImages: [{ id: IMAGE_4_3, image: cut }, ...listImages] })
    })
  }
  return (
    <FormField form={form} name="listImages">
      {({ input: { value: pictures }, meta }) => (
        <View style={styles.tiles}>
          {lists.pictureTypes.map(({ id, name, aspectRatioConfig }, position) => (
            <KVMultiImagePicker
              key={id}
              text={name}
              maxImage={1}
              initValue={pictures.find(picture => picture.id === id)?.image}
              isCustomCrop
              aspectRatioConfig={aspectRatioConfig}
              error={position === 0 ? meta.error : undefined}
              testID={`btnAddImage${position}`}
              onImageResult={([picture]) => choose(id, picture)}
            />
          ))}
        </View>
      )}
    </FormField>
  )
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } })
