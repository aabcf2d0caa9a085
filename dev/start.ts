import { spawn } from 'node:child_process'
import { setTimeout as wait } from 'node:timers/promises'
import { createMarketServer, freePort } from './server'
import { standInSettings } from './settings.mjs'

/** The page's bundle, once the development server answers. */
async function findBundle(address: string): Promise<string> {
  const page = await fetch(address).then(
    reply => reply.text(),
    () => '',
  )
  const bundle = /<script src="([^"]+)/.exec(page)?.[1]
  if (bundle) return new URL(bundle.replaceAll('&amp;', '&'), address).href
  await wait(300)
  return findBundle(address)
}

async function start() {
  const port = await freePort()
  const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--offline', '--port', String(port)], {
    env: { ...process.env, ...standInSettings, BROWSER: 'none', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  app.on('exit', code => process.exit(code ?? 0))
  process.on('exit', () => app.kill())
  process.on('SIGINT', () => process.exit())
  process.on('SIGTERM', () => process.exit())
  app.stdout.resume()

  console.log('Building the app ...')
  const market = createMarketServer({ app: { port }, hasDesk: true, delay: Number(process.env.MARKET_DELAY ?? 150) })
  const address = await market.listen(Number(process.env.PORT ?? 8080))
  await market.listen(Number(new URL(address).port) + 1)
  await (await fetch(await findBundle(`http://localhost:${port}`))).arrayBuffer()
  console.log(`\nKelvora runs at ${address}\n`)
  app.stdout.pipe(process.stdout)
}

void start()
