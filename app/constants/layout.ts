import { device } from '@/app/platform/device'

/** Measured once: a later rotation doesn't change them. */
export const WINDOW_WIDTH = Math.floor(device.window.width)
export const WINDOW_HEIGHT = Math.floor(device.window.height)
export const SIDEINTERVAL = 10
export const HEIGHT_BASIC = 0.05 * WINDOW_HEIGHT
export const APP_BAR_HEIGHT = device.isIos ? 44 : 20
export const STATUSBAR_HEIGHT = device.isIos ? 20 : device.statusBarHeight
export const currentVersion = device.appVersion

/** How far a header's shadow reaches over what lies below it. */
export const HEADER_SHADOW = 12

/** Lifts the end of a tab's content clear of the home icon, which rises above the tab bar. */
export const ABOVE_HOME_ICON = 50

/** List rows are keyed by their position followed by this text. */
export const RANDOM_KEY = Math.random().toString(36).slice(2)

const landscape = WINDOW_WIDTH > WINDOW_HEIGHT
const longerSide = landscape ? WINDOW_WIDTH : WINDOW_HEIGHT
const bars = landscape ? 0 : device.isIos ? 78 : device.statusBarHeight
const usableHeight = device.hasNotch || !device.isIos ? longerSide - bars : longerSide

/** Per cent of the usable screen height, in layout units. Fonts, margins and control heights are given so. */
export const normalize = (size: number) => Math.round((size * usableHeight) / 100)
