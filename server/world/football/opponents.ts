import { Sports } from '@/constants/sports';
import { remembered } from '../../core/memory';
import { rounded, sum } from '../../core/numbers';
import { currentGameweek } from '../gameweeks';
import { clubAt } from '../players';
import { worldOf } from '../sports';
import type { Team } from '../teams';
import type { Player } from '../types';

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
    const scores = new Map<string, number[]>();
    for (const game of lastGamesOf(team, gameweek)) {
      const results = worldOf(FOOTBALL).results(game);
      const isOther = (player: Player) => clubAt(player, game.kickOff) !== team.id;
      for (const player of results.players.filter(isOther))
        scores.set(player.position, [...(scores.get(player.position) ?? []), results.of(player)?.total ?? 0]);
    }
    return scores;
  },
  (team, gameweek) => `${team.id} ${gameweek}`,
);

/** What players of a position scored on average in a team's last games against it. */
export const averageAgainst = (team: Team, position: string, now: number) => {
  const scores = scoresAgainst(team, currentGameweek(FOOTBALL, now).number).get(position) ?? [0];
  return rounded(sum(scores) / scores.length, 1);
};
