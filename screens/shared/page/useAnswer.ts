import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLanguage } from '@/app/i18n'
import { showAlert } from '@/state/alerts'
import { keepSame } from '@/state/keepSame'
import type { RequestFamilyOf } from '@/state/request'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { useSend } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { useInFront } from './useInFront'

type Options<Result> = {
  /** What a failure does in place of an alert. */
  failure?: (cause: string) => void
  /** What the store holds of the answer: it shows until there is one, and is what shows from then on. */
  held?: NoInfer<Result> | '' | []
  /** For a form that the answer fills: what has been typed must stay. */
  once?: boolean
  /** A failure is told only to a press that needs the answer. */
  quiet?: boolean
}

const isEmpty = (held: unknown) => !held || (Array.isArray(held) && !held.length)

/**
 * What the server answers to a page's own question, be it a record or a list. `answer` is undefined until it is known;
 * `cause` tells why it couldn't be had. It is asked for when the page opens, when `fields` change, since an open page is
 * returned to with new params, when the reader signs in or out, and again whenever the page comes to the front, as it is
 * after something that the user wanted done was not. Without `fields` nothing is asked.
 */
export function useAnswer<Result, Fields extends object>(
  read: RequestFamilyOf<Result, Fields>,
  fields: Fields | undefined | false | '',
  { failure = showAlert, held: stored, once = read.isSteady, quiet }: Options<Result> = {},
) {
  const { memberId } = useRole()
  const { [memberId]: reader } = useSlice('auth')
  const question = JSON.stringify([fields, useLanguage(), read.adds?.includes('token') && reader])
  const [known, setKnown] = useState<{ question: string; answer: Result }>()
  const [refused, setRefused] = useState({ question: '', cause: '' })
  const [asking, setAsking] = useState('')
  const isKnown = known?.question === question
  const own = isKnown ? known.answer : undefined
  const kept = (stored || undefined) as Result | undefined
  const answer = isKnown ? (isEmpty(kept) ? own : kept) : !fields || !isEmpty(kept) ? kept : undefined

  const asked = useRef({ question, isLoud: false })
  /** The request that this page's answer came by, and the one whose answer the store holds. */
  const requests = useRef<{ own?: object; newest?: object }>({})
  const waiting = useRef<((answer?: Result) => void)[]>([])
  const end = (answer?: Result) => {
    setAsking('')
    asked.current.isLoud = false
    waiting.current.splice(0).forEach(goOn => goOn(answer))
  }
  const send = useSend(read, {
    success(answer, { request }) {
      requests.current.own = request
      keep(asked.current.question, answer)
      setRefused(refused.cause ? { question, cause: '' } : refused)
      end(answer)
    },
    failure(cause) {
      setRefused({ question: asked.current.question, cause })
      // Beneath another page, such as the sign-in after a lost session, nobody waits for the answer.
      if (asked.current.isLoud && isInFront()) failure(cause)
      end()
    },
    lost: end,
  })
  /** Nothing is drawn for an answer that says the same again. */
  const keep = (question: string, answer: Result) =>
    setKnown(held => {
      const same = held?.question === question ? (keepSame(held.answer, answer) as Result) : answer
      return held?.question === question && same === held.answer ? held : { question, answer: same }
    })

  const ask = (isLoud: boolean) => {
    if (!fields) return
    asked.current = { question, isLoud: isLoud || asked.current.isLoud }
    if (isLoud) setAsking(question)
    ;(send as (fields: Fields) => void)(fields)
  }
  /** Asks again without a spinner, and keeps what there is when that fails. */
  const refresh = () => ask(false)
  const reload = () => ask(true)
  const load = useEffectEvent(() => {
    reload()
    if (quiet) asked.current.isLoud = false
  })
  useEffect(() => load(), [question])
  const lookAgain = () => void ((!once || !isKnown) && refresh())
  const isInFront = useInFront(lookAgain)

  // The store has the newest answer of all pages. A correction of it, such as a pressed heart, carries no request: it is
  // this page's while that answer is.
  useOutcomes(({ type, request, response, isUnsettled }) => {
    if (isUnsettled && isInFront()) lookAgain()
    if (type !== read.types.SUCCESS) return
    const { own, newest } = requests.current
    if (request) requests.current.newest = request as object
    else if (known && own === newest) keep(known.question, response as Result)
  })

  return {
    answer,
    cause: refused.question === question ? refused.cause : '',
    loading: asking === question,
    reload,
    refresh,
    /**
     * For a press that can't go on without the answer: waits for one that is under way, and asks once more for one that
     * couldn't be had, or for a new one. Nothing comes when that fails, which the user has been told.
     */
    need(anew?: 'anew') {
      if (!fields || (answer !== undefined && !anew)) return Promise.resolve<Result | undefined>(answer)
      return new Promise<Result | undefined>(goOn => {
        waiting.current.push(goOn)
        asked.current.isLoud = true
        if (anew || !asking) reload()
      })
    },
  }
}
/** What frames and lists draw of it. They say themselves that it is on its way, or why it couldn't be had. */
export type From<Answer> = Pick<Answered<Answer>, 'answer' | 'cause' | 'loading' | 'reload'>
export type Answered<Result> = Omit<ReturnType<typeof useAnswer<Result, object>>, 'need'> & {
  need: (anew?: 'anew') => Promise<Result | undefined>
}
