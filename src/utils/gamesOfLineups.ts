import type { GameRow, GameWithTeams } from '@/records/games';
import type { AmericanLineup, FootballLineupCard } from '@/records/results';
import { getPlayerStatsByGameId } from './footballStats';

type Lineups = readonly AmericanLineup[] | null | undefined;
type Stats = NonNullable<NonNullable<NonNullable<AmericanLineup['cards']>[number]['games']>[number]>;

/** Basketball writes in small letters what baseball doesn't. */
const gameIdOf = (stats: Stats) => ('GameId' in stats ? stats.GameId : 'gameId' in stats ? stats.gameId : '') ?? '';

/** How the players of lineups did, game by game. */
export const getPlayersStatsFromLineups = <Of extends Stats>(lineups: Lineups) =>
  (lineups ?? []).flatMap(({ cards }) =>
    (cards ?? []).flatMap(({ player, games }) =>
      (games ?? []).map((stats) => ({
        id: getPlayerStatsByGameId(player.PlayerId, gameIdOf(stats)),
        player,
        stats: stats as Of,
        games: games as Of[],
      })),
    ),
  );

/** The games themselves, as far as lineups tell them. */
export const getGamesFromLineups = (lineups: Lineups) =>
  getPlayersStatsFromLineups(lineups).flatMap(({ stats }) => {
    const { game, home_team_logo, away_team_logo, home_team, away_team } = stats;
    const row: GameRow | undefined = game && { ...game, GameId: gameIdOf(stats) };
    return row ? { row, home_team_logo, away_team_logo, home_team, away_team } : [];
  });

/** The game that a card of a football lineup names. By his team alone, a player who has changed clubs would get another. */
export const findGameOfCard = <Row extends Pick<GameWithTeams, 'game'>>(
  { game }: FootballLineupCard,
  games: Partial<Record<string, Row>>,
) => Object.values(games).find((row) => !!game?.GameId && row?.game?.GameId === game.GameId);
