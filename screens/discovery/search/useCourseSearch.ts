import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { SearchRequest, SearchResult } from '@/api/records'
import { keyboard } from '@/app/platform/keyboard'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { factOf, withFact } from '@/state/facts'
import { saveValueSearch } from '@/state/slices/local'
import { useOutcomes } from '@/state/useOutcomes'
import { useQuestion } from '@/state/useQuestion'
import { studentSearch } from '@/tasks'

/** A first page with fewer rows is the only one. */
const PAGE_SIZE = 20

type Found = { request: SearchRequest; page: number; rows: SearchResult[]; isComplete: boolean }

/** The results of the newest search, which grow page by page. */
export function useCourseSearch() {
  const dispatch = useDispatch()
  const [found, setFound] = useState<Found>()
  const [adopted, setAdopted] = useState<SearchRequest>()

  const askRows = useQuestion(studentSearch)
  const [wait, loading] = useWaiting()
  /** The page that was asked for last. */
  const [asked, setAsked] = useState(1)
  async function read(request: SearchRequest, page: number) {
    setAsked(page)
    const rows = await askRows({ page, teacher_review_max_to_min: 1, ...request })
    if (!rows) return
    const news = { request, page, rows, isComplete: rows.length === 0 }
    setFound(held => (page === 1 ? news : held && { ...news, rows: [...held.rows, ...rows] }))
  }

  /** Searches for the same in another order, or for a part of it. */
  const refine = (request: SearchRequest) => {
    keyboard.dismiss()
    dispatch(saveValueSearch(request))
    void wait(read(request, 1))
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
  const isAppending = loading && asked > 1
  const mayGrow = found !== undefined && !found.isComplete && found.rows.length >= PAGE_SIZE
  const loadMore = () => {
    if (mayGrow && !loading) void wait(read(found.request, found.page + 1))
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
