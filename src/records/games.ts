import type { GameStatus, MatchupDifficulties } from '@/constants/games';
import type { FootballInGameStats } from '@/constants/gameStatistics';
import type { Sports } from '@/constants/sports';
import type { PlayerRecord, PlayerStatusRecord } from './players';
import type { TeamRecord } from './teams';

/** State of one team in a basketball game. */
interface BasketballTeamState {
  onCourt?: { playerId: string }[];
  points?: number;
  /** Whether the team gets free throws because the opponents have committed too many fouls. */
  bonus?: boolean;
  hasPossession?: boolean;
}
/** Current state of a basketball or baseball game. */
export interface LiveDetailsRecord {
  // Basketball only
  lastPlay?: { clock?: string; quarter?: number; sequence?: number } | null;
  /**
   * The clock and quarter that the app shows. They are taken from `lastPlay`, but lists of games prefer the game's
   * `Clock`.
   */
  clock?: string;
  quarter?: number;
  homeDetails?: BasketballTeamState;
  awayDetails?: BasketballTeamState;
  // Baseball only
  /** Top or bottom of the inning. */
  half?: 'T' | 'B';
  inning?: number;
  /** Ids of the batter and the pitcher. */
  atBat?: string;
  pitching?: string;
  /** The batter's place in the batting order, from 1 to 9. */
  lineupPosition?: number;
  runners?: { base: number; playerId: string }[] | null;
  /** Pitches in the current at-bat. The strike zone extends from -100 to 100 on both axes. */
  pitches?: { outcome?: string; pitchX?: number; pitchY?: number }[] | null;
}

/** One team's stats in an inning. They can be numbers or numeric strings. */
type TeamInningStats = Partial<Record<'runs' | 'hits' | 'errors', number | string>>;
export interface InningRecord {
  home?: TeamInningStats;
  away?: TeamInningStats;
}

/** A game as the API sends it. */
export interface GameRow {
  GameId: string;
  /** Start of the game as an ISO string. */
  GameTime: string;
  Status: GameStatus;
  Period?: number;
  /** Minutes played. */
  TimeMin?: number;
  HomeCode?: string;
  AwayCode?: string;
  HomeGoals?: number;
  AwayGoals?: number;
  /** Points in basketball, runs in baseball. */
  HomeScore?: number;
  AwayScore?: number;
  /** Whether the starting lineups have been announced. */
  HasLineups?: boolean;
  LiveDetails?: LiveDetailsRecord | null;
  /** Time left in the quarter, such as "4:05". Basketball only. */
  Clock?: string;
  /** Stats for each inning, starting with the first. Baseball only. */
  InningDetails?: InningRecord[] | null;
  HomeTeamId?: string;
  AwayTeamId?: string;
  CompDisplayName?: string;
  CompSlug?: string;
  LastUpdate?: string;
}

/** Sent in place of a `GameRow` if a team or player has no game. */
export interface NoGame extends Partial<Omit<GameRow, 'GameId'>> {
  GameId: '';
}

/** One of a team's upcoming games. */
export interface NextGameTileRecord {
  game: Pick<GameRow, 'GameId' | 'GameTime' | 'HomeCode' | 'AwayCode' | 'CompDisplayName'>;
  /** Whether the team plays at home. */
  home: boolean;
  currentId?: string;
  currentName?: string;
  currentLogo?: string;
  opponentId?: string;
  opponentName?: string;
  opponentLogo?: string;
  /** Gameweek number on Vexalo. */
  vexaloGwNumber?: number;
  matchupLabel?: MatchupDifficulties;
  /** How favorable the game is for the team. Negative if unknown. */
  matchupScore?: number;
  /** Flag of the competition's country. */
  compCountryPictureUrl?: string;
}

export interface GameTeamFields {
  home_team_id?: string;
  away_team_id?: string;
  home_team?: string;
  away_team?: string;
  home_team_shortname?: string;
  away_team_shortname?: string;
  home_team_logo?: string;
  away_team_logo?: string;
  home_code?: string;
  away_code?: string;
}

/** A game and its teams, as most responses contain them. */
export type GameWithTeams = { game?: GameRow | NoGame } & GameTeamFields;

/** A game and its teams, with user-specific fields. */
export interface GamesListItemRecord extends GameTeamFields {
  game: GameRow;
  favorite?: boolean;
  pinned?: boolean;
  /** Whether any notification is turned on for the game. */
  notified?: boolean;
}

type DecisiveActionStat =
  | 'Goals'
  | 'AdjustedGoalAssist'
  | 'AssistPenaltyWon'
  | 'ClearanceOffLine'
  | 'LastManTackle'
  | 'PenaltySave'
  | 'PenaltySaves'
  | 'RedCard'
  | 'OwnGoals'
  | 'PenaltyConceded'
  | 'ErrorLeadToGoal';
type PositionCode = 'GK' | 'DF' | 'MD' | 'FW';

/**
 * A football player's statistics in a game. The score depends on the position, so the statistics include a score for
 * each position, as a numeric string.
 */
