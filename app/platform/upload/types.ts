/** Adds the file behind a picked address to a form. */
export type AppendFile = (
  form: FormData,
  part: string,
  file: { uri: string; type: string; name: string },
) => Promise<void>
