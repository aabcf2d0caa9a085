import { json, list } from '../endpoint'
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
  getListImageType: list<ImageType[]>('api/dictionary/image_types/get_list_image_type_with_course_slug.json'),
  getLanguage: list<AppLanguage[]>('api/dictionary/languages/get_language.json'),
  getListRegion: list<RegionDistrict[], { slug_type: 'district' }>('api/dictionary/vocabularies/get_list.json'),
  studentSearch: list<SearchResult[], SearchCriteria & { type: SearchKind; page: number }>(
    'api/banner/banner_search_adsertisements/search.json',
    'token',
    'type',
  ),
  getListBanner: list<Banner[]>('api/banner/banners/get_list.json'),
  getFlowIntroduceCourse: list<IntroductionEntry[]>('api/introduce/flow_introduce_course_types/get_list.json'),
  getFlowIntroduceMarks: list<IntroductionEntry[]>('api/introduce/flow_introduce_marks/get_list.json'),
  getFlowIntroduceTeacherHomes: list<IntroductionSlide[]>('api/introduce/flow_introduce_teacher_homes/get_list.json'),
  getTeacherHomePageImage: list<TeacherHomePicture[]>(
    'api/introduce/teacher_homepages/get_teacher_homepage_image.json',
  ),
  getVersion: json<PublishedVersion, { type_id: '6' | '7' }>('api/version/versions/get_version.json'),
}
