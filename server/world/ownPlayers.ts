import { grouped } from '../core/groups';
import type { Card } from './cards';
import { lineupsOf } from './chosenLineups';
import { ownedPlayers } from './galleries';
import { gamesOfPlayer } from './games';
import { gameweekOf, type Gameweek } from './gameweeks';
import type { Lineup } from './lineups';
import type { Manager } from './managers';
import type { Game, Player } from './types';

/** A player whose card a manager has, with the manager's lineups that hold him. */
export interface OwnPlayer {
  player: Player;
  lineups: { lineup: Lineup; card: Card }[];
}
export const isLinedUp = ({ lineups }: OwnPlayer) => lineups.length > 0;

/** The players of a manager's cards, by the games that they have in a gameweek. */
export const playersByGame = (manager: Manager, { sport, number }: Gameweek, now: number) =>
  grouped(
    [...ownedPlayers(manager, sport)].flatMap((player) =>
      gamesOfPlayer(player, number, now).map((game) => [game, player] as const),
    ),
  );

/** The same, with his lineups of the gameweek. */
export const ownPlayersByGame = (manager: Manager, gameweek: Gameweek, now: number): Map<Game, OwnPlayer[]> => {
  const cards = lineupsOf(manager, gameweek, now).flatMap((lineup) => lineup.cards.map((card) => ({ lineup, card })));
  const withLineups = (player: Player) => ({ player, lineups: cards.filter(({ card }) => card.player === player) });
  const games = [...playersByGame(manager, gameweek, now)];
  return new Map(games.map(([game, players]) => [game, players.map(withLineups)]));
};

/** The same in one game, which may have left the list: another one of the same clubs then stands for it. */
export const ownPlayersIn = ({ sport, gameweek, home, away }: Game, manager: Manager | undefined, now: number) => {
  const games = manager ? [...ownPlayersByGame(manager, gameweekOf(sport, gameweek), now)] : [];
  return games.find(([game]) => game.home === home && game.away === away)?.[1] ?? [];
};

/** A game with so many of a manager's players is his favourite. */
const FAVOURITE = 8;
export const isFavourite = (own: readonly unknown[] = []) => own.length >= FAVOURITE;
