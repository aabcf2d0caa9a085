export * from './signIn'
export * from './signOut'
export * from './updateInfo'
