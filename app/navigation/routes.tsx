import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { createStaticNavigation, type StaticParamList } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { createElement, type ComponentType } from 'react'
import { Easing } from 'react-native'
import { ScreenTest } from '@/app/ScreenTest'
import { Splash } from '@/app/Splash'
import { ContactScreen } from '@/screens/account/ContactScreen'
import { ForgotPasswordScreen } from '@/screens/account/ForgotPasswordScreen'
import { ForgotPasswordSuccessScreen } from '@/screens/account/ForgotPasswordSuccessScreen'
import { LanguageScreen } from '@/screens/account/LanguageScreen'
import { ProfileStudentScreen } from '@/screens/account/ProfileStudentScreen'
import { ProfileTeacherScreen } from '@/screens/account/ProfileTeacherScreen'
import { SettingsScreen } from '@/screens/account/SettingsScreen'
import { SignInScreen } from '@/screens/account/SignInScreen'
import { FavouritesScreen } from '@/screens/discovery/favourites/FavouritesScreen'
import { HomeScreen } from '@/screens/discovery/home/HomeScreen'
import { CourseCategoryScreen } from '@/screens/discovery/lists/CourseCategoryScreen'
import { MoreCourseScreen } from '@/screens/discovery/lists/MoreCourseScreen'
import { ViewMoreCourseScreen } from '@/screens/discovery/lists/ViewMoreCourseScreen'
import { ViewMoreTutorScreen } from '@/screens/discovery/lists/ViewMoreTutorScreen'
import { AdvancedSearchScreen } from '@/screens/discovery/options/AdvancedSearchScreen'
import { FilterFavouritesScreen } from '@/screens/discovery/options/FilterFavouritesScreen'
import { FilterSearchScreen } from '@/screens/discovery/options/FilterSearchScreen'
import { SortFavouritesScreen } from '@/screens/discovery/options/SortFavouritesScreen'
import { SortSearchScreen } from '@/screens/discovery/options/SortSearchScreen'
import { SearchScreen } from '@/screens/discovery/search/SearchScreen'
import { student, teacher } from '@/state/roles'
import { Placeholder } from './Placeholder'
import type { ScreenName } from './routeNames'
import { TabBar } from './TabBar'

/** A screen's module runs when the screen is first opened, so that the app starts without all of them. */
const lazily = <Props extends object>(screen: () => ComponentType<Props>) =>
  function Screen(props: Props) {
    return createElement(screen(), props)
  }
const forStudent = <Props extends object>(screen: () => ComponentType<Props>) => student(lazily(screen))
const forTeacher = <Props extends object>(screen: () => ComponentType<Props>) => teacher(lazily(screen))

/** Screens that are still to come. */
const later = <Name extends ScreenName>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, Placeholder])) as Record<Name, typeof Placeholder>

const tabBar = {
  tabBar: (bar: BottomTabBarProps) => <TabBar {...bar} />,
  backBehavior: 'none',
  screenOptions: { headerShown: false, lazy: true, animation: 'none' },
} as const

