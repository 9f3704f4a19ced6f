import type { LoadingStates } from '@/constants/filters';
import type { FootballLiveCommentaryType, GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { GameTeams } from '@/constants/liveGames';
import type {
  FootballPlayerGameStatsRecord,
  GameRow,
  GameProgress,
  PlayerLineupRecord,
  ListedPlayer,
  ScoringTimelineBarRecord,
} from './games';
import type { PlayerStatusRecord } from './players';
import type { TeamRecord } from './teams';

/** Football player in a game, with their stats and the user's lineups that include them. */
export interface PlayerStatsInFormationRecord
  extends ListedPlayer, Omit<FootballPlayerGameStatsRecord, keyof ListedPlayer> {
  team?: TeamRecord;
  playerStatus?: PlayerStatusRecord;
  manager_details?: { lineups?: PlayerLineupRecord[] | null; in_gallery?: boolean } | null;
}

/** A team's players in a football game. */
export interface FootballTeamPlayersRecord {
  /** Starting eleven, with one array per line of the formation, beginning with the goalkeeper. */
  lineup?: PlayerStatsInFormationRecord[][] | null;
  /** Substitutes who came on. */
  substitutes?: PlayerStatsInFormationRecord[] | null;
  /** Substitutes who haven't come on. */
  bench?: PlayerStatsInFormationRecord[] | null;
  /** Players who aren't on the team sheet. */
  out?: PlayerStatsInFormationRecord[] | null;
}

/** Goal, card or substitution. Only the fields that apply to the type of event are set. */
export interface FootballGameEventRecord {
  /** Minute of the game. In added time, it may be a string such as "45+2". */
  time: number | string;
  /** 1 for the first half, 2 for the second. */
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
  /** The server may send types that the app doesn't know. */
  type: FootballLiveCommentaryType | (string & {});
  /** Minute of the event, such as "45'". Blank if the entry doesn't belong to a minute. */
  time?: string;
  comment: string;
  playerRef1?: { exists: boolean; avatar?: string };
  playerRef2?: { exists: boolean; avatar?: string };
  teamRef1?: { avatar?: string };
}

interface FullGameTeam {
  team: TeamRecord;
  positions: FootballTeamPlayersRecord;
}
/** Details of a football game, as returned by the API. */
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
  home: FullGameTeam;
  away: FullGameTeam;
  events: {
    goals?: FootballGameEventRecord[] | null;
    cards?: FootballGameEventRecord[] | null;
    substitutions?: FootballGameEventRecord[] | null;
    /** Scores at halftime and full time, such as "1 - 0". */
    halftime?: string;
    fulltime?: string;
  };
  game_team_stats?: FootballTeamGameStatsRecord[];
  commentary?: FootballCommentaryEntryRecord[];
}

/** Fields that determine whether a game is fetched again. Used for all sports. */
export interface RefreshableGame {
  lastFetchTime?: string;
  /** Whether the game had ended when it was last fetched. */
  hasEnded?: boolean;
  /** Whether the game may be fetched again. False for games that started long before the last fetch. */
  refreshAllowed?: boolean;
}

/** Football game before the teams announce their lineups. Its score and status are in `GameProgress`. */
export interface FootballPreGameRecord extends RefreshableGame {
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

/**
 * Football game with lineups. Its string arrays contain ids of player stats, see `getPlayerStatsByGameId`. Despite
 * their names, `homeTeamIds` and `awayTeamIds` contain players.
 */
export interface FootballGameWithLineupsRecord extends FootballPreGameRecord {
  homeFormation?: string;
  awayFormation?: string;
  homeTeamIds: FootballTeamPlayersRecord;
  awayTeamIds: FootballTeamPlayersRecord;
  homeTeamIdsFlat: string[];
  awayTeamIdsFlat: string[];
  homeRedCards: number;
  awayRedCards: number;
  /** In chronological order. */
  events: LiveFootballGameEventRecord[];
  halftime?: string;
  fulltime?: string;
  displayHalftime: boolean;
  /** The user's players in this game. Those in lineups come first, followed by those who are only in the gallery. */
  linedUpPlayersIds: string[];
  /** Players with the best scores. Empty before the game starts. */
  topPerformersIds: string[];
  teamsStats: {
    home?: FootballTeamGameStatsRecord;
    away?: FootballTeamGameStatsRecord;
    homePictureUrl?: string;
    awayPictureUrl?: string;
  };
}
/** Football game that the user has opened. Use `isFootballGameData` to check whether it has lineups. */
export type LiveFootballGameRecord = FootballPreGameRecord & Partial<FootballGameWithLineupsRecord>;
/** Football game with lineups and its current score and status. */
export type FootballGameWithProgress = FootballGameWithLineupsRecord & GameProgress;

export interface LiveFootballCommentaryRecord {
  gameId: string;
  commentary: FootballCommentaryEntryRecord[];
}

/** Performance of both teams over the course of a game. */
export interface LiveFootballMomentumRecord {
  gameId: string;
  timeMin?: number;
  /** Keyed by team id. */
  teams: Record<string, { bars?: ScoringTimelineBarRecord[] } | undefined>;
}

/** Loading state of an opened game, and the user's selections on its page. */
export interface LiveGamePageRecord {
  id: string;
  loadingState: LoadingStates;
  /** Loading state of a baseball game's plays, which are fetched separately. */
  playsState?: LoadingStates;
  /** Whether the server responded that the game doesn't exist. */
  isUnknown?: boolean;
  /** Selected team. Defaults to the home team. */
  selectedTab?: GameTeams;
  selectedBoxScoreTeam?: GameTeams;
}
