import { Sports } from '@/constants/sports';

// Rows have fixed heights, regardless of their content.
const STATS_HEIGHT = 67;
/** Additional height of a row that shows the player's picture. */
const PICTURE_HEIGHT = 21;
export const PLAYER_RANKING_SECOND_ROW_HEIGHT = 48;
/** Height of the placeholders while players are loading. */
export const PLAYER_RANKING_ITEM_HEIGHT = STATS_HEIGHT + PLAYER_RANKING_SECOND_ROW_HEIGHT;

/** Rows of baseball players are shorter, because they have no secondary stats. */
export const getRankingItemHeight = (sport: Sports, hidePlayerPictures: boolean) =>
  STATS_HEIGHT +
  (hidePlayerPictures ? 0 : PICTURE_HEIGHT) +
  (sport === Sports.VexaloBaseball ? 0 : PLAYER_RANKING_SECOND_ROW_HEIGHT);
