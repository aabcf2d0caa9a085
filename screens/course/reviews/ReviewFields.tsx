import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { FormBox } from '@/screens/shared/form/FormBox'
import { FormField } from '@/screens/shared/form/FormField'
import type { Form } from '@/state/form'
import { useRole } from '@/state/roles'
import { FieldError } from '@/ui/FieldError'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { StarPicker } from '@/ui/StarPicker'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  form: Form<{ star: number; content: string; anonymous: boolean }>
  /** Saved stars stand. */
  isRated: boolean
  /** The saved words, which can be changed but not taken back. */
  written?: string
}

export function ReviewFields({ form, isRated, written }: Props) {
  const t = useStrings()
  const { accent } = useRole()
  return (
    <>
      {!isRated && (
        <FormField form={form} name="star">
          {({ input, meta }) => (
            <View style={styles.rating}>
              <KVText size="medium" style={styles.title}>
                {t.rating}
              </KVText>
              <StarPicker testID="btnRating" star={input.value} onChange={input.onChange} />
              <FieldError meta={meta} />
            </View>
          )}
        </FormField>
      )}
      <FormField form={form} name="content">
        {({ input, meta }) => (
          <FormBox
            {...testIdProps('txtComment')}
            title=""
            lines={6}
            placeholder={t.comment}
            input={input}
            meta={written && !input.value ? { submitFailed: true, error: t.please_input_content } : meta}
          />
        )}
      </FormField>
      <FormField form={form} name="anonymous">
        {({ input }) => (
          <KVTouchable
            {...testIdProps('chkAnonymous')}
            accessibilityRole="checkbox"
            aria-checked={input.value}
            hitSlop={10}
            style={styles.anonymous}
            onPress={() => input.onChange(!input.value)}
          >
            <Icon name={input.value ? 'square-check' : 'square'} size={25} color={accent} />
            <KVText>{t.anonymous}</KVText>
          </KVTouchable>
        )}
      </FormField>
    </>
  )
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center', gap: 8 },
  title: { color: COLORS.YELLOW_DARK },
  anonymous: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
})
