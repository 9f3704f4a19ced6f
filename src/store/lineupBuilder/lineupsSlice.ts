import { createEntityAdapter, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { LINEUP_LENGTH, LINEUP_LENGTH_BASEBALL, LineupInvalidReason } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { AnyLineupRecord, AmericanDraftResponse, LineupBuilderCardRecord } from '@/records/lineupBuilder';
import {
  getCompetitionTypeFromCompetitionId,
  getDraftUniqueId,
  getLineupBuilderLineupId,
  getTeamsWithLineup,
} from '@/utils/lineupBuilderIds';
import { getNewBasketballCards, isCardInLineup, isFootballLineup, withCaptain } from '@/utils/lineupCards';
import { normalizeCardSlots } from './normalizeCandidates';
import {
  addBasketballPlayerToSelectedLineup,
  deleteDraft,
  emptyLineupCreated,
  exportLineups,
  fetchDraft,
  fetchDraftLineups,
  fetchDrafts,
  lineupDeleted,
  lineupLeft,
  newEmptyLineupCreated,
  removeAllLineups,
  saveFootballLineup,
  saveLineup,
  lineupSaveFailed,
} from './operationTypes';

const lineupsAdapter = createEntityAdapter<AnyLineupRecord>();

/** A lineup with the user's latest changes. */
interface Edit {
  lineup: AnyLineupRecord;
  /** Id of the request that is saving the lineup. `undefined` while the changes exist only in the app. */
  requestId?: string;
  hasSaveFailed?: boolean;
  /** The version with a pending save if the user has changed the lineup since. */
  versionBeingSaved?: Edit;
}
/** The entities are the lineups as last saved on the server. */
const initialState = lineupsAdapter.getInitialState({
  /** New and changed lineups by id. They replace the server's version until they are saved or discarded. */
  edits: {} as Record<string, Edit>,
  /** Request ids of pending deletions, by the id of the lineup or draft. */
  pendingDeletions: {} as Record<string, string>,
});
type LineupsState = typeof initialState;

type LineupCards = (LineupBuilderCardRecord | null)[];
const hasAllCards = ({ draftUniqueId }: AnyLineupRecord, cards: LineupCards) => {
  const isBaseball = draftUniqueId.endsWith(Sports.VexaloBaseball); // the id ends with the draft's sport
  return cards.filter((entry) => !!entry).length >= (isBaseball ? LINEUP_LENGTH_BASEBALL : LINEUP_LENGTH);
};
const { Incomplete } = LineupInvalidReason;
/**
 * Replaces the cards of a lineup and updates whether it is complete. Any other reason for an invalid lineup comes from
 * the server.
 */
const replaceCards = (lineup: AnyLineupRecord, cards: LineupCards): AnyLineupRecord => {
  const isComplete = hasAllCards(lineup, cards);
  if (!isFootballLineup(lineup)) return { ...lineup, cards, is_complete: isComplete };
  const wasComplete = !lineup.lineupInvalidReasons?.includes(Incomplete);
  if (isComplete === wasComplete) return { ...lineup, cards };
  return { ...lineup, cards, invalid: !isComplete, lineupInvalidReasons: isComplete ? [] : [Incomplete] };
};
const editLineupCards = (state: LineupsState, lineupId: string, getNewCards: (cards: LineupCards) => LineupCards) => {
  const edit = state.edits[lineupId];
  const lineup = edit?.lineup ?? state.entities[lineupId];
  if (!lineup) return;
  const versionBeingSaved = edit?.requestId ? edit : edit?.versionBeingSaved;
  const { hasSaveFailed } = edit ?? {};
  state.edits[lineupId] = { lineup: replaceCards(lineup, getNewCards(lineup.cards)), hasSaveFailed, versionBeingSaved };
};

/**
 * Returns the cards of a lineup that `newLineup` takes from it. In basketball and baseball, a card can be in only one
 * lineup of a draft, so the server removes the cards of a saved lineup from all others.
 */
const getMovedCards = (newLineup: AnyLineupRecord, lineup: AnyLineupRecord): LineupCards =>
  isFootballLineup(lineup) || lineup.id === newLineup.id || lineup.draftUniqueId !== newLineup.draftUniqueId
    ? []
    : lineup.cards.filter((entry) => entry && isCardInLineup(newLineup.cards, entry.card.TokenId));

const removeCards = (lineup: AnyLineupRecord, removedCards: LineupCards) => {
  const isRemoved = (entry: LineupCards[number]) => !!entry && isCardInLineup(removedCards, entry.card.TokenId);
  const cards = lineup.cards.map((entry) => (isRemoved(entry) ? null : entry));
  return replaceCards(lineup, cards);
};

/**
 * Hides the cards of a lineup that is being saved in the draft's other lineups. Otherwise, saving one of these would
 * take them back. Unsaved changes stay the same until the save has succeeded.
 */
const hideMovedCards = (state: LineupsState, { lineup: newLineup, requestId }: Edit) => {
  const unchangedLineups = Object.values(state.entities).filter(({ id }) => !state.edits[id]);
  const edits = [...Object.values(state.edits), ...unchangedLineups.map((lineup): Edit => ({ lineup, requestId }))];
  for (const edit of edits) {
    const movedCards = edit.requestId ? getMovedCards(newLineup, edit.lineup) : [];
    if (!movedCards.length) continue;
    edit.lineup = removeCards(edit.lineup, movedCards);
    state.edits[edit.lineup.id] = edit;
  }
};

/** Replaces all saved lineups of a draft with the given ones, in their order. */
const replaceDraftLineups = (state: LineupsState, draftUniqueId: string, lineups: AnyLineupRecord[]) => {
  const previous = Object.values(state.entities).filter((lineup) => lineup.draftUniqueId === draftUniqueId);
  lineupsAdapter.removeMany(
    state,
    previous.map(({ id }) => id),
  );
  lineupsAdapter.addMany(state, lineups);
};

const clearPendingDeletions = (state: LineupsState, requestId: string) => {
  for (const [id, deletionRequestId] of Object.entries(state.pendingDeletions))
    if (deletionRequestId === requestId) delete state.pendingDeletions[id];
};

type DraftsAction = PayloadAction<{ drafts: AmericanDraftResponse[]; gameweekId: string; sport: Sports }>;
const storeDraftLineups = (state: LineupsState, { payload: { drafts, gameweekId, sport } }: DraftsAction) => {
  for (const { draft_id, Lineups } of drafts) {
    const draftUniqueId = getDraftUniqueId(draft_id, gameweekId, sport);
    const lineups = (Lineups ?? []).flatMap((lineup) => {
      const division = lineup?.competition?.competition_id;
      const id = division && getLineupBuilderLineupId(draft_id, division);
      return id ? { ...lineup, cards: normalizeCardSlots(lineup.cards), draft_id, draftUniqueId, id } : [];
    });
    replaceDraftLineups(state, draftUniqueId, lineups);
  }
};

/** Saved and edited lineups of all sports. */
export const lineupsSlice = createSlice({
  name: 'lineups',
  initialState,
  reducers: {
    setLineupCards: (
      state,
      { payload: { lineupId, cards } }: PayloadAction<{ lineupId: string; cards: LineupCards }>,
    ) => editLineupCards(state, lineupId, () => cards),
    /** Removes a card and leaves its position empty. Other cards of the same player are kept. */
    removeCardFromLineup: {
      reducer: (state, { payload: { lineupId, tokenId } }: PayloadAction<{ lineupId: string; tokenId: string }>) =>
        editLineupCards(state, lineupId, (cards) =>
          cards.map((entry) => (entry?.card.TokenId === tokenId ? null : entry)),
        ),
      prepare: (lineupId: string, tokenId: string) => ({ payload: { lineupId, tokenId } }),
    },
    removeCaptainFromLineup: (state, { payload }: PayloadAction<{ lineupId: string }>) =>
      editLineupCards(state, payload.lineupId, (cards) => withCaptain(cards)),
  },
  extraReducers: (builder) => {
    builder
      .addCase(newEmptyLineupCreated, (state, { payload }) => {
        const { id, competition, draftId: draft_id, gameweekLongId, ...rest } = payload;
        const lineup = {
          ...rest,
          id,
          draft_id,
          cards: [],
          competitionFullName: competition.fullName,
          competitionShortName: competition.shortName,
          competitionType: getCompetitionTypeFromCompetitionId(competition.id, gameweekLongId),
          parentCompetitionId: competition.id,
          invalid: false,
          inUnavailableCompetition: false,
          saved: false,
        };
        state.edits[id] = { lineup };
      })
      .addCase(emptyLineupCreated, (state, { payload: { competition, draftId, draftUniqueId } }) => {
        const { division_id, division_rarity_type, ...division } = competition;
        const id = getLineupBuilderLineupId(draftId, division_id);
        // The new lineup has the same id as the division's previous one. If that one is still being deleted, its
        // deletion must not remove the new lineup.
        const previous = state.entities[id];
        if (state.pendingDeletions[id]) lineupsAdapter.removeOne(state, id);
        delete state.pendingDeletions[id];
        const lineup = {
          id,
          competition: { ...division, competition_id: division_id, rarity: division_rarity_type },
          cards: [],
          draft_id: draftId,
          draftUniqueId,
          cardsBefore: previous?.cards ?? [],
        };
        state.edits[id] = { lineup };
      })
      .addCase(addBasketballPlayerToSelectedLineup, (state, { payload: { card, lineup, position } }) => {
        if (isCardInLineup(lineup.cards, card.card.TokenId)) return;
        editLineupCards(state, lineup.id, () => getNewBasketballCards(lineup.cards, card, position));
      })
      .addCase(lineupLeft, (state, { payload: { lineupId } }) => {
        const edit = state.edits[lineupId];
        if (edit?.versionBeingSaved) state.edits[lineupId] = edit.versionBeingSaved;
        else if (!edit?.requestId) delete state.edits[lineupId];
      })

      .addCase(fetchDrafts.fulfilled, storeDraftLineups)
      .addCase(fetchDraft.fulfilled, storeDraftLineups)
      .addCase(fetchDraftLineups.fulfilled, (state, { payload: { data, draftId }, meta }) => {
        const { draftUniqueId } = meta.arg;
        const competitions = data.leagues.flatMap((league) => league.competitions ?? []);
        const lineups = competitions.flatMap((competition) =>
          getTeamsWithLineup(competition).map((team) => ({
            id: team.lineup?.id ?? '',
            cards: normalizeCardSlots(team.lineup?.cards),
            competitionId: team.competitionId,
            competitionFullName: competition.fullName,
            competitionShortName: competition.shortName,
            competitionType: team.competitionType ?? '',
            parentCompetitionId: competition.id,
            draft_id: draftId,
            draftUniqueId,
            ...(team === competition.singleEntryTeam
              ? { logoUrl: team.logoUrl }
              : { lineupTeamNumber: team.lineupTeamNumber, managerTeam: team.managerTeam }),
            invalid: !!team.lineup?.invalid,
            lineupInvalidReasons: team.lineup?.invalidReasons ?? [],
            inUnavailableCompetition: team.lineup?.inUnavailableCompetition,
            saved: true,
          })),
        );
        // The server may already have a new lineup whose save isn't confirmed yet. Until then, it is only stored under
        // its local id, because the user may be changing or deleting it.
        const newLineups = Object.values(state.edits).flatMap(({ versionBeingSaved, ...edit }) => {
          const { lineup, requestId } = versionBeingSaved ?? edit;
          const isNew = requestId && lineup.draftUniqueId === draftUniqueId && !state.entities[lineup.id];
          return isNew && isFootballLineup(lineup) ? lineup : [];
        });
        const isBeingSaved = ({ id, parentCompetitionId, cards }: (typeof lineups)[number]) =>
          !state.entities[id] &&
          newLineups.some(
            (lineup) =>
              lineup.parentCompetitionId === parentCompetitionId &&
              lineup.cards.every((entry) => !entry || isCardInLineup(cards, entry.card.TokenId)),
          );
        if (competitions.length)
          replaceDraftLineups(
            state,
            draftUniqueId,
            lineups.filter((lineup) => !isBeingSaved(lineup)),
          );
      })
      .addCase(exportLineups.fulfilled, (state, { payload: { data } }) => {
        // Marks the lineups that the export reports as invalid, because the stored ones may be out of date.
        const competitions = (data.invalidLeagues ?? []).flatMap((league) => league.competitions ?? []);
        for (const { lineup } of competitions.flatMap(getTeamsWithLineup)) {
          const storedLineup = state.entities[lineup?.id ?? ''];
          if (storedLineup)
            Object.assign(storedLineup, { invalid: true, lineupInvalidReasons: lineup?.invalidReasons ?? [] });
        }
      })

      .addCase(lineupSaveFailed, (state, { payload: { lineup, requestId } }) => {
        const edit = state.edits[lineup.id];
        // Keep changes that the user has made since this save started.
        if (!edit || edit.requestId === requestId) state.edits[lineup.id] = { lineup, hasSaveFailed: true };
        else if (!edit.requestId) edit.hasSaveFailed = true;
      })
      .addCase(lineupDeleted.pending, (state, { meta }) => {
        state.pendingDeletions[meta.arg.lineup.id] = meta.requestId;
      })
      .addCase(lineupDeleted.rejected, (state, { meta }) => clearPendingDeletions(state, meta.requestId))
      .addCase(lineupDeleted.fulfilled, (state, { payload: { lineup }, meta }) => {
        // Meanwhile, the user may have created a new lineup with the same id, which must be kept.
        if (state.pendingDeletions[meta.arg.lineup.id] !== meta.requestId) return;
        clearPendingDeletions(state, meta.requestId);
        lineupsAdapter.removeOne(state, lineup.id);
        delete state.edits[lineup.id];
        delete state.edits[meta.arg.lineup.id];
      })
      .addMatcher(isAnyOf(removeAllLineups.pending, deleteDraft.pending), (state, action) => {
        const { arg, requestId } = action.meta;
        // Lineups with a pending save are removed too, but not those that are saved later. If the draft itself is
        // deleted, unsaved lineups are removed as well.
        const isDeletingDraft = deleteDraft.pending.match(action);
        if (isDeletingDraft) state.pendingDeletions[arg.draftUniqueId] = requestId;
        const editedLineups = Object.values(state.edits).flatMap((edit) =>
          edit.requestId || isDeletingDraft ? edit.lineup : [],
        );
        for (const { id, draftUniqueId } of [...editedLineups, ...Object.values(state.entities)])
          if (draftUniqueId === arg.draftUniqueId) state.pendingDeletions[id] ??= requestId;
      })
      .addMatcher(isAnyOf(removeAllLineups.rejected, deleteDraft.rejected), (state, { meta }) =>
        clearPendingDeletions(state, meta.requestId),
      )
      .addMatcher(isAnyOf(removeAllLineups.fulfilled, deleteDraft.fulfilled), (state, { meta }) => {
        for (const id of Object.keys(state.pendingDeletions))
          if (state.pendingDeletions[id] === meta.requestId) delete state.edits[id];
        clearPendingDeletions(state, meta.requestId);
        replaceDraftLineups(state, meta.arg.draftUniqueId, []);
      })
      .addMatcher(isAnyOf(saveFootballLineup.pending, saveLineup.pending), (state, { meta }) => {
        const { lineup } = meta.arg;
        if (lineup.cards.some((entry) => !!entry)) state.edits[lineup.id] = { lineup, requestId: meta.requestId };
        // Saving a lineup without cards deletes it, so there are no changes to keep.
        else delete state.edits[lineup.id];
        hideMovedCards(state, { lineup, requestId: meta.requestId });
      })
      .addMatcher(isAnyOf(saveFootballLineup.fulfilled, saveLineup.fulfilled), (state, { payload, meta }) => {
        const { lineup } = payload;
        const storedLineup = state.entities[lineup.id];
        lineupsAdapter.setOne(state, storedLineup ? replaceCards(storedLineup, lineup.cards) : lineup);
        for (const other of Object.values(state.entities)) {
          const movedCards = getMovedCards(lineup, other);
          if (!movedCards.length) continue;
          lineupsAdapter.setOne(state, removeCards(other, movedCards));
          const otherEdit = state.edits[other.id];
          if (otherEdit && !otherEdit.requestId) otherEdit.lineup = removeCards(otherEdit.lineup, movedCards);
        }
        // A football lineup gets a new id when it is first saved, so its changes may be stored under either id.
        const applyServerId = (edit: Edit): Edit => ({
          ...edit,
          lineup: isFootballLineup(lineup) ? { ...lineup, cards: edit.lineup.cards } : edit.lineup,
          versionBeingSaved: edit.versionBeingSaved && applyServerId(edit.versionBeingSaved),
        });
        const edit = state.edits[meta.arg.lineup.id] ?? state.edits[lineup.id];
        delete state.edits[meta.arg.lineup.id];
        if (edit) state.edits[lineup.id] = applyServerId(edit);
        const deletionRequestId = state.pendingDeletions[meta.arg.lineup.id];
        if (deletionRequestId) state.pendingDeletions[lineup.id] = deletionRequestId;
      })
      .addMatcher(
        isAnyOf(saveFootballLineup.fulfilled, saveFootballLineup.rejected, saveLineup.fulfilled, saveLineup.rejected),
        (state, { meta }) => {
          for (const [id, edit] of Object.entries(state.edits)) {
            if (edit.versionBeingSaved?.requestId === meta.requestId) delete edit.versionBeingSaved;
            // Shows the lineups that lose cards as saved on the server again, unless the user has changed them.
            if (edit.requestId === meta.requestId) delete state.edits[id];
          }
          // The finished save may have stored cards that a newer one is moving.
          for (const edit of Object.values(state.edits)) if (edit.requestId) hideMovedCards(state, edit);
        },
      );
  },
});

export const { removeCardFromLineup, removeCaptainFromLineup, setLineupCards } = lineupsSlice.actions;
