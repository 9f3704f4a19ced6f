/** The tabs that list the cards and the boxes won by managers. */
export const GameweekCenterRewardsTabs = { CARDS: 'Cards', BOXES: 'Boxes' } as const;
export type GameweekCenterRewardsTabs = (typeof GameweekCenterRewardsTabs)[keyof typeof GameweekCenterRewardsTabs];

export const GameweekCenterRewardsSortOrder = {
  RANK_ACS: 'rank,asc',
  RANK_DESC: 'rank,desc',
  TOTAL_VALUATION_ASC: 'total_valuation_asc',
  TOTAL_VALUATION_DESC: 'total_valuation_desc',
  ODDS_ASC: 'odds_asc',
  ODDS_DESC: 'odds_desc',
} as const;
export type GameweekCenterRewardsSortOrder =
  (typeof GameweekCenterRewardsSortOrder)[keyof typeof GameweekCenterRewardsSortOrder];

export const DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS = { watchlists: [] as string[] };
/** `tiers` contains numbers as strings. "0" is the best tier. */
export const DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS = { tiers: [] as string[], watchlists: [] as string[] };
