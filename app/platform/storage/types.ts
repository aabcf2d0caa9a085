/** One whole text for each key, kept as files in a folder of their own. */
export type FileStore = {
  /** Whether anything was ever written here. */
  exists: () => Promise<boolean>
  read: (key: string) => Promise<string | null>
  write: (key: string, text: string) => Promise<void>
}

export type KeyValueStore = {
  keys: () => Promise<readonly string[]>
  read: (key: string) => Promise<string | null>
  write: (key: string, text: string) => Promise<void>
  remove: (keys: string[]) => Promise<void>
}

/** The phone's protected storage of credentials; a browser keeps them until its tab is closed. */
export type SecretStore = {
  read: (key: string) => Promise<string | null>
  write: (key: string, text: string | null) => Promise<void>
}
