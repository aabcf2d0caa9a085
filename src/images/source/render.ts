/*
 * Draws the collected pictures in a headless browser and writes them as image files to the folder
 * above. One page is reused for them in turn, and each picture replaces the last, so ids have to
 * be unique just within a picture.
 */
import { chromium } from '@playwright/test'
import { writeFileSync } from 'node:fs'
import { extname, join } from 'node:path'
import { installChromium } from '@/dev/install.mjs'
import { backgroundPictures } from './backgrounds'
import { badgePictures } from './badges'
import { brandPictures } from './brand'
import { iconPictures } from './icons'
import { illustrationPictures } from './illustrations'
import { outlinePictures } from './outlines'
import { surfacePictures } from './surfaces'
import type { Pictures } from './svg'

/**
 * If two tables share a name, the later spread wins.
 */
const pictures: Pictures = {
  ...iconPictures,
  ...badgePictures,
  ...surfacePictures,
  ...illustrationPictures,
  ...backgroundPictures,
  ...brandPictures,
  ...outlinePictures,
}

const folder = join(__dirname, '..')

/** All of them, or those whose names contain the words given. */
const wanted = Object.entries(pictures).filter(([name]) => name.includes(process.argv[2] ?? ''))

async function render() {
  const browser = await chromium.launch({ executablePath: installChromium() })
  const page = await browser.newPage()
  for (const [name, { width, height, body, density = 3 }] of wanted) {
    // The viewBox keeps the picture's own units while the pixels grow: 390 by 844 becomes 1170 by
    // 2532.
    const size = { width: width * density, height: height * density }
    await page.setViewportSize(size)
    await page.setContent(
      `<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"
        width="${size.width}" height="${size.height}" style="display:block">${body}</svg>`,
    )
    const isPhoto = extname(name) === '.jpg'
    // A name may hold a folder, as `rating/0.5` does, and writeFileSync doesn't create folders, so
    // it must exist already.
    const file = join(folder, isPhoto ? name : `${name}.png`)
    // JPEG has no transparency; the PNGs keep theirs because the page's white background is left
    // out.
    const drawn = isPhoto
      ? await page.screenshot({ type: 'jpeg', quality: 88 })
      : await page.screenshot({ omitBackground: true })
    writeFileSync(file, drawn)
  }
  await browser.close()
  console.log(`${wanted.length} pictures drawn`)
}

void render()
