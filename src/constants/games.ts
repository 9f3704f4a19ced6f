export const GameStatus = {
  closed: 'closed',
  complete: 'complete',
  created: 'created',
  inProgress: 'inprogress',
  halftime: 'halftime',
  played: 'played',
  playing: 'playing',
  scheduled: 'scheduled',
  maintenance: 'maintenance',
} as const;
export type GameStatus = (typeof GameStatus)[keyof typeof GameStatus];

/** The `Period` of a football game at half-time. */
export const FOOTBALL_HALF_TIME_PERIOD = 10;

/** Whether a gameweek is live, directly before or after the live one, or further away. */
export const GameweekTimeline = {
  Past: 'PAST',
  Previous: 'PREVIOUS',
  Live: 'LIVE',
  Next: 'NEXT',
  Incoming: 'INCOMING',
} as const;
export type GameweekTimeline = (typeof GameweekTimeline)[keyof typeof GameweekTimeline];

/** The tiles of the football landing page. The app doesn't have a tile for `TileProjectedLineupsPrizePool` yet. */
export const LandingPageTiles = {
  TileRewards: 'REWARDS',
  TileGames: 'GAMES',
  TilePreviews: 'PREVIEWS',
  TileSentRewardsStats: 'SENT_REWARDS_STATS',
  TileLeaderboard: 'LEADERBOARD',
  TileManagerWatchlists: 'MANAGER_WATCHLISTS',
  TileImpactPlayers: 'IMPACT_PLAYERS',
  TileGameweekData: 'GAMEWEEK_DATA',
  TilePickScores: 'PICK_SCORES',
  TileMatchUps: 'MATCH_UPS',
  TileProjectedLineupsPrizePool: 'PROJECTED_LINEUPS_PRIZE_POOL',
} as const;
export type LandingPageTiles = (typeof LandingPageTiles)[keyof typeof LandingPageTiles];

export const LeagueStatus = {
  Ended: 'ENDED',
  Started: 'STARTED',
  ToStart: 'TO_START',
} as const;
export type LeagueStatus = (typeof LeagueStatus)[keyof typeof LeagueStatus];

export const MatchupDifficulties = {
  NB: 'NB',
  Great: 'GREAT',
  Good: 'GOOD',
  Decent: 'DECENT',
  Bad: 'BAD',
} as const;
export type MatchupDifficulties = (typeof MatchupDifficulties)[keyof typeof MatchupDifficulties];

export const StandingsColors = {
  Color1: 'COLOR_1',
  Color1Alt: 'COLOR_1_ALT',
  Color2: 'COLOR_2',
  Color2Alt: 'COLOR_2_ALT',
  Color3: 'COLOR_3',
  Color3Alt: 'COLOR_3_ALT',
  Color4: 'COLOR_4',
  Color4Alt: 'COLOR_4_ALT',
} as const;
export type StandingsColors = (typeof StandingsColors)[keyof typeof StandingsColors];

export const CompetitionFormat = {
  Domestic: 'domestic',
  International: 'international',
} as const;
export type CompetitionFormat = (typeof CompetitionFormat)[keyof typeof CompetitionFormat];

export const CompetitionType = {
  Club: 'club',
  International: 'international',
} as const;
export type CompetitionType = (typeof CompetitionType)[keyof typeof CompetitionType];

export const TeamBasket = {
  Left: 'left',
  Right: 'right',
} as const;
export type TeamBasket = (typeof TeamBasket)[keyof typeof TeamBasket];

/** Pick score grades, from best to worst. `Undefined` and `NoValue` stand for a missing grade. */
export const PickScoreGroups = {
  AAA: 'AAA',
  AA: 'AA',
  A: 'A',
  B: 'B',
  C: 'C',
  D: 'D',
  E: 'E',
  F: 'F',
  Undefined: 'undefined',
  NoGame: 'NG',
  NoValue: '',
} as const;
export type PickScoreGroups = (typeof PickScoreGroups)[keyof typeof PickScoreGroups];

export const PickScoreField = {
  Home: 'home',
  Away: 'away',
} as const;
export type PickScoreField = (typeof PickScoreField)[keyof typeof PickScoreField];

/** Values of the `scoring` parameter in requests. */
export const Scoring = {
  new: 'new',
  old: 'old',
} as const;
export type Scoring = (typeof Scoring)[keyof typeof Scoring];

export const NOT_STARTED_GAME_STATUSES: readonly GameStatus[] = [GameStatus.created, GameStatus.scheduled];
export const FINISHED_GAME_STATUSES: readonly GameStatus[] = [
  GameStatus.closed,
  GameStatus.complete,
  GameStatus.played,
];
export const GAME_LIVE_STATUSES: readonly GameStatus[] = [
  GameStatus.halftime,
  GameStatus.inProgress,
  GameStatus.playing,
];
export const GAME_STARTED_STATUSES: readonly GameStatus[] = [...FINISHED_GAME_STATUSES, ...GAME_LIVE_STATUSES];
/** Basketball games with one of these statuses can be opened even if their lineups aren't available yet. */
export const OPENABLE_BASKETBALL_GAME_STATUSES: readonly GameStatus[] = [
  GameStatus.complete,
  GameStatus.created,
  ...GAME_LIVE_STATUSES,
];
