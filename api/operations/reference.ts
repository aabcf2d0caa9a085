import { json } from '../endpoint'
import type {
  AppLanguage,
  Banner,
  ImageType,
  IntroductionEntry,
  IntroductionSlide,
  PublishedVersion,
  RegionDistrict,
  SearchCriteria,
  SearchKind,
  SearchResult,
  TeacherHomePicture,
} from '../records'

export const reference = {
  getListImageType: json<ImageType[]>('api/dictionary/image_types/get_list_image_type_with_course_slug.json'),
  getLanguage: json<AppLanguage[]>('api/dictionary/languages/get_language.json'),
  getListRegion: json<RegionDistrict[], { slug_type: 'district' }>('api/dictionary/vocabularies/get_list.json'),
  studentSearch: json<SearchResult[], SearchCriteria & { type: SearchKind; page: number }>(
    'api/banner/banner_search_adsertisements/search.json',
  ),
  getListBanner: json<Banner[]>('api/banner/banners/get_list.json'),
  getFlowIntroduceCourse: json<IntroductionEntry[]>('api/introduce/flow_introduce_course_types/get_list.json'),
  getFlowIntroduceMarks: json<IntroductionEntry[]>('api/introduce/flow_introduce_marks/get_list.json'),
  getFlowIntroduceTeacherHomes: json<IntroductionSlide[]>('api/introduce/flow_introduce_teacher_homes/get_list.json'),
  getTeacherHomePageImage: json<TeacherHomePicture[]>(
    'api/introduce/teacher_homepages/get_teacher_homepage_image.json',
  ),
  getVersion: json<PublishedVersion, { type_id: '6' | '7' }>('api/version/versions/get_version.json'),
}
