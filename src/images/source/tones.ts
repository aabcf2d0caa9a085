import { COLORS } from '@/app/constants/colors'

/** Light, middle and dark shade of the colours that large shapes are drawn in. */
export type Tone = readonly [light: string, middle: string, dark: string]

export const TONES = {
  student: ['#F0853F', COLORS.ORANGE, '#B94A18'],
  teacher: ['#56C2AE', COLORS.BLUE, COLORS.BLUE_DARK],
  green: ['#B4D389', COLORS.GREEN, '#7DA24E'],
  yellow: ['#FFD54A', COLORS.YELLOW, COLORS.YELLOW_SEARCH],
  red: ['#E08468', COLORS.RED_DARK, '#A5452C'],
  grey: ['#97989D', '#77787D', COLORS.GREY_COLOR_PROFILE],
} satisfies Record<string, Tone>

export type ToneName = keyof typeof TONES
