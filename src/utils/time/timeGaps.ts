type Time = Date | string | number;

interface Gap {
  previousDate: Time;
  laterDate: Time;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const toMilliseconds = (time: Time) => new Date(time).getTime();

export const getTimeGapMilliseconds = ({ previousDate, laterDate }: Gap): number =>
  toMilliseconds(laterDate) - toMilliseconds(previousDate);
export const getTimeGapSeconds = (gap: Gap): number => getTimeGapMilliseconds(gap) / SECOND;
export const getTimeGapMinutes = (gap: Gap): number => getTimeGapMilliseconds(gap) / MINUTE;
export const getTimeGap_Hours = (gap: Gap): number => getTimeGapMilliseconds(gap) / HOUR;

export const getPastTimeGapFromNow_Milliseconds = (time: Time): number =>
  Date.now() - toMilliseconds(time);
export const getPastTimeGapFromNow_Seconds = (time: Time): number =>
  getPastTimeGapFromNow_Milliseconds(time) / SECOND;
export const getPastTimeGapFromNow_Minutes = (time: Time): number =>
  getPastTimeGapFromNow_Milliseconds(time) / MINUTE;
export const getPastTimeGapFromNow_Hours = (time: Time): number =>
  getPastTimeGapFromNow_Milliseconds(time) / HOUR;
export const getPastTimeGapFromNow_Days = (time: Time): number =>
  getPastTimeGapFromNow_Milliseconds(time) / DAY;

export const getFutureTimeGapFromNow_Milliseconds = (time: Time): number =>
  toMilliseconds(time) - Date.now();
export const getFutureTimeGapFromNow_Seconds = (time: Time): number =>
  getFutureTimeGapFromNow_Milliseconds(time) / SECOND;
export const getFutureTimeGapFromNow_Minutes = (time: Time): number =>
  getFutureTimeGapFromNow_Milliseconds(time) / MINUTE;
export const getFutureTimeGapFromNow_Hours = (time: Time): number =>
  getFutureTimeGapFromNow_Milliseconds(time) / HOUR;

export const isPast = (time: Time): boolean => getPastTimeGapFromNow_Milliseconds(time) > 0;
export const isPastOrNow = (time: Time): boolean => getPastTimeGapFromNow_Milliseconds(time) >= 0;
export const isFuture = (time: Time): boolean => getFutureTimeGapFromNow_Milliseconds(time) > 0;
export const isFutureOrNow = (time: Time): boolean =>
  getFutureTimeGapFromNow_Milliseconds(time) >= 0;

/**
 * The days, hours and minutes until a time. A minute is added, so that the last one counts as 1 and
 * not as 0. A negative `d` means that the time has passed.
 */
export function getTimeGapFull(target: Time): { d: number; h: number; m: number } {
  const seconds = Math.floor(getFutureTimeGapFromNow_Seconds(target)) + 60;
  return {
    d: Math.floor(seconds / 86_400),
    h: Math.floor((seconds % 86_400) / 3600),
    m: Math.floor((seconds % 3600) / 60),
  };
}
