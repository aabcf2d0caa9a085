import type { CourseField } from './field'

/** What the tutor writes about a course. The server's texts may be rich ones, which are typed as plain words. */
export const texts = {
  course_description: {
    kind: 'text',
    lines: 3,
    label: 'description',
    hint: 'hint_description',
    testID: 'txtDescription',
    types: '1234',
    missing: 'please_input_course_description',
    from: ({ Course }) => Course.course_language?.[0]?.course_description,
  },
  course_remark: {
    kind: 'text',
    lines: 3,
    label: 'remarks',
    hint: 'hint_remarks',
    testID: 'txtRemarks',
    types: '1234',
    from: ({ Course }) => Course.course_language?.[0]?.course_remark,
  },
  course_certification: {
    kind: 'text',
    lines: 3,
    label: 'course_certification',
    hint: 'hint_certification',
    testID: 'txtCertification',
    types: '1234',
    from: ({ Course }) => Course.course_language?.[0]?.course_certification,
  },
  course_term_and_condition: {
    kind: 'text',
    lines: 3,
    label: 'terms',
    hint: 'hint_terms',
    testID: 'txtTerms',
    types: '1234',
    from: ({ Course }) => Course.course_language?.[0]?.course_term_and_condition,
  },
} satisfies Record<string, CourseField>
