import type { LoadingStates } from '@/constants/filters';
import type { FootballLiveCommentaryType, GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { GameTeams } from '@/constants/liveGames';
import type {
  FootballPlayerGameStatsRecord,
  GameRow,
  GameStanding,
  LineupOfPlayerRecord,
  PlayerInLists,
  ScoringTimelineBarRecord,
} from './games';
import type { PlayerStatusRecord } from './players';
import type { TeamRecord } from './teams';

/** A football player of a side: who he is, what he did in the game, and what he is to the manager. */
export interface PlayerStatsInFormationRecord
  extends PlayerInLists, Omit<FootballPlayerGameStatsRecord, keyof PlayerInLists> {
  team?: TeamRecord;
  playerStatus?: PlayerStatusRecord;
  manager_details?: { lineups?: LineupOfPlayerRecord[] | null; in_gallery?: boolean } | null;
}

/** The players of one side. */
export interface FormationRecord {
  /** The starting eleven, line by line from the goalkeeper on. */
  lineup?: PlayerStatsInFormationRecord[][] | null;
  /** Who came on. */
  substitutes?: PlayerStatsInFormationRecord[] | null;
  /** Who did not, or not yet. */
  bench?: PlayerStatsInFormationRecord[] | null;
  /** Who was left out. */
  out?: PlayerStatsInFormationRecord[] | null;
}

/** A goal, a card or a substitution: only the fields of its kind are set. */
export interface FootballGameEventRecord {
  /** The minute; in added time it may be a text such as "45+2". */
  time: number | string;
  /** The half. */
  period: number;
  team_id?: string;
  type?: GameEventTypes;
  player_id?: string;
  player_name?: string;
  scorer_id?: string;
  scorer_name?: string;
  assistant_id?: string;
  assistant_name?: string;
  player_on_id?: string;
  player_on_name?: string;
  player_off_id?: string;
  player_off_name?: string;
  reason?: GameEventReasons;
}
type LiveFootballGameEventRecord = FootballGameEventRecord & { isHome: boolean };

export type TeamStatistic =
  | 'possession'
  | 'shots'
  | 'big_chances'
  | 'shots_on_target'
  | 'pass_pct'
  | 'touches'
  | 'duel_won_pct'
  | 'fouls'
  | 'corners'
  | 'offsides';
export type FootballTeamGameStatsRecord = { team_id: string } & Partial<Record<TeamStatistic, number>>;

export interface FootballCommentaryEntryRecord {
  id: string;
  /** The server may know more types than the app. */
  type: FootballLiveCommentaryType | (string & {});
  /** The minute as a text; blank where it means nothing. */
  time?: string;
  comment: string;
  playerRef1?: { exists: boolean; avatar?: string };
  playerRef2?: { exists: boolean; avatar?: string };
  teamRef1?: { avatar?: string };
}

interface SideOfFullGame {
  team: TeamRecord;
  positions: FormationRecord;
}
/** All about a football game. */
export interface FootballFullGameRecord {
  game: {
    game: GameRow & { FormationHome?: string; FormationAway?: string };
    home_team?: string;
    away_team?: string;
    home_team_logo?: string;
    away_team_logo?: string;
    favorite?: boolean;
    notified?: boolean;
  };
  home: SideOfFullGame;
  away: SideOfFullGame;
  events: {
    goals?: FootballGameEventRecord[] | null;
    cards?: FootballGameEventRecord[] | null;
    substitutions?: FootballGameEventRecord[] | null;
    /** The score then, as a text. */
    halftime?: string;
    fulltime?: string;
  };
  game_team_stats?: FootballTeamGameStatsRecord[];
  commentary?: FootballCommentaryEntryRecord[];
}

/** What refresh rules read, in every sport. */
export interface RefreshableGame {
  /** When it was asked for. */
  lastFetchTime?: string;
  /** It was over by then. */
  hasEnded?: boolean;
  /** It can still change. */
  refreshAllowed?: boolean;
}

/** What is known of a football game before its line-ups, but for where it stands: see `GameStanding`. */
export interface PreGameRecord extends RefreshableGame {
  gameId: string;
  compDisplayName?: string;
  homeTeam: TeamRecord;
  awayTeam: TeamRecord;
  homeDisplayName?: string;
  awayDisplayName?: string;
  homeLogo?: string;
  awayLogo?: string;
  isFavorite?: boolean;
  lastFetchTime: string;
}

/** Lists of ids name statistics, see `getPlayerStatsByGameId`. */
export interface FullGameRecord extends PreGameRecord {
  homeFormation?: string;
  awayFormation?: string;
  homeTeamIds: FormationRecord;
  awayTeamIds: FormationRecord;
  homeTeamIdsFlat: string[];
  awayTeamIdsFlat: string[];
  homeRedCards: number;
  awayRedCards: number;
  /** In the order of time. */
  events: LiveFootballGameEventRecord[];
  halftime?: string;
  fulltime?: string;
  displayHalftime: boolean;
  /** The manager's own players, those who matter most first. */
  linedUpPlayersIds: string[];
  /** The best scores of the game, once it is on. */
  topPerformersIds: string[];
  teamsStats: {
    home?: FootballTeamGameStatsRecord;
    away?: FootballTeamGameStatsRecord;
    homePictureUrl?: string;
    awayPictureUrl?: string;
  };
}
/** A football game that was opened; `isFootballGameData` tells whether it is known in full. */
export type LiveFootballGameRecord = PreGameRecord & Partial<FullGameRecord>;
/** One that is known in full, with where it stands. */
export type ShownFootballGame = FullGameRecord & GameStanding;

export interface LiveFootballCommentaryRecord {
  gameId: string;
  commentary: FootballCommentaryEntryRecord[];
}

/** How both teams did, five minutes by five minutes. */
export interface LiveFootballMomentumRecord {
  gameId: string;
  timeMin?: number;
  /** By team id. */
  teams: Record<string, { bars?: ScoringTimelineBarRecord[] } | undefined>;
}

/** How a game that was opened is shown and asked for. */
export interface LiveGamePageRecord {
  id: string;
  loadingState: LoadingStates;
  /** That of a baseball game's plays, which come by themselves. */
  playsState?: LoadingStates;
  /** The server knows no such game. */
  isUnknown?: boolean;
  /** The side that is shown; home unless it was chosen. */
  selectedTab?: GameTeams;
  selectedBoxScoreTeam?: GameTeams;
}
