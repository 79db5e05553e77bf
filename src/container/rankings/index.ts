export { ActivityScreenRankingSection } from './section/ActivityScreenRankingSection';
export { useActivityRank } from './section/useActivityRank';
