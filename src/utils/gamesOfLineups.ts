import type { GameRow, GameWithTeams } from '@/records/games';
import type { AmericanLineup, FootballLineupCard } from '@/records/results';
import { getPlayerStatsByGameId } from './footballStats';

type Lineups = readonly AmericanLineup[] | null | undefined;
type Stats = NonNullable<NonNullable<NonNullable<AmericanLineup['cards']>[number]['games']>[number]>;

/** Basketball stats have a `gameId`, baseball stats a `GameId`. */
const getGameId = (stats: Stats) => ('GameId' in stats ? stats.GameId : 'gameId' in stats ? stats.gameId : '') ?? '';

/** Returns the stats of all players in the lineups, with one record per lineup, player and game. */
export const getPlayersStatsFromLineups = <SportStats extends Stats>(lineups: Lineups) =>
  (lineups ?? []).flatMap(({ cards }) =>
    (cards ?? []).flatMap(({ player, games }) =>
      (games ?? []).map((stats) => ({
        id: getPlayerStatsByGameId(player.PlayerId, getGameId(stats)),
        player,
        stats: stats as SportStats,
        games: games as SportStats[],
      })),
    ),
  );

/** Returns the games of all players in the lineups. A game with several of these players is returned several times. */
export const getGamesFromLineups = (lineups: Lineups) =>
  getPlayersStatsFromLineups(lineups).flatMap(({ stats }) => {
    const { game, home_team_logo, away_team_logo, home_team, away_team } = stats;
    const row: GameRow | undefined = game && { ...game, GameId: getGameId(stats) };
    return row ? { row, home_team_logo, away_team_logo, home_team, away_team } : [];
  });

/**
 * Finds the game of a card in a football lineup by id. Searching by team would return the wrong game for players who
 * have changed clubs.
 */
export const findGameOfCard = <Row extends Pick<GameWithTeams, 'game'>>(
  { game }: FootballLineupCard,
  games: Partial<Record<string, Row>>,
) => Object.values(games).find((row) => !!game?.GameId && row?.game?.GameId === game.GameId);
