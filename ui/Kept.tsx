import { useState, type ReactNode } from 'react'

/** Builds its content when that is first needed, and keeps it from then on. */
export function Kept({ needed, children }: { needed: boolean; children: ReactNode }) {
  const [built, setBuilt] = useState(needed)
  if (needed && !built) setBuilt(true)
  return built && children
}