export interface FootballPlayerGameStatsRecord
  extends
    Partial<Record<FootballInGameStats | DecisiveActionStat, number>>,
    Partial<Record<`${'NewScore' | 'VX5Score'}${PositionCode}`, string>>,
    Partial<Record<`${'NewAa' | 'Aa'}${PositionCode}`, number>> {
  GameId?: string;
  PlayerId?: string;
  TeamId?: string;
  NewScore?: number;
  VX5Score?: number;
  /** Decisive score. It can differ between goalkeepers (`GK`) and outfield players (`FD`). */
  Level?: number;
  LevelGK?: number;
  LevelFD?: number;
  NewLevelGK?: number;
  NewLevelFD?: number;
  AllAroundScore?: number;
  FullPosition?: string;
  Started?: boolean;
  mins_played?: number;
  OnGameSheet?: boolean;
  /** The player's place in the formation. 0 if they aren't in the starting eleven. */
  FormationPlace?: number;
  SubbedOn?: boolean;
  SubbedOff?: boolean;
  /** Minute in which the player came on. */
  subbedOnAt?: number;
  /** Why the player was taken off, such as "Injury". */
  SubReason?: string;
}

/** A player, as included in responses about games and lineups. */
export interface ListedPlayer extends PlayerRecord {
  DisplayName: string;
  Position: string;
}

/** A manager's football lineup that contains a certain player. */
export interface PlayerLineupRecord {
  lineup: { LineupId: string };
  competition: { DisplayName: string; LogoUrl: string };
  lineup_player?: { Power: string; IsCaptain: boolean };
  position: string;
}

/** Short form of `PlayerLineupRecord`, which some responses contain instead. */
interface PlayerLineupSummary {
  lineup?: undefined;
  lineupId: string;
  competition: { displayName: string; logoUrl: string };
  position?: string;
}
export type AlignedLineupEntry = PlayerLineupRecord | PlayerLineupSummary;

/** One of the user's players in a game. */
export interface PlayerInGameRecord<Stats = FootballPlayerGameStatsRecord> {
  player: ListedPlayer;
  playerStatus?: PlayerStatusRecord;
  team?: TeamRecord;
  stats?: Stats;
  /** The user's lineups that contain the player. Their format depends on the sport. */
  lineups?: (PlayerLineupRecord | AmericanPlayerLineupRecord)[];
  vx5_score?: number;
  /** Whether the player is in none of the user's lineups. `undefined` if unknown. */
  off_lineups?: boolean;
}
export type PlayersByGameId = Record<string, PlayerInGameRecord[] | undefined>;

export interface PlayerInGameRowRecord extends Omit<PlayerInGameRecord, 'vx5_score'> {
  id: string;
  game: GameRow;
  lineups: NonNullable<PlayerInGameRecord['lineups']>;
  score?: number;
  avatar?: string;
}

/** A game and the user's players in it. Each player is listed once, the most relevant first. */
export interface GameWithPlayersRecord {
  game: GameRow;
  homeTeam?: string;
  awayTeam?: string;
  homeTeamShortName?: string;
  awayTeamShortName?: string;
  homeTeamLogo?: string;
  awayTeamLogo?: string;
  isFavorite?: boolean;
  pinned?: boolean;
  playersInGame: PlayerInGameRowRecord[];
  /** Whether any player in `playersInGame` is in one of the user's lineups. */
  hasLinedUpPlayers: boolean;
}

/**
 * A game's current score and status, in the same format for all sports. Lists read these fields from the game's shared
 * record instead of storing them.
 */
export interface GameProgress {
  gameTime: string;
  status: GameStatus;
  period: number;
  timeMin: number;
  liveDetails?: LiveDetailsRecord | null;
  homeCode?: string;
  awayCode?: string;
  /** Goals, points or runs. */
  homeGoals: number;
  awayGoals: number;
  hasLineups?: boolean;
}

/** A game, as stored for lists of games. */
export interface ListedGameRecord extends Omit<GameWithPlayersRecord, 'game' | 'playersInGame' | 'hasLinedUpPlayers'> {
  gameId: string;
  /** The gameweek's `id`, not its `Id`. */
  gameweekId: string;
  sport: Sports;
  /** Whether the user has players in this game. */
  hasGalleryPlayers: boolean;
  /** Whether any player in the user's lineups is in this game. */
  hasPlayersInGame: boolean;
  /**
   * Stats ids of all the user's players in this game, not only those in a lineup. `getPlayerStatsByGameId` creates
   * them.
   */
  playersLinedUpIds: string[];
}
/** A listed game with its current score and status. */
export type GameToDisplayRecord = ListedGameRecord & GameProgress;

/** The fields that a list needs to lay out a game's card. The card itself selects all other data by id. */
export interface GameListEntryRecord {
  id: string;
  gameStatus: GameStatus;
  hasGalleryPlayers: boolean;
  hasLineups?: boolean;
}
/** A game or a section header in the list of football games. */
export type FootballGamesListRow = GameListEntryRecord | 'pinnedGames' | 'allGames';

