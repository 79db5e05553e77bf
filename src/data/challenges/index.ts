export * from './useGetChallengeList';
export * from './usePostChallengeClaimReward';
export * from './usePostCompleteChallenge';
