import type { HomeAwayOptions } from '@/constants/filters';
import type { StandingsColors } from '@/constants/games';
import type { PlayerPositionsOptions } from '@/constants/positions';
import type { RosterPlayersDisplayed } from '@/constants/teamPage';
import type { GameRow, NextGameTileRecord } from './games';
import type { PlayerRecord, TeamRosterEntryRecord } from './players';
import type { TeamRecord } from './teams';

export interface TeamCompetitionRecord {
  name: string;
  /** Its slug; "all" for the entry of all competitions. */
  value: string;
  /** ISO code, or one of the British ones such as "gb-eng"; a continent for what is played across countries. */
  country?: string;
}

/** A line of a league table. */
export interface StandingsEntryRecord {
  team: Pick<TeamRecord, 'TeamId' | 'Code' | 'PictureUrl'>;
  standing: {
    rank: number;
    played: number;
    win: number;
    draw: number;
    loss: number;
    goals_for: number;
    goals_against: number;
    points: number;
    /** What the place leads to, such as the name of a cup. */
    status?: string;
    statusColor?: StandingsColors | '';
  };
}

export interface UsedPlayerRecord {
  player: Pick<PlayerRecord, 'PlayerId' | 'Avatar' | 'JerseyNumber' | 'ShortMatchName'>;
  player_average?: number;
}

export interface SetPieceTakerRecord {
  player: Pick<PlayerRecord, 'PlayerId' | 'Avatar' | 'MatchName'>;
  /** Of penalties: those that went in. */
  value?: number;
  total: number;
}

/** One game as one of its teams sees it. */
export interface TeamGameRecord extends NextGameTileRecord {
  game: NextGameTileRecord['game'] & Pick<GameRow, 'HomeGoals' | 'AwayGoals'>;
}

/** All lists can be missing. */
export interface TeamInfoRecord {
  team: TeamRecord;
  comps?: TeamCompetitionRecord[] | null;
  /** The whole table of its league, from the top. */
  standings?: StandingsEntryRecord[] | null;
  nextGames?: TeamGameRecord[] | null;
  /** The latest one last. */
  lastGames?: TeamGameRecord[] | null;
  /** Line by line, from the goalkeeper to the forwards. */
  usual_lineup?: UsedPlayerRecord[][] | null;
  top_used_players?: UsedPlayerRecord[] | null;
  top_penalty_takers?: SetPieceTakerRecord[] | null;
  top_deadball_assists?: SetPieceTakerRecord[] | null;
}

export interface TeamOpponentRecord {
  teamId: string;
  displayName: string;
  pictureUrl?: string;
}

/** "all" restricts nothing. */
export interface PastGamesFiltersRecord {
  homeAway: HomeAwayOptions;
  /** The `value` of a competition. */
  league: string;
  opponentId: string;
}

/** What a team's page has loaded, and what is chosen on it. */
export interface TeamPageRecord {
  teamId: string;
  teamInfo: TeamInfoRecord | null;
  roster: TeamRosterEntryRecord[];
  rosterPlayersDisplayed: RosterPlayersDisplayed;
  rosterPosition: PlayerPositionsOptions;
  opponents: TeamOpponentRecord[];
  pastGames: TeamGameRecord[];
  pastGamesFilters: PastGamesFiltersRecord;
  /** How many have come, with those that came twice. */
  pastGamesOffset: number;
  pastGamesHasNext: boolean;
  /** A page is on its way, or none has come yet. */
  pastGamesLoading: boolean;
  /** The last page that was asked for could not be had. */
  pastGamesFailed: boolean;
}
