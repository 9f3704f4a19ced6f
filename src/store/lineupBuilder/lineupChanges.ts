import { LINEUP_LENGTH, LINEUP_LENGTH_BASEBALL, LineupInvalidReason } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type {
  AnyLineupRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
} from '@/records/lineupBuilder';
import { isCardInLineup, isFootballLineup } from '@/utils/lineupCards';

// `lineupsSlice` stores two things: the lineups as last saved on the server, and a list of what the user has done since,
// in this order. What the user sees is computed from both, so nothing has to be undone if a request fails.
//
// - When a request succeeds, its change is applied to the saved lineups and leaves the list.
// - When a lineup can't be saved, its new version stays in the list as an unsaved change.
// - When a deletion fails, it is dropped.

/** A new version of a lineup, a deletion of lineups, or a copy of their draft. */
export interface LineupChange {
  draftUniqueId: string;
  /** Ids of the changed or deleted lineups. */
  lineupIds: string[];
  /** The new version. `undefined` for deletions and copies. */
  lineup?: AnyLineupRecord;
  /** What happens to the whole draft, if anything. */
  draftChange?: 'copy' | 'empty' | 'delete';
  /** Id of the pending request that sends the change. `undefined` for unsaved changes. */
  requestId?: string;
  hasSaveFailed?: boolean;
}

/** Returns the latest change to a lineup. */
export const findLatestChange = (changes: readonly LineupChange[], lineupId: string) =>
  changes.filter(({ lineupIds }) => lineupIds.includes(lineupId)).at(-1);

export type LineupCards = (LineupBuilderCardRecord | null)[];
const hasAllCards = ({ draftUniqueId }: AnyLineupRecord, cards: LineupCards) => {
  const isBaseball = draftUniqueId.endsWith(Sports.VexaloBaseball); // the id ends with the draft's sport
  return cards.filter((entry) => !!entry).length >= (isBaseball ? LINEUP_LENGTH_BASEBALL : LINEUP_LENGTH);
};
const { Incomplete } = LineupInvalidReason;
/**
 * Replaces the cards of a lineup and updates whether it is complete. Any other reason for an invalid lineup comes from
 * the server.
 */
export const replaceCards = (lineup: AnyLineupRecord, cards: LineupCards): AnyLineupRecord => {
  const isComplete = hasAllCards(lineup, cards);
  if (!isFootballLineup(lineup)) return { ...lineup, cards, is_complete: isComplete };
  const wasComplete = !lineup.lineupInvalidReasons?.includes(Incomplete);
  if (isComplete === wasComplete) return { ...lineup, cards };
  return { ...lineup, cards, invalid: !isComplete, lineupInvalidReasons: isComplete ? [] : [Incomplete] };
};

/**
 * Returns a lineup without the cards that `savedLineup` takes from it. In basketball and baseball, a card can be in only
 * one lineup of a draft, so the server removes the cards of a saved lineup from all others.
 */
export const removeMovedCards = (lineup: AnyLineupRecord, savedLineup: AnyLineupRecord) => {
  if (isFootballLineup(lineup) || lineup.id === savedLineup.id || lineup.draftUniqueId !== savedLineup.draftUniqueId)
    return lineup;
  const cards = lineup.cards.map((entry) =>
    entry && isCardInLineup(savedLineup.cards, entry.card.TokenId) ? null : entry,
  );
  return cards.some((entry, i) => entry !== lineup.cards[i]) ? replaceCards(lineup, cards) : lineup;
};

/** Returns the lineups by id as they are after the changes. */
export const applyChanges = (lineups: readonly AnyLineupRecord[], changes: readonly LineupChange[]) => {
  const lineupsById = new Map(lineups.map((lineup) => [lineup.id, lineup]));
  // These keep their cards until another lineup with any of them is saved, because that may fail.
  const unsavedVersions = changes.flatMap(({ lineup, requestId }) => (requestId ? [] : lineup));
  for (const { lineupIds, lineup: newLineup, requestId } of changes) {
    if (!newLineup) {
      lineupIds.forEach((id) => lineupsById.delete(id));
      continue;
    }
    if (requestId)
      lineupsById.forEach((lineup, id) => {
        if (!unsavedVersions.includes(lineup)) lineupsById.set(id, removeMovedCards(lineup, newLineup));
      });
    lineupsById.set(newLineup.id, newLineup);
  }
  return lineupsById;
};

const isSameCompetition = (lineup: FootballLineupBuilderLineupRecord, other: AnyLineupRecord) =>
  isFootballLineup(other) && other.parentCompetitionId === lineup.parentCompetitionId;
/** Whether a change must wait until an earlier one has finished, because their order matters to the server. */
export const dependsOn = (change: LineupChange, earlierChange: LineupChange) => {
  if (change.draftUniqueId !== earlierChange.draftUniqueId) return false;
  // A copy must contain the lineups that are deleted after it, but not those that are saved after it.
  if (earlierChange.draftChange === 'copy') return !change.lineup && change.draftChange !== 'copy';
  if (change.draftChange || earlierChange.draftChange) return true;
  if (change.lineupIds.some((id) => earlierChange.lineupIds.includes(id))) return true;
  const [lineup, earlierLineup] = [change.lineup, earlierChange.lineup];
  if (!lineup) return false;
  // A new football lineup takes the first free place in its competition, which may be that of a deleted lineup.
  if (isFootballLineup(lineup)) return !lineup.saved && (!earlierLineup || isSameCompetition(lineup, earlierLineup));
  // A basketball or baseball card stays in the lineup that is saved last.
  return lineup.cards.some((entry) => entry && isCardInLineup(earlierLineup?.cards, entry.card.TokenId));
};
