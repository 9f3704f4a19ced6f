import type { SlotCards } from '@/records/lineupSuggestion';

/**
 * The last cards of each slot of a suggested lineup, two at most. The last one is the card that is shown: a slot
 * without any is empty. By how a history grows and shrinks, the cards on the screen slide in and away.
 */
export type SlotHistories = Record<string, string[]>;

const KEPT = 2;

const follow = (
  histories: SlotHistories,
  lineup: SlotCards,
  next: (history: string[], card: string) => string[],
): SlotHistories =>
  Object.fromEntries(
    Object.entries(lineup).map(([slot, card]) => {
      const history = histories[slot] ?? [];
      if (!card) return [slot, []];
      return [slot, history.at(-1) === card ? history : next(history, card)];
    }),
  );

/** The cards of a newer lineup come above those of the last one. */
export const continueHistories = (histories: SlotHistories, lineup: SlotCards) =>
  follow(histories, lineup, (history, card) => [...history, card].slice(-KEPT));

/** The cards of an older lineup, or of the first one, lie there at once; whatever lay above them goes. */
export const restartHistories = (histories: SlotHistories, lineup: SlotCards) =>
  follow(histories, lineup, (_, card) => [card]);
