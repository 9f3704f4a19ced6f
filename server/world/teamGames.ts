import { FINISHED_GAME_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { gamesOfTeam, stateOf } from './games';
import { getCurrentGameweek } from './gameweeks';
import type { Team } from './teams';
import type { Game } from './types';

/** Number of gameweeks to search for past games, and for upcoming ones. */
const MAX_PAST_GAMEWEEKS = 104;
const MAX_UPCOMING_GAMEWEEKS = 9;

const getGamesInGameweeks = ({ sport, id }: Team, now: number, firstOffset: number, gameweekCount: number): Game[] => {
  const { number } = getCurrentGameweek(sport, now);
  return Array.from({ length: gameweekCount }, (_, i) => gamesOfTeam(sport, id, number + firstOffset + i, now)).flat();
};

/** Returns a team's finished games, latest first. */
export const playedGamesOf = (team: Team, now: number) =>
  getGamesInGameweeks(team, now, -MAX_PAST_GAMEWEEKS, MAX_PAST_GAMEWEEKS + 1)
    .filter((game) => FINISHED_GAME_STATUSES.includes(stateOf(game, now).status))
    .sort((a, b) => b.kickOff - a.kickOff);

/** Returns a team's upcoming games, next one first. */
export const upcomingGamesOf = (team: Team, now: number) =>
  getGamesInGameweeks(team, now, 0, MAX_UPCOMING_GAMEWEEKS).filter((game) =>
    NOT_STARTED_GAME_STATUSES.includes(stateOf(game, now).status),
  );
