import { FINISHED_GAME_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { gamesOfTeam, stateOf } from './games';
import { currentGameweek } from './gameweeks';
import type { Team } from './teams';
import type { Game } from './types';

/** For so many gameweeks games are kept, and known ahead. */
const BACK = 104;
const AHEAD = 9;

const gamesIn = ({ sport, id }: Team, now: number, from: number, count: number): Game[] => {
  const { number } = currentGameweek(sport, now);
  return Array.from({ length: count }, (_, i) => gamesOfTeam(sport, id, number + from + i, now)).flat();
};

/** What a team has played, the latest first. */
export const playedGamesOf = (team: Team, now: number) =>
  gamesIn(team, now, -BACK, BACK + 1)
    .filter((game) => FINISHED_GAME_STATUSES.includes(stateOf(game, now).status))
    .sort((a, b) => b.kickOff - a.kickOff);

/** What a team has before it, the next one first. */
export const comingGamesOf = (team: Team, now: number) =>
  gamesIn(team, now, 0, AHEAD).filter((game) => NOT_STARTED_GAME_STATUSES.includes(stateOf(game, now).status));
