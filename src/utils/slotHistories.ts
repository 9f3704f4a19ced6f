import type { CardIdsBySlot } from '@/records/lineupSuggestion';

/** Ids of at most two cards in each slot of a suggested lineup, newest last. Only the newest card is visible. */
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
 * Replaces the cards with those of another lineup. The previous cards slide out and reveal them. Used for older
 * lineups, and for new ones whose cards shouldn't slide in.
 */
export const resetHistoriesToLineup = (histories: SlotHistories, lineup: CardIdsBySlot) =>
  updateHistories(histories, lineup, (_, cardId) => [cardId]);
