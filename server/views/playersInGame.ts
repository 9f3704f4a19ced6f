import { Sports } from '@/constants/sports';
import type { PlayerInGameRecord, AmericanPlayerLineupRecord } from '@/records/games';
import { stateOf } from '../world/games';
import { leaderboardOf } from '../world/leaderboards';
import { getScoreMultiplier } from '../world/lineups';
import { isLinedUp, type OwnedPlayer } from '../world/ownedPlayers';
import { getWorld } from '../world/sports';
import type { Game, Player } from '../world/types';
import { toBaseballPlayerStats } from './baseballGame';
import { toBasketballPlayerStats } from './basketballGame';
import { getPaidRankLimit } from './division';
import { toFootballPlayerStats } from './footballPlayerStats';
import { toPlayerLineup } from './lineup';
import { toPlayerRecord, playerStatus } from './player';
import { toClubRecord } from './team';

const toAmericanLineups = ({ lineups }: OwnedPlayer, now: number): AmericanPlayerLineupRecord[] =>
  lineups.map(({ lineup, card }) => {
    const { division, gameweek } = lineup;
    const entry = leaderboardOf(division, gameweek, now).find((candidate) => candidate.lineup === lineup);
    return {
      lineup: { lineupId: lineup.id, rank: entry?.rank, score: entry?.score },
      competition: { displayName: division.name, paidRankLimit: getPaidRankLimit(division) },
      lineup_player: { power: getScoreMultiplier(lineup, card) },
    };
  });

/**
 * Returns the manager's lineups that contain a basketball or baseball player, or `null` if the manager doesn't own a
 * card of the player.
 */
export const managerDetails = (player: Player, own: readonly OwnedPlayer[], now: number) => {
  const ownedPlayer = own.find((candidate) => candidate.player === player);
  return ownedPlayer
    ? { in_gallery: true, inLineups: isLinedUp(ownedPlayer), lineups: toAmericanLineups(ownedPlayer, now) }
    : null;
};

/** Returns a player's statistics in a game. The fields depend on the sport. */
export const getGameStats = (game: Game, player: Player, now: number): object => {
  if (game.sport === Sports.VexaloFootball) return toFootballPlayerStats(player, game, now);
  const state = stateOf(game, now);
  return game.sport === Sports.VexaloBasketball
    ? toBasketballPlayerStats(player, game, state)
    : toBaseballPlayerStats(player, game, state);
};

/** Returns a player's statistics in a game, with the manager's lineups that contain the player. */
export const toPlayerInGame = (own: OwnedPlayer, game: Game, now: number): PlayerInGameRecord<object> => {
  const { player, lineups } = own;
  const isFootball = game.sport === Sports.VexaloFootball;
  const stats = getGameStats(game, player, now);
  return {
    player: toPlayerRecord(player, now),
    stats,
    vx5_score: getWorld(game.sport).score(game, player, now),
    lineups: isFootball ? lineups.map(({ lineup, card }) => toPlayerLineup(lineup, card)) : toAmericanLineups(own, now),
    off_lineups: !lineups.length,
    playerStatus: playerStatus(player, now),
    team: toClubRecord(player, now),
  };
};
