/** The reliability of a projected lineup. A missing or unknown value counts as `low`. */
export const LineupBuilderProjectionReliability = {
  high: 'high',
  medium: 'medium',
  low: 'low',
} as const;
export type LineupBuilderProjectionReliability =
  (typeof LineupBuilderProjectionReliability)[keyof typeof LineupBuilderProjectionReliability];

export const LineupBuilderSelectionTrust = {
  Low: 'low',
  Medium: 'medium',
  High: 'high',
} as const;
export type LineupBuilderSelectionTrust =
  (typeof LineupBuilderSelectionTrust)[keyof typeof LineupBuilderSelectionTrust];

export const LineupBuilderPickScore = {
  Global: 'Global',
  Relative: 'Relative',
} as const;
export type LineupBuilderPickScore = (typeof LineupBuilderPickScore)[keyof typeof LineupBuilderPickScore];

/**
 * How important the number of games is for a lineup suggestion. Requests and select options contain these numbers as
 * strings.
 */
export const GamesImportance = {
  NotImportant: 1,
  Moderately: 2,
  Very: 3,
} as const;
export type GamesImportance = (typeof GamesImportance)[keyof typeof GamesImportance];

export const PreferredProjection = {
  Ceiling: 'ceiling',
  Downside: 'downside',
  Floor: 'floor',
  Regular: 'regular',
  Upside: 'upside',
} as const;
export type PreferredProjection = (typeof PreferredProjection)[keyof typeof PreferredProjection];

export const FootballSuggestionTypes = {
  Browse: 'browse',
  Discard: 'discard',
} as const;
export type FootballSuggestionTypes = (typeof FootballSuggestionTypes)[keyof typeof FootballSuggestionTypes];

export const Cap240Target = {
  Low: 'low',
  Medium: 'medium',
  High: 'high',
} as const;
export type Cap240Target = (typeof Cap240Target)[keyof typeof Cap240Target];

export const RuleCardsWithAverageType = {
  L5: 'l5',
  L15: 'l15',
} as const;
export type RuleCardsWithAverageType = (typeof RuleCardsWithAverageType)[keyof typeof RuleCardsWithAverageType];

/** Why a lineup breaks the rules of its competition. */
export const LineupInvalidReason = {
  AtLeastCardsWithAverage: 'AT_LEAST_CARDS_WITH_AVERAGE',
  AtMostCardsWithAverage: 'AT_MOST_CARDS_WITH_AVERAGE',
  CaptainLimits: 'CAPTAIN_LIMITS',
  CapLimits: 'CAP_LIMITS',
  CardNotOwned: 'CARD_NOT_OWNED',
  CardPositions: 'CARD_POSITIONS',
  ClubLimits: 'CLUB_LIMITS',
  Incomplete: 'INCOMPLETE',
  LegendsLimits: 'LEGENDS_LIMITS',
  NoSamePlayerTwice: 'NO_SAME_PLAYER_TWICE',
  PlayersFromSameTeamLimits: 'PLAYERS_FROM_SAME_TEAM_LIMITS',
  ScarcityLimits: 'SCARCITY_LIMITS',
  SeasonBonusLimits: 'SEASON_BONUS_LIMITS',
  SeasonLimits: 'SEASON_LIMITS',
  CardEditionLimits: 'CARD_EDITIONS_LIMITS',
} as const;
export type LineupInvalidReason = (typeof LineupInvalidReason)[keyof typeof LineupInvalidReason];

export const DraftLineupsStatusID = {
  INVALID: 'INVALID',
  VALID: 'VALID',
  REMAINING: 'REMAINING',
} as const;
export type DraftLineupsStatusID = (typeof DraftLineupsStatusID)[keyof typeof DraftLineupsStatusID];

/** The tabs of the bottom sheet with a player's stats. */
export const MORE_STATS_TABS = { GW: 'GW', Scoring: 'Scoring' } as const;
export type MORE_STATS_TABS = (typeof MORE_STATS_TABS)[keyof typeof MORE_STATS_TABS];

/** The status of the latest lineup export. */
export const ExportLUBStatus = {
  Declined: 'DECLINED',
  EndedSuccessfully: 'ENDED_SUCCESSFULLY',
  EndedWithLineupErrors: 'ENDED_WITH_LINEUP_ERRORS',
  Expired: 'EXPIRED',
  Failed: 'FAILED',
  InProcess: 'IN_PROCESS',
  NotExported: 'NOT_EXPORTED',
  PendingApproval: 'PENDING_APPROVAL',
} as const;
export type ExportLUBStatus = (typeof ExportLUBStatus)[keyof typeof ExportLUBStatus];
/** The statuses of a finished export, whether it succeeded or not. */
export const EXPORT_DEFINITIVE_STATUSES: readonly ExportLUBStatus[] = [
  ExportLUBStatus.EndedSuccessfully,
  ExportLUBStatus.EndedWithLineupErrors,
  ExportLUBStatus.Declined,
  ExportLUBStatus.Expired,
  ExportLUBStatus.Failed,
  ExportLUBStatus.NotExported,
];

/** The tabs of the basketball player list, each with its own stats. */
export const LineupBuilderBasketballTabs = {
  Classic: 'classic',
  Vol: 'vol',
  Games: 'games',
  Minutes: 'minutes',
} as const;
export type LineupBuilderBasketballTabs =
  (typeof LineupBuilderBasketballTabs)[keyof typeof LineupBuilderBasketballTabs];

