/** An id as the server gives it. Links bring ids as text. */
export type Id = number | string;

/** Properties that a screen adds to the analytics events it logs. */
export type LogParams = Record<string, unknown>;

/** What a mission of the Start challenge hands to the screen where it is done. */
export interface AttendanceMissionParams {
  challengeId?: Id;
  stageName?: string;
  rewardMember?: string;
  isShowCoachMarks?: boolean;
}

export interface MediaEntry {
  type: 'image' | 'video';
  url: string;
  aspectRatio: number;
}
