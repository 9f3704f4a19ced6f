import { createEntityAdapter, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { LINEUP_LENGTH, LINEUP_LENGTH_BASEBALL, LineupInvalidReason } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { AnyLineupRecord, DraftAnswer, LineupBuilderCardRecord } from '@/records/lineupBuilder';
import {
  getCompetitionTypeFromCompetitionId,
  getDraftUniqueId,
  getLineupBuilderLineupId,
  getTeamsWithLineup,
} from '@/utils/lineupBuilderIds';
import { getNewBasketballCards, isCardIn, isFootballLineup, withCaptain } from '@/utils/lineupCards';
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
  saveRefused,
} from './operationTypes';
import { slotsOf } from './wholeCandidates';

const lineupsAdapter = createEntityAdapter<AnyLineupRecord>();

/** A lineup as the manager has it. */
interface Edit {
  lineup: AnyLineupRecord;
  /** The save that is taking it to the server; absent while it stands nowhere but here. */
  requestId?: string;
}
/** The entities are what the server has, and nothing else. */
const initialState = lineupsAdapter.getInitialState({
  /** By lineup id. They stand before what the server has, until it has them too or the manager gives them up. */
  edits: {} as Record<string, Edit>,
  /** By the id of a lineup or draft: the deletion that the server is asked for. */
  leaving: {} as Record<string, string>,
});
type State = typeof initialState;

type Cards = (LineupBuilderCardRecord | null)[];
const isWhole = ({ draftUniqueId }: AnyLineupRecord, cards: Cards) => {
  const isBaseball = draftUniqueId.endsWith(Sports.VexaloBaseball); // see `getDraftUniqueId`
  return cards.filter((entry) => !!entry).length >= (isBaseball ? LINEUP_LENGTH_BASEBALL : LINEUP_LENGTH);
};
const { Incomplete } = LineupInvalidReason;
/** Whether cards are missing is plain. What else the server has found wrong stays until it has looked again. */
const withCards = (lineup: AnyLineupRecord, cards: Cards): AnyLineupRecord => {
  const isComplete = isWhole(lineup, cards);
  if (!isFootballLineup(lineup)) return { ...lineup, cards, is_complete: isComplete };
  const wasComplete = !lineup.lineupInvalidReasons?.includes(Incomplete);
  if (isComplete === wasComplete) return { ...lineup, cards };
  return { ...lineup, cards, invalid: !isComplete, lineupInvalidReasons: isComplete ? [] : [Incomplete] };
};
const changeCards = (state: State, lineupId: string, change: (cards: Cards) => Cards) => {
  const lineup = state.edits[lineupId]?.lineup ?? state.entities[lineupId];
  if (lineup) state.edits[lineupId] = { lineup: withCards(lineup, change(lineup.cards)) };
};

/** An answer brings all lineups of a draft, in their order. */
const replaceLineups = (state: State, draftUniqueId: string, lineups: AnyLineupRecord[]) => {
  const before = Object.values(state.entities).filter((lineup) => lineup.draftUniqueId === draftUniqueId);
  lineupsAdapter.removeMany(
    state,
    before.map(({ id }) => id),
  );
  lineupsAdapter.addMany(state, lineups);
};

const endDeletion = (state: State, requestId: string) => {
  for (const [id, deletion] of Object.entries(state.leaving)) if (deletion === requestId) delete state.leaving[id];
};

type Drafts = PayloadAction<{ drafts: DraftAnswer[]; gameweekId: string; sport: Sports }>;
const keepDrafts = (state: State, { payload: { drafts, gameweekId, sport } }: Drafts) => {
  for (const { draft_id, Lineups } of drafts) {
    const draftUniqueId = getDraftUniqueId(draft_id, gameweekId, sport);
    const lineups = (Lineups ?? []).flatMap((lineup) => {
      const division = lineup?.competition?.competition_id;
      const id = division && getLineupBuilderLineupId(draft_id, division);
      return id ? { ...lineup, cards: slotsOf(lineup.cards), draft_id, draftUniqueId, id } : [];
    });
    replaceLineups(state, draftUniqueId, lineups);
  }
};

