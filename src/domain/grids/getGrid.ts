import { tavioHttpClient } from '@/core/api';

/** How far the grid of a card is filled. */
export interface GridStatusCount {
  totalSlotCount: number;
  completedSlotCount: number;
  season: string;
  edition: string;
}

/** The server's operations on the grids that cards fill. */
export const getGrid = () => ({
  gridControllerGetGridStatusCount: (params: { tokenId: string }) =>
    tavioHttpClient<GridStatusCount>({
      method: 'GET',
      url: '/bff/v4/grids/status/count',
      params,
    }),
});
