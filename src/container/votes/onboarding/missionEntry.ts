/** What analytics events of the votes say about a fan whom the Start challenge has led here. */
export const missionEntry = (rewardMember?: string) => ({
  member: rewardMember,
  type: rewardMember ? 'start' : undefined,
});
