import type { LanguageCode } from '@/app/constants/codes'
import { categories } from '../market/catalogue'
import type { Text } from '../market/types'
import { text } from '../market/values'
import { people } from './people'
import * as arts from './scenes/arts'
import * as life from './scenes/life'
import * as school from './scenes/school'
import * as things from './scenes/things'
import { blend, box, picture, shape, stroke, tag, words } from './svg'

type Scene = () => string
const scenes: Record<string, Record<string, Scene>> = {
  courses: {
    1: school.maths,
    2: school.writing,
    3: arts.piano,
    4: life.cantonese,
    5: life.coding,
    6: life.pool1,
    7: arts.harbour,
    8: life.pool2,
    9: arts.violin,
    10: school.phonics,
    11: school.puzzle,
    12: arts.calligraphy,
    13: school.physics,
    14: life.yoga,
    15: life.baking,
    16: school.calculus,
    17: things.classroom,
    18: things.photography,
    19: things.dance,
  },
  gifts: { 1: things.voucher, 2: things.milkTea, 3: things.sketchbook, 4: things.toteBag, 5: things.afternoonTea },
  slides: { 1: things.classroom, 2: things.nearby, 3: things.income, home: things.classroom },
  chat: { notes: school.maths },
}
const categoryScenes: Record<string, [scene: Scene, middle: number]> = {
  1: [school.maths, 760],
  2: [school.puzzle, 800],
  3: [arts.piano, 800],
  4: [life.cantonese, 560],
  5: [life.pool1, 800],
  6: [life.coding, 900],
  7: [life.yoga, 800],
  8: [arts.harbour, 700],
  9: [life.baking, 620],
  10: [school.phonics, 800],
  11: [things.dance, 800],
  12: [things.photography, 780],
}

/** A square of the scene that sinks into the category's colour, where its name stands. */
function categoryTile(id: string) {
  const [scene, middle] = categoryScenes[id]
  const colour = categories.find(category => category.id === id)?.colour ?? '#000'
  const left = middle - 450
  return picture(
    `${left} 0 900 900`,
    tag(
      'linearGradient',
      { id: 'sink', x2: 0, y2: 1 },
      [0, 0.95]
        .map((opacity, at) => tag('stop', { offset: 0.42 + at * 0.34, 'stop-color': colour, 'stop-opacity': opacity }))
        .join(''),
    ),
    scene() + box(left, 0, 900, 900, 'url(#sink)'),
  )
}

const banners: Record<string, { scene: Scene; colour: string; title: Text; line: Text }> = {
  1: {
    scene: school.maths,
    colour: '#7a3d1c',
    title: text('Aim for 5**', '目標5**'),
    line: text('DSE Maths exam sprint', 'DSE數學奪星衝刺班'),
  },
  2: {
    scene: life.yoga,
    colour: '#3d4f7c',
    title: text('Rise with the sun', '迎着晨光伸展'),
    line: text('Yoga by the sea', '海旁晨曦瑜伽'),
  },
  3: {
    scene: life.coding,
    colour: '#2f2b66',
    title: text('My first game', '我的第一個遊戲'),
    line: text('Coding for ages 6 to 11', '6至11歲兒童編程'),
  },
  4: {
    scene: arts.harbour,
    colour: '#3a3f78',
    title: text('Paint the harbour', '畫出維港黃昏'),
    line: text('Watercolour workshop', '水彩工作坊'),
  },
}
function banner(id: string, language: LanguageCode) {
  const { scene, colour, title, line } = banners[id]
  return picture(
    '0 0 1600 900',
    tag('g', { transform: 'translate(430 0)' }, scene()),
    tag(
      'linearGradient',
      { id: 'veil' },
      [1, 0]
        .map((opacity, at) => tag('stop', { offset: 0.38 + at * 0.36, 'stop-color': colour, 'stop-opacity': opacity }))
        .join(''),
    ),
    box(0, 0, 1600, 900, 'url(#veil)'),
    words(90, 390, language === 'eng' ? 92 : 108, '#fff', title[language], { weight: 800 }),
    words(94, 490, 58, '#ffffffdd', line[language]),
    box(94, 560, 130, 12, '#edbc32', 6),
  )
}

const logos: Record<string, Scene> = {
  bank: () =>
    box(0, 0, 480, 300, '#35545c') +
    shape('M240 56 L350 116 H130Z', '#fff') +
    [150, 206, 262, 318].map(x => box(x - 6, 130, 24, 76, '#fff')).join('') +
    box(130, 218, 220, 22, '#fff'),
  payme: () => box(0, 0, 480, 300, '#d9303e') + words(240, 178, 96, '#fff', 'PayMe', { anchor: 'middle', weight: 800 }),
  paypal: () =>
    box(0, 0, 480, 300, '#f5f7fa') + words(240, 178, 92, '#1f3f8f', 'PayPal', { anchor: 'middle', weight: 800 }),
  card: () =>
    blend('card', ['#5a4fa3', '#2f7f93'], 30) +
    box(0, 0, 480, 300, 'url(#card)') +
    box(0, 60, 480, 54, '#1d2440') +
    box(44, 160, 74, 54, '#edbc32', 10) +
    stroke('M44 248 H250 M370 248 H436', '#ffffffcc', 14),
}

type Drawing = { path: string; width: number; svg: string }
const drawing = (path: string, width: number, svg: string): Drawing => ({ path, width, svg })

/** Every picture by its path on the server, in the width in which phones get it. */
export const pictures: Drawing[] = [
  ...Object.entries(scenes).flatMap(([area, rows]) =>
    Object.entries(rows).map(([id, scene]) => drawing(`${area}/${id}`, 640, picture('200 0 1200 900', scene()))),
  ),
  ...Object.entries(scenes.courses).map(([id, scene]) =>
    drawing(`courses/${id}-wide`, 800, picture('0 0 1600 900', scene())),
  ),
  ...Object.keys(categoryScenes).map(id => drawing(`categories/${id}`, 320, categoryTile(id))),
  ...Object.keys(banners).flatMap(id =>
    (['zho', 'eng'] as const).map(language => drawing(`banners/${id}-${language}`, 960, banner(id, language))),
  ),
  ...people().map(([id, portrait]) => drawing(`people/${id}`, 240, portrait)),
  ...Object.entries(logos).map(([name, logo]) => drawing(`payments/${name}`, 320, picture('0 0 480 300', logo()))),
]
