import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { refuse } from '../core/refusal';
import { currentGameweek, gameweekOf, type Gameweek, type Sport } from './gameweeks';
import { worldOf } from './sports';
import { teamsOf } from './squads';
import { findTeam, type Team } from './teams';
import type { Game, Player } from './types';

/** The games of a gameweek as they stand. In football, each team has one at most. */
export const gamesOf = (sport: Sport, gameweek: number, now: number) => worldOf(sport).games(gameweek, now);

const LETTERS: Record<string, Sport> = {
  f: Sports.VexaloFootball,
  k: Sports.VexaloBasketball,
  b: Sports.VexaloBaseball,
};
/** A game is found from its id alone, also long after it left every list. */
export const findGame = (id = '', now: number): Game => {
  const [, letter = '', gameweek, index] = /^([fkb])(\d{4})(\d{4})$/.exec(id) ?? [];
  const sport = LETTERS[letter];
  const game = sport && worldOf(sport).findGame(Number(gameweek), Number(index), now);
  return game ?? refuse(BasicError.NotFound, `There is no game "${id}"`);
};

export const stateOf = (game: Game, now: number) => worldOf(game.sport).state(game, now);
export const pointsOf = (game: Game, now: number) => worldOf(game.sport).points(game, stateOf(game, now).moment);

const gamesByTeam = remembered(400, (games: readonly Game[]) => {
  const teams = new Map<string, Game[]>();
  for (const game of games)
    for (const team of [game.home, game.away]) teams.set(team, [...(teams.get(team) ?? []), game]);
  return teams;
});

export const gamesOfTeam = (sport: Sport, team: string, gameweek: number, now: number): readonly Game[] =>
  gamesByTeam(gamesOf(sport, gameweek, now)).get(team) ?? [];

/** What a team plays in the days of a gameweek, which may be one of another sport. */
export const gamesInDays = ({ sport, id }: Team, gameweek: Gameweek, now: number): readonly Game[] => {
  if (sport === gameweek.sport) return gamesOfTeam(sport, id, gameweek.number, now);
  const { start, end } = gameweek;
  const first = currentGameweek(sport, start).number;
  const last = currentGameweek(sport, end - 1).number;
  return Array.from({ length: last - first + 1 }, (_, i) => gamesOfTeam(sport, id, first + i, now))
    .flat()
    .filter(({ kickOff }) => start <= kickOff && kickOff < end);
};

export const playsInDays = (player: Player, gameweek: Gameweek, now: number) =>
  teamsOf(player, gameweek).some((team) => gamesInDays(findTeam(team), gameweek, now).length > 0);

/** Of a gameweek's games, a player's: those of his national team when it calls him up, else his club's. */
export const gamesWith = (player: Player, gameweek: number, games: readonly Game[]): readonly Game[] => {
  const byTeam = gamesByTeam(games);
  const team = teamsOf(player, gameweekOf(player.sport, gameweek)).find((one) => byTeam.has(one));
  return byTeam.get(team ?? '') ?? [];
};
export const gamesOfPlayer = (player: Player, gameweek: number, now: number) =>
  gamesWith(player, gameweek, gamesOf(player.sport, gameweek, now));
