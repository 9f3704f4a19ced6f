import type { ViewStyle } from 'react-native';
import { isAndroidBefore10, isIos } from '@/platform/operatingSystem';
import { colors } from './colors';
import { GAMEWEEK_CENTER_PADDING_TOP } from './gameweekCenter';
import { isVerySmallDevice, MAIN_CONTAINER_PADDING } from './layout';
import { BORDER_RADIUS, SPACING } from './scales';

// The games lists place their cards without measuring them: the cards are drawn at these very heights.

/** Between the parts of a card, and between cards. `FULL_` heights hold it. */
export const GAMEWEEK_SEPARATOR_SPACE = 12;

/** The two teams with the score or the time. */
export const GAME_SCORE_HEIGHT = 56;
export const FULL_GAME_SCORE_HEIGHT = GAME_SCORE_HEIGHT + GAMEWEEK_SEPARATOR_SPACE;

// The strip of the manager's players in the game: before it, with their scores, and while it runs in other sports.
export const GALLERY_PLAYERS_FLATLIST_WITHOUT_SCORE_HEIGHT = 56;
export const GALLERY_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT = 86;
export const GALLERY_BASEBALL_LIVE_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT = 103;
export const GALLERY_BASKETBALL_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT = 106;
export const FULL_GALLERY_PLAYERS_FLATLIST_WITHOUT_SCORE_HEIGHT =
  GALLERY_PLAYERS_FLATLIST_WITHOUT_SCORE_HEIGHT + GAMEWEEK_SEPARATOR_SPACE;
export const FULL_GALLERY_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT =
  GALLERY_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT + GAMEWEEK_SEPARATOR_SPACE;
export const FULL_GALLERY_BASEBALL_LIVE_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT =
  GALLERY_BASEBALL_LIVE_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT + GAMEWEEK_SEPARATOR_SPACE;
export const FULL_GALLERY_BASKETBALL_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT =
  GALLERY_BASKETBALL_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT + GAMEWEEK_SEPARATOR_SPACE;

// Whole cards with a strip. One without is `FULL_GAME_SCORE_HEIGHT` high.
export const GAMEWEEK_GAME_CARD_WITH_GALLERY_HEIGHT =
  FULL_GAME_SCORE_HEIGHT + FULL_GALLERY_PLAYERS_FLATLIST_WITHOUT_SCORE_HEIGHT;
export const GAMEWEEK_GAME_CARD_WITH_GALLERY_AND_SCORE_HEIGHT =
  FULL_GAME_SCORE_HEIGHT + FULL_GALLERY_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT;
export const GAMEWEEK_BASEBALL_LIVE_GAME_CARD_WITH_GALLERY_AND_SCORE_HEIGHT =
  FULL_GAME_SCORE_HEIGHT + FULL_GALLERY_BASEBALL_LIVE_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT;
export const GAMEWEEK_BASKETBALL_GAME_CARD_WITH_GALLERY_AND_SCORE_HEIGHT =
  FULL_GAME_SCORE_HEIGHT + FULL_GALLERY_BASKETBALL_PLAYERS_FLATLIST_WITH_SCORE_HEIGHT;

// A player in the strip.
export const PLAYER_IN_GAME_WIDTH = 56;
export const SMALL_PLAYER_IN_GAME_WIDTH = 32;
export const PLAYER_IN_GAME_SEPARATOR_WIDTH = SPACING.s;
export const PLAYER_IN_GAME_FULL_WIDTH = PLAYER_IN_GAME_WIDTH + PLAYER_IN_GAME_SEPARATOR_WIDTH;
/** A strip with more players scrolls. */
export const MAX_PLAYERS_WITHOUT_CAROUSEL = 5;

export const gameweekCenterSharedStyles = {
  card: {
    borderRadius: BORDER_RADIUS.small,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: isVerySmallDevice ? SPACING.l : MAIN_CONTAINER_PADDING,
  },
  itemSeparator: { height: GAMEWEEK_SEPARATOR_SPACE },
  /** Keeps a list's beginning clear of the header. */
  topOffset: { paddingTop: isIos ? SPACING.l : GAMEWEEK_CENTER_PADDING_TOP },
  /** Older Android versions need lists to have a background of their own. */
  list: isAndroidBefore10 ? { backgroundColor: colors.backgroundGrey3 } : {},
} satisfies Record<string, ViewStyle>;
