import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { memoize } from '../../core/memory';
import { zeroPad } from '../../core/numbers';
import { createRandom } from '../../core/random';
import { getGameweek } from '../gameweeks';
import { NBA } from '../leagues';
import { clubsOf } from '../teams';
import type { Game } from '../types';

const NIGHTS_PER_GAMEWEEK = 7;
/** Targets for a gameweek: how many clubs play each number of games. */
const GAME_COUNT_DISTRIBUTION: [clubs: number, games: number][] = [
  [8, 5],
  [8, 4],
  [10, 3],
  [2, 1],
  [2, 0],
];
/** Start times in hours after noon UTC. They are in the evening in the US and at night in Europe. */
const START_HOURS = [11.5, 12, 12.5, 13, 14, 15, 11, 13.5];

interface ClubPlan {
  club: string;
  left: number;
  /** Id of the opponent on each night, or `undefined` if the club has no game. */
  opponentsByNight: (string | undefined)[];
}

/**
 * Schedules the games of a gameweek. The club with the most games left is always paired next. If there is no suitable
 * opponent, that club plays fewer games.
 */
const scheduleGames = (gameweek: number) => {
  const random = createRandom('basketball gameweek', gameweek);
  const gameCounts = GAME_COUNT_DISTRIBUTION.flatMap(([clubs, games]) => Array.from({ length: clubs }, () => games));
  const clubPlans = random.sample(clubsOf(NBA.slug)).map(({ id }, i): ClubPlan => ({
    club: id,
    left: gameCounts[i] ?? 0,
    opponentsByNight: Array.from({ length: NIGHTS_PER_GAMEWEEK }),
  }));
  const games: { night: number; home: string; away: string }[] = [];
  for (;;) {
    const [nextClub, ...otherClubs] = clubPlans.filter(({ left }) => left > 0).sort((a, b) => b.left - a.left);
    if (!nextClub) return games.sort((a, b) => a.night - b.night);
    const getFreeNights = ({ opponentsByNight }: ClubPlan) =>
      opponentsByNight.flatMap((club, night) => (club || nextClub.opponentsByNight[night] ? [] : [night]));
    const opponent = otherClubs.find(
      (candidate) => !nextClub.opponentsByNight.includes(candidate.club) && getFreeNights(candidate).length,
    );
    if (!opponent) {
      nextClub.left = 0;
      continue;
    }
    const night = random.pick(getFreeNights(opponent));
    nextClub.opponentsByNight[night] = opponent.club;
    opponent.opponentsByNight[night] = nextClub.club;
    nextClub.left--;
    opponent.left--;
    const [home, away] = random.sample([nextClub.club, opponent.club]) as [string, string];
    games.push({ night, home, away });
  }
};

/** Returns the games of a gameweek, without staged ones. */
export const scheduleOf = memoize(120, (gameweek: number): Game[] => {
  const { start } = getGameweek(Sports.VexaloBasketball, gameweek);
  return scheduleGames(gameweek).map(({ night, home, away }, i) => ({
    id: `k${zeroPad(gameweek)}${zeroPad(i)}`,
    sport: Sports.VexaloBasketball,
    gameweek,
    competition: NBA.slug,
    home,
    away,
    kickOff: start + (night * 24 + (START_HOURS[i % START_HOURS.length] ?? 0)) * ONE_HOUR_AS_MS,
  }));
});
