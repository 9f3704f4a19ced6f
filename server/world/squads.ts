import { Sports } from '@/constants/sports';
import { once, remembered } from '../core/memory';
import { gameweekOf, type Gameweek, type Sport } from './gameweeks';
import { clubAt, playersOf } from './players';
import { TEAMS, type Team } from './teams';
import type { Game, Player } from './types';

const COUNTRIES: Record<string, string> = { brazil: 'br', england: 'gb-eng', france: 'fr', japan: 'jp' };
/** How many of each position a national team calls up, and how many of them from one club. */
const CALLED_UP: Record<string, number> = { Goalkeeper: 3, Defender: 8, Midfielder: 7, Forward: 5 };
const OF_ONE_CLUB = 3;

const callUp = (country: string | undefined): Player[] => {
  const places = { ...CALLED_UP };
  const clubs = new Map<string | undefined, number>();
  return playersOf(Sports.VexaloFootball)
    .filter((player) => player.country === country && player.hasCards && !player.clubs.at(-1)?.to)
    .sort((a, b) => b.talent - a.talent)
    .filter(({ position, clubs: history }) => {
      const club = history.at(-1)?.team;
      const fellows = clubs.get(club) ?? 0;
      if (!places[position] || fellows === OF_ONE_CLUB) return false;
      places[position]--;
      clubs.set(club, fellows + 1);
      return true;
    });
};
const nationalSquads = once(
  () => new Map(TEAMS.filter(({ isNational }) => isNational).map(({ id }) => [id, callUp(COUNTRIES[id])])),
);
const nationalTeams = once(
  () => new Map([...nationalSquads()].flatMap(([team, squad]) => squad.map(({ id }) => [id, team] as const))),
);

/** The national team that calls a player up; none for most. */
export const nationalTeamOf = ({ id }: Player): string | undefined => nationalTeams().get(id);

/** Who may call a player up in a gameweek: his national team comes first. */
export const teamsOf = (player: Player, { start }: Gameweek) =>
  [nationalTeamOf(player), clubAt(player, start)].filter((team) => team !== undefined);

/** The team that he plays a game for. */
export const teamIn = (player: Player, { sport, gameweek, home, away }: Game) =>
  teamsOf(player, gameweekOf(sport, gameweek)).find((team) => team === home || team === away) ?? home;

// Players move on few days only: between two of them, squads stay as they are.
const movingDays = remembered(3, (sport: Sport) => {
  const days = playersOf(sport).flatMap(({ clubs }) => clubs.flatMap(({ from, to = from }) => [from, to]));
  return [...new Set(days)].sort((a, b) => a - b);
});
const clubSquads = remembered(
  20,
  (sport: Sport, day: number) => {
    const squads = new Map(TEAMS.map(({ id }): [string, Player[]] => [id, []]));
    for (const player of playersOf(sport)) squads.get(clubAt(player, day) ?? '')?.push(player);
    return squads;
  },
  (sport, day) => `${sport} ${day}`,
);

/** Who belongs to a team at an instant. */
export const squadOf = ({ id, sport, isNational }: Team, instant: number): Player[] => {
  if (isNational) return nationalSquads().get(id) ?? [];
  const day = movingDays(sport).findLast((one) => one <= instant) ?? instant;
  return clubSquads(sport, day).get(id) ?? [];
};