/** The server only has reward odds for divisions whose id contains one of these texts. */
export const CAP_ODDS_DIVISIONS_TYPES = [
  'global-cap-division-11',
  'global-cap-division-8',
  'global-cap-division-5',
  'global-cap-division-2',
] as const;

/** The tabs of the football player list, each with its own stats. */
export const LineupBuilderTabs = {
  Classic: 'classic',
  Advanced: 'Advanced',
  Form: 'Form',
} as const;
export type LineupBuilderTabs = (typeof LineupBuilderTabs)[keyof typeof LineupBuilderTabs];

/** The number of games that the `Form` tab covers. */
export const LineupBuilderSecondaryTabs = {
  L5: 'l5',
  L15: 'l15',
  L40: 'l40',
} as const;
export type LineupBuilderSecondaryTabs = (typeof LineupBuilderSecondaryTabs)[keyof typeof LineupBuilderSecondaryTabs];

/** Sort orders for football. */
export const LineupBuilderSortOrders = {
  Av_Avg_ASC: 'aa_avg_ASC',
  Av_avg_DESC: 'aa_avg_DESC',
  Cost_ASC: 'cost_asc',
  Cost_DESC: 'cost_desc',
  Ds_Avg_ASC: 'ds_avg_ASC',
  Ds_Avg_DESC: 'ds_avg_DESC',
  Form_Last_ASC: 'form_last_ASC',
  Form_Last_DESC: 'form_last_DESC',
  L15_ASC: 'l15_ASC',
  L15_DESC: 'l15_DESC',
  L5_ASC: 'l5_ASC',
  L5_DESC: 'l5_DESC',
  Matchup_ASC: 'matchup_ASC',
  Matchup_DESC: 'matchup_DESC',
  Median_ASC: 'median_ASC',
  Median_DESC: 'median_DESC',
  Name_ASC: 'name_ASC',
  Name_DESC: 'name_DESC',
  Odd_ASC: 'odd_asc',
  Odd_DESC: 'odd_desc',
  Opp_Score_ASC: 'opp_score_ASC',
  Opp_Score_DESC: 'opp_score_DESC',
  Proj_ASC: 'proj_ASC',
  Proj_DESC: 'proj_DESC',
  Score_ASC: 'score_ASC',
  /** Best pick first, although the best pick has the lowest rank number. */
  Score_DESC: 'score_DESC',
} as const;
export type LineupBuilderSortOrders = (typeof LineupBuilderSortOrders)[keyof typeof LineupBuilderSortOrders];

export const LineupBuilderBasketballSortOrders = {
  BestProjAsc: 'bestProjAsc',
  BestProjDesc: 'bestProjDesc',
  CeilingAsc: 'ceilingAsc',
  CeilingDesc: 'ceilingDesc',
  DiffAsc: 'diffAsc',
  DiffDesc: 'diffDesc',
  DownAsc: 'downAsc',
  DownDesc: 'downDesc',
  FloorAsc: 'floorAsc',
  FloorDesc: 'floorDesc',
  L10Asc: 'l10Asc',
  L10Desc: 'l10Desc',
  L10MinutesAsc: 'l10MinutesAsc',
  L10MinutesDesc: 'l10MinutesDesc',
  MinutesDiffAsc: 'minutesDiffAsc',
  MinutesDiffDesc: 'minutesDiffDesc',
  NameAsc: 'nameAsc',
  NameDesc: 'nameDesc',
  NumberOfGamesAsc: 'numberOfGamesAsc',
  NumberOfGamesDesc: 'numberOfGamesDesc',
  ProjectedMinutesAsc: 'projectedMinutesAsc',
  ProjectedMinutesDesc: 'projectedMinutesDesc',
  RatioAsc: 'ratioAsc',
  RatioDesc: 'ratioDesc',
  UpAsc: 'upAsc',
  UpDesc: 'upDesc',
  VolAsc: 'volAsc',
  VolDesc: 'volDesc',
} as const;
export type LineupBuilderBasketballSortOrders =
  (typeof LineupBuilderBasketballSortOrders)[keyof typeof LineupBuilderBasketballSortOrders];

export const LineupBuilderBaseballSortOrders = {
  BestProjAsc: 'bestProjAsc',
  BestProjDesc: 'bestProjDesc',
  L15Asc: 'l15Asc',
  L15Desc: 'l15Desc',
  NameAsc: 'nameAsc',
  NameDesc: 'nameDesc',
  NumberOfGamesAsc: 'numberOfGamesAsc',
  NumberOfGamesDesc: 'numberOfGamesDesc',
} as const;
export type LineupBuilderBaseballSortOrders =
  (typeof LineupBuilderBaseballSortOrders)[keyof typeof LineupBuilderBaseballSortOrders];

/** The number of cards in a football or basketball lineup. */
export const LINEUP_LENGTH = 5;
export const LINEUP_LENGTH_BASEBALL = 7;

/** The number of players that a list shows initially, and adds each time the user scrolls to its end. */
export const LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH = 10;

/** The duration of opening and closing animations in the lineup builder, in milliseconds. */
export const LINEUP_BUILDER_ANIMATION_DURATION = 300;
/** The delay before an opening animation, which gives its content time to render. */
export const LINEUP_BUILDER_ANIMATION_SAFETY_DELAY_MS = 10;

export const DRAFT_NAME_MAX_LENGTH = 20;

/** The id of the default draft, which every gameweek has. */
export const DEFAULT_DRAFT_ID = 'default';
