import { Sports } from '@/constants/sports';

// The list reckons with these heights: none of its rows is measured.
const FIGURES_HEIGHT = 67;
/** How much a row grows by the player's picture. */
const PICTURE_HEIGHT = 21;
export const PLAYER_RANKING_SECOND_ROW_HEIGHT = 48;
/** For what is still loading. */
export const PLAYER_RANKING_ITEM_HEIGHT = FIGURES_HEIGHT + PLAYER_RANKING_SECOND_ROW_HEIGHT;

/** Baseball has no second line. */
export const getRankingItemHeight = (sport: Sports, hidePlayerPictures: boolean) =>
  FIGURES_HEIGHT +
  (hidePlayerPictures ? 0 : PICTURE_HEIGHT) +
  (sport === Sports.VexaloBaseball ? 0 : PLAYER_RANKING_SECOND_ROW_HEIGHT);
