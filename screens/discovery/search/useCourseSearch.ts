import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { SearchRequest, SearchResult } from '@/api/records'
import { keyboard } from '@/app/platform/keyboard'
import { showAlert } from '@/state/alerts'
import { factOf, withFact } from '@/state/facts'
import { saveValueSearch } from '@/state/slices/local'
import { useOutcomes } from '@/state/useOutcomes'
import { useRequest } from '@/state/useRequest'
import { studentSearch } from '@/tasks'

/** A first page with fewer rows is the only one. */
const PAGE_SIZE = 20

type Page = { request: SearchRequest; page: number }
type Found = Page & { rows: SearchResult[]; isComplete: boolean }

/** The results of the newest search, which grow page by page. */
export function useCourseSearch() {
  const dispatch = useDispatch()
  const [asked, setAsked] = useState<Page>()
  const [found, setFound] = useState<Found>()
  const [adopted, setAdopted] = useState<SearchRequest>()

  const [send, loading] = useRequest(studentSearch, {
    success(rows) {
      if (!asked) return
      const isComplete = rows.length === 0
      if (asked.page === 1) setFound({ ...asked, rows, isComplete })
      else setFound(held => held && { ...asked, rows: [...held.rows, ...rows], isComplete })
    },
    failure: showAlert,
  })
  const ask = (request: SearchRequest, page: number) => {
    setAsked({ request, page })
    send({ page, teacher_review_max_to_min: 1, ...request })
  }

  /** Searches for the same in another order, or for a part of it. */
  const refine = (request: SearchRequest) => {
    keyboard.dismiss()
    dispatch(saveValueSearch(request))
    ask(request, 1)
  }
  /** Begins a search that the sort and filter screens will build on. */
  const start = (request: SearchRequest) => {
    setAdopted(request)
    refine(request)
  }
  /** The results hold the hearts of whoever has asked. */
  const askAgain = () => {
    if (found) refine(found.request)
  }
  const isAppending = loading && asked !== undefined && asked.page > 1
  const mayGrow = found !== undefined && !found.isComplete && found.rows.length >= PAGE_SIZE
  const loadMore = () => {
    if (mayGrow && !loading) ask(found.request, found.page + 1)
  }

  useOutcomes(action => {
    const fact = factOf(action)
    if (fact) setFound(held => withFact(held, fact))
  })
  const clear = () => setFound(undefined)

  return {
    found,
    adopted,
    isSearching: loading && !isAppending,
    isAppending,
    mayGrow,
    start,
    refine,
    askAgain,
    loadMore,
    clear,
  }
}
export type CourseSearch = ReturnType<typeof useCourseSearch>
