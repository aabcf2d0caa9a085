import { ScrollView, StyleSheet, View } from 'react-native'
import type { IntroductionSlide } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { HtmlView } from '@/app/platform/html'
import { Video } from '@/app/platform/video'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { videoId } from './videoId'

/** One reason to teach here, under a video or a picture. */
export function IntroSlide({ slide, hasVideo }: { slide: IntroductionSlide; hasVideo: boolean }) {
  const { title, content, link, image } = slide
  const aspectRatio = parseInt(String(image?.width), 10) / parseInt(String(image?.height), 10) || 2
  return (
    <View style={styles.page}>
      {hasVideo && (
        <View style={styles.video}>
          <Video id={videoId(link)} />
        </View>
      )}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.slide}>
        {!hasVideo && image?.path && (
          <KVImage source={serverPicture(image.path)} style={[styles.picture, { aspectRatio }]} />
        )}
        <KVText size="xx-large" numberOfLines={5} style={styles.title}>
          {title}
        </KVText>
        <HtmlView fitted html={`<center>${content}</center>`} style={styles.text} />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  video: { height: 230 },
  slide: { alignItems: 'center', gap: 15, paddingTop: 10, paddingBottom: 20 },
  picture: { width: '90%', maxHeight: 300 },
  title: { paddingHorizontal: 20, textAlign: 'center', fontWeight: '800', color: COLORS.YELLOW_DARK },
  text: { alignSelf: 'stretch', marginHorizontal: 20 },
})
