import type { TermsKind } from '@/api/records'
import type { Banner, Slide, Text } from './types'
import { text } from './values'

export const banners: Banner[] = [
  { picture: 'pictures/banners/1', link: '', courseId: '1' },
  { picture: 'pictures/banners/2', link: '', courseId: '14' },
  { picture: 'pictures/banners/3', link: '', courseId: '5' },
  { picture: 'pictures/banners/4', link: '', courseId: '7' },
]

export const teacherSlides: Slide[] = [
  {
    title: text('Open your class in minutes', '幾分鐘開班'),
    text: text('Choose a course type, set your lessons and publish.', '選擇課程類型、設定堂數，即可發布。'),
    // The first slide plays a video; this is an openly licensed film.
    link: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
    picture: 'pictures/slides/1.jpg',
  },
  {
    title: text('Meet students nearby', '遇上附近的學生'),
    text: text('Learners find you by district, subject and time.', '學生按地區、科目和時間找到你。'),
    link: '',
    picture: 'pictures/slides/2.jpg',
  },
  {
    title: text('Get paid every month', '每月準時收款'),
    text: text('Fees are collected for you and listed in a statement.', '學費由我們代收，並附上月結單。'),
    link: '',
    picture: 'pictures/slides/3.jpg',
  },
]
export const teacherHomePictures = ['pictures/slides/home.jpg']

const paragraphs = (...lines: string[]) => lines.map(line => `<p>${line}</p>`).join('')
type Terms = { title: Text; content: Text }
const terms: Terms = {
  title: text('Terms of service', '服務條款'),
  content: text(
    paragraphs(
      'Kelvora brings students and tutors together. Tutors are responsible for their lessons; Kelvora collects the fees and passes them on.',
      'Fees are shown in Hong Kong dollars and include the service charge.',
      'Accounts are personal. Keep your password to yourself.',
    ),
    paragraphs(
      '蔚研班為學生及導師提供配對平台。課堂由導師負責，學費由蔚研班代收並轉交導師。',
      '所有收費以港元計算，並已包括服務費。',
      '帳戶只供本人使用，請妥善保管密碼。',
    ),
  ),
}
const privacy: Terms = {
  title: text('Privacy policy', '私隱政策'),
  content: text(
    paragraphs(
      'We use your details to run your classes and to tell you about them.',
      'Tutors see the name of a student who enrols, never the payment details.',
    ),
    paragraphs('我們只會使用你的資料處理課程及發送相關通知。', '導師只會看到報名學生的姓名，不會看到付款資料。'),
  ),
}
const cancellation: Terms = {
  title: text('Cancellation policy', '取消政策'),
  content: text(
    paragraphs(
      'Cancel before the first lesson begins for a full refund, the way you have paid.',
      'A class that its tutor cancels is refunded in full.',
    ),
    paragraphs('於首堂開始前取消，學費將按原付款方式全數退回。', '如課程由導師取消，學費將全數退回。'),
  ),
}
const teaching: Terms = {
  title: text('Terms for tutors', '導師條款'),
  content: text(
    paragraphs(
      'Publish only classes that you will hold yourself.',
      'Kelvora keeps 15% of the fees and pays out the rest each month.',
    ),
    paragraphs('請只發布由你親自任教的課程。', '蔚研班收取學費的15%作服務費，其餘每月發放。'),
  ),
}
export const termsFor: Record<TermsKind, Terms[]> = {
  1: [terms, privacy],
  2: [teaching, privacy],
  3: [terms, privacy, cancellation],
  4: [teaching, privacy],
  5: [terms, privacy],
}
