import { Sports } from '@/constants/sports';
import { grouped } from '../../core/groups';
import { remembered } from '../../core/memory';
import { rounded, sum } from '../../core/numbers';
import { currentGameweek } from '../gameweeks';
import { clubAt } from '../players';
import { worldOf } from '../sports';
import type { Team } from '../teams';

const FOOTBALL = Sports.VexaloFootball;
/** So many of a team's last games tell how good others look against it. */
const GAMES = 5;
/** No team has fewer games in so many gameweeks. */
const LOOKED_AT = 20;

const lastGamesOf = ({ id }: Team, gameweek: number) => {
  const games = [];
  for (let number = gameweek - 1; number > gameweek - LOOKED_AT && games.length < GAMES; number--)
    games.push(
      ...worldOf(FOOTBALL)
        .schedule(number)
        .filter(({ home, away }) => home === id || away === id),
    );
  return games;
};

const scoresAgainst = remembered(
  200,
  (team: Team, gameweek: number) => {
    const scores = lastGamesOf(team, gameweek).flatMap((game) => {
      const results = worldOf(FOOTBALL).results(game);
      const others = results.players.filter((player) => clubAt(player, game.kickOff) !== team.id);
      return others.map((player) => [player.position, results.of(player)?.total ?? 0] as const);
    });
    return grouped(scores);
  },
  (team, gameweek) => `${team.id} ${gameweek}`,
);

/** What players of a position scored on average in a team's last games against it. */
export const averageAgainst = (team: Team, position: string, now: number) => {
  const scores = scoresAgainst(team, currentGameweek(FOOTBALL, now).number).get(position) ?? [0];
  return rounded(sum(scores) / scores.length, 1);
};
