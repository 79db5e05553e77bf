export { pointQuery, useGetPoint } from './useGetPoint';
export { usePointUIVisibility } from './usePointUIVisibility';
