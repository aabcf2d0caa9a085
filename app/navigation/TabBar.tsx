import { memo } from 'react'
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { TabActions } from '@react-navigation/native'
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { useRole } from '@/state/roles'
import type { TabName } from './routeNames'
import { useBackPress } from './useBackPress'
import { TabIconBadge } from './TabIconBadge'

type Icon = {
  active: ImageSourcePropType
  inactive: ImageSourcePropType
  /** The home icons rise above the bar. */
  large?: true
  badge?: 'unreadChat' | 'unreadNotification'
}

const icons: Record<TabName, Icon> = {
  InboxStudent: {
    active: images.IC_MAIL_INBOX_STUDENT_ACTIVE,
    inactive: images.IC_MAIL_INBOX_STUDENT_INACTIVE,
    badge: 'unreadChat',
  },
  CourseFavoriteStudent: { active: images.IC_FAVORITE_STUDENT_ACTIVE, inactive: images.IC_FAVORITE_STUDENT_INACTIVE },
  HomeStudent: { active: images.IC_HOME_STUDENT, inactive: images.IC_HOME_STUDENT, large: true },
  CourseStudent: { active: images.IC_COURSE_STUDENT_ACTIVE, inactive: images.IC_COURSE_STUDENT_INACTIVE },
  ProfileStudent: {
    active: images.IC_PROFILE_STUDENT_ACTIVE,
    inactive: images.IC_PROFILE_STUDENT_INACTIVE,
    badge: 'unreadNotification',
  },
  CreateCourse: { active: images.IC_ACTION_TEACHER_ACTIVE, inactive: images.IC_ACTION_TEACHER_ACTIVE },
  CourseTeacher: { active: images.IC_COURSE_PROFILE_TEACHER, inactive: images.IC_COURSE_PROFILE_TEACHER_INACTIVE },
  HomeTeacher: { active: images.IC_HOME_TEACHER, inactive: images.IC_HOME_TEACHER, large: true },
  InboxTeacher: {
    active: images.IC_INBOX_TEACHER_ACTIVE,
    inactive: images.IC_INBOX_TEACHER_INACTIVE,
    badge: 'unreadChat',
  },
  ProfileTeacher: {
    active: images.IC_PROFILE_TEACHER_ACTIVE,
    inactive: images.IC_PROFILE_TEACHER_INACTIVE,
    badge: 'unreadNotification',
  },
}
const isTab = (name: string): name is TabName => name in icons

const Picture = memo(function Picture({ name, selected }: { name: TabName; selected: boolean }) {
  const { active, inactive, large, badge } = icons[name]
  return (
    <>
      <Image
        source={selected ? active : inactive}
        style={large ? styles.largeIcon : styles.icon}
        resizeMode="contain"
      />
      {badge && <TabIconBadge count={badge} />}
    </>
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
      {state.routes.map(({ name, key }, position) => {
        if (!isTab(name)) return null
        const selected = position === state.index
        const select = () => navigation.dispatch({ ...TabActions.jumpTo(name), target: state.key })
        const press = () => {
          navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
          select()
        }
        const longPress = () => {
          navigation.emit({ type: 'tabLongPress', target: key })
          select()
        }
        return (
          <Pressable
            key={key}
            testID={name}
            accessibilityRole="tab"
            accessibilityLabel={name}
            aria-selected={selected}
            style={styles.tab}
            onPress={press}
            onLongPress={longPress}
          >
            <Picture name={name} selected={selected} />
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: COLORS.WHITE, boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.08)' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25 },
  largeIcon: { width: 100, height: 100, marginBottom: 30 },
})
