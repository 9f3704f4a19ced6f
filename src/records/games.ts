import type { GameStatus, MatchupDifficulties } from '@/constants/games';
import type { FootballInGameStats } from '@/constants/gameStatistics';
import type { Sports } from '@/constants/sports';
import type { PlayerRecord, PlayerStatusRecord } from './players';
import type { TeamRecord } from './teams';

/** One team of a basketball game. */
interface TeamOnCourt {
  onCourt?: { playerId: string }[];
  points?: number;
  /** The other team's fouls give it free throws. */
  bonus?: boolean;
  hasPossession?: boolean;
}
/** Where a basketball or baseball game stands. */
export interface LiveDetailsRecord {
  // Basketball
  lastPlay?: { clock?: string; quarter?: number; sequence?: number } | null;
  /** As the app shows them: those of the last play, unless a list tells its own clock. */
  clock?: string;
  quarter?: number;
  homeDetails?: TeamOnCourt;
  awayDetails?: TeamOnCourt;
  // Baseball
  /** The top or the bottom of the inning. */
  half?: 'T' | 'B';
  inning?: number;
  /** The ids of the batter and the pitcher. */
  atBat?: string;
  pitching?: string;
  /** The batter's place in the batting order, from 1 to 9. */
  lineupPosition?: number;
  runners?: { base: number; playerId: string }[] | null;
  /** Those of the current at-bat. The strike zone reaches from -100 to 100 both ways. */
  pitches?: { outcome?: string; pitchX?: number; pitchY?: number }[] | null;
}

/** What one side did in an inning; as numbers, or as texts of numbers. */
type InningOfSide = Partial<Record<'runs' | 'hits' | 'errors', number | string>>;
export interface InningRecord {
  home?: InningOfSide;
  away?: InningOfSide;
}

/** A game as the API sends it in lists. */
export interface GameRow {
  GameId: string;
  /** The kick-off. */
  GameTime: string;
  Status: GameStatus;
  Period?: number;
  /** Minutes played. */
  TimeMin?: number;
  HomeCode?: string;
  AwayCode?: string;
  HomeGoals?: number;
  AwayGoals?: number;
  /** Points or runs, in sports without goals. */
  HomeScore?: number;
  AwayScore?: number;
  /** The starting line-ups are known. */
  HasLineups?: boolean;
  LiveDetails?: LiveDetailsRecord | null;
  /** In basketball. */
  Clock?: string;
  /** In baseball, the first inning first. */
  InningDetails?: InningRecord[] | null;
  HomeTeamId?: string;
  AwayTeamId?: string;
  CompDisplayName?: string;
  CompSlug?: string;
  LastUpdate?: string;
}

/** What stands in a game's place where a team or a player has none. */
export interface NoGame extends Partial<Omit<GameRow, 'GameId'>> {
  GameId: '';
}

/** A game that a team has before it. */
export interface NextGameTileRecord {
  game: Pick<GameRow, 'GameId' | 'GameTime' | 'HomeCode' | 'AwayCode' | 'CompDisplayName'>;
  /** The team plays at home. */
  home: boolean;
  currentId?: string;
  currentName?: string;
  currentLogo?: string;
  opponentId?: string;
  opponentName?: string;
  opponentLogo?: string;
  /** The outside game's number of its gameweek. */
  vexaloGwNumber?: number;
  matchupLabel?: MatchupDifficulties;
  /** Below 0 where nothing is known of it. */
  matchupScore?: number;
  /** The flag of the competition's country. */
  compCountryPictureUrl?: string;
}

export interface TeamsOfGame {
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

/** A game as most answers name it. */
export type GameWithTeams = { game?: GameRow | NoGame } & TeamsOfGame;

/** A game of a gameweek, with what the manager has set for it. */
export interface GamesListItemRecord extends TeamsOfGame {
  game: GameRow;
  favorite?: boolean;
  pinned?: boolean;
  /** Some notification of it is on. */
  notified?: boolean;
}

type DecisiveAction =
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
type Place = 'GK' | 'DF' | 'MD' | 'FW';

/**
 * A football player's statistics in a game: his scores, his place on the game sheet and what he did. He has a score for
 * each position, as a number in text.
 */
export interface FootballPlayerGameStatsRecord
  extends
    Partial<Record<FootballInGameStats | DecisiveAction, number>>,
    Partial<Record<`${'NewScore' | 'VX5Score'}${Place}`, string>>,
    Partial<Record<`${'NewAa' | 'Aa'}${Place}`, number>> {
  GameId?: string;
  PlayerId?: string;
  TeamId?: string;
  NewScore?: number;
  VX5Score?: number;
  /** The decisive score; as a goalkeeper and as another player it may differ. */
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
  /** 0 outside the starting eleven. */
  FormationPlace?: number;
  SubbedOn?: boolean;
  SubbedOff?: boolean;
  /** The minute at which he came on. */
  subbedOnAt?: number;
  /** "Injury", or why else he went off. */
  SubReason?: string;
}

/** A player as lists of games and lineups send him. */
export interface PlayerInLists extends PlayerRecord {
  DisplayName: string;
  Position: string;
}

/** One of the manager's lineups, beside a player whom it holds. */
export interface LineupOfPlayerRecord {
  lineup: { LineupId: string };
  competition: { DisplayName: string; LogoUrl: string };
  lineup_player?: { Power: string; IsCaptain: boolean };
  position: string;
}

/** The same where less is told of it. */
interface LineupOfPlayerInShort {
  lineup?: undefined;
  lineupId: string;
  competition: { displayName: string; logoUrl: string };
  position?: string;
}
export type AlignedLineupEntry = LineupOfPlayerRecord | LineupOfPlayerInShort;

/** One of the manager's players in a game. */
export interface PlayerInGameRecord<Stats = FootballPlayerGameStatsRecord> {
  player: PlayerInLists;
  playerStatus?: PlayerStatusRecord;
  team?: TeamRecord;
  stats?: Stats;
  /** The manager's lineups that hold him, in the form of their sport. */
  lineups?: (LineupOfPlayerRecord | AmericanLineupOfPlayerRecord)[];
  vx5_score?: number;
  /** He is in none of the manager's lineups. Absent, it tells nothing. */
  off_lineups?: boolean;
}
/** By game id. */
export type PlayersInGames = Record<string, PlayerInGameRecord[] | undefined>;

export interface PlayerInGameRowRecord extends Omit<PlayerInGameRecord, 'vx5_score'> {
  id: string;
  game: GameRow;
  lineups: NonNullable<PlayerInGameRecord['lineups']>;
  score?: number;
  avatar?: string;
}

/** A game of a gameweek with the manager's players in it: those who matter most first, each once. */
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
  /** One of them stands in a lineup of the manager. */
  hasLinedUpPlayers: boolean;
}

