import { appLanguages, publishedVersion } from '../market/catalogue'
import { termsFor } from '../market/pages'
import type { Handlers } from './handler'
import { countUnread } from './notifications'
import { roomsOf, unreadIn } from './rooms'

export const foundation: Handlers = {
  setDeviceInfo: () => ({}),
  testPushImage: () => ({}),
  getVersion: () => publishedVersion,
  getLanguage: (_, { say }) => appLanguages.map(({ alias, name }) => ({ alias, name: say(name) })),
  setDefaultLanguage(_, { world, session, language }) {
    for (const account of [...world.students, ...world.teachers])
      if (account.id === session?.memberId) account.language = language
    return {}
  },

  getListRegion: (_, { world, say }) =>
    world.regions.map(({ id, name, districts }) => ({
      id,
      name: say(name),
      child: districts.map(district => ({ id: district.id, name: say(district.name), parent_id: id })),
    })),
  getCourseCategory: (_, { world, say }) => world.categories.map(({ id, name }) => ({ id, name: say(name) })),
  getTermConditions: ({ kind }, { say }) =>
    (termsFor[kind] ?? termsFor[1]).map(({ title, content }) => ({
      TermConditionLanguage: [{ title: say(title), content: say(content) }],
    })),

  getBadgeNumber(_, context) {
    const { account, role } = context
    const unread = roomsOf(account, context).map(room => unreadIn(room, role))
    return { unread_chat: unread.reduce((sum, count) => sum + count, 0), unread_notification: countUnread(context) }
  },
  updateShareClass({ course_class_id: courseId }, { world }) {
    const [shared] = world.classes.filter(row => row.courseId === courseId)
    if (shared) shared.shares++
    return {}
  },
}
