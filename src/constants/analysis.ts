import { CardSeasonTypes } from './cards';
import { Currencies } from './currencies';
import type { LineupBuilderSelectionTrust } from './lineupBuilder';
import type { LineupBuilderPlayerStatus } from './playerStatuses';
import { FootballPositions } from './positions';
import type { UppercaseScarcities } from './scarcities';

/** The number of players, matchups or managers shown in a landing page tile. */
export const LANDING_PAGE_DISPLAYED_BATCH = 3;

export const PERFORMERS_BATCH_SIZE = 30;

export const IMPACT_PLAYERS_DISPLAYED_BATCH = 30;
export const ImpactPlayersSortOrder = {
  CARDS_ACS: 'cards_asc',
  CARDS_DESC: 'cards_desc',
  IMPACT_ASC: 'impact_ASC',
  IMPACT_DESC: 'impact_DESC',
  SCORE_ASC: 'score_ASC',
  SCORE_DESC: 'score_DESC',
  Name_ASC: 'name_ASC',
  Name_DESC: 'name_DESC',
} as const;
export type ImpactPlayersSortOrder = (typeof ImpactPlayersSortOrder)[keyof typeof ImpactPlayersSortOrder];

export const DEFAULT_IMPACT_PLAYERS_FILTERS = {
  /** `null` selects all positions. */
  footballPositions: null as FootballPositions | null,
  myPlayerOnly: true,
};

export const MatchupsSortOrder = {
  TEAM_ACS: 'team_asc',
  TEAM_DESC: 'team_desc',
  WIN_ACS: 'win_asc',
  WIN_DESC: 'win_desc',
  CS_ASC: 'cs_ASC',
  CS_DESC: 'cs_DESC',
  GS_ASC: 'gs_ASC',
  GS_DESC: 'gs_DESC',
  GA_ASC: 'ga_ASC',
  GA_DESC: 'ga_DESC',
  OPP_GK_ASC: 'opp_gk_ASC',
  OPP_GK_DESC: 'opp_gk_DESC',
  OPP_DEF_ASC: 'opp_def_ASC',
  OPP_DEF_DESC: 'opp_def_DESC',
  OPP_FW_ASC: 'opp_fw_ASC',
  OPP_FW_DESC: 'opp_fw_DESC',
  OPP_MID_ASC: 'opp_mid_ASC',
  OPP_MID_DESC: 'opp_mid_DESC',
  IND_GK_ASC: 'ind_gk_ASC',
  IND_GK_DESC: 'ind_gk_DESC',
  IND_DEF_ASC: 'ind_def_ASC',
  IND_DEF_DESC: 'ind_def_DESC',
  IND_FW_ASC: 'ind_fw_ASC',
  IND_FW_DESC: 'ind_fw_DESC',
  IND_MID_ASC: 'ind_mid_ASC',
  IND_MID_DESC: 'ind_mid_DESC',
} as const;
export type MatchupsSortOrder = (typeof MatchupsSortOrder)[keyof typeof MatchupsSortOrder];

/** The tabs of the matchups list, each with its own stats. */
export const MatchupsTabs = { Odds: 'odds', OppScore: 'oppScore', MatchupInd: 'matchupInd' } as const;
export type MatchupsTabs = (typeof MatchupsTabs)[keyof typeof MatchupsTabs];

export const DEFAULT_MATCHUPS_FILTERS = {
  /** An empty list selects all positions. Ignored unless `myPlayerOnly` is on. */
  footballPositions: [] as FootballPositions[],
  myPlayerOnly: true,
};

/** Sort orders of the pick score list. The player rankings have their own `CardsSortOrders`. */
export const CardsSortOrders = {
  Cost_ASC: 'cost_asc',
  Cost_DESC: 'cost_desc',
  Matchup_ASC: 'matchup_ASC',
  Matchup_DESC: 'matchup_DESC',
  Name_ASC: 'name_ASC',
  Name_DESC: 'name_DESC',
  Opp_Score_ASC: 'opp_score_ASC',
  Opp_Score_DESC: 'opp_score_DESC',
  Score_ASC: 'score_ASC',
  Score_DESC: 'score_DESC',
} as const;
export type CardsSortOrders = (typeof CardsSortOrders)[keyof typeof CardsSortOrders];

export const PickScorePrices = { Floor: 'floorPrice', LatestValuation: 'latestValuation' } as const;
export type PickScorePrices = (typeof PickScorePrices)[keyof typeof PickScorePrices];

export const PICK_SCORES_DISPLAYED_BATCH = 10;

export const DEFAULT_PICK_SCORES_FILTERS = {
  costRange: [0, 100] as [from: number, to: number],
  /** An empty list selects all positions. */
  footballPositions: [FootballPositions.Forward] as FootballPositions[],
  playerStatus: [] as LineupBuilderPlayerStatus[],
  /** The combined probability of the selected statuses, in percent. Ignored if no `playerStatus` is selected. */
  playerStatusProbability: [50, 100] as [from: number, to: number],
  trustIndicator: [] as LineupBuilderSelectionTrust[],
  // Price ranges contain the text that the user entered. They are ignored while their filter is off.
  floorPriceFilter: false,
  floorPriceRange: ['0', '1'] as [from: string, to: string],
  latestPriceFilter: false,
  latestPriceRange: ['0', '1'] as [from: string, to: string],
};
export const DEFAULT_PICK_SCORES_PREFERENCES = {
  hidePlayerPicture: true,
  localCurrency: Currencies.eth as Currencies,
  scarcities: [] as UppercaseScarcities[],
  priceDisplayed: PickScorePrices.LatestValuation as PickScorePrices,
  cardSeasonType: CardSeasonTypes.All as CardSeasonTypes,
};
