import type { AnyLineupRecord, LineupBuilderCardRecord } from '@/records/lineupBuilder';

/**
 * For the lineups' slices. What the manager has changed since a lineup was last sent is nowhere but here: no answer takes
 * its place, until he leaves the lineup without saving it.
 */
interface UnsentChanges {
  /** By lineup id. */
  unsent: Record<string, true>;
}
export const noUnsentChanges = (): UnsentChanges => ({ unsent: {} });

type Lineups = UnsentChanges & { entities: Record<string, Pick<AnyLineupRecord, 'cards'>> };
type Cards = (LineupBuilderCardRecord | null)[];

export const changeCards = (state: Lineups, lineupId: string, change: (cards: Cards) => Cards) => {
  const lineup = state.entities[lineupId];
  if (!lineup) return;
  lineup.cards = change(lineup.cards);
  state.unsent[lineupId] = true;
};

type Asked = { meta: { arg: { lineup: Pick<AnyLineupRecord, 'id'> } } };
/** What is on its way counts as sent. */
export const begun = (state: UnsentChanges, { meta }: Asked) => {
  delete state.unsent[meta.arg.lineup.id];
};

/** The cards to keep of a lineup that an answer brings. */
export const cardsToKeep = (state: Lineups, id: string, answered: Cards): Cards =>
  (state.unsent[id] && state.entities[id]?.cards) || answered;

/** A saved lineup may have another id. What was changed meanwhile stays changed. */
export const renameUnsent = (state: UnsentChanges, id: string, newId: string) => {
  if (!state.unsent[id] || id === newId) return;
  delete state.unsent[id];
  state.unsent[newId] = true;
};
