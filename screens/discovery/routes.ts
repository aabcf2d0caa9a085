import { forStudent, lazily } from '@/screens/shared/bind'
import { FavouritesScreen } from './favourites/FavouritesScreen'
import { HomeScreen } from './home/HomeScreen'
import { CourseCategoryScreen } from './lists/CourseCategoryScreen'
import { MoreCourseScreen } from './lists/MoreCourseScreen'
import { ViewMoreCourseScreen } from './lists/ViewMoreCourseScreen'
import { ViewMoreTutorScreen } from './lists/ViewMoreTutorScreen'
import { AdvancedSearchScreen } from './options/AdvancedSearchScreen'
import { FilterFavouritesScreen } from './options/FilterFavouritesScreen'
import { FilterSearchScreen } from './options/FilterSearchScreen'
import { SortFavouritesScreen } from './options/SortFavouritesScreen'
import { SortSearchScreen } from './options/SortSearchScreen'
import { SearchScreen } from './search/SearchScreen'

/** Those that stand in a tab bar. */
export const discoveryTabs = {
  CourseFavoriteStudent: lazily(() => FavouritesScreen),
  HomeStudent: lazily(() => HomeScreen),
}

export const discoveryRoutes = {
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
}
