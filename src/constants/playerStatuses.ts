/** How regularly a player plays. The API doesn't always use the same capitalization. */
export const PlayingStatus = {
  Inactive: 'inactive',
  NotPlaying: 'not_playing',
  Starter: 'starter',
  Substitute: 'substitute',
  Reliever: 'reliever',
} as const;
export type PlayingStatus = (typeof PlayingStatus)[keyof typeof PlayingStatus];

export const FootballPlayingStatus = {
  Starter: 'starter',
  Substitute: 'substitute',
  NotPlaying: 'not_playing',
  Newcomer: 'Newcomer',
  NotCovered: 'Not covered',
  NoClub: 'No club',
} as const;
export type FootballPlayingStatus = (typeof FootballPlayingStatus)[keyof typeof FootballPlayingStatus];

/**
 * Options of the baseball playing status filter. "Reliever" and "Inactive" are capitalized, unlike in `PlayingStatus`.
 */
export const BaseballPlayingStatus = {
  Starter: 'starter',
  Substitute: 'substitute',
  NotPlaying: 'not_playing',
  Reliever: 'Reliever',
  Inactive: 'Inactive',
  NoClub: 'No club',
} as const;
export type BaseballPlayingStatus = (typeof BaseballPlayingStatus)[keyof typeof BaseballPlayingStatus];

export const BasketballPlayingStatus = {
  KeyPlayer: 'Key Player',
  RolePlayer: 'Role Player',
  ReservePlayer: 'Reserve Player',
  NoClub: 'No club',
} as const;
export type BasketballPlayingStatus = (typeof BasketballPlayingStatus)[keyof typeof BasketballPlayingStatus];

/** Options of the playing status filter. Each sport offers only some of them. */
export const PlayingStatusOptions = {
  All: 'all',
  NotPlaying: 'not_playing',
  Substitute: 'substitute',
  Starter: 'starter',
  KeyPlayer: 'Key Player',
  RolePlayer: 'Role Player',
  ReservePlayer: 'Reserve Player',
} as const;
export type PlayingStatusOptions = (typeof PlayingStatusOptions)[keyof typeof PlayingStatusOptions];

/** Whether a player is available. A missing status counts as `Unknown`. */
export const AvailabilityStatuses = {
  Available: 'Available',
  GameTimeDecision: 'Game-time decision',
  Injury: 'Injury',
  Suspension: 'Suspension',
  Unknown: 'Unknown',
} as const;
export type AvailabilityStatuses = (typeof AvailabilityStatuses)[keyof typeof AvailabilityStatuses];

/** The community's prediction for a football player's next game: starter, doubtful, substitute or out of the squad. */
export const LineupBuilderPlayerStatus = {
  Pick: 'pick',
  Doubt: 'doubt',
  Miss: 'miss',
  Out: 'out',
} as const;
export type LineupBuilderPlayerStatus = (typeof LineupBuilderPlayerStatus)[keyof typeof LineupBuilderPlayerStatus];

/** Whether Vexalo has issued any cards of a player. */
export const VexaloLicensedOptions = {
  Licensed: 'licensed',
  NotLicensed: 'not_licensed',
} as const;
export type VexaloLicensedOptions = (typeof VexaloLicensedOptions)[keyof typeof VexaloLicensedOptions];
