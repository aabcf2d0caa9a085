import { isSameId } from '@/app/constants/utils'
import { together } from '@/screens/shared/page/together'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getListResumes, getResumeDetail } from '@/tasks'

/** One of the tutor's own CVs, whole. The server tells half of it with the list. */
export function useOwnResume(id: string, options: { once?: boolean } = {}) {
  const rows = useAnswer(getListResumes, {}, options)
  const detail = useAnswer(getResumeDetail, { resume_id: id }, options)
  const row = rows.answer?.find(resume => isSameId(resume.id, id))
  return {
    row,
    detail: detail.answer,
    answer: row && detail.answer && { ...detail.answer, ...row },
    ...together(rows, detail),
  }
}
