import type { District, Region } from './types'

/** English name, Chinese name, latitude, longitude. */
type Place = [eng: string, zho: string, latitude: number, longitude: number]

const region = (id: string, wholeId: string, [eng, zho]: [string, string], places: Place[]): Region => {
  const middle = places[0]
  const rows: Place[] = [[`All ${eng}`, `全${zho}`, middle[2], middle[3]], ...places]
  return {
    id,
    name: { eng, zho },
    districts: rows.map(([name, chinese, latitude, longitude], position): District => ({
      id: position ? `${id}${String(position).padStart(2, '0')}` : wholeId,
      name: { eng: name, zho: chinese },
      position: { latitude, longitude },
    })),
  }
}

export const regions = [
  region(
    '1',
    '149',
    ['Hong Kong Island', '香港島'],
    [
      ['Central and Western', '中西區', 22.2819, 114.1581],
      ['Wan Chai', '灣仔', 22.2783, 114.1747],
      ['Eastern', '東區', 22.2841, 114.2241],
      ['Southern', '南區', 22.2473, 114.1588],
    ],
  ),
  region(
    '2',
    '150',
    ['Kowloon', '九龍'],
    [
      ['Yau Tsim Mong', '油尖旺', 22.3116, 114.1707],
      ['Sham Shui Po', '深水埗', 22.3303, 114.1622],
      ['Kowloon City', '九龍城', 22.3282, 114.1916],
      ['Wong Tai Sin', '黃大仙', 22.342, 114.1953],
      ['Kwun Tong', '觀塘', 22.3133, 114.2258],
    ],
  ),
  region(
    '3',
    '151',
    ['New Territories', '新界'],
    [
      ['Sha Tin', '沙田', 22.3771, 114.1974],
      ['Tai Po', '大埔', 22.4507, 114.1642],
      ['North', '北區', 22.4947, 114.1381],
      ['Yuen Long', '元朗', 22.4445, 114.0222],
      ['Tuen Mun', '屯門', 22.3908, 113.9725],
      ['Tsuen Wan', '荃灣', 22.371, 114.114],
      ['Kwai Tsing', '葵青', 22.3549, 114.1261],
      ['Sai Kung', '西貢', 22.3814, 114.2705],
    ],
  ),
  region(
    '4',
    '152',
    ['Outlying Islands', '離島'],
    [
      ['Tung Chung', '東涌', 22.2893, 113.9413],
      ['Discovery Bay', '愉景灣', 22.2952, 114.0155],
      ['Cheung Chau', '長洲', 22.2081, 114.0286],
      ['Lamma Island', '南丫島', 22.2267, 114.1127],
    ],
  ),
]
