import type { LandingPageTiles } from '@/constants/games';
import { requestOf, type Answer } from '@/store/answer';
import { fetchTilesData } from '@/store/gameweeks/landingPageOperations';
import { useAppDispatch } from '@/store/store';

/** The request for what a tile shows beyond the page itself, by what became of it. Another try is for this tile alone. */
export const useTileData = (tile: LandingPageTiles, answer: Answer) => {
  const dispatch = useAppDispatch();
  return requestOf(answer, () => dispatch(fetchTilesData([tile])));
};
