import { StyleSheet, View } from 'react-native'
import { checkNull } from '@/app/constants/utils'
import { useStrings, type TextKey } from '@/app/i18n'
import { Appearing } from '@/ui/Appearing'
import { KVInputField } from '@/ui/KVInputField'
import { testIdProps } from '@/ui/testIdProps'
import { emptyAttendee, type Attendee } from './enrolmentOrder'
import { RadioRow } from './RadioRow'

type Field = { name: keyof Attendee; title: TextKey; missing: TextKey; testID: string }
const fields: Field[] = [
  { name: 'first_name_related', title: 'firstName', missing: 'please_input_firstname', testID: 'txtFirstNameRelated' },
  { name: 'last_name_related', title: 'lastName', missing: 'please_input_lastname', testID: 'txtLastNameRelated' },
  { name: 'phone_related', title: 'mobile', missing: 'please_input_mobile', testID: 'txtPhoneRelated' },
]
/** Asks for the first thing that isn't known of somebody else. */
export const missingOf = (attendee: Attendee) => fields.find(({ name }) => checkNull(attendee[name]))?.missing

type Props = {
  /** Nobody when the place is the student's own. */
  attendee: Attendee | undefined
  onChange: (attendee: Attendee | undefined) => void
}

/** Whom the place is for. */
export function AttendeeForm({ attendee, onChange }: Props) {
  const t = useStrings()
  return (
    <>
      <View role="radiogroup" style={styles.choices}>
        <RadioRow
          testID="radSignUpFor0"
          text={t.signingUpForMyself}
          checked={!attendee}
          onPress={() => onChange(undefined)}
          style={styles.choice}
        />
        <RadioRow
          testID="radSignUpFor1"
          text={t.signingUpForOthers}
          checked={!!attendee}
          onPress={() => onChange(attendee ?? emptyAttendee)}
          style={styles.choice}
        />
      </View>
      {attendee && (
        <Appearing style={styles.fields}>
          {fields.map(({ name, title, testID }) => (
            <KVInputField
              key={name}
              {...testIdProps(testID)}
              isStudent
              haveBorder
              title={t[title]}
              value={attendee[name]}
              onChangeText={text => onChange({ ...attendee, [name]: text })}
              keyboardType={name === 'phone_related' ? 'phone-pad' : undefined}
            />
          ))}
        </Appearing>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row' },
  choice: { flex: 1, paddingVertical: 6 },
  fields: { gap: 10 },
})
