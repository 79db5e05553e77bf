import { twoDigits } from './dateFormat';

/** Hours, minutes and seconds as shown; a time that is over shows zeros. */
export function timeLeftTexts(seconds: number): [hours: string, minutes: string, seconds: string] {
  if (seconds < 0) return ['00', '00', '00'];
  return [
    twoDigits(Math.floor(seconds / 3600)),
    twoDigits(Math.floor((seconds % 3600) / 60)),
    twoDigits(Math.floor(seconds % 60)),
  ];
}
