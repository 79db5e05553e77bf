import type { BrowserStart } from '@/platform/phone/start';
import type { World } from '.';
import type { Person } from './people';

/** Its download broke off, so that the phone has something to finish. */
const MISSING = 'aurora-202';

/** The albums that a person's phone holds. */
export function albumFilesOf(person: Person, { albums }: World, url: string) {
  const files: NonNullable<BrowserStart['files']> = {};
  for (const [hid, serials] of albums.of(person)) {
    const folder = `${person.id}/melodex/${hid}`;
    files[`${folder}/serialNo.txt`] = { text: serials.join(', ') };
    for (const track of albums.byId(hid).tracks) {
      if (track.hid === MISSING) continue;
      const recording = `${url}/assets/music/${track.tune}-${track.duration}.mp3`;
      files[`${folder}/${track.hid}.mp3`] = { url: recording };
    }
  }
  return files;
}
