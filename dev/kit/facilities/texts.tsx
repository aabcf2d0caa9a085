import { HtmlView } from '@/app/platform/html'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVText } from '@/ui/KVText'
import type { FrameProps } from '../frames'

const html = `<h3>蔚研班 &amp; you</h3>
<p>The first lesson is <b>free</b>. <a href="https://www.kelvora.example">Read more</a> or <a href="mailto:help@kelvora.example">write to us</a>.</p>
<img src="/pictures/slides/2.jpg" width="1200" height="900">
<script>document.body.textContent = 'A script ran'</script>
<p onclick="this.remove()">The last line.</p>`

export const RichText = ({ close }: FrameProps) => (
  <ScreenFrame title="Rich text" back={close} scroll>
    <KVText>Above</KVText>
    <HtmlView html={html} fitted />
    <KVText>Below</KVText>
  </ScreenFrame>
)
