export { pointQuery, useGetPoint } from './useGetPoint';
export { pointUIVisibilityQuery, usePointUIVisibility } from './usePointUIVisibility';
