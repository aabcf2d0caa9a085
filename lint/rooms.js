/** The rooms of the app, and which others each may import. The README draws the same map. */
const phone = ['app/constants', 'app/platform']
const base = [...phone, 'app/i18n']
const rules = 'app/rules'
const stack = 'app/stack'
const shown = 'app/stack/useIsShown'
const operations = [...base, rules, 'api', 'state']
const screen = [...operations, stack, 'tasks', 'ui', 'src/components']
const areas = ['account', 'discovery', 'course', 'teaching', 'classes', 'messages', 'rewards']

const rooms = {
  'app/constants': ['app/platform/device'],
  'app/platform': ['app/constants', shown],
  'app/i18n': ['app/constants'],
  [rules]: [...base, 'api'],
  [stack]: [],
  api: phone,
  state: [...base, 'api', stack],
  // What follows an operation stands in the screen that asked. A new account's owner is signed in on the way.
  tasks: operations,
  'tasks/account/registration': [...operations, stack, 'tasks'],
  ui: [...base, rules, shown],
  'src/components': [...base, 'ui'],
  // An area imports itself and what all share.
  ...Object.fromEntries(areas.map(area => [`screens/${area}`, [...screen, 'screens/shared']])),
  'screens/shared': screen,
  dev: ['api', 'app', 'state', 'tasks', 'ui', 'screens', 'src', 'tests'],
}
const inside = (file, room) => file === room || file.startsWith(`${room}/`) || file.startsWith(`${room}.`)
const roomOf = file =>
  Object.keys(rooms)
    .filter(room => inside(file, room))
    .sort((a, b) => b.length - a.length)[0]

const path = require('node:path')
const root = path.dirname(__dirname)

module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      up: "{{from}} may import only: {{allowed}}. Imports point down the README's map: move what both need to a lower room, or hand it in from above.",
      alias: "Write '@/{{target}}': imports from another room start at the repository's root.",
    },
  },
  create(context) {
    const file = path.relative(root, context.filename)
    const room = roomOf(file)
    const check = ({ source }) => {
      const text = source?.value
      if (typeof text !== 'string' || !/^(@\/|\.)/.test(text)) return
      const target = text.startsWith('@/') ? text.slice(2) : path.join(path.dirname(file), text)
      if (text.startsWith('..') && target.split('/')[0] !== file.split('/')[0])
        context.report({ node: source, messageId: 'alias', data: { target } })
      if (!room || inside(target, room) || rooms[room].some(allowed => inside(target, allowed))) return
      context.report({
        node: source,
        messageId: 'up',
        data: { from: room, allowed: rooms[room].join(', ') || 'nothing' },
      })
    }
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check }
  },
}
