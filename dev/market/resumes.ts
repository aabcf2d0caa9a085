import type { Resume, ResumeEntry, Text } from './types'
import { text } from './values'

/** Of experience the number of years. */
type Line = [year: string, eng: string, zho: string]
const entries = (lines: Line[]): ResumeEntry[] =>
  lines.map(([year, eng, zho]) => ({ year, description: text(eng, zho) }))

type Facts = {
  id: string
  teacherId: string
  name: string
  teacherName: string
  /** None of a company. */
  gender: Resume['gender']
  introduction: Text
  education: [line: Line, school: Text][]
  experience: Line[]
  awards?: Line[]
  certificates?: Line[]
}
const resume = ({ education, experience, awards = [], certificates = [], ...facts }: Facts): Resume => ({
  ...facts,
  picture: `pictures/people/${facts.teacherId}.jpg`,
  education: education.map(([line, school]) => ({ ...entries([line])[0], school })),
  experience: entries(experience),
  awards: entries(awards),
  certificates: entries(certificates),
})

export const createResumes = (): Resume[] => [
  resume({
    id: '1',
    teacherId: '101',
    name: 'DSE Mathematics',
    teacherName: 'Miss Karen',
    gender: '2',
    introduction: text(
      'I scored 5** in Mathematics and have coached more than 300 students through the DSE. My lessons turn past papers into patterns you can spot in the exam hall.',
      '本人DSE數學科考獲5**，十年來陪伴逾300位同學應考。課堂以歷屆試題歸納題型，讓你在試場一眼看出解題方向。',
    ),
    education: [
      [
        ['2013', 'BSc in Mathematics, First Class Honours', '數學理學士（一級榮譽）'],
        text('The University of Hong Kong', '香港大學'),
      ],
      [
        ['2015', 'Postgraduate Diploma in Education', '學位教師教育文憑'],
        text('The Chinese University of Hong Kong', '香港中文大學'),
      ],
    ],
    experience: [
      ['4', 'Mathematics teacher at a band 1 secondary school', 'Band 1中學數學科老師'],
      ['8', 'Full-time DSE tutor', '全職DSE導師'],
    ],
    awards: [['2019', 'Tutor of the Year, Kowloon district', '九龍區年度導師']],
    certificates: [['2015', 'Registered Teacher', '註冊教師']],
  }),
  resume({
    id: '2',
    teacherId: '101',
    name: 'English writing',
    teacherName: 'Karen Chan',
    gender: '2',
    introduction: text(
      'Paper 2 is about structure and voice. We plan, write and mend one piece together in every lesson.',
      '卷二講求結構和語氣。每堂我們一起構思、下筆和修改一篇文章。',
    ),
    education: [
      [['2013', 'Minor in English Studies', '副修英文研究'], text('The University of Hong Kong', '香港大學')],
    ],
    experience: [['8', 'DSE English writing tutor', 'DSE英文寫作導師']],
    certificates: [['2017', 'IELTS 8.5', 'IELTS 8.5分']],
  }),
  resume({
    id: '3',
    teacherId: '102',
    name: 'Academy tutors',
    teacherName: 'Harbour Arts Academy',
    gender: '',
    introduction: text(
      'A neighbourhood academy in Wan Chai since 2008. Twelve tutors teach music, painting, languages and cooking in small classes.',
      '2008年於灣仔開辦，十二位導師以小班教授音樂、繪畫、語言及烹飪。',
    ),
    education: [
      [['2006', 'Licentiate in piano performance', '鋼琴演奏文憑'], text('Royal Schools of Music', '皇家音樂學院')],
    ],
    experience: [['18', 'Running classes for all ages', '為不同年齡人士開班']],
    awards: [['2022', 'Community Arts Award', '社區藝術獎']],
    certificates: [['2009', 'Registered non-formal education centre', '註冊非正規教育中心']],
  }),
  resume({
    id: '4',
    teacherId: '103',
    name: 'Swimming coach',
    teacherName: 'Coach Marcus',
    gender: '1',
    introduction: text(
      'Former school team captain. I teach calm breathing first, then strokes that last for kilometres.',
      '前學界隊長。先教你放鬆呼吸，再練能游幾公里的泳式。',
    ),
    education: [
      [
        ['2010', 'BA in Sport and Recreation', '體育及康樂管理文學士'],
        text('Hong Kong Baptist University', '香港浸會大學'),
      ],
    ],
    experience: [['15', 'Swimming coach at public pools', '公眾泳池游泳教練']],
    certificates: [['2012', 'Level 2 swimming coach and pool lifeguard', '二級游泳教練及泳池救生員']],
  }),
  resume({
    id: '5',
    teacherId: '104',
    name: 'Coding for kids',
    teacherName: 'Priya Nair',
    gender: '2',
    introduction: text(
      'A software engineer who loves seeing the first game work. Children build something to take home in every class.',
      '軟件工程師，最愛看孩子完成第一個遊戲的笑容。每堂都有作品帶回家。',
    ),
    education: [[['2014', 'BEng in Computer Science', '計算機科學工學士'], text('HKUST', '香港科技大學')]],
    experience: [['10', 'Weekend coding school for ages 6 to 12', '6至12歲週末編程班']],
    awards: [['2021', 'Best STEM workshop', '最佳STEM工作坊']],
  }),
  resume({
    id: '6',
    teacherId: '105',
    name: 'Calligraphy',
    teacherName: 'Master Wong',
    gender: '1',
    introduction: text('Ink, patience and a good cup of tea.', '一硯墨、一顆耐心、一盞好茶。'),
    education: [[['1995', 'Diploma in Chinese painting', '中國書畫文憑'], text('Lingnan University', '嶺南大學')]],
    experience: [['28', 'Calligraphy teacher', '書法導師']],
    awards: [['2010', 'City calligraphy exhibition, gold', '全港書法展金獎']],
  }),
  resume({
    id: '7',
    teacherId: '106',
    name: 'Violin',
    teacherName: 'Emily Ho',
    gender: '2',
    introduction: text('Orchestra violinist. Exam pieces become music here.', '樂團小提琴手，讓考試曲目變成音樂。'),
    education: [[['2015', 'BMus in violin', '小提琴音樂學士'], text('Academy for Performing Arts', '香港演藝學院')]],
    experience: [['10', 'Violin tutor, grades 1 to 8', '一至八級小提琴導師']],
  }),
  resume({
    id: '8',
    teacherId: '202',
    name: 'Yoga and phonics',
    teacherName: 'Joyce Lam',
    gender: '2',
    introduction: text('Mornings on the mat, afternoons with picture books.', '早上瑜伽墊，下午故事書。'),
    education: [
      [
        ['2018', 'BEd in Early Childhood Education', '幼兒教育學士'],
        text('The Education University of Hong Kong', '香港教育大學'),
      ],
    ],
    experience: [['7', 'Yoga teacher and phonics tutor', '瑜伽及拼音導師']],
    certificates: [['2019', '200-hour yoga teacher', '200小時瑜伽導師']],
  }),
]
