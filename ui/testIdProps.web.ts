type TestIdProps = { testID?: string; accessibilityLabel?: string }

export const testIdProps = (id?: string): TestIdProps => (id ? { testID: id } : {})
