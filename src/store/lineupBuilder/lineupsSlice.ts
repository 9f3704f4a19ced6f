import {
  createDraftSafeSelector,
  createEntityAdapter,
  createSlice,
  isAnyOf,
  isFulfilled,
  isRejected,
  type PayloadAction,
} from '@reduxjs/toolkit';
import type { Sports } from '@/constants/sports';
import type { AnyLineupRecord, AmericanDraftResponse } from '@/records/lineupBuilder';
import {
  getCompetitionTypeFromCompetitionId,
  getDraftUniqueId,
  getLineupBuilderLineupId,
  getTeamsWithLineup,
} from '@/utils/lineupBuilderIds';
import { getNewBasketballCards, isCardInLineup, isFootballLineup, withCaptain } from '@/utils/lineupCards';
import { applyChanges, removeMovedCards, replaceCards, type LineupCards, type LineupChange } from './lineupChanges';
import { normalizeCardSlots } from './normalizeCandidates';
import {
  addBasketballPlayerToSelectedLineup,
  deleteDraft,
  duplicateDraft,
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
} from './operationTypes';

const lineupsAdapter = createEntityAdapter<AnyLineupRecord>();
const { selectAll: selectSavedLineups } = lineupsAdapter.getSelectors();

/** `entities` are the lineups as last saved on the server. `lineupChanges.ts` explains `changes`. */
const initialState = lineupsAdapter.getInitialState({ changes: [] as LineupChange[] });
type LineupsState = typeof initialState;

const createLineupsGetter = (isIncluded: (change: LineupChange) => boolean) =>
  createDraftSafeSelector([selectSavedLineups, ({ changes }: LineupsState) => changes], (savedLineups, changes) =>
    applyChanges(savedLineups, changes.filter(isIncluded)),
  );
/** Returns all lineups by id, with the user's changes. */
export const getLineups = createLineupsGetter(() => true);
/** Returns the lineups that the server will have once all pending requests have succeeded. */
export const getLineupsWithoutEdits = createLineupsGetter(({ requestId }) => !!requestId);
/** Also returns lineups that are being deleted, because a closing screen may still show one. */
export const getLineupsWithDeleted = createLineupsGetter(({ lineup }) => !!lineup);

const toChange = (lineup: AnyLineupRecord, requestId?: string): LineupChange => ({
  lineupIds: [lineup.id],
  draftUniqueId: lineup.draftUniqueId,
  lineup,
  requestId,
});

const discardUnsavedChanges = (state: LineupsState, lineupId: string) => {
  state.changes = state.changes.filter(({ lineupIds, requestId }) => requestId || !lineupIds.includes(lineupId));
};

const editLineupCards = (state: LineupsState, lineupId: string, getNewCards: (cards: LineupCards) => LineupCards) => {
  const lineup = getLineups(state).get(lineupId);
  if (!lineup) return;
  const newLineup = replaceCards(lineup, getNewCards(lineup.cards));
  const hasSaveFailed = state.changes.some((change) => change.hasSaveFailed && change.lineupIds.includes(lineupId));
  discardUnsavedChanges(state, lineupId);
  // Added as the latest change, so that a lineup that is still being saved can't take back a card.
  state.changes.push({ ...toChange(newLineup), hasSaveFailed });
};

/** Updates the changes to a football lineup, which gets a new id when it is first saved. */
const applyServerId = (state: LineupsState, localId: string, id: string) => {
  if (localId === id) return;
  for (const change of state.changes) {
    change.lineupIds = change.lineupIds.map((lineupId) => (lineupId === localId ? id : lineupId));
    if (change.lineup?.id === localId) Object.assign(change.lineup, { id, saved: true });
  }
};

const findChangeIndex = ({ changes }: LineupsState, sentRequestId: string) =>
  changes.findIndex(({ requestId }) => requestId === sentRequestId);

