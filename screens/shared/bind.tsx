import { createElement, type ComponentType } from 'react'
import { either, student, teacher, type OpenedByEither } from '@/state/roles'

/** A screen's module runs when the screen is first opened, so that the app starts without all of them. */
export const lazily = <Props extends object>(screen: () => ComponentType<Props>) =>
  function Screen(props: Props) {
    return createElement(screen(), props)
  }

/** Bind one screen to a role's route; it reads the differences from `useRole()`. */
export const forStudent = <Props extends object>(screen: () => ComponentType<Props>) => student(lazily(screen))
export const forTeacher = <Props extends object>(screen: () => ComponentType<Props>) => teacher(lazily(screen))
/** Binds a screen to one route of both roles, whose params say which it is. */
export const forEither = <Props extends OpenedByEither>(screen: () => ComponentType<Props>) => either(lazily(screen))
