/** Pages by their names, a line for each element. The time of day, what fades and where a picture lies are no difference. */
function pagesOf(drawn: string) {
  const pages = new Map<string, string[]>()
  const steady = drawn
    .replace(/\d{2}:\d{2}(:\d{2})?/g, 'TIME')
    .replace(/"opacity":0\.\d+/g, 'FADES')
    .replace(/"[^"]*\/src\//g, '"')
  for (const page of steady.split(/^=== /m).slice(1)) {
    const [name, ...lines] = page.trim().split('\n')
    pages.set(name, lines)
  }
  return pages
}

/** What the one list has more often than the other. */
function beyond(lines: string[], others: string[]) {
  const left = [...others]
  return lines.filter(line => {
    const place = left.indexOf(line)
    if (place !== -1) left.splice(place, 1)
    return place === -1
  })
}

/** Which pages differ, and in what; those that differ alike stand together. */
export function differences(before: string, after: string) {
  const [then, now] = [pagesOf(before), pagesOf(after)]
  const alike = new Map<string, string[]>()
  for (const name of new Set([...then.keys(), ...now.keys()])) {
    const [old = [], lines = []] = [then.get(name), now.get(name)]
    const rows = [...beyond(old, lines).map(line => `  - ${line}`), ...beyond(lines, old).map(line => `  + ${line}`)]
    const difference = rows.map(row => row.slice(0, 260)).join('\n')
    if (difference) alike.set(difference, [...(alike.get(difference) ?? []), name])
  }
  const apart = [...alike.values()].flat().length
  return [
    ...[...alike].map(([difference, names]) => `${names.join('\n')}\n${difference}\n`),
    `${apart} of ${now.size} pages are drawn otherwise`,
  ].join('\n')
}
