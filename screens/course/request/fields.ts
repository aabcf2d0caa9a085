/** What a student tells of a class, and what stands under a field that is still empty. */
export const fields = [
  { name: 'school_title', kind: 'text', label: 'school', asks: 'please_input_school', testID: 'txtSchool' },
  { name: 'region_id', kind: 'choice', label: 'region', asks: 'please_choose_region', testID: 'sltRegion' },
  { name: 'district_id', kind: 'choice', label: 'district', asks: 'please_choose_district', testID: 'sltDistrict' },
  { name: 'address', kind: 'text', label: 'address', asks: 'please_input_address', testID: 'txtAddress' },
  { name: 'course_title', kind: 'text', label: 'title', asks: 'please_input_title', testID: 'txtCourseTitle' },
  {
    name: 'course_category_id',
    kind: 'choice',
    label: 'category',
    asks: 'please_choose_category',
    testID: 'sltCategory',
  },
  { name: 'phone', kind: 'phone', label: 'mobile', asks: 'please_input_mobile', testID: 'txtPhone' },
  { name: 'email', kind: 'email', label: 'email_address', asks: 'please_input_email', testID: 'txtEmail' },
  { name: 'date_start', kind: 'date', label: 'date_start', asks: 'please_choose_date', testID: 'sltDate' },
  {
    name: 'no_of_lession',
    kind: 'choice',
    label: 'noOfLesson',
    asks: 'please_choose_number_of_lesson',
    testID: 'sltNoOfLesson',
  },
] as const
