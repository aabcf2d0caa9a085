import { PictureSwiper } from '@/ui/PictureSwiper'
import { landscapes } from './samples'
import type { Section } from './section'

/** What pages of one record are made of. */
export const records: Section[] = [
  { title: 'Pictures that go round', Demo: () => <PictureSwiper pictures={landscapes} />, wide: true },
]
