/** The world's seed: another one gives another world. */
const SEED = 'quillbit';

// Taken out once: jest looks a global up anew each time, which takes longer than the arithmetic.
const { floor, imul } = Math;

/** A whole number of 32 bits for a text, spread evenly. */
export const hashOf = (text: string): number => {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) hash = imul(hash ^ text.charCodeAt(i), 16777619);
  hash = imul(hash ^ (hash >>> 16), 2246822507);
  hash = imul(hash ^ (hash >>> 13), 3266489909);
  return (hash ^ (hash >>> 16)) >>> 0;
};

/** A stream of chance. It uses plain arithmetic alone: the same numbers come out on every machine. */
export class Chance {
  // No `#state`: that takes three times as long, and the world asks for millions of numbers.
  constructor(private state: number) {}

  /** At least 0 and below 1. */
  next() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  between(from: number, to: number) {
    return from + this.next() * (to - from);
  }

  /** A whole number; both ends are possible. */
  whole(from: number, to: number) {
    return from + floor(this.next() * (to - from + 1));
  }

  /** True that often: 0 never, 1 always. */
  happens(share: number) {
    return this.next() < share;
  }

  /** Around 0, mostly between -1 and 1, never beyond 3. */
  swing() {
    return this.next() + this.next() + this.next() + this.next() + this.next() + this.next() - 3;
  }

  pick<Item>(list: readonly Item[]) {
    return list[this.whole(0, list.length - 1)] as Item;
  }

  /** Some of a list, in an order of chance. */
  some<Item>(list: readonly Item[], count = list.length) {
    const rest = [...list];
    for (let i = 0; i < Math.min(count, rest.length); i++) {
      const other = this.whole(i, rest.length - 1);
      [rest[i], rest[other]] = [rest[other] as Item, rest[i] as Item];
    }
    return rest.slice(0, count);
  }
}

/** The stream of one record: a new record or field never shifts another's. */
export const chanceFor = (...ids: (string | number)[]) => new Chance(hashOf(`${SEED} ${ids.join(' ')}`));
