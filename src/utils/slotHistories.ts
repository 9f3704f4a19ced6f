import type { CardIdsBySlot } from '@/records/lineupSuggestion';

/**
 * Ids of the last two cards in each slot of a suggested lineup, newest last. Only the newest card is visible. It slides
 * in when it is added, and slides out when it is removed.
 */
export type SlotHistories = Record<string, string[]>;

const MAX_HISTORY_LENGTH = 2;

const updateHistories = (
  histories: SlotHistories,
  lineup: CardIdsBySlot,
  update: (history: string[], cardId: string) => string[],
): SlotHistories =>
  Object.fromEntries(
    Object.entries(lineup).map(([slot, cardId]) => {
      const history = histories[slot] ?? [];
      if (!cardId) return [slot, []];
      return [slot, history.at(-1) === cardId ? history : update(history, cardId)];
    }),
  );

/** Adds the cards of a newer lineup, so that they slide in over the previous ones. */
export const addLineupToHistories = (histories: SlotHistories, lineup: CardIdsBySlot) =>
  updateHistories(histories, lineup, (history, cardId) => [...history, cardId].slice(-MAX_HISTORY_LENGTH));

/**
 * Shows the cards of an older lineup, so that newer ones slide out. Also used for the first lineup, whose cards don't
 * slide in.
 */
export const resetHistoriesToLineup = (histories: SlotHistories, lineup: CardIdsBySlot) =>
  updateHistories(histories, lineup, (_, cardId) => [cardId]);
