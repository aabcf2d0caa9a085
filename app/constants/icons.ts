/**
 * The icons of `ui/Icon`. Each picture is drawn from the outline that its file is named after, one of those in
 * `node_modules/@phosphor-icons/core/assets/`. To add an icon, write its line and run `npm run images icons/`.
 */
export const ICONS = {
  apple: require('@/src/images/icons/apple-logo-fill.png'),
  back: require('@/src/images/icons/caret-left-bold.png'),
  camera: require('@/src/images/icons/camera-fill.png'),
  cart: require('@/src/images/icons/shopping-cart-fill.png'),
  check: require('@/src/images/icons/check-bold.png'),
  circle: require('@/src/images/icons/circle.png'),
  'circle-check': require('@/src/images/icons/check-circle-fill.png'),
  'circle-close': require('@/src/images/icons/x-circle-fill.png'),
  'circle-exclamation': require('@/src/images/icons/warning-circle-fill.png'),
  'circle-question': require('@/src/images/icons/question-fill.png'),
  close: require('@/src/images/icons/x-bold.png'),
  copy: require('@/src/images/icons/copy-fill.png'),
  down: require('@/src/images/icons/caret-down-bold.png'),
  edit: require('@/src/images/icons/pencil-simple-fill.png'),
  facebook: require('@/src/images/icons/facebook-logo-fill.png'),
  forward: require('@/src/images/icons/caret-right-bold.png'),
  gift: require('@/src/images/icons/gift-fill.png'),
  key: require('@/src/images/icons/key-fill.png'),
  mail: require('@/src/images/icons/envelope-simple-fill.png'),
  phone: require('@/src/images/icons/phone-fill.png'),
  picture: require('@/src/images/icons/image-fill.png'),
  place: require('@/src/images/icons/map-pin-fill.png'),
  plus: require('@/src/images/icons/plus-bold.png'),
  previous: require('@/src/images/icons/arrow-left-bold.png'),
  'profile-card': require('@/src/images/icons/identification-card-fill.png'),
  rotate: require('@/src/images/icons/arrow-clockwise-bold.png'),
  search: require('@/src/images/icons/magnifying-glass-bold.png'),
  'search-more': require('@/src/images/icons/magnifying-glass-plus-bold.png'),
  'sign-out': require('@/src/images/icons/sign-out-bold.png'),
  share: require('@/src/images/icons/share-network-fill.png'),
  square: require('@/src/images/icons/square.png'),
  'square-check': require('@/src/images/icons/check-square-fill.png'),
  switch: require('@/src/images/icons/toggle-right-fill.png'),
  up: require('@/src/images/icons/caret-up-bold.png'),
  user: require('@/src/images/icons/user-fill.png'),
}

export type IconName = keyof typeof ICONS
