import { LineupBaseballPositions as Baseball, LineupBuilderPlayerPositions as Football } from '@/constants/positions';
import { CAROUSEL_INDICATOR_HEIGHT, LINEUP_CARDS_VERTICAL_MARGIN } from '@/theme/lineupBuilderSizes';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';

// A lineup's cards form a grid. Each card has a picture above a footer with stats.

/** Positions in each row, from the top of the field to the bottom. */
export const FOOTBALL_POSITION_ROWS = [
  [Football.Forward, Football.Extra],
  [Football.Defender, Football.Goalkeeper, Football.Midfielder],
];
export const BASEBALL_POSITION_ROWS = [
  [Baseball.StartingPitcher, Baseball.ReliefPitcher],
  [Baseball.CornerInfielder, Baseball.MiddleInfielder, Baseball.Outfielder],
  [Baseball.ExtraHitter, Baseball.Flex],
];

export const LINEUP_CARD_BORDER_RADIUS = BORDER_RADIUS.medium;
export const LINEUP_CARD_FOOTER_HEIGHT = 104;
export const LINEUP_CARD_PADDING_TOP = SPACING.xs;
export const LINEUP_CARD_SEPARATOR_WIDTH = SPACING.s;
export const LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT = SPACING.s;
export const LINEUP_CARDS_SMALL_VERTICAL_MARGIN = SPACING.s;
/** Height of the area for switching between two suggested lineups. */
export const SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT = 32;
const TOTAL_PICTURE_MARGIN = 2 * SPACING.s;

interface CardGrid {
  rows: number;
  /** Height of a card's footer. */
  footer: number;
  minWidth: number;
  /** `minWidth` divided by the lowest row height at which cards can be wider than `minWidth`. */
  ratio: number;
}
const DEFAULT_GRID: CardGrid = { rows: 2, footer: LINEUP_CARD_FOOTER_HEIGHT, minWidth: 106, ratio: 0.414 };
const BASEBALL_GRID: CardGrid = { rows: 3, footer: 40, minWidth: 101, ratio: 0.543 };

const getVerticalSeparatorSpace = ({ rows }: CardGrid, isSuggestions: boolean) =>
  isSuggestions && rows === DEFAULT_GRID.rows
    ? 2 * LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT +
      2 * LINEUP_CARDS_SMALL_VERTICAL_MARGIN +
      SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT
    : 2 * LINEUP_CARDS_VERTICAL_MARGIN + (rows - 1) * LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT;

const THIRD_OF_SCREEN_WIDTH = Math.round((layout.width - 2 * SPACING.s - 2 * LINEUP_CARD_SEPARATOR_WIDTH) / 3);

export interface LineupLayoutOptions {
  containerHeight: number;
  isSuggestions?: boolean;
  baseball?: boolean;
  withCarousel?: boolean;
}

/**
 * Returns the size of a lineup's cards. Each card is a third of the screen wide if the height allows it, but never too
 * narrow for its stats.
 */
export const getLineupSummaryLayout = (
  { containerHeight, isSuggestions = false, baseball = false, withCarousel = false }: LineupLayoutOptions,
  insets: { top: number; bottom: number },
) => {
  const grid = baseball ? BASEBALL_GRID : DEFAULT_GRID;
  const { rows, footer, minWidth, ratio } = grid;
  const verticalSpacing = getVerticalSeparatorSpace(grid, isSuggestions);
  const reservedHeight =
    insets.bottom + (isSuggestions ? 0 : insets.top) + (withCarousel ? CAROUSEL_INDICATOR_HEIGHT : 0);
  const rowHeight = Math.round((containerHeight - reservedHeight - verticalSpacing) / rows);

  const maxWidth = Math.max(minWidth, THIRD_OF_SCREEN_WIDTH);
  const isRowShort = rowHeight < Math.round(minWidth / ratio);
  const widthForHeight = isRowShort
    ? Math.round(rowHeight * ratio)
    : Math.round((rowHeight - TOTAL_PICTURE_MARGIN) * CARD_WIDTH_TO_HEIGHT_RATIO);
  // On phones, this is always `minWidth` or `maxWidth`.
  const lineupCardWidth = Math.max(minWidth, Math.min(widthForHeight, maxWidth));

  const pictureHeight = Math.min(
    Math.round((lineupCardWidth - TOTAL_PICTURE_MARGIN) * CARD_WIDTH_TO_HEIGHT_RATIO),
    rowHeight - footer - LINEUP_CARD_PADDING_TOP,
  );
  const lineupCardHeight = pictureHeight + footer + LINEUP_CARD_PADDING_TOP;
  return {
    lineupCardWidth,
    lineupCardHeight,
    lineupCardsContainerHeight: lineupCardHeight * rows + verticalSpacing,
    playerPictureWidth: Math.round(pictureHeight / CARD_WIDTH_TO_HEIGHT_RATIO),
  };
};
