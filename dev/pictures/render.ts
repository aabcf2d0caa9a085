/*
 * Turns every entry of the pictures list into a JPEG under the drawn folder. A single browser page
 * is reused, so each pass sets the viewport, loads the SVG and only then takes the screenshot.
 * Later passes overwrite both settings, which is why the steps are awaited one by one.
 */
import { chromium } from '@playwright/test'
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { installChromium } from '../install.mjs'
import { pictures } from '.'

const folder = join(__dirname, 'drawn')

/** Phones get the marketplace's pictures as photographs: not all of their controls can show a drawing. */
async function render() {
  // Clearing first keeps the JPEG of a picture that has left the list from lingering; force lets a
  // first run pass when there is no folder yet.
  rmSync(folder, { recursive: true, force: true })
  const browser = await chromium.launch({ executablePath: installChromium() })
  const page = await browser.newPage()
  for (const { path, width, svg } of pictures) {
    // The last two viewBox numbers give the proportions: 0 0 1600 900 at width 800 makes a height
    // of 450. Without a match the picture becomes a square.
    const [across, down] = /viewBox="\S+ \S+ (\S+) (\S+)"/.exec(svg)?.slice(1).map(Number) ?? [1, 1]
    await page.setViewportSize({ width, height: Math.round((width * down) / across) })
    // Browsers give the body a margin by default, which would shift the drawing and cut its far
    // edges.
    await page.setContent(`<body style="margin:0">${svg}`)
    const file = join(folder, `${path}.jpg`)
    mkdirSync(dirname(file), { recursive: true })
    writeFileSync(file, await page.screenshot({ type: 'jpeg', quality: 82 }))
  }
  await browser.close()
  console.log(`${pictures.length} pictures of the marketplace drawn`)
}

void render()
