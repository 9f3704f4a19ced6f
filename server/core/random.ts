/** Seed of the simulated world. Another seed creates another world. */
const WORLD_SEED = 'quillbit';

// Destructured once, because Jest makes each access to a global slower than the calculation itself.
const { floor, imul } = Math;

/** Converts text to an evenly distributed 32-bit integer. */
export const hashText = (text: string): number => {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) hash = imul(hash ^ text.charCodeAt(i), 16777619);
  hash = imul(hash ^ (hash >>> 16), 2246822507);
  hash = imul(hash ^ (hash >>> 13), 3266489909);
  return (hash ^ (hash >>> 16)) >>> 0;
};

/** A random number generator that uses only basic arithmetic, so that the numbers are the same on every machine. */
export class Random {
  // `private` instead of `#state`, which is several times slower when Babel compiles this class for component tests.
  // The world needs millions of numbers.
  constructor(private state: number) {}

  /** Returns a number from 0 up to but not including 1. */
  next() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  between(from: number, to: number) {
    return from + this.next() * (to - from);
  }

  /** Returns an integer from `from` to `to`, including both. */
  whole(from: number, to: number) {
    return from + floor(this.next() * (to - from + 1));
  }

  /** Returns `true` with the given probability, from 0 to 1. */
  chance(probability: number) {
    return this.next() < probability;
  }

  /** Returns a number around 0, mostly between -1 and 1, and never beyond 3 or -3. */
  deviation() {
    return this.next() + this.next() + this.next() + this.next() + this.next() + this.next() - 3;
  }

  pick<Item>(list: readonly Item[]) {
    return list[this.whole(0, list.length - 1)] as Item;
  }

  /** Returns random items of a list in random order, by default all of them. */
  sample<Item>(list: readonly Item[], count = list.length) {
    const shuffledItems = [...list];
    for (let i = 0; i < Math.min(count, shuffledItems.length); i++) {
      const swapIndex = this.whole(i, shuffledItems.length - 1);
      [shuffledItems[i], shuffledItems[swapIndex]] = [shuffledItems[swapIndex] as Item, shuffledItems[i] as Item];
    }
    return shuffledItems.slice(0, count);
  }
}

/**
 * Creates a separate generator for each record, so that a new record or field never changes the numbers of other
 * records.
 */
export const createRandom = (...ids: (string | number)[]) => new Random(hashText(`${WORLD_SEED} ${ids.join(' ')}`));
