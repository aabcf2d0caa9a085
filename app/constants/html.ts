import { device } from '@/app/platform/device'

/** A page for a web view that shows a server's rich text. */
export function generateHtmlContent(
  fragment: string,
  color: string,
  font = 'NeuzeitOffice-Regular',
  extension = 'ttf',
) {
  const file = `${device.isIos ? '' : 'file:///android_asset/fonts/'}${font}.${extension}`
  const format = extension === 'ttf' ? 'truetype' : 'opentype'
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style media="screen">
@font-face { font-family: '${font}'; src: url('${file}') format('${format}'), local('${font}'); }
html, body { height: 100%; width: 100%; margin: 0; background: transparent; font: 15px/22px '${font}', sans-serif; text-align: left; color: ${color}; }
img, video, table { max-width: 100%; }
img, video { height: auto; }
</style>
</head>
<body>${fragment}</body>
</html>`
}
