import { Sports } from '@/constants/sports';
import type { PlayerInGameRecord, AmericanLineupOfPlayerRecord } from '@/records/games';
import { stateOf } from '../world/games';
import { leaderboardOf } from '../world/leaderboards';
import { multiplierOf } from '../world/lineups';
import { isLinedUp, type OwnPlayer } from '../world/ownPlayers';
import { worldOf } from '../world/sports';
import type { Game, Player } from '../world/types';
import { baseballStats } from './baseballGame';
import { basketballStats } from './basketballGame';
import { footballStats } from './footballStats';
import { lineupOfPlayer } from './lineup';
import { playerRecord, playerStatus } from './player';
import { clubRecord } from './team';

const americanLineups = ({ lineups }: OwnPlayer, now: number): AmericanLineupOfPlayerRecord[] =>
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
  return owned ? { in_gallery: true, inLineups: isLinedUp(owned), lineups: americanLineups(owned, now) } : null;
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
    lineups: isFootball ? lineups.map(({ lineup, card }) => lineupOfPlayer(lineup, card)) : americanLineups(own, now),
    off_lineups: !lineups.length,
    playerStatus: playerStatus(player, now),
    team: clubRecord(player, now),
  };
};
