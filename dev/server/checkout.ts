import type { IncomingMessage, ServerResponse } from 'node:http'
import { API_SUCCESS } from '@/api/codes'
import { REFUSED } from '../handlers/handler'
import { findPayment, paidPlan, settle } from '../handlers/paymentReturns'
import { amountDue } from '../handlers/prices'
import { text } from '../market/values'
import type { World } from '../market/world'
import type { Market } from './market'
import { readFields, send } from './requests'

const page = (content: string) => `<!doctype html>
<meta name="viewport" content="width=device-width" />
<title>Checkout</title>
<style>
  body { margin: 0; padding: 48px 24px; font: 16px/1.5 system-ui, sans-serif; color: #24303c; text-align: center }
  strong { display: block; margin: 8px 0 32px; font-size: 36px }
  button { width: 100%; margin-bottom: 12px; padding: 14px; border: 0; border-radius: 24px; font: inherit;
    font-weight: 600; background: #1d6fb8; color: #fff }
  button + button { background: #e8edf2; color: #24303c }
</style>
${content}`

const texts = { pay: text('Pay now', '立即付款'), cancel: text('Cancel', '取消') }
const payer = (world: World, { enrolmentId, planId }: World['payments'][number]) =>
  planId ? world.teacher(world.plan(planId).teacherId) : world.student(world.enrolment(enrolmentId ?? '').studentId)
const amountOf = (world: World, { enrolmentId, planId }: World['payments'][number]) =>
  planId ? world.plan(planId).price : amountDue(world.enrolment(enrolmentId ?? ''))

/** A payment provider's page. Its last page holds the outcome as a record, which the app reads from there. */
export async function checkout(request: IncomingMessage, response: ServerResponse, url: URL, market: Market) {
  const { world } = market
  const payment = findPayment(world, url.searchParams.get('payment') ?? '')
  if (!payment) return send(response, 404, 'text/html', page('<p>This payment is not known.</p>'))
  if (request.method === 'POST') {
    const { fields } = await readFields(request)
    settle(payment, fields.outcome === 'pay', market)
  }
  if (payment.outcome !== 'waiting') {
    const status = payment.outcome === 'paid' ? API_SUCCESS : REFUSED
    const outcome = JSON.stringify({ status, params: paidPlan(payment, world) })
    return send(response, 200, 'text/html', page(`<pre>${outcome}</pre>`))
  }
  const { language } = payer(world, payment)
  const form = `<p>Kelvora</p>
<strong>HK$${amountOf(world, payment)}</strong>
<form method="post" enctype="multipart/form-data">
  <button name="outcome" value="pay">${texts.pay[language]}</button>
  <button name="outcome" value="cancel">${texts.cancel[language]}</button>
</form>`
  return send(response, 200, 'text/html; charset=utf-8', page(form))
}
