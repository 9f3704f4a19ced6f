import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { memoize } from '../../core/memory';
import { zeroPad } from '../../core/numbers';
import { createRandom } from '../../core/random';
import { getGameweek } from '../gameweeks';
import { NATIONS_TROPHY, FOOTBALL_LEAGUES } from '../leagues';
import { getRoundRobinPairs } from '../roundRobin';
import { clubsOf, TEAMS } from '../teams';
import type { Game } from '../types';

const REFERENCE_WEEKEND_GAMEWEEK = 560;
const isWeekendGameweek = (gameweek: number) => (gameweek - REFERENCE_WEEKEND_GAMEWEEK) % 2 === 0;

/**
 * Kick-off times by league, in hours after the start of the gameweek. Weekend gameweeks start at noon on Friday, and
 * midweek ones on Monday evening.
 */
const KICK_OFF_HOURS: Record<string, { weekend: number[]; midweek: number[] }> = {
  'premier-league': { weekend: [24.5, 27, 29.5, 50, 52.5], midweek: [21.5, 46.5, 47] },
  laliga: { weekend: [8, 26.5, 32, 51.25, 78.5], midweek: [22.5, 44.5, 70.5] },
  bundesliga: { weekend: [7.5, 26.5, 26.5, 29.5, 51.5], midweek: [21, 45, 45] },
  'ligue-1': { weekend: [7.75, 28, 32, 50, 55.75], midweek: [21.5, 46.5, 69.5] },
  'serie-a': { weekend: [26, 29, 31.75, 48.5, 54], midweek: [20, 45.5, 47.25] },
  // mostly evenings in the US, which are nights in Europe
  'major-league-soccer': { weekend: [35.5, 37, 37, 38.5, 57], midweek: [26, 51, 53] },
};
const INTERNATIONAL_KICK_OFF_HOURS = [31.75, 54];
/** Number of gameweeks from one round of international games to the next. */
const INTERNATIONAL_INTERVAL = 8;
/** Whether national teams play in a gameweek. If so, their players miss their club's game. */
export const hasInternationalGames = (gameweek: number) => gameweek % INTERNATIONAL_INTERVAL === 0;

/**
 * Whether a pair of clubs plays in a gameweek. On weekends, nearly all pairs play. In midweek gameweeks, half of them
 * do.
 */
const hasGame = (gameweek: number, league: string, pair: number) =>
  isWeekendGameweek(gameweek)
    ? !createRandom('day off', league, gameweek, pair).chance(0.04)
    : (pair + Math.floor(gameweek / 2)) % 2 === 0;

const createGames = (gameweek: number): Game[] => {
  const { start } = getGameweek(Sports.VexaloFootball, gameweek);
  const timeOfWeek = isWeekendGameweek(gameweek) ? 'weekend' : 'midweek';
  const nationalTeams = TEAMS.filter(({ isNational }) => isNational);
  const games = [
    ...FOOTBALL_LEAGUES.flatMap(({ slug }) =>
      getRoundRobinPairs(clubsOf(slug), gameweek)
        .filter((_, i) => hasGame(gameweek, slug, i))
        .map((pair, i) => ({ pair, competition: slug, hours: KICK_OFF_HOURS[slug]?.[timeOfWeek][i] ?? 0 })),
    ),
    ...(hasInternationalGames(gameweek)
      ? getRoundRobinPairs(nationalTeams, gameweek / INTERNATIONAL_INTERVAL)
      : []
    ).map((pair, i) => {
      return { pair, competition: NATIONS_TROPHY.slug, hours: INTERNATIONAL_KICK_OFF_HOURS[i] ?? 0 };
    }),
  ];
  return games.map(({ pair: [home, away], competition, hours }, i) => {
    const id = `f${zeroPad(gameweek)}${zeroPad(i)}`;
    const kickOff = start + hours * ONE_HOUR_AS_MS;
    return { id, sport: Sports.VexaloFootball, gameweek, competition, home: home.id, away: away.id, kickOff };
  });
};

/** Returns the games of a gameweek, without staged ones. */
export const scheduleOf = memoize(400, createGames);
