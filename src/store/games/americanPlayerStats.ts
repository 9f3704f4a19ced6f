import type { BaseballGameAnswer, BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballGameAnswer } from '@/records/basketballGames';
import type {
  GameWithPlayersRecord,
  AmericanLineupOfPlayerRecord,
  AmericanPlayerStatsByGameRecord,
} from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/** How the manager's players did, from the games of a gameweek. */
export const formatPlayerStats = <Stats>(
  games: readonly GameWithPlayersRecord[],
): AmericanPlayerStatsByGameRecord<Stats>[] =>
  games.flatMap(({ game, playersInGame }) =>
    playersInGame.map(({ id, player, stats, off_lineups, lineups }) => ({
      id: getPlayerStatsByGameId(id, game.GameId),
      player,
      stats: stats as Stats,
      manager_details: {
        in_gallery: true,
        inLineups: !off_lineups,
        lineups: lineups as AmericanLineupOfPlayerRecord[],
      },
    })),
  );

export const getAllBasketballPlayersStatsByGame = ({ game, home, away }: BasketballGameAnswer) =>
  [away?.players?.bench, away?.players?.starters, home?.players?.bench, home?.players?.starters]
    .flatMap((players) => players ?? [])
    .map((entry) => ({ ...entry, id: getPlayerStatsByGameId(entry.player.PlayerId, game.game.GameId) }));

/** Players come with their statistics beside them. Whoever both bats and pitches is listed twice. */
export const getAllBaseballPlayersStatsByGame = ({ game, home, away }: BaseballGameAnswer) =>
  [away?.positions, home?.positions]
    .flatMap((lists) => [lists?.hittersBench, lists?.hitters, lists?.pitchersBench, lists?.pitchers])
    .flatMap((players) => players ?? [])
    .map(({ player, manager_details, ...stats }): BaseballPlayerStatsByGameRecord => {
      const { GameId } = game.game;
      return {
        id: getPlayerStatsByGameId(player.PlayerId, GameId),
        player,
        manager_details,
        stats: { ...stats, GameId },
      };
    });
