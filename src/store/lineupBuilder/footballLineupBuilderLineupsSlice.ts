import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { FootballLineupBuilderLineupRecord, LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getCompetitionTypeFromCompetitionId, getDraftUniqueId, getTeamsWithLineup } from '@/utils/lineupBuilderIds';
import { isFootballLineup, withCaptain } from '@/utils/lineupCards';
import {
  deleteDraft,
  fetchDraftLineups,
  lineupDeleted,
  lineupLeft,
  newEmptyLineupCreated,
  removeAllLineups,
  saveFootballLineup,
  saveRefused,
} from './operationTypes';
import { begun, cardsToKeep, changeCards, noUnsentChanges, renameUnsent } from './unsentChanges';

export const footballLineupBuilderLineupsAdapter = createEntityAdapter<FootballLineupBuilderLineupRecord>();

const initialState = footballLineupBuilderLineupsAdapter.getInitialState({
  ...noUnsentChanges(),
  /** By id: those that are deleted, or being deleted. */
  deleted: {} as Record<string, true>,
});
type State = typeof initialState;
type NewCards = PayloadAction<{ lineupId: string; newCards: (LineupBuilderCardRecord | null)[] }>;
type SetCards = PayloadAction<{ lineupId: string; cards: (LineupBuilderCardRecord | null)[] }>;

type OfDraft = PayloadAction<{ draftId: string; gameweekId: string; sport: Sports }>;
const emptyDraft = (state: State, { payload: { draftId, gameweekId, sport } }: OfDraft) => {
  const draftUniqueId = getDraftUniqueId(draftId, gameweekId, sport);
  const lineups = Object.values(state.entities).filter((lineup) => lineup.draftUniqueId === draftUniqueId);
  footballLineupBuilderLineupsAdapter.removeMany(
    state,
    lineups.map(({ id }) => id),
  );
};

export const footballLineupBuilderLineupsSlice = createSlice({
  name: 'footballLineupBuilderLineups',
  initialState,
  reducers: {
    footballPlayerAddedToSelectedLineup: (state, { payload: { lineupId, newCards } }: NewCards) =>
      changeCards(state, lineupId, () => newCards),
    setFootballLineupCards: (state, { payload: { lineupId, cards } }: SetCards) =>
      changeCards(state, lineupId, () => cards),
    removeFootballPlayerFromSelectedLineup: (
      state,
      { payload: { lineupId, tokenId } }: PayloadAction<{ lineupId: string; tokenId: string }>,
    ) => changeCards(state, lineupId, (cards) => cards.filter((entry) => entry?.card.TokenId !== tokenId)),
    setLineupCaptain: (
      state,
      { payload: { lineupId, tokenId } }: PayloadAction<{ lineupId: string; tokenId: string }>,
    ) => changeCards(state, lineupId, (cards) => withCaptain(cards, tokenId)),
    removeCaptainFromLineup: (state, { payload }: PayloadAction<{ lineupId: string }>) =>
      changeCards(state, payload.lineupId, (cards) => withCaptain(cards)),
  },
  extraReducers: (listen) => {
    listen
      .addCase(newEmptyLineupCreated, (state, { payload }) => {
        const { id, competition, competitionId, draftId, draftUniqueId, gameweekLongId } = payload;
        footballLineupBuilderLineupsAdapter.addOne(state, {
          id,
          cards: [],
          competitionId,
          competitionFullName: competition.fullName,
          competitionShortName: competition.shortName,
          competitionType: getCompetitionTypeFromCompetitionId(competition.id, gameweekLongId),
          parentCompetitionId: competition.id,
          draft_id: draftId,
          draftUniqueId,
          lineupTeamNumber: payload.lineupTeamNumber,
          managerTeam: payload.managerTeam,
          logoUrl: payload.logoUrl,
          invalid: false,
          inUnavailableCompetition: false,
          saved: false,
        });
        state.unsent[id] = true;
      })
      .addCase(fetchDraftLineups.fulfilled, (state, { payload: { data, draftId, gameweekId } }) => {
        const draftUniqueId = getDraftUniqueId(draftId, gameweekId, Sports.VexaloFootball);
        const competitions = (data.leagues ?? []).flatMap((league) => league?.competitions ?? []);
        const lineups = competitions.flatMap((competition) =>
          getTeamsWithLineup(competition).map((team) => {
            const id = team.lineup?.id ?? '';
            return {
              id,
              cards: cardsToKeep(state, id, team.lineup?.cards ?? []),
              competitionId: team.competitionId,
              competitionFullName: competition.fullName,
              competitionShortName: competition.shortName,
              competitionType: team.competitionType ?? '',
              parentCompetitionId: competition.id,
              draft_id: draftId,
              draftUniqueId,
              // The logo of one team among several stays the one that it was begun with.
              ...(team === competition.singleEntryTeam
                ? { logoUrl: team.logoUrl }
                : { lineupTeamNumber: team.lineupTeamNumber, managerTeam: team.managerTeam }),
              invalid: !!team.lineup?.invalid,
              lineupInvalidReasons: team.lineup?.invalidReasons ?? [],
              inUnavailableCompetition: team.lineup?.inUnavailableCompetition,
              saved: true,
            };
          }),
        );
        footballLineupBuilderLineupsAdapter.upsertMany(state, lineups);
      })
      .addCase(saveFootballLineup.pending, begun)
      .addCase(saveRefused, (state, { payload: { lineup } }) => {
        if (!isFootballLineup(lineup)) return;
        if (!state.unsent[lineup.id]) footballLineupBuilderLineupsAdapter.setOne(state, lineup);
        state.unsent[lineup.id] = true;
      })
      .addCase(saveFootballLineup.fulfilled, (state, { payload: { lineup, newLineupId, newCaptainTokenId } }) => {
        const sent = newCaptainTokenId ? withCaptain(lineup.cards, newCaptainTokenId) : lineup.cards;
        const cards = cardsToKeep(state, lineup.id, sent);
        footballLineupBuilderLineupsAdapter.removeOne(state, lineup.id);
        footballLineupBuilderLineupsAdapter.setOne(state, { ...lineup, cards, id: newLineupId, saved: true });
        renameUnsent(state, lineup.id, newLineupId);
      })
      .addCase(lineupLeft, (state, { payload: { lineupId } }) => {
        if (state.unsent[lineupId] && !state.entities[lineupId]?.saved)
          footballLineupBuilderLineupsAdapter.removeOne(state, lineupId);
        delete state.unsent[lineupId];
      })
      .addCase(lineupDeleted.pending, (state, action) => {
        begun(state, action);
        state.deleted[action.meta.arg.lineup.id] = true;
      })
      .addCase(lineupDeleted.rejected, (state, { meta }) => {
        delete state.deleted[meta.arg.lineup.id];
      })
      .addCase(lineupDeleted.fulfilled, (state, { payload: { lineup } }) => {
        delete state.unsent[lineup.id];
        footballLineupBuilderLineupsAdapter.removeOne(state, lineup.id);
      })
      .addCase(removeAllLineups.fulfilled, emptyDraft)
      .addCase(deleteDraft.fulfilled, emptyDraft);
  },
});

export const {
  footballPlayerAddedToSelectedLineup,
  removeCaptainFromLineup,
  removeFootballPlayerFromSelectedLineup,
  setFootballLineupCards,
  setLineupCaptain,
} = footballLineupBuilderLineupsSlice.actions;