/** Applies a change to the saved lineups once its request has succeeded. */
const finishChange = (state: LineupsState, requestId: string) => {
  const index = findChangeIndex(state, requestId);
  const finishedChange = state.changes[index];
  if (!finishedChange) return;
  lineupsAdapter.setAll(state, [...applyChanges(selectSavedLineups(state), [finishedChange]).values()]);
  const { lineupIds, lineup: savedLineup } = finishedChange;
  // Removes the saved cards from earlier unsaved changes. Later ones keep them, because the user has added them since.
  for (const change of state.changes.slice(0, index))
    if (savedLineup && change.lineup && !change.requestId) change.lineup = removeMovedCards(change.lineup, savedLineup);
  // Earlier changes to the same lineups are outdated, such as a version that couldn't be saved.
  const isOutdated = (change: LineupChange) => change.lineupIds.some((id) => lineupIds.includes(id));
  state.changes = state.changes.filter((change, i) => i > index || (i < index && !isOutdated(change)));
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
        state.changes.push(toChange(lineup));
      })
      .addCase(emptyLineupCreated, (state, { payload: { competition, draftId, draftUniqueId } }) => {
        const { division_id, division_rarity_type, ...division } = competition;
        const id = getLineupBuilderLineupId(draftId, division_id);
        const lineup = {
          id,
          competition: { ...division, competition_id: division_id, rarity: division_rarity_type },
          cards: [],
          draft_id: draftId,
          draftUniqueId,
          cardsBefore: state.entities[id]?.cards ?? [],
        };
        discardUnsavedChanges(state, id);
        state.changes.push(toChange(lineup));
      })
      .addCase(addBasketballPlayerToSelectedLineup, (state, { payload: { card, lineup, position } }) => {
        if (isCardInLineup(lineup.cards, card.card.TokenId)) return;
        editLineupCards(state, lineup.id, () => getNewBasketballCards(lineup.cards, card, position));
      })
      .addCase(lineupLeft, (state, { payload }) => discardUnsavedChanges(state, payload.lineupId))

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
        const newLineups = state.changes.flatMap(({ lineup, requestId }) => {
          const isNew = requestId && lineup?.draftUniqueId === draftUniqueId && !state.entities[lineup.id];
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

      .addCase(duplicateDraft.pending, (state, { meta: { arg, requestId } }) => {
        state.changes.push({ lineupIds: [], draftUniqueId: arg.draft.id, draftChange: 'copy', requestId });
      })
      .addCase(lineupDeleted.pending, (state, { meta: { arg, requestId } }) => {
        const { id, draftUniqueId } = arg.lineup;
        state.changes.push({ lineupIds: [id], draftUniqueId, requestId });
      })
      .addMatcher(isAnyOf(saveFootballLineup.pending, saveLineup.pending), (state, { meta }) => {
        const { lineup } = meta.arg;
        discardUnsavedChanges(state, lineup.id);
        // Saving a lineup without cards deletes it, which is a change of its own.
        if (lineup.cards.some((entry) => !!entry))
          state.changes.push(toChange(replaceCards(lineup, lineup.cards), meta.requestId));
      })
      .addMatcher(isAnyOf(removeAllLineups.pending, deleteDraft.pending), (state, action) => {
        const { arg, requestId } = action.meta;
        const { draftUniqueId } = arg;
        const lineups = [...getLineups(state).values()].filter((lineup) => lineup.draftUniqueId === draftUniqueId);
        const draftChange = deleteDraft.pending.match(action) ? 'delete' : 'empty';
        state.changes.push({ lineupIds: lineups.map(({ id }) => id), draftUniqueId, draftChange, requestId });
      })
      .addMatcher(
        isAnyOf(saveFootballLineup.fulfilled, saveLineup.fulfilled, lineupDeleted.fulfilled),
        (state, { payload, meta }) => applyServerId(state, meta.arg.lineup.id, payload.lineup.id),
      )
      // Most requests don't change lineups, so they aren't in the list.
      .addMatcher(isFulfilled, (state, { meta }) => finishChange(state, meta.requestId))
      .addMatcher(isRejected, (state, { meta }) => {
        const index = findChangeIndex(state, meta.requestId);
        const failedChange = state.changes[index];
        if (failedChange?.lineup) Object.assign(failedChange, { requestId: undefined, hasSaveFailed: true });
        else if (failedChange) state.changes.splice(index, 1);
      });
  },
});

export const { removeCardFromLineup, removeCaptainFromLineup, setLineupCards } = lineupsSlice.actions;
