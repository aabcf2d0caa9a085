import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { createStaticNavigation, type StaticParamList } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { Easing } from 'react-native'
import { ScreenTest } from '@/app/ScreenTest'
import { Splash } from '@/app/Splash'
import { accountRoutes, accountTabs } from '@/screens/account/routes'
import { classesRoutes, classesTabs } from '@/screens/classes/routes'
import { courseRoutes } from '@/screens/course/routes'
import { discoveryRoutes, discoveryTabs } from '@/screens/discovery/routes'
import { messagesRoutes, messagesTabs } from '@/screens/messages/routes'
import { rewardsRoutes } from '@/screens/rewards/routes'
import { teachingRoutes, teachingTabs } from '@/screens/teaching/routes'
import { roles, student, teacher } from '@/state/roles'
import { screenLayout } from './ScreenLayout'
import { TabBar } from './TabBar'

const tabBar = {
  tabBar: (bar: BottomTabBarProps) => <TabBar {...bar} />,
  backBehavior: 'none',
  screenOptions: { headerShown: false, lazy: true, animation: 'none' },
  screenLayout,
} as const

const StudentTabs = createBottomTabNavigator({
  ...tabBar,
  initialRouteName: roles.student.firstTab,
  screens: {
    InboxStudent: messagesTabs.InboxStudent,
    CourseFavoriteStudent: discoveryTabs.CourseFavoriteStudent,
    HomeStudent: discoveryTabs.HomeStudent,
    CourseStudent: classesTabs.CourseStudent,
    ProfileStudent: accountTabs.ProfileStudent,
  },
})
const TeacherTabs = createBottomTabNavigator({
  ...tabBar,
  initialRouteName: roles.teacher.firstTab,
  screens: {
    CreateCourse: teachingTabs.CreateCourse,
    CourseTeacher: classesTabs.CourseTeacher,
    HomeTeacher: teachingTabs.HomeTeacher,
    InboxTeacher: messagesTabs.InboxTeacher,
    ProfileTeacher: accountTabs.ProfileTeacher,
  },
})

const change = { animation: 'timing', config: { duration: 250, easing: Easing.out(Easing.poly(4)) } } as const

const RootStack = createStackNavigator({
  initialRouteName: 'Splash',
  screenOptions: {
    headerShown: false,
    gestureEnabled: false,
    transitionSpec: { open: change, close: change },
    // Without it a browser lets screens grow past the window instead of scrolling in them.
    cardStyle: { flex: 1 },
  },
  screenLayout,
  screens: {
    Splash,
    ScreenTest,
    StudentNavigator: student(StudentTabs.getComponent()),
    TeacherNavigator: teacher(TeacherTabs.getComponent()),

    ...discoveryRoutes,
    ...accountRoutes,
    ...courseRoutes,
    ...teachingRoutes,
    ...classesRoutes,
    ...messagesRoutes,
    ...rewardsRoutes,
  },
})

type RouteParams = StaticParamList<typeof RootStack> &
  StaticParamList<typeof StudentTabs> &
  StaticParamList<typeof TeacherTabs>
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
export const Navigation = createStaticNavigation(RootStack)
