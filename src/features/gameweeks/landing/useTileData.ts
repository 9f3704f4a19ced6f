import type { LandingPageTiles } from '@/constants/games';
import { requestOf, type Answer } from '@/store/answer';
import { fetchTilesData } from '@/store/gameweeks/landingPageOperations';
import { selectLandingPageIsLoading } from '@/store/gameweeks/landingPageSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The request for what a tile shows beyond the page itself, by what became of it. Another try is for this tile alone. */
export const useTileData = (tile: LandingPageTiles, answer: Answer) => {
  const dispatch = useAppDispatch();
  // Once the others have come, it is asked for again.
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  return requestOf(answer === 'failed' && isLoading ? 'awaited' : answer, () => dispatch(fetchTilesData([tile])));
};
