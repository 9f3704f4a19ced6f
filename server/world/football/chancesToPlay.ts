import { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import { rounded } from '../../core/numbers';
import { availabilityOf, isOut } from '../availability';
import { averagesOf } from '../averages';
import type { Game, Player } from '../types';

const USUAL = 15;

/** From 0 to 1: how likely a player starts, sits on the bench or is out; and how far that can be trusted. */
export const chancesToPlay = (player: Player, game: Game, now: number) => {
  const { reliability } = availabilityOf(player, game.gameweek);
  const { started, played, games } = averagesOf(player, USUAL, now);
  const fit = isOut(player, game.gameweek) ? 0 : reliability / 100;
  const pick = games ? rounded((fit * started) / games, 2) : 0;
  const miss = games ? rounded((fit * (played - started)) / games, 2) : 0;
  const trust = Math.abs(pick - 0.5);
  const { High, Medium, Low } = LineupBuilderSelectionTrust;
  return {
    pick,
    miss,
    out: rounded(1 - pick - miss, 2),
    reliability: trust > 0.35 ? High : trust > 0.15 ? Medium : Low,
  };
};