/** The lineups of all sports. */
export const lineupsSlice = createSlice({
  name: 'lineups',
  initialState,
  reducers: {
    setLineupCards: (state, { payload: { lineupId, cards } }: PayloadAction<{ lineupId: string; cards: Cards }>) =>
      changeCards(state, lineupId, () => cards),
    /** Its place stays; another card of the same player keeps its own. */
    emptyPosition: {
      reducer: (state, { payload: { lineupId, tokenId } }: PayloadAction<{ lineupId: string; tokenId: string }>) =>
        changeCards(state, lineupId, (cards) => cards.map((entry) => (entry?.card.TokenId === tokenId ? null : entry))),
      prepare: (lineupId: string, tokenId: string) => ({ payload: { lineupId, tokenId } }),
    },
    removeCaptainFromLineup: (state, { payload }: PayloadAction<{ lineupId: string }>) =>
      changeCards(state, payload.lineupId, (cards) => withCaptain(cards)),
  },
  extraReducers: (listen) => {
    listen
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
        // It has the id of the one before it, which may still be on its way out.
        const before = state.leaving[id] ? state.entities[id] : undefined;
        if (before) lineupsAdapter.removeOne(state, id);
        delete state.leaving[id];
        const lineup = {
          id,
          competition: { ...division, competition_id: division_id, rarity: division_rarity_type },
          cards: [],
          draft_id: draftId,
          draftUniqueId,
          cardsBefore: before?.cards ?? [],
        };
        state.edits[id] = { lineup };
      })
      .addCase(addBasketballPlayerToSelectedLineup, (state, { payload: { card, lineup, position } }) => {
        if (isCardIn(lineup.cards, card.card.TokenId)) return;
        changeCards(state, lineup.id, () => getNewBasketballCards(lineup.cards, card, position));
      })
      .addCase(lineupLeft, (state, { payload: { lineupId } }) => {
        if (!state.edits[lineupId]?.requestId) delete state.edits[lineupId];
      })

      .addCase(fetchDrafts.fulfilled, keepDrafts)
      .addCase(fetchDraft.fulfilled, keepDrafts)
      .addCase(fetchDraftLineups.fulfilled, (state, { payload: { data, draftId }, meta }) => {
        const { draftUniqueId } = meta.arg;
        const competitions = data.leagues.flatMap((league) => league.competitions ?? []);
        const lineups = competitions.flatMap((competition) =>
          getTeamsWithLineup(competition).map((team) => ({
            id: team.lineup?.id ?? '',
            cards: slotsOf(team.lineup?.cards),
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
        if (competitions.length) replaceLineups(state, draftUniqueId, lineups);
      })
      .addCase(exportLineups.fulfilled, (state, { payload: { data } }) => {
        // They may be held as they were before a change.
        const competitions = (data.invalidLeagues ?? []).flatMap((league) => league.competitions ?? []);
        for (const { lineup } of competitions.flatMap(getTeamsWithLineup)) {
          const held = state.entities[lineup?.id ?? ''];
          if (held) Object.assign(held, { invalid: true, lineupInvalidReasons: lineup?.invalidReasons ?? [] });
        }
      })

      .addCase(saveRefused, (state, { payload: { lineup, requestId } }) => {
        const edit = state.edits[lineup.id];
        // What the manager has changed since stands for itself.
        if (!edit || edit.requestId === requestId) state.edits[lineup.id] = { lineup };
      })
      .addCase(lineupDeleted.pending, (state, { meta }) => {
        state.leaving[meta.arg.lineup.id] = meta.requestId;
      })
      .addCase(lineupDeleted.rejected, (state, { meta }) => endDeletion(state, meta.requestId))
      .addCase(lineupDeleted.fulfilled, (state, { payload: { lineup }, meta }) => {
        // Another one may have been begun in its place.
        if (state.leaving[meta.arg.lineup.id] !== meta.requestId) return;
        endDeletion(state, meta.requestId);
        lineupsAdapter.removeOne(state, lineup.id);
        delete state.edits[lineup.id];
        delete state.edits[meta.arg.lineup.id];
      })
      .addMatcher(isAnyOf(removeAllLineups.pending, deleteDraft.pending), (state, action) => {
        const { arg, requestId } = action.meta;
        // One that is being saved goes as well; what is saved from now on stays. Without its draft none can be saved.
        const isLost = deleteDraft.pending.match(action);
        if (isLost) state.leaving[arg.draftUniqueId] = requestId;
        const edited = Object.values(state.edits).flatMap((edit) => (edit.requestId || isLost ? edit.lineup : []));
        for (const { id, draftUniqueId } of [...edited, ...Object.values(state.entities)])
          if (draftUniqueId === arg.draftUniqueId) state.leaving[id] ??= requestId;
      })
      .addMatcher(isAnyOf(removeAllLineups.rejected, deleteDraft.rejected), (state, { meta }) =>
        endDeletion(state, meta.requestId),
      )
      .addMatcher(isAnyOf(removeAllLineups.fulfilled, deleteDraft.fulfilled), (state, { meta }) => {
        for (const id of Object.keys(state.leaving)) if (state.leaving[id] === meta.requestId) delete state.edits[id];
        endDeletion(state, meta.requestId);
        replaceLineups(state, meta.arg.draftUniqueId, []);
      })
      .addMatcher(isAnyOf(saveFootballLineup.pending, saveLineup.pending), (state, { meta }) => {
        const { lineup } = meta.arg;
        if (lineup.cards.some((entry) => !!entry)) state.edits[lineup.id] = { lineup, requestId: meta.requestId };
        // It is deleted instead.
        else delete state.edits[lineup.id];
      })
      .addMatcher(isAnyOf(saveFootballLineup.fulfilled, saveLineup.fulfilled), (state, { payload, meta }) => {
        const { lineup } = payload;
        const held = state.entities[lineup.id];
        lineupsAdapter.setOne(state, held ? withCards(held, lineup.cards) : lineup);
        // In basketball and baseball a draft has each card once: the server takes it out of the lineup that held it.
        for (const other of isFootballLineup(lineup) ? [] : Object.values(state.entities))
          if (other.id !== lineup.id && other.draftUniqueId === lineup.draftUniqueId)
            other.cards.forEach((entry, place) => {
              if (!entry || !isCardIn(lineup.cards, entry.card.TokenId)) return;
              other.cards[place] = null;
              Object.assign(other, { is_complete: false });
            });
        // Its first save has given it another id.
        const edit = state.edits[meta.arg.lineup.id] ?? state.edits[lineup.id];
        delete state.edits[meta.arg.lineup.id];
        delete state.edits[lineup.id];
        if (edit && edit.requestId !== meta.requestId) {
          const { cards } = edit.lineup;
          state.edits[lineup.id] = { ...edit, lineup: isFootballLineup(lineup) ? { ...lineup, cards } : edit.lineup };
        }
        const deletion = state.leaving[meta.arg.lineup.id];
        if (deletion) state.leaving[lineup.id] = deletion;
      });
  },
});

export const { emptyPosition, removeCaptainFromLineup, setLineupCards } = lineupsSlice.actions;
