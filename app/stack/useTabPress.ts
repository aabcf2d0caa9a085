import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

type TabNavigation = {
  addListener: (type: 'tabPress' | 'tabLongPress', listener: () => void) => () => void
  isFocused: () => boolean
}

/**
 * How a tab's screen hears presses on its own tab, short and long, before the tab is selected; `selected` tells whether it
 * already was. A tab that has never been opened hears nothing: its first press only mounts it.
 */
export function useTabPress(onPress: (selected: boolean) => void) {
  const navigation = useNavigation<TabNavigation>()
  const press = useEffectEvent(() => onPress(navigation.isFocused()))
  useEffect(() => {
    const stops = (['tabPress', 'tabLongPress'] as const).map(type => navigation.addListener(type, () => press()))
    return () => stops.forEach(stop => stop())
  }, [navigation])
}
