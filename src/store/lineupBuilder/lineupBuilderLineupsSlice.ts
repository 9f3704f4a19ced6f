import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Sports } from '@/constants/sports';
import type { DraftAnswer, LineupBuilderCardRecord, LineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { getDraftUniqueId, getLineupBuilderLineupId } from '@/utils/lineupBuilderIds';
import { getNewBasketballCards, isCardIn, isFootballLineup } from '@/utils/lineupCards';
import {
  addBasketballPlayerToSelectedLineup,
  deleteDraft,
  duplicateDraft,
  emptyLineupCreated,
  fetchDraft,
  fetchDrafts,
  lineupDeleted,
  lineupLeft,
  removeAllLineups,
  saveLineup,
  saveRefused,
} from './operationTypes';
import { begun, cardsToKeep, changeCards, noUnsentChanges } from './unsentChanges';

export const lineupBuilderLineupsAdapter = createEntityAdapter<LineupBuilderLineupRecord>();

const initialState = lineupBuilderLineupsAdapter.getInitialState(noUnsentChanges());
type State = typeof initialState;
type NewCards = PayloadAction<{ lineupId: string; newCards: (LineupBuilderCardRecord | null)[] }>;
type SetCards = PayloadAction<{ lineupId: string; cards: (LineupBuilderCardRecord | null)[] }>;

export const getLineupsFromDrafts = (
  drafts: readonly DraftAnswer[],
  gameweekId: string,
  sport: Sports,
): LineupBuilderLineupRecord[] =>
  drafts.flatMap(({ draft_id, Lineups }) =>
    (Lineups ?? []).map((lineup) => ({
      ...lineup,
      cards: lineup.cards ?? [],
      draft_id,
      draftUniqueId: getDraftUniqueId(draft_id, gameweekId, sport),
      id: getLineupBuilderLineupId(draft_id, lineup.competition.competition_id),
    })),
  );

type Drafts = PayloadAction<{ drafts: DraftAnswer[]; gameweekId: string; sport: Sports }>;
const keepLineups = (state: State, { payload: { drafts, gameweekId, sport } }: Drafts) => {
  const lineups = getLineupsFromDrafts(drafts, gameweekId, sport).map((lineup) => ({
    ...lineup,
    cards: cardsToKeep(state, lineup.id, lineup.cards),
  }));
  lineupBuilderLineupsAdapter.setMany(state, lineups);
  return lineups;
};

const removeOfDraft = (state: State, draftUniqueId: string, kept: readonly string[] = []) => {
  const gone = Object.values(state.entities).filter(
    (lineup) => lineup.draftUniqueId === draftUniqueId && !kept.includes(lineup.id),
  );
  lineupBuilderLineupsAdapter.removeMany(
    state,
    gone.map(({ id }) => id),
  );
};
type OfDraft = PayloadAction<{ draftId: string; gameweekId: string; sport: Sports }>;
const emptyDraft = (state: State, { payload: { draftId, gameweekId, sport } }: OfDraft) =>
  removeOfDraft(state, getDraftUniqueId(draftId, gameweekId, sport));

/** The lineups of basketball and baseball. */
export const lineupBuilderLineupsSlice = createSlice({
  name: 'lineupBuilderLineups',
  initialState,
  reducers: {
    playerAddedToSelectedLineup: (state, { payload: { lineupId, newCards } }: NewCards) =>
      changeCards(state, lineupId, () => newCards),
    setLineupCards: (state, { payload: { lineupId, cards } }: SetCards) => changeCards(state, lineupId, () => cards),
    /** Its slot stays. */
    removePlayerFromSelectedLineup: (
      state,
      { payload: { lineupId, tokenId } }: PayloadAction<{ lineupId: string; tokenId: string }>,
    ) =>
      changeCards(state, lineupId, (cards) => cards.map((entry) => (entry?.card.TokenId === tokenId ? null : entry))),
  },
  extraReducers: (listen) => {
    listen
      .addCase(emptyLineupCreated, (state, { payload: { competition, draftId, draftUniqueId } }) => {
        const id = getLineupBuilderLineupId(draftId, competition.division_id);
        state.unsent[id] = true;
        lineupBuilderLineupsAdapter.setOne(state, {
          id,
          competition: {
            competition_id: competition.division_id,
            current_lineups: competition.current_lineups,
            display_name: competition.display_name,
            display_short_name: competition.display_short_name,
            max_lineups: competition.max_lineups,
            rules: competition.rules,
            rarity: competition.division_rarity_type,
          },
          cards: [],
          is_complete: false,
          lineup_id: '',
          team_number: 1,
          draft_id: draftId,
          draftUniqueId,
        });
      })
      .addCase(addBasketballPlayerToSelectedLineup, (state, { payload: { card, lineup, position } }) => {
        if (isCardIn(lineup.cards, card.card.TokenId)) return;
        changeCards(state, lineup.id, () => getNewBasketballCards(lineup.cards, card, position));
      })
      .addCase(fetchDrafts.fulfilled, (state, action) => void keepLineups(state, action))
      .addCase(fetchDraft.fulfilled, (state, action) => {
        const lineups = keepLineups(state, action);
        const { drafts, gameweekId, sport } = action.payload;
        const draftUniqueId = drafts[0] && getDraftUniqueId(drafts[0].draft_id, gameweekId, sport);
        const kept = [...lineups.map(({ id }) => id), ...Object.keys(state.unsent)];
        if (draftUniqueId) removeOfDraft(state, draftUniqueId, kept);
      })
      .addCase(saveLineup.pending, begun)
      .addCase(saveRefused, (state, { payload: { lineup } }) => {
        if (isFootballLineup(lineup)) return;
        if (!state.unsent[lineup.id]) lineupBuilderLineupsAdapter.setOne(state, lineup);
        state.unsent[lineup.id] = true;
      })
      .addCase(saveLineup.fulfilled, (state, { payload: { lineup, newCards, newLineupId } }) => {
        // The draft was loaded again meanwhile: what only the server knows stands in the held record.
        const { is_complete, lineup_id, team_number, competition } = state.entities[lineup.id] ?? lineup;
        const cards = cardsToKeep(state, lineup.id, newCards ?? lineup.cards);
        const known = { is_complete, lineup_id: lineup_id || newLineupId, team_number, competition };
        lineupBuilderLineupsAdapter.removeOne(state, lineup.id);
        lineupBuilderLineupsAdapter.setOne(state, { ...lineup, ...known, cards, id: newLineupId });
      })
      .addCase(lineupLeft, (state, { payload: { lineupId } }) => {
        if (state.unsent[lineupId] && !state.entities[lineupId]?.lineup_id)
          lineupBuilderLineupsAdapter.removeOne(state, lineupId);
        delete state.unsent[lineupId];
      })
      .addCase(lineupDeleted.pending, begun)
      .addCase(lineupDeleted.fulfilled, (state, { payload: { lineup } }) => {
        delete state.unsent[lineup.id];
        lineupBuilderLineupsAdapter.removeOne(state, lineup.id);
      })
      .addCase(duplicateDraft.fulfilled, (state, { payload: { draft, newDraftId, gameweekId, sport } }) => {
        const copies = (draft.lineupsIds ?? []).flatMap((id) => {
          const lineup = state.entities[id];
          if (!lineup) return [];
          return {
            ...lineup,
            id: getLineupBuilderLineupId(newDraftId, lineup.competition.competition_id),
            draft_id: newDraftId,
            draftUniqueId: getDraftUniqueId(newDraftId, gameweekId, sport),
          };
        });
        lineupBuilderLineupsAdapter.setMany(state, copies);
      })
      .addCase(removeAllLineups.fulfilled, emptyDraft)
      .addCase(deleteDraft.fulfilled, emptyDraft);
  },
});

export const { playerAddedToSelectedLineup, removePlayerFromSelectedLineup, setLineupCards } =
  lineupBuilderLineupsSlice.actions;
