import { Sports } from '@/constants/sports';

// Height of a ranked player's first row without the picture.
const FIRST_ROW_HEIGHT = 67;
/** Additional height of a row that shows the player's picture. */
const EXTRA_PICTURE_HEIGHT = 21;
export const PLAYER_RANKING_SECOND_ROW_HEIGHT = 48;
/** Height of the placeholders while players are loading. */
export const PLAYER_RANKING_ITEM_HEIGHT = FIRST_ROW_HEIGHT + PLAYER_RANKING_SECOND_ROW_HEIGHT;

/** Returns the height of a ranked player's item. Baseball items are shorter, because they have no secondary stats. */
export const getRankingItemHeight = (sport: Sports, hidePlayerPictures: boolean) =>
  FIRST_ROW_HEIGHT +
  (hidePlayerPictures ? 0 : EXTRA_PICTURE_HEIGHT) +
  (sport === Sports.VexaloBaseball ? 0 : PLAYER_RANKING_SECOND_ROW_HEIGHT);
