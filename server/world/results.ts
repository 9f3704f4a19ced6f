import type { Player } from './types';

/** A player's final result in a game. */
export interface PlayerResult {
  total: number;
  /** Only football has decisive and all-around scores. In other sports, they are 0. */
  decisive: number;
  allAround: number;
  started: boolean;
  /** Minutes played. In baseball, outs pitched or plate appearances. */
  minutes: number;
}
const FIGURES_PER_PLAYER = 5;

/**
 * Results of everyone who played in a game. Thousands of games are cached, so the values are stored in a flat array,
 * which is fast to create.
 */
export class Results {
  readonly players: Player[] = [];
  private readonly figures: number[] = [];

  add(player: Player, { total, decisive, allAround, started, minutes }: PlayerResult) {
    this.players.push(player);
    this.figures.push(total, decisive, allAround, started ? 1 : 0, minutes);
  }

  of(player: Player): PlayerResult | undefined {
    const start = this.players.indexOf(player) * FIGURES_PER_PLAYER;
    if (start < 0) return undefined;
    const [total = 0, decisive = 0, allAround = 0, started, minutes = 0] = this.figures.slice(
      start,
      start + FIGURES_PER_PLAYER,
    );
    return { total, decisive, allAround, started: started === 1, minutes };
  }
}