/** Where a game stands, alike for the three sports. It is read of the game itself: lists keep nothing of it. */
export interface GameStanding {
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

/** What the games lists keep of a game. */
export interface ListedGameRecord extends Omit<GameWithPlayersRecord, 'game' | 'playersInGame' | 'hasLinedUpPlayers'> {
  gameId: string;
  /** The `id` of its gameweek. */
  gameweekId: string;
  sport: Sports;
  /** The manager owns a player of this game. */
  hasGalleryPlayers: boolean;
  /** One of them stands in a lineup of the manager. */
  hasPlayersInGame: boolean;
  /** The statistics of all the manager's players in this game, see `getPlayerStatsByGameId`. */
  playersLinedUpIds: string[];
}
/** A game as the games lists show it. */
export type GameToDisplayRecord = ListedGameRecord & GameStanding;

/** What a list needs to place a game's card; the card reads the rest by id. */
export interface GameListEntryRecord {
  id: string;
  gameStatus: GameStatus;
  hasGalleryPlayers: boolean;
  hasLineups?: boolean;
}
/** The football list has a header above each of its two sections. */
export type FootballGamesListRow = GameListEntryRecord | 'pinnedGames' | 'allGames';

export interface GamesPreferencesRecord {
  liveOnly: boolean;
  /** Only counts together with `withGalleryPlayersOnly`. */
  withLinedUpPlayersOnly: boolean;
  withGalleryPlayersOnly: boolean;
}

/** What the app knows of a football game, wherever it met it. Nothing in it belongs to one manager. */
export interface FootballGameRecord extends Omit<TeamsOfGame, 'home_code' | 'away_code'> {
  id: string;
  game: GameRow;
}

/** Five minutes of a team's or a player's scoring. */
export interface ScoringTimelineBarRecord {
  startMin: number;
  /** May be negative. */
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

/** Where a player was before and during a game, and where he had been after it. */
export interface PlayingStatusFlags {
  onBench: boolean;
  outOfGameSheet: boolean;
  wasOnBench: boolean;
  wasOut: boolean;
}

/** A football player in one game, see `getPlayerStatsByGameId`. */
export interface FootballPlayerStatsByGameRecord extends Partial<PlayingStatusFlags> {
  id: string;
  playerId: string;
  /** Empty for a card of a lineup whose game is not known. */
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
  /** Known from the full game and from the performers only. */
  isLinedUp?: boolean;
  /** The manager's lineups that hold him. */
  lineups: LineupOfPlayerRecord[];
  inStartingLineup?: boolean;
  didNotPlay?: boolean;
  wasSubbedOn?: boolean;
  wasSubbedOff?: boolean;
  stats?: FootballPlayerGameStatsRecord;
}

/** One of the manager's basketball or baseball lineups, beside a player whom it holds. */
export interface AmericanLineupOfPlayerRecord {
  lineup: { lineupId: string; rank?: number; score?: number | string };
  /** Better ranks than the limit win something. */
  competition?: { displayName?: string; paidRankLimit?: number };
  /** By which the card multiplies its player's score. */
  lineup_player?: { power?: number };
}

/** In a manager's lineups a player's statistics come with their game. */
export interface StatsWithGame extends TeamsOfGame {
  game?: Omit<GameRow, 'GameId'> & { GameId?: string };
}

/** A basketball or baseball player in one game, see `getPlayerStatsByGameId`. */
export interface AmericanPlayerStatsByGameRecord<Stats> {
  id: string;
  player: PlayerInLists;
  stats?: Stats;
  /** Known from lineups: all that he has played or will play in the gameweek. */
  games?: Stats[];
  manager_details?: {
    in_gallery?: boolean;
    /** He is in one of the manager's lineups. */
    inLineups?: boolean;
    lineups?: AmericanLineupOfPlayerRecord[] | null;
  } | null;
}

export interface PlayerInGameKey {
  gameId: string;
  playerId: string;
}
export interface PlayerMomentumRecord extends PlayerInGameKey {
  bars: ScoringTimelineBarRecord[];
}

/** What a team plays next, with its odds. */
export interface NextGameRecord extends GamesListItemRecord {
  /** The team's. */
  id: string;
  gameweekId: string;
}

/** One of the games that the football landing page shows. */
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
  /** The manager's players in it: those in his lineups, and the others that he owns. */
  playersLinedUpIds?: string[];
  playersGalleryIds?: string[];
}
/** What the landing page keeps of it, see `GameStanding`. */
export type KeptFeaturedGame = Omit<FeaturedGameRecord, keyof GameStanding>;
