import { links } from '@/app/platform/links'
import { NavigationService } from '@/app/stack/service'
import { openPromotion } from './openCourse'

const pages = jest.spyOn(links, 'open').mockResolvedValue()
const screens = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

test.each([
  [{ link: 'https://kelvora.example/offer', course_id: '5' }, [['https://kelvora.example/offer']], []],
  [{ link: 'javascript:alert(1)', course_id: '5' }, [], []],
  [{ link: 'tel:999' }, [], []],
  [{ link: '', course_id: '5' }, [], [['CourseDetailStudent', { params: '5' }]]],
  [{ link: '' }, [], []],
])('%j leads where it may', (promotion, openedPages, openedScreens) => {
  jest.clearAllMocks()
  openPromotion(promotion)
  expect([pages.mock.calls, screens.mock.calls]).toEqual([openedPages, openedScreens])
})
