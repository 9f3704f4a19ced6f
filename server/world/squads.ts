import { Sports } from '@/constants/sports';
import { lazy, memoize } from '../core/memory';
import { getGameweek, type Gameweek, type Sport } from './gameweeks';
import { clubIdAt, playersOf } from './players';
import { TEAMS, type Team } from './teams';
import type { Game, Player } from './types';

const COUNTRY_CODES: Record<string, string> = { brazil: 'br', england: 'gb-eng', france: 'fr', japan: 'jp' };
/** Number of players per position in a national squad, and maximum number of players from the same club. */
const NATIONAL_SQUAD_SPOTS: Record<string, number> = { Goalkeeper: 3, Defender: 8, Midfielder: 7, Forward: 5 };
const MAX_PLAYERS_PER_CLUB = 3;

const pickNationalSquad = (country: string | undefined): Player[] => {
  const spotsLeft = { ...NATIONAL_SQUAD_SPOTS };
  const playersPerClub = new Map<string | undefined, number>();
  return playersOf(Sports.VexaloFootball)
    .filter((player) => player.country === country && player.hasCards && !player.clubs.at(-1)?.to)
    .sort((a, b) => b.talent - a.talent)
    .filter(({ position, clubs: playerClubs }) => {
      const club = playerClubs.at(-1)?.team;
      const sameClubCount = playersPerClub.get(club) ?? 0;
      if (!spotsLeft[position] || sameClubCount === MAX_PLAYERS_PER_CLUB) return false;
      spotsLeft[position]--;
      playersPerClub.set(club, sameClubCount + 1);
      return true;
    });
};
const getNationalSquads = lazy(
  () =>
    new Map(TEAMS.filter(({ isNational }) => isNational).map(({ id }) => [id, pickNationalSquad(COUNTRY_CODES[id])])),
);
const getNationalTeamsByPlayer = lazy(
  () => new Map([...getNationalSquads()].flatMap(([team, squad]) => squad.map(({ id }) => [id, team] as const))),
);

/** Returns the id of the national team that a player belongs to, or `undefined` if there is none. */
export const nationalTeamIdOf = ({ id }: Player): string | undefined => getNationalTeamsByPlayer().get(id);

/** Returns the ids of a player's teams in a gameweek, national team first. */
export const teamIdsOf = (player: Player, { start }: Gameweek) =>
  [nationalTeamIdOf(player), clubIdAt(player, start)].filter((team) => team !== undefined);

/** Returns the id of the team that a player plays for in a game. */
export const getTeamIdInGame = (player: Player, { sport, gameweek, home, away }: Game) =>
  teamIdsOf(player, getGameweek(sport, gameweek)).find((team) => team === home || team === away) ?? home;

// Returns the dates on which players change clubs. Squads are cached by these dates, because they don't change in
// between.
const getTransferDates = memoize(3, (sport: Sport) => {
  const dates = playersOf(sport).flatMap(({ clubs }) => clubs.flatMap(({ from, to = from }) => [from, to]));
  return [...new Set(dates)].sort((a, b) => a - b);
});
const getClubSquads = memoize(
  20,
  (sport: Sport, date: number) => {
    const squads = new Map(TEAMS.map(({ id }): [string, Player[]] => [id, []]));
    for (const player of playersOf(sport)) squads.get(clubIdAt(player, date) ?? '')?.push(player);
    return squads;
  },
  (sport, date) => `${sport} ${date}`,
);

export const squadOf = ({ id, sport, isNational }: Team, timestamp: number): Player[] => {
  if (isNational) return getNationalSquads().get(id) ?? [];
  const date = getTransferDates(sport).findLast((transferDate) => transferDate <= timestamp) ?? timestamp;
  return getClubSquads(sport, date).get(id) ?? [];
};
