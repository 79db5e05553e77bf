/** What a fan's post on X about an artist has to reach for a reward, and how many points that is. */
export interface PostReward {
  points: number;
  retweetCount: number;
  /** The artist's account on X. */
  mentions: string;
}

const rewards: Readonly<Record<string, PostReward>> = {
  vellora: { points: 100, retweetCount: 50, mentions: 'vellora_official' },
  ondrel: { points: 150, retweetCount: 30, mentions: 'ondrel_official' },
};

export const postRewardOf = (artistId: string): PostReward | undefined => rewards[artistId];
