/** How reliable a projected lineup is; anything unknown counts as low. */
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

/** Requests and choices carry the number as text. */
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

/** How far the last export of lineups has come. */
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

/** What the list of basketball candidates says of them. */
export const LineupBuilderBasketballTabs = {
  Classic: 'classic',
  Vol: 'vol',
  Games: 'games',
  Minutes: 'minutes',
} as const;
export type LineupBuilderBasketballTabs =
  (typeof LineupBuilderBasketballTabs)[keyof typeof LineupBuilderBasketballTabs];

/** The divisions whose lineups are told how likely a reward is: the part of a division's id that they have in common. */
export const CAP_ODDS_DIVISIONS_TYPES = [
  'global-cap-division-11',
  'global-cap-division-8',
  'global-cap-division-5',
  'global-cap-division-2',
] as const;
