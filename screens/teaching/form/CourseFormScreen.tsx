import type { StaticScreenProps } from '@react-navigation/native'
import { Placeholder } from '@/app/navigation/Placeholder'
import type { CourseFormOpening } from './params'

export const CourseFormScreen = (_: StaticScreenProps<CourseFormOpening>) => <Placeholder route={{ params: {} }} />
