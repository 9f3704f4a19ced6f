import { Sports } from '@/constants/sports';
import { groupBy } from '../../core/groups';
import { memoize } from '../../core/memory';
import { roundTo, sum } from '../../core/numbers';
import { getCurrentGameweek } from '../gameweeks';
import { clubIdAt } from '../players';
import { getWorld } from '../sports';
import { nationalTeamIdOf } from '../squads';
import type { Team } from '../teams';
import type { Player } from '../types';

const FOOTBALL = Sports.VexaloFootball;
/** Number of a team's last games whose scores are averaged. */
const AVERAGED_GAME_COUNT = 5;
/** Games that are this many gameweeks old or older are ignored, which leaves national teams with fewer games. */
const MAX_PAST_GAMEWEEKS = 20;

const getLastGames = ({ id }: Team, gameweek: number) => {
  const games = [];
  for (
    let number = gameweek - 1;
    number > gameweek - MAX_PAST_GAMEWEEKS && games.length < AVERAGED_GAME_COUNT;
    number--
  )
    games.push(
      ...getWorld(FOOTBALL)
        .schedule(number)
        .filter(({ home, away }) => home === id || away === id),
    );
  return games;
};

const getOpponentScoresByPosition = memoize(
  200,
  (team: Team, gameweek: number) => {
    const scores = getLastGames(team, gameweek).flatMap((game) => {
      const results = getWorld(FOOTBALL).results(game);
      const teamIdOf = (player: Player) =>
        team.isNational ? nationalTeamIdOf(player) : clubIdAt(player, game.kickOff);
      const opponents = results.players.filter((player) => teamIdOf(player) !== team.id);
      return opponents.map((player) => [player.position, results.of(player)?.total ?? 0] as const);
    });
    return groupBy(scores);
  },
  (team, gameweek) => `${team.id} ${gameweek}`,
);

/** Returns the average score of players in a position against a team, over the team's last games. */
export const getAverageScoreAgainst = (team: Team, position: string, now: number) => {
  const scores = getOpponentScoresByPosition(team, getCurrentGameweek(FOOTBALL, now).number).get(position) ?? [0];
  return roundTo(sum(scores) / scores.length, 1);
};
