import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { TabActions } from '@react-navigation/native'
import { memo } from 'react'
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSelector } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { useStrings, type TextKey } from '@/app/i18n'
import { useBackPress } from '@/screens/shared/page/useBackPress'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'
import type { TabName } from '../stack/routeNames'
import { TabIconBadge } from './TabIconBadge'

type Tab = {
  text: TextKey
  active: ImageSourcePropType
  inactive: ImageSourcePropType
  /** The home icons rise above the bar. */
  large?: true
  badge?: 'unreadChat' | 'unreadNotification'
}

const tabs: Record<TabName, Tab> = {
  InboxStudent: {
    text: 'inbox',
    active: images.IC_MAIL_INBOX_STUDENT_ACTIVE,
    inactive: images.IC_MAIL_INBOX_STUDENT_INACTIVE,
    badge: 'unreadChat',
  },
  CourseFavoriteStudent: {
    text: 'favouriteCourse',
    active: images.IC_FAVORITE_STUDENT_ACTIVE,
    inactive: images.IC_FAVORITE_STUDENT_INACTIVE,
  },
  HomeStudent: {
    text: 'home',
    active: images.IC_HOME_STUDENT,
    inactive: images.IC_HOME_STUDENT,
    large: true,
  },
  CourseStudent: {
    text: 'my_course_student',
    active: images.IC_COURSE_STUDENT_ACTIVE,
    inactive: images.IC_COURSE_STUDENT_INACTIVE,
  },
  ProfileStudent: {
    text: 'my_profile',
    active: images.IC_PROFILE_STUDENT_ACTIVE,
    inactive: images.IC_PROFILE_STUDENT_INACTIVE,
    badge: 'unreadNotification',
  },
  CreateCourse: {
    text: 'createACourse',
    active: images.IC_ACTION_TEACHER_ACTIVE,
    inactive: images.IC_ACTION_TEACHER_ACTIVE,
  },
  CourseTeacher: {
    text: 'my_course',
    active: images.IC_COURSE_PROFILE_TEACHER,
    inactive: images.IC_COURSE_PROFILE_TEACHER_INACTIVE,
  },
  HomeTeacher: {
    text: 'home',
    active: images.IC_HOME_TEACHER,
    inactive: images.IC_HOME_TEACHER,
    large: true,
  },
  InboxTeacher: {
    text: 'inbox',
    active: images.IC_INBOX_TEACHER_ACTIVE,
    inactive: images.IC_INBOX_TEACHER_INACTIVE,
    badge: 'unreadChat',
  },
  ProfileTeacher: {
    text: 'my_profile',
    active: images.IC_PROFILE_TEACHER_ACTIVE,
    inactive: images.IC_PROFILE_TEACHER_INACTIVE,
    badge: 'unreadNotification',
  },
}
const isTab = (name: string): name is TabName => name in tabs

type ItemProps = Pick<BottomTabBarProps, 'navigation'> & {
  name: TabName
  /** The keys of the tab's route and of its bar. */
  tab: string
  bar: string
  selected: boolean
}

/** A picture, which a screen reader names with the count of what is unread while somebody of that role is signed in. */
const Item = memo(function Item({ name, tab, bar, selected, navigation }: ItemProps) {
  const { text, active, inactive, large, badge } = tabs[name]
  const t = useStrings()
  const role = useRole()
  const unread = useSelector(({ auth, getBadgeNumber }: RootState) =>
    badge && auth[role.name] !== '' ? getBadgeNumber[role[badge]] : 0,
  )
  const select = () => navigation.dispatch({ ...TabActions.jumpTo(name), target: bar })
  const press = () => {
    navigation.emit({ type: 'tabPress', target: tab, canPreventDefault: true })
    select()
  }
  const longPress = () => {
    navigation.emit({ type: 'tabLongPress', target: tab })
    select()
  }
  return (
    <Pressable
      testID={name}
      accessibilityRole="tab"
      accessibilityLabel={unread > 0 ? `${t[text]} (${unread})` : t[text]}
      aria-selected={selected}
      style={styles.tab}
      onPress={press}
      onLongPress={longPress}
    >
      <Image
        source={selected ? active : inactive}
        style={large ? styles.largeIcon : styles.icon}
        resizeMode="contain"
      />
      {badge && unread > 0 && <TabIconBadge unread={unread} testID={`badge-${role[badge]}`} />}
    </Pressable>
  )
})

/**
 * Both roles' tab bar. The pressed tab's screen hears of the press first (`useTabPress`), then the tab is selected.
 * Android's back button leads to the home tab before it leaves the app.
 */
export function TabBar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets()
  const { home } = useRole()
  const isHome = state.routes[state.index].name === home
  useBackPress(isHome ? undefined : () => navigation.dispatch({ ...TabActions.jumpTo(home), target: state.key }))
  return (
    <View style={[styles.bar, { height: 60 + bottom, paddingBottom: bottom }]}>
      {state.routes.map(
        ({ name, key }, position) =>
          isTab(name) && (
            <Item
              key={key}
              name={name}
              tab={key}
              bar={state.key}
              selected={position === state.index}
              navigation={navigation}
            />
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: COLORS.WHITE, boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.08)' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25 },
  largeIcon: { width: 100, height: 100, marginBottom: 30 },
})
