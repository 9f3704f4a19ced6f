import type { LandingPageTiles } from '@/constants/games';
import { fetchTileData } from '@/store/gameweeks/landingPageOperations';
import { selectLandingPageIsLoading } from '@/store/gameweeks/landingPageSelectors';
import { toRequestState, type RequestStatus } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Returns the state of the request for a tile's own data. A retry refetches only this tile. */
export const useTileRequest = (tile: LandingPageTiles, status: RequestStatus) => {
  const dispatch = useAppDispatch();
  // A failed tile counts as pending while the landing page is loading, because it is refetched right afterwards.
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  return toRequestState(status === 'failed' && isLoading ? 'pending' : status, () => dispatch(fetchTileData([tile])));
};
