import type { HomeAwayOptions } from '@/constants/filters';
import type { StandingsColors } from '@/constants/games';
import type { PlayerPositionsOptions } from '@/constants/positions';
import type { RosterPlayersDisplayed } from '@/constants/teamPage';
import type { GameRow, NextGameTileRecord } from './games';
import type { PlayerRecord, TeamRosterEntryRecord } from './players';
import type { TeamRecord } from './teams';

export interface TeamCompetitionRecord {
  name: string;
  /** The competition's slug, or "all" for the option that covers all competitions. */
  value: string;
  /** ISO country code, or a British one such as "gb-eng". International competitions have a continent instead. */
  country?: string;
}

/** A row of a league table. */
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
    /** Consequence of the rank, such as "Relegation" or the name of a cup that the team qualifies for. */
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
  /** Number of penalties scored. Missing in `top_deadball_assists`. */
  value?: number;
  /** Number of penalties taken. In `top_deadball_assists`, number of goals from the player's corners and free kicks. */
  total: number;
}

/** A game from the perspective of one of its teams. */
export interface TeamGameRecord extends NextGameTileRecord {
  game: NextGameTileRecord['game'] & Pick<GameRow, 'HomeGoals' | 'AwayGoals'>;
}

/** Details about a team. Any of the arrays may be missing. */
export interface TeamInfoRecord {
  team: TeamRecord;
  comps?: TeamCompetitionRecord[] | null;
  /** The full table of the team's league, first rank first. */
  standings?: StandingsEntryRecord[] | null;
  nextGames?: TeamGameRecord[] | null;
  /** Latest game last. */
  lastGames?: TeamGameRecord[] | null;
  /** One array per line of the formation, from the goalkeeper to the forwards. */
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

/** Filters for a team's past games. "all" means no restriction. */
export interface PastGamesFiltersRecord {
  homeAway: HomeAwayOptions;
  /** The `value` of a `TeamCompetitionRecord`. */
  league: string;
  opponentId: string;
}

/** Data of a team's page, and the user's selections on it. */
export interface TeamPageRecord {
  teamId: string;
  teamInfo: TeamInfoRecord | null;
  roster: TeamRosterEntryRecord[];
  rosterPlayersDisplayed: RosterPlayersDisplayed;
  rosterPosition: PlayerPositionsOptions;
  opponents: TeamOpponentRecord[];
  pastGames: TeamGameRecord[];
  pastGamesFilters: PastGamesFiltersRecord;
  /** Offset of the next page of past games. Silent requests, which fetch new games, don't change it. */
  pastGamesOffset: number;
  pastGamesHasNext: boolean;
  /** Whether past games are loading. Also `true` before the first request. */
  pastGamesLoading: boolean;
  /** Whether the next page of past games failed to load. */
  pastGamesFailed: boolean;
}
