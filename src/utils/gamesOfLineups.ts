import type { GameRow, GameWithTeams } from '@/records/games';
import type { AmericanLineup, FootballLineupCard } from '@/records/results';
import { getPlayerStatsByGameId } from './footballStats';

type Lineups = readonly AmericanLineup[] | null | undefined;
type Stats = NonNullable<NonNullable<NonNullable<AmericanLineup['cards']>[number]['games']>[number]>;

/** Returns the game's id, which is `gameId` in basketball stats and `GameId` in baseball stats. */
const getGameId = (stats: Stats) => ('GameId' in stats ? stats.GameId : 'gameId' in stats ? stats.gameId : '') ?? '';

/** Returns the stats of all players in the lineups, with one record per lineup, player and game. */
export const getPlayerStatsFromLineups = <SportStats extends Stats>(lineups: Lineups) =>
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
  getPlayerStatsFromLineups(lineups).flatMap(({ stats }) => {
    const { game, home_team_logo, away_team_logo, home_team, away_team } = stats;
    const row: GameRow | undefined = game && { ...game, GameId: getGameId(stats) };
    return row ? { row, home_team_logo, away_team_logo, home_team, away_team } : [];
  });

/**
 * Finds a football lineup card's game by its id. Searching by team would return the wrong game for players who have
 * changed clubs.
 */
export const findGameOfCard = <Row extends Pick<GameWithTeams, 'game'>>(
  { game }: FootballLineupCard,
  games: Partial<Record<string, Row>>,
) => Object.values(games).find((row) => !!game?.GameId && row?.game?.GameId === game.GameId);