export interface GamesPreferencesRecord {
  liveOnly: boolean;
  /** Ignored unless `withGalleryPlayersOnly` is also set. */
  withLinedUpPlayersOnly: boolean;
  withGalleryPlayersOnly: boolean;
}

/** A football game, merged from different responses. Has no user-specific fields. */
export interface FootballGameRecord extends Omit<GameTeamFields, 'home_code' | 'away_code'> {
  id: string;
  game: GameRow;
}

/** Score and events of a team or player in a five-minute interval of a game. */
export interface ScoringTimelineBarRecord {
  startMin: number;
  /** Points that the team earned in the interval, or the player's total score at its end. Can be negative. */
  score: number;
  isOvertime?: boolean;
  isHalfTime?: boolean;
  goal?: number;
  assist?: number;
  redCard?: number;
  yellowCard?: number;
  clearanceOffLine?: number;
  lastManTackle?: number;
  ownGoal?: number;
  errorLedToGoal?: number;
  pkWon?: number;
  pkSave?: number;
  pkConceded?: number;
  subbedOn?: boolean;
  subbedOff?: boolean;
  subbedOffInjured?: boolean;
}

/**
 * Whether a player is on the bench or outside the squad. `onBench` and `outOfGameSheet` apply before and during a game,
 * `wasOnBench` and `wasOut` after it.
 */
export interface PlayingStatusFlags {
  onBench: boolean;
  outOfGameSheet: boolean;
  wasOnBench: boolean;
  wasOut: boolean;
}

/** A football player's statistics in one game. `getPlayerStatsByGameId` creates the id. */
export interface FootballPlayerStatsByGameRecord extends Partial<PlayingStatusFlags> {
  id: string;
  playerId: string;
  /** Empty if a player in a lineup has no game, or if the game is unknown. */
  gameId: string;
  playerName: string;
  displayName: string;
  position: string;
  jerseyNumber?: number;
  age?: number;
  avatar?: string;
  sport?: Sports;
  VX5Score?: number;
  decisiveScore?: number;
  /** Only set by responses for a full game or for the gameweek's top performers. */
  isLinedUp?: boolean;
  /**
   * The user's lineups that contain the player. If the id contains a manager's slug, these are that manager's lineups
   * instead.
   */
  lineups: PlayerLineupRecord[];
  inStartingLineup?: boolean;
  didNotPlay?: boolean;
  wasSubbedOn?: boolean;
  wasSubbedOff?: boolean;
  stats?: FootballPlayerGameStatsRecord;
}

/** A manager's basketball or baseball lineup that contains a certain player. */
export interface AmericanPlayerLineupRecord {
  lineup: { lineupId: string; rank?: number; score?: number | string };
  /** `paidRankLimit` is the first rank that wins no reward. */
  competition?: { displayName?: string; paidRankLimit?: number };
  /** `power` is the card's multiplier for the player's score. */
  lineup_player?: { power?: number };
}

/** The game to which a player's statistics belong. Only included in responses about lineups. */
export interface StatsGameFields extends GameTeamFields {
  game?: Omit<GameRow, 'GameId'> & { GameId?: string };
}

/** A basketball or baseball player's statistics in one game. `getPlayerStatsByGameId` creates the id. */
export interface AmericanPlayerStatsByGameRecord<Stats> {
  id: string;
  player: ListedPlayer;
  stats?: Stats;
  /**
   * Statistics of all the player's games in the gameweek, including upcoming ones. Only included in responses about
   * lineups.
   */
  games?: Stats[];
  manager_details?: {
    in_gallery?: boolean;
    /** Whether the player is in one of the user's lineups. */
    inLineups?: boolean;
    lineups?: AmericanPlayerLineupRecord[] | null;
  } | null;
}

export interface PlayerInGameKey {
  gameId: string;
  playerId: string;
}
export interface PlayerMomentumRecord extends PlayerInGameKey {
  bars: ScoringTimelineBarRecord[];
}

/** A team's game in a gameweek. */
export interface NextGameRecord extends GamesListItemRecord {
  /** The team's id, or the gameweek's id followed by the team's id. Each game is stored under both. */
  id: string;
  gameweekId: string;
}

/** A game on the football landing page. */
export interface FeaturedGameRecord {
  gameId: string;
  gameTime: string;
  status: GameStatus;
  hasLineups?: boolean;
  period?: number;
  timeMin?: number;
  homeCode?: string;
  awayCode?: string;
  homeGoals?: number;
  awayGoals?: number;
  homeDisplayName?: string;
  awayDisplayName?: string;
  homeShortName?: string;
  awayShortName?: string;
  homeTeamLogo?: string;
  awayTeamLogo?: string;
  pinned?: boolean;
  notified?: boolean;
  /**
   * Ids of the user's players in this game. `playersLinedUpIds` contains those in a lineup, `playersGalleryIds` all
   * others.
   */
  playersLinedUpIds?: string[];
  playersGalleryIds?: string[];
}
/** A featured game as it is stored for the landing page. The fields of `GameProgress` are added when it is read. */
export type StoredFeaturedGame = Omit<FeaturedGameRecord, keyof GameProgress>;
