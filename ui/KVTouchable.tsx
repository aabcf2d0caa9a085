export { Touchable as KVTouchable, type TouchableProps as KVTouchableProps } from '@/app/platform/Touchable'
