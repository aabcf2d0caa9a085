import { videoId } from './videoId'

test.each([
  ['https://www.youtube.com/watch?v=aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['//youtu.be/aqz-KE-bpKQ?t=12', 'aqz-KE-bpKQ'],
  ['https://www.youtube-nocookie.com/embed/aqz-KE-bpKQ?v=0123456789_&rel=0', '0123456789_'],
  ['https://www.youtube.com/watch?v=aqz-KE-bpKQ1', ''],
  ['https://videos.example/youtube.com/aqz-KE-bpKQ', ''],
  ['youtu.be/aqz-KE-bpKQ', ''],
  [undefined, ''],
])('%s', (link, id) => expect(videoId(link)).toBe(id))
