export type FacebookProfile = {
  id: string
  name?: string
  first_name?: string
  last_name?: string
  email?: string
  picture?: { data?: { url?: string } }
}

export type Facebook = {
  logIn: (permissions: string[]) => Promise<{ cancelled: boolean }>
  /** Proves who it is: Android's access token, on an iPhone the signed one of a limited login. */
  token: () => Promise<string>
  me: (token: string) => Promise<FacebookProfile>
  logOut: () => Promise<void>
}
