import { countCalls, logged } from '../harness/sandbox';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { PlaybackService } from '@/core/playback';
import { audioPlayer } from '@/platform/audioPlayer';
import type { RemoteControl } from '@/platform/audioPlayer/contract';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';

const tracks = ['a', 'b', 'c'].map((trackId, at) => ({
  id: at + 1,
  trackId,
  albumId: 'album',
  url: `http://localhost/${trackId}.mp3`,
  title: trackId,
  artist: 'Vellora',
  artwork: '',
  duration: 60,
}));

// What the test's page can't do: make sound.
let position = 0;
const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
const pause = vi.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
vi.spyOn(HTMLMediaElement.prototype, 'load').mockReturnValue();
Object.defineProperty(HTMLMediaElement.prototype, 'currentTime', {
  get: () => position,
  set: (seconds: number) => (position = seconds),
});

let seen = 0;
const activeTrack = () => audioPlayer.playback.getState().track?.trackId;

beforeAll(() => audioPlayer.registerService(() => PlaybackService));
beforeEach(async () => {
  await audioPlayer.reset();
  play.mockClear();
  seen = await countCalls();
});

test.each<[RemoteControl, number, string, string, number]>([
  ['next', 30, 'FRONT', 'c', 30],
  ['previous', 4.9, 'BACK', 'a', 4.9],
  ['previous', 5, 'BACK', 'b', 0],
])(
  '%s at %f seconds logs the track that played, then plays',
  async (control, at, name, next, end) => {
    await audioPlayer.setQueue(tracks, 1);
    position = at;
    simulatedPhone.mediaControl(control);
    await vi.waitFor(() => expect(play).toHaveBeenCalledTimes(1));
    expect([activeTrack(), position]).toEqual([next, end]);
    await vi.waitFor(async () =>
      expect(await logged(seen)).toMatchObject([
        { event: `CLICK_MELODEX_SONG_WIDGET_${name}`, album_id: 'album', track_id: 'b' },
      ]),
    );
  },
);

test('play and pause without a track are logged without one, and seek is not logged', async () => {
  pause.mockClear();
  simulatedPhone.mediaControl('seek', 42);
  simulatedPhone.mediaControl('play');
  simulatedPhone.mediaControl('pause');
  await vi.waitFor(async () =>
    expect(await logged(seen)).toEqual([
      { event: 'CLICK_MELODEX_SONG_WIDGET_PLAYBUTTON' },
      { event: 'CLICK_MELODEX_SONG_WIDGET_PAUSEBUTTON' },
    ]),
  );
  expect([position, pause.mock.calls.length]).toEqual([42, 1]);
});
