import type {
  GridControllerGetEditionSpecialGridsSortBy,
  GridControllerGetGridProgressByTokenIdsSortBy,
} from '@/constants/serverEnumerations';
import { tavioHttpClient } from '@/core/api';
import type {
  EditionDto,
  GridClaimReward,
  GridCompletion,
  GridProgress,
  GridStatus,
  GridStatusCount,
  GridStatusResultDto,
  SpecialGridDto,
  UnitGridDto,
} from './records';

type Id = number | string;

const GRIDS = '/bff/v4/grids';

const get = <Body>(url: string, params?: object) =>
  tavioHttpClient<Body>({ method: 'GET', url, params });
/** Ids come from links too, and must not lead to another address. */
const inPath = (id: Id) => encodeURIComponent(id);

/** The server's operations on the series in which grids are opened. */
export const getEdition = () => ({
  editionControllerGetEditionsByArtist: (params: { artistId?: string }) =>
    get<{ editions: EditionDto[] }>('/bff/v4/editions', params),
});

/** The server's operations on the grids that cards fill. */
export const getGrid = () => ({
  gridControllerGetEditionSpecialGrids: (params: {
    editionId: Id;
    sortBy: GridControllerGetEditionSpecialGridsSortBy;
    artistId?: string;
  }) => get<{ grids: SpecialGridDto[] }>('/bff/v4/special-grids', params),
  gridControllerGetEditionUnitGrid: (params: { editionId: Id; artistId?: string }) =>
    get<{ grid: UnitGridDto }>('/bff/v4/unit-grid', params),
  gridControllerGetGridStatusByUser: (params: { artistId?: string }) =>
    get<{ totalCompletedGrids?: number }>(`${GRIDS}/status`, params),
  gridControllerGetGridStatus: (gridId: Id, params: { artistMemberId: number; editionId: Id }) =>
    get<GridStatus>(`${GRIDS}/${inPath(gridId)}/status`, params),
  gridControllerCompleteGrid: (gridId: Id, body: GridCompletion) =>
    tavioHttpClient<{ gridStatusId: Id }>({
      method: 'POST',
      url: `${GRIDS}/${inPath(gridId)}/complete`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
  gridControllerGetRewardVossel: (params: { gridStatusId: Id }) =>
    tavioHttpClient<GridClaimReward>({ method: 'POST', url: `${GRIDS}/claim-reward`, params }),
  gridControllerGetGridStatusResult: (gridStatusId: Id) =>
    get<GridStatusResultDto>(`${GRIDS}/status/${inPath(gridStatusId)}/result`),
  gridControllerGetGridStatusResultImage: (gridStatusId: Id) =>
    get<{ image: string }>(`${GRIDS}/status/${inPath(gridStatusId)}/result/image`),
  gridControllerGetGridStatusCount: (params: { tokenId: string }) =>
    get<GridStatusCount>(`${GRIDS}/status/count`, params),
  gridControllerGetGridProgressByTokenIds: (params: {
    tokenIds: Id[];
    sortBy: GridControllerGetGridProgressByTokenIdsSortBy;
  }) => get<GridProgress[]>('/bff/v4/vossels/grid/progress', params),
});
