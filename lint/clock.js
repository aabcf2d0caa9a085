/**
 * Nothing draws a page again when time passes, so what is drawn must not read the time by itself. Rules take it as a
 * parameter, and this check sees to it that components and hooks have it from the clock.
 */
const isDrawn = name => /^([A-Z]|use[A-Z])/.test(name ?? '')

module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      raw: 'Take useClock() of ui/ for what is drawn, and timeNow() of app/rules/moments for what a press does.',
      drawn: 'What is drawn would keep the old time: take useClock() or useToday() of ui/.',
    },
  },
  create(context) {
    const raw = node => context.report({ node, messageId: 'raw' })
    return {
      'CallExpression[callee.name="dayjs"][arguments.length=0]': raw,
      'NewExpression[callee.name="Date"][arguments.length=0]': raw,
      'CallExpression[callee.object.name="Date"][callee.property.name="now"]': raw,
      'CallExpression[callee.name="timeNow"]'(node) {
        const around = context.sourceCode.getAncestors(node).findLast(({ type }) => /Function/.test(type))
        if (isDrawn(around?.id?.name ?? around?.parent?.id?.name)) context.report({ node, messageId: 'drawn' })
      },
    }
  },
}
