import type { ComponentType } from 'react'
import { RefreshControl as NativeRefreshControl } from 'react-native'
import type { RefreshControlProps } from './types'

export const RefreshControl: ComponentType<RefreshControlProps> = NativeRefreshControl
