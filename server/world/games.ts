import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { groupBy } from '../core/groups';
import { memoize } from '../core/memory';
import { refuse } from '../core/refusal';
import { getCurrentGameweek, getGameweek, type Gameweek, type Sport } from './gameweeks';
import { getWorld } from './sports';
import { teamIdsOf } from './squads';
import { findTeam, type Team } from './teams';
import type { Game, Player } from './types';

/** Returns the games of a gameweek as of the given time. In football, each team has at most one. */
export const gamesOf = (sport: Sport, gameweek: number, now: number) => getWorld(sport).games(gameweek, now);

const SPORT_BY_LETTER: Record<string, Sport> = {
  f: Sports.VexaloFootball,
  k: Sports.VexaloBasketball,
  b: Sports.VexaloBaseball,
};
/** Finds a game by its id, even if it is no longer listed. */
export const findGame = (id = '', now: number): Game => {
  const [, letter = '', gameweek, index] = /^([fkb])(\d{4})(\d{4})$/.exec(id) ?? [];
  const sport = SPORT_BY_LETTER[letter];
  const game = sport && getWorld(sport).findGame(Number(gameweek), Number(index), now);
  return game ?? refuse(BasicError.NotFound, `There is no game "${id}"`);
};

export const stateOf = (game: Game, now: number) => getWorld(game.sport).state(game, now);
export const getGameScore = (game: Game, now: number) => getWorld(game.sport).points(game, stateOf(game, now).moment);

const groupGamesByTeam = memoize(400, (games: readonly Game[]) =>
  groupBy(games.flatMap((game) => [game.home, game.away].map((team) => [team, game] as const))),
);

export const gamesOfTeam = (sport: Sport, team: string, gameweek: number, now: number): readonly Game[] =>
  groupGamesByTeam(gamesOf(sport, gameweek, now)).get(team) ?? [];

/** Returns a team's games that kick off during a gameweek, which may belong to another sport. */
export const getGamesDuring = ({ sport, id }: Team, gameweek: Gameweek, now: number): readonly Game[] => {
  if (sport === gameweek.sport) return gamesOfTeam(sport, id, gameweek.number, now);
  const { start, end } = gameweek;
  const firstGameweek = getCurrentGameweek(sport, start).number;
  const lastGameweek = getCurrentGameweek(sport, end - 1).number;
  return Array.from({ length: lastGameweek - firstGameweek + 1 }, (_, i) =>
    gamesOfTeam(sport, id, firstGameweek + i, now),
  )
    .flat()
    .filter(({ kickOff }) => start <= kickOff && kickOff < end);
};

export const hasGameDuring = (player: Player, gameweek: Gameweek, now: number) =>
  teamIdsOf(player, gameweek).some((team) => getGamesDuring(findTeam(team), gameweek, now).length > 0);

/**
 * Filters a gameweek's games, keeping those that a player can play in: the games of their national team if it plays, or
 * else those of their club.
 */
export const filterGamesOfPlayer = (player: Player, gameweek: number, games: readonly Game[]): readonly Game[] => {
  const gamesByTeam = groupGamesByTeam(games);
  const team = teamIdsOf(player, getGameweek(player.sport, gameweek)).find((teamId) => gamesByTeam.has(teamId));
  return gamesByTeam.get(team ?? '') ?? [];
};
export const gamesOfPlayer = (player: Player, gameweek: number, now: number) =>
  filterGamesOfPlayer(player, gameweek, gamesOf(player.sport, gameweek, now));
