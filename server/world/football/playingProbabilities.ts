import { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import { roundTo } from '../../core/numbers';
import { availabilityOf, isOut } from '../availability';
import { averagesOf } from '../averages';
import type { Game, Player } from '../types';

const AVERAGED_GAME_COUNT = 15;

/**
 * Returns the probabilities from 0 to 1 that a player starts, comes off the bench or doesn't play, and how reliable
 * these probabilities are.
 */
export const getPlayingProbabilities = (player: Player, game: Game, now: number) => {
  const { reliability } = availabilityOf(player, game.gameweek);
  const { started, played, games } = averagesOf(player, AVERAGED_GAME_COUNT, now);
  const fitness = isOut(player, game.gameweek) ? 0 : reliability / 100;
  const startProbability = games ? roundTo((fitness * started) / games, 2) : 0;
  const benchProbability = games ? roundTo((fitness * (played - started)) / games, 2) : 0;
  const certainty = Math.abs(startProbability - 0.5);
  const { High, Medium, Low } = LineupBuilderSelectionTrust;
  return {
    pick: startProbability,
    miss: benchProbability,
    out: roundTo(1 - startProbability - benchProbability, 2),
    reliability: certainty > 0.35 ? High : certainty > 0.15 ? Medium : Low,
  };
};
