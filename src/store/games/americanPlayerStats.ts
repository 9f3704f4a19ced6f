import type { BaseballGameResponse, BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballGameResponse } from '@/records/basketballGames';
import type {
  GameWithPlayersRecord,
  AmericanPlayerLineupRecord,
  AmericanPlayerStatsByGameRecord,
} from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

/** Returns the game stats of the user's players. */
export const getUserPlayerStats = <Stats>(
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
        lineups: lineups as AmericanPlayerLineupRecord[],
      },
    })),
  );

export const getAllBasketballPlayersStatsByGame = ({ game, home, away }: BasketballGameResponse) =>
  [away?.players?.bench, away?.players?.starters, home?.players?.bench, home?.players?.starters]
    .flatMap((players) => players ?? [])
    .map((entry) => ({ ...entry, id: getPlayerStatsByGameId(entry.player.PlayerId, game.game.GameId) }));

/**
 * Returns the stats of all players in a game, moved into a `stats` field, because the response mixes them with the
 * other fields of a player. Players who both bat and pitch are listed twice.
 */
export const getAllBaseballPlayersStatsByGame = ({ game, home, away }: BaseballGameResponse) =>
  [away?.positions, home?.positions]
    .flatMap((positions) => [
      positions?.hittersBench,
      positions?.hitters,
      positions?.pitchersBench,
      positions?.pitchers,
    ])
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
