import { config } from '@/app/constants/config'

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase()

/** Whether a page comes from the marketplace's own server: anybody else's may say what it likes about a payment. */
export const isOwnPage = (address: string) =>
  [config.BASE_URL, config.SHARE_URL].map(originOf).includes(originOf(address) ?? 'nowhere')
