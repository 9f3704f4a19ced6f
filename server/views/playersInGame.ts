import { cardsOf, type Card } from '../world/cards';
import { gamesOfPlayer, type Game } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import { entriesOfManager } from '../world/leaderboards';
import type { Lineup } from '../world/lineups';
import type { Manager } from '../world/managers';
import { clubAt, type Player } from '../world/players';
import { findTeam } from '../world/teams';
import { footballStats } from './footballStats';
import { lineupOfPlayer } from './lineup';
import { playerRecord, playerStatus } from './player';
import { teamRecord } from './team';

/** A player whose card a manager has, with his lineups of the gameweek that hold him. */
export interface OwnPlayer {
  player: Player;
  lineups: { lineup: Lineup; card: Card }[];
  isLinedUp: boolean;
}

/** The players of a manager's cards, by the games that they have in a gameweek. */
export const playersByGame = (manager: Manager, gameweek: Gameweek, now: number) => {
  const players = new Set(cardsOf(manager).flatMap(({ player }) => (player.sport === gameweek.sport ? [player] : [])));
  const lineups = entriesOfManager(manager, gameweek, now).map(({ lineup }) => lineup);
  const games = new Map<Game, OwnPlayer[]>();
  for (const player of players) {
    const holding = lineups.flatMap((lineup) =>
      lineup.cards.filter((card) => card.player === player).map((card) => ({ lineup, card })),
    );
    for (const game of gamesOfPlayer(player, gameweek.number, now))
      games.set(game, [...(games.get(game) ?? []), { player, lineups: holding, isLinedUp: holding.length > 0 }]);
  }
  return games;
};

/** One player in one game, as a manager sees him. */
export const playerInGame = ({ player, lineups, isLinedUp }: OwnPlayer, game: Game, now: number) => {
  const stats = footballStats(player, game, now);
  const club = clubAt(player, now);
  return {
    player: playerRecord(player, now),
    stats,
    vx5_score: stats.VX5Score,
    lineups: lineups.map(({ lineup, card }) => lineupOfPlayer(lineup, card)),
    off_lineups: !isLinedUp,
    playerStatus: playerStatus(player, now),
    team: club && teamRecord(findTeam(club)),
  };
};
