import type { Player } from './types';

/** How a player ended a game. */
export interface Result {
  total: number;
  /** Only football tells these two apart. */
  decisive: number;
  allAround: number;
  started: boolean;
  minutes: number;
}
const FIGURES = 5;

/** Of everyone who took part in a game. The world remembers thousands of games: plain lists are made in no time. */
export class Results {
  readonly players: Player[] = [];
  private readonly figures: number[] = [];

  add(player: Player, { total, decisive, allAround, started, minutes }: Result) {
    this.players.push(player);
    this.figures.push(total, decisive, allAround, started ? 1 : 0, minutes);
  }

  of(player: Player): Result | undefined {
    const place = this.players.indexOf(player) * FIGURES;
    if (place < 0) return undefined;
    const [total = 0, decisive = 0, allAround = 0, started, minutes = 0] = this.figures.slice(place, place + FIGURES);
    return { total, decisive, allAround, started: started === 1, minutes };
  }
}
