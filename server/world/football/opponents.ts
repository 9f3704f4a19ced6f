import { Sports } from '@/constants/sports';
import { groupBy } from '../../core/groups';
import { memoize } from '../../core/memory';
import { roundTo, sum } from '../../core/numbers';
import { getCurrentGameweek } from '../gameweeks';
import { clubAt } from '../players';
import { getWorld } from '../sports';
import type { Team } from '../teams';

const FOOTBALL = Sports.VexaloFootball;
/** Number of a team's past games that the averages are based on. */
const GAME_COUNT = 5;
/** Number of gameweeks in which to look for these games. Every team has enough games in them. */
const MAX_GAMEWEEKS_BACK = 20;

const getLastGames = ({ id }: Team, gameweek: number) => {
  const games = [];
  for (let number = gameweek - 1; number > gameweek - MAX_GAMEWEEKS_BACK && games.length < GAME_COUNT; number--)
    games.push(
      ...getWorld(FOOTBALL)
        .schedule(number)
        .filter(({ home, away }) => home === id || away === id),
    );
  return games;
};

const getScoresAgainst = memoize(
  200,
  (team: Team, gameweek: number) => {
    const scores = getLastGames(team, gameweek).flatMap((game) => {
      const results = getWorld(FOOTBALL).results(game);
      const opponents = results.players.filter((player) => clubAt(player, game.kickOff) !== team.id);
      return opponents.map((player) => [player.position, results.of(player)?.total ?? 0] as const);
    });
    return groupBy(scores);
  },
  (team, gameweek) => `${team.id} ${gameweek}`,
);

/** Returns the average score that players of a position had against a team in its last games. */
export const getAverageScoreAgainst = (team: Team, position: string, now: number) => {
  const scores = getScoresAgainst(team, getCurrentGameweek(FOOTBALL, now).number).get(position) ?? [0];
  return roundTo(sum(scores) / scores.length, 1);
};
