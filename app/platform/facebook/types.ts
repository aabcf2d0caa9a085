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
  token: () => Promise<string>
  me: (token: string) => Promise<FacebookProfile>
  logOut: () => Promise<void>
}
