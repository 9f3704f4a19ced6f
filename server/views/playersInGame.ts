import { Sports } from '@/constants/sports';
import type { PlayerInGameRecord, USLineupOfPlayerRecord } from '@/records/games';
import { managerOf } from '../core/accounts';
import type { Asker } from '../core/route';
import type { Card } from '../world/cards';
import { lineupsOf } from '../world/chosenLineups';
import { ownedPlayers } from '../world/galleries';
import { gamesOfPlayer, stateOf } from '../world/games';
import { gameweekOf, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { multiplierOf, type Lineup } from '../world/lineups';
import type { Manager } from '../world/managers';
import { worldOf } from '../world/sports';
import type { Game, Player } from '../world/types';
import { baseballStats } from './baseballGame';
import { basketballStats } from './basketballGame';
import { footballStats } from './footballStats';
import { lineupOfPlayer } from './lineup';
import { playerRecord, playerStatus } from './player';
import { clubRecord } from './team';

/** A player whose card a manager has, with the manager's lineups that hold him. */
export interface OwnPlayer {
  player: Player;
  lineups: { lineup: Lineup; card: Card }[];
}
export const isLinedUp = ({ lineups }: OwnPlayer) => lineups.length > 0;

/** The players of a manager's cards, by the games that they have in a gameweek. */
export const ownPlayers = (manager: Manager, { sport, number }: Gameweek, now: number) => {
  const games = new Map<Game, Player[]>();
  for (const player of ownedPlayers(manager, sport))
    for (const game of gamesOfPlayer(player, number, now)) games.set(game, [...(games.get(game) ?? []), player]);
  return games;
};

/** A game with so many of a manager's players is his favourite. */
const FAVOURITE = 8;
export const isFavourite = (own: readonly unknown[] = []) => own.length >= FAVOURITE;

/** The same, with his lineups of the gameweek. */
export const linedUpPlayers = (manager: Manager, gameweek: Gameweek, now: number): Map<Game, OwnPlayer[]> => {
  const cards = lineupsOf(manager, gameweek, now).flatMap((lineup) => lineup.cards.map((card) => ({ lineup, card })));
  const withLineups = (player: Player) => ({ player, lineups: cards.filter(({ card }) => card.player === player) });
  const games = [...ownPlayers(manager, gameweek, now)];
  return new Map(games.map(([game, players]) => [game, players.map(withLineups)]));
};

/** The players of the manager who asks, in one game. */
export const ownPlayersIn = ({ id, sport, gameweek }: Game, { account, now }: Asker) => {
  const manager = managerOf(account);
  const games = manager ? [...linedUpPlayers(manager, gameweekOf(sport, gameweek), now)] : [];
  return games.find(([game]) => game.id === id)?.[1] ?? [];
};

const usLineups = ({ lineups }: OwnPlayer, now: number): USLineupOfPlayerRecord[] =>
  lineups.map(({ lineup, card }) => {
    const { division, gameweek } = lineup;
    const entry = leaderboardOf(division, gameweek, now).find((one) => one.lineup === lineup);
    return {
      lineup: { lineupId: lineup.id, rank: entry?.rank, score: entry?.score },
      competition: { displayName: division.name, paidRankLimit: division.prizes.at(-1)?.to ?? 0 },
      lineup_player: { power: multiplierOf(lineup, card) },
    };
  });

/** What a basketball or baseball player is to that manager. */
export const managerDetails = (player: Player, own: readonly OwnPlayer[], now: number) => {
  const owned = own.find((one) => one.player === player);
  return owned ? { in_gallery: true, inLineups: isLinedUp(owned), lineups: usLineups(owned, now) } : null;
};

/** Each sport has a sheet of its own. */
export const statsIn = (game: Game, player: Player, now: number): object => {
  if (game.sport === Sports.VexaloFootball) return footballStats(player, game, now);
  const state = stateOf(game, now);
  return game.sport === Sports.VexaloBasketball
    ? basketballStats(player, game, state)
    : baseballStats(player, game, state);
};

/** One player in one game, as a manager sees him. */
export const playerInGame = (own: OwnPlayer, game: Game, now: number): PlayerInGameRecord<object> => {
  const { player, lineups } = own;
  const isFootball = game.sport === Sports.VexaloFootball;
  const stats = statsIn(game, player, now);
  return {
    player: playerRecord(player, now),
    stats,
    vx5_score: worldOf(game.sport).score(game, player, now),
    lineups: isFootball ? lineups.map(({ lineup, card }) => lineupOfPlayer(lineup, card)) : usLineups(own, now),
    off_lineups: !lineups.length,
    playerStatus: playerStatus(player, now),
    team: clubRecord(player, now),
  };
};
