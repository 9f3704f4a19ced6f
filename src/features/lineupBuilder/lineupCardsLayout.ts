import { LineupBaseballPositions as Baseball, LineupBuilderPlayerPositions as Football } from '@/constants/positions';
import { CAROUSEL_INDICATOR_HEIGHT, LINEUP_CARDS_VERTICAL_MARGIN } from '@/theme/lineupBuilderSizes';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';

// The cards of a lineup in a grid: each is a picture above a footer of figures

/** From the top of the field to its foot. */
export const FOOTBALL_ROWS = [
  [Football.Forward, Football.Extra],
  [Football.Defender, Football.Goalkeeper, Football.Midfielder],
];
export const BASEBALL_ROWS = [
  [Baseball.StartingPitcher, Baseball.ReliefPitcher],
  [Baseball.CornerInfielder, Baseball.MiddleInfielder, Baseball.Outfielder],
  [Baseball.ExtraHitter, Baseball.Flex],
];

export const LINEUP_CARD_BORDER_RADIUS = BORDER_RADIUS.medium;
/** Below the picture. */
export const LINEUP_CARD_FOOTER_HEIGHT = 104;
export const LINEUP_CARD_PADDING_TOP = SPACING.xs;
export const LINEUP_CARD_SEPARATOR_WIDTH = SPACING.s;
export const LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT = SPACING.s;
export const LINEUP_CARDS_SMALL_VERTICAL_MARGIN = SPACING.s;
/** The switch between two suggested lineups. */
export const SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT = 32;
const PICTURE_MARGINS = 2 * SPACING.s;

interface Grid {
  rows: number;
  /** Below the picture. */
  footer: number;
  minimalWidth: number;
  /** Of a card's width to the height of its row, at its best. */
  ratio: number;
}
const GRID: Grid = { rows: 2, footer: LINEUP_CARD_FOOTER_HEIGHT, minimalWidth: 106, ratio: 0.414 };
const BASEBALL_GRID: Grid = { rows: 3, footer: 40, minimalWidth: 101, ratio: 0.543 };

const getVerticalSeparatorSpace = ({ rows }: Grid, isSuggestions: boolean) =>
  isSuggestions && rows === GRID.rows
    ? 2 * LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT +
      2 * LINEUP_CARDS_SMALL_VERTICAL_MARGIN +
      SWITCH_LINEUP_BUTTON_CONTAINER_HEIGHT
    : 2 * LINEUP_CARDS_VERTICAL_MARGIN + (rows - 1) * LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT;

const SCREEN_THIRD = Math.round((layout.width - 2 * SPACING.s - 2 * LINEUP_CARD_SEPARATOR_WIDTH) / 3);

export interface LineupLayoutOptions {
  containerHeight: number;
  isSuggestions?: boolean;
  baseball?: boolean;
  withCarousel?: boolean;
}

/** As wide as a third of the screen where the height allows it, and never too narrow for the figures. */
export const getLineupSummaryLayout = (
  { containerHeight, isSuggestions = false, baseball = false, withCarousel = false }: LineupLayoutOptions,
  insets: { top: number; bottom: number },
) => {
  const grid = baseball ? BASEBALL_GRID : GRID;
  const { rows, footer, minimalWidth, ratio } = grid;
  const space = getVerticalSeparatorSpace(grid, isSuggestions);
  const taken = insets.bottom + (isSuggestions ? 0 : insets.top) + (withCarousel ? CAROUSEL_INDICATOR_HEIGHT : 0);
  const rowHeight = Math.round((containerHeight - taken - space) / rows);

  const widest = Math.max(minimalWidth, SCREEN_THIRD);
  const isLow = rowHeight < Math.round(minimalWidth / ratio);
  const bound = isLow
    ? Math.round(rowHeight * ratio)
    : Math.round((rowHeight - PICTURE_MARGINS) * CARD_WIDTH_TO_HEIGHT_RATIO);
  const lineupCardWidth = Math.max(minimalWidth, Math.min(bound, widest));

  const pictureHeight = Math.min(
    Math.round((lineupCardWidth - PICTURE_MARGINS) * CARD_WIDTH_TO_HEIGHT_RATIO),
    rowHeight - footer - LINEUP_CARD_PADDING_TOP,
  );
  const lineupCardHeight = pictureHeight + footer + LINEUP_CARD_PADDING_TOP;
  return {
    lineupCardWidth,
    lineupCardHeight,
    lineupCardsContainerHeight: lineupCardHeight * rows + space,
    playerPictureWidth: Math.round(pictureHeight / CARD_WIDTH_TO_HEIGHT_RATIO),
  };
};