const StudentTabs = createBottomTabNavigator({
  ...tabBar,
  initialRouteName: 'HomeStudent',
  screens: {
    ...later('InboxStudent'),
    CourseFavoriteStudent: lazily(() => FavouritesScreen),
    HomeStudent: lazily(() => HomeScreen),
    ...later('CourseStudent'),
    ProfileStudent: lazily(() => ProfileStudentScreen),
  },
})
const TeacherTabs = createBottomTabNavigator({
  ...tabBar,
  initialRouteName: 'ProfileTeacher',
  screens: {
    CreateCourse: { screen: Placeholder, initialParams: { isFirstPage: true } },
    ...later('CourseTeacher', 'HomeTeacher', 'InboxTeacher'),
    ProfileTeacher: lazily(() => ProfileTeacherScreen),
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
  screens: {
    Splash,
    ScreenTest,
    StudentNavigator: student(StudentTabs.getComponent()),
    TeacherNavigator: teacher(TeacherTabs.getComponent()),

    // Student discovery
    SearchStudent: forStudent(() => SearchScreen),
    HomeStudent: forStudent(() => HomeScreen),
    ViewMoreCourseHome: forStudent(() => ViewMoreCourseScreen),
    ViewMoreTutorStudent: forStudent(() => ViewMoreTutorScreen),
    MoreCourseOfTeacher: forStudent(() => MoreCourseScreen),
    CourseCategoryDetail: forStudent(() => CourseCategoryScreen),
    AdvancedSearchStudent: forStudent(() => AdvancedSearchScreen),
    FilterSearchStudent: forStudent(() => FilterSearchScreen),
    SortSearchStudent: forStudent(() => SortSearchScreen),
    FilterFavourStudent: forStudent(() => FilterFavouritesScreen),
    SortFavourStudent: forStudent(() => SortFavouritesScreen),
    // Account
    LoginStudent: forStudent(() => SignInScreen),
    LoginTeacher: forTeacher(() => SignInScreen),
    ForgetPasswordStudent: forStudent(() => ForgotPasswordScreen),
    ForgetPasswordTeacher: forTeacher(() => ForgotPasswordScreen),
    ForgetPasswordSuccess: lazily(() => ForgotPasswordSuccessScreen),
    ProfileTeacher: forTeacher(() => ProfileTeacherScreen),
    SettingStudent: forStudent(() => SettingsScreen),
    SettingTeacher: forTeacher(() => SettingsScreen),
    Language: lazily(() => LanguageScreen),
    ContactKelvora: lazily(() => ContactScreen),
    ...later(
      'RegisterTeacher',
      'RegisterTeacherStepTwo',
      'RegisterTeacherStepThree',
      'RegisterStudent',
      'RegisterStudentStepTwo',
      'RegisterTeacherSuccess',
      'EditProfile',
      'ManageCv',
      'MyCvDetail',
      'AddAndEditCV',
      'EditIntroduceScreen',
      'EditFavour',
      'EditPassword',
    ),
    // Course detail and enrolment
    ...later(
      'ReviewStudent',
      'ReportACourseStudent',
      'CourseDetailStudent',
      'CourseSwapDetailStudent',
      'DetailCourseDetailStudent',
      'ReportACourseStudentSuccess',
      'AllReviewStudent',
      'ReviewAClassStudent',
      'ReviewOfCourse',
      'PaymentPaypal',
      'AllReviewClass',
      'RegisterCourseStudent',
      'PaymentPaypalStudent',
      'PaymentStudentSuccess',
      'SubmitForm',
      'PaymentPaypalFail',
      'ReviewOfTeacher',
      'ReviewStudentSuccess',
      'PaymentPaymeStudent',
      'ViewCV',
      'SubmitFormSuccess',
      'TutorCVDetailStudent',
      'RegisterLoadingStudent',
      'LostScreen',
      'CardFormScreen',
    ),
    // Course creation
    ...later(
      'CreateCourseTeacherSuccess',
      'CourseManagementTeacher',
      'WhatIsKelvoraTeacher',
      'CourseDetailTeacher',
      'CreateCourseAccountVerification',
      'CreateCourse',
      'CreateCoursePayment',
      'CreateCourseIntroduceYourself',
      'CreateCourseFillDetail',
      'HomeTeacher',
      'PreviewCourseTeacher',
      'PreviewCourseDetailTeacher',
      'AdjustPriceTeacher',
      'AdjustPriceSuccessTeacher',
    ),
    // Classes and lessons
    ...later(
      'CheckInStudent',
      'CheckInTeacher',
      'CheckInSuccess',
      'DeclineSignUpRequestTeacher',
      'CourseCalendarTeacher',
      'CourseCalendarStudent',
      'ClassSwapTeacher',
      'ClassSwapTeacherV2',
      'ClassSwapStudent',
      'SwapLessonSuccessStudent',
      'SwappedLessonDetailStudent',
      'ClassSwapHistoryTeacher',
      'ClassSwapHistoryStudent',
      'DeclineSignUpRequestTeacherStepTwo',
      'CourseTeacher',
      'CourseCalendarTeacherDetail',
      'CourseCalendarStudentDetail',
      'CourseStudent',
      'ItemTabCourseStudent',
      'ViewCompleteCourseTeacher',
      'ViewCompleteCourseStudent',
      'AllStudentOfClass',
      'AllLessonOfStudentRegister',
      'SearchSwapLesson',
    ),
    // Messaging and notifications
    ...later(
      'NotifyStudent',
      'NotifyTeacher',
      'NotifyDetailStudent',
      'NotificationSettingsStudent',
      'NotificationSettingsTeacher',
      'InboxStudent',
      'NotifyDetailTeacher',
      'AcceptStudentSuccess',
      'InstanceChatStudent',
      'InstanceChatTeacher',
      'RegisterCourseStudentPrivate',
      'BoardcastNotificationTeacher',
      'BoardcastNotificationDetailTeacher',
      'BoardcastNotificationCreateTeacher',
      'BoardcastNotificationCreateSuccess',
    ),
    // Rewards and money
    ...later(
      'TransactionHistoryStudent',
      'SubscriptionHistoryTeacher',
      'MySTAMPStudent',
      'PaymentMethodTeacher',
      'PaymentHistoryTeacher',
      'RedeemCourseSuccess',
      'RedeemSuccessStudent',
      'RedeemHistoryStudent',
      'PaymentHistoryDetailTeacher',
      'IncomeProcessingTeacher',
      'GiftDetailsStudent',
      'ItemTabFreeClass',
      'ItemTabFreeClassHistory',
      'ItemTabFreeGift',
      'ItemTabFreeGiftHistory',
    ),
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
