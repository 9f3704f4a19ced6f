import { groupBy } from '../core/groups';
import type { Card } from './cards';
import { lineupsOf } from './chosenLineups';
import { getOwnedPlayers } from './galleries';
import { gamesOfPlayer } from './games';
import { getGameweek, type Gameweek } from './gameweeks';
import type { Lineup } from './lineups';
import type { Manager } from './managers';
import type { Game, Player } from './types';

/** A player on one of a manager's cards, with the manager's lineups that contain the player. */
export interface OwnedPlayer {
  player: Player;
  lineups: { lineup: Lineup; card: Card }[];
}
export const isLinedUp = ({ lineups }: OwnedPlayer) => lineups.length > 0;

/** Groups the players on a manager's cards by their games in a gameweek. */
export const getOwnedPlayersByGame = (manager: Manager, { sport, number }: Gameweek, now: number) =>
  groupBy(
    [...getOwnedPlayers(manager, sport)].flatMap((player) =>
      gamesOfPlayer(player, number, now).map((game) => [game, player] as const),
    ),
  );

/** Groups a manager's players by their games in a gameweek, and adds the manager's lineups that contain them. */
export const getOwnedPlayersAndLineupsByGame = (
  manager: Manager,
  gameweek: Gameweek,
  now: number,
): Map<Game, OwnedPlayer[]> => {
  const lineupCards = lineupsOf(manager, gameweek, now).flatMap((lineup) =>
    lineup.cards.map((card) => ({ lineup, card })),
  );
  const addLineups = (player: Player) => ({
    player,
    lineups: lineupCards.filter(({ card }) => card.player === player),
  });
  const games = [...getOwnedPlayersByGame(manager, gameweek, now)];
  return new Map(games.map(([game, players]) => [game, players.map(addLineups)]));
};

/**
 * Returns the players in a game who are on a manager's cards, with the manager's lineups that contain them. The game is
 * found by its teams, because a staged game may have been replaced by one with another id.
 */
export const getOwnedPlayersInGame = (
  { sport, gameweek, home, away }: Game,
  manager: Manager | undefined,
  now: number,
) => {
  const games = manager ? [...getOwnedPlayersAndLineupsByGame(manager, getGameweek(sport, gameweek), now)] : [];
  return games.find(([game]) => game.home === home && game.away === away)?.[1] ?? [];
};

/** A game is a favorite if the manager has cards of at least this many of its players. */
const MIN_PLAYERS_IN_FAVORITE_GAME = 8;
export const isFavorite = (ownedPlayers: readonly unknown[] = []) =>
  ownedPlayers.length >= MIN_PLAYERS_IN_FAVORITE_GAME;
