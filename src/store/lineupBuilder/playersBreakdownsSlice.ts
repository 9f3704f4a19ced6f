import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { LineupBuilderCardRecord, PlayerBreakdownRecord } from '@/records/lineupBuilder';
import { fetchLineupSuggestion } from '@/store/lineupSuggestion/operationTypes';
import { getTeamsWithLineup } from '@/utils/lineupBuilderIds';
import { fetchDraftLineups, filterPlayers, lineupBuilderSelectedGameweekChanged } from './operationTypes';

export const playersBreakdownsAdapter = createEntityAdapter<PlayerBreakdownRecord, string>({
  selectId: ({ card }) => card.TokenId,
});

/** A football lineup of the server holds whole candidates. */
const isBreakdown = (entry: LineupBuilderCardRecord | null): entry is LineupBuilderCardRecord & PlayerBreakdownRecord =>
  !!entry?.card.TokenId;

/** Every football card of which answers have told in the chosen gameweek. */
export const playersBreakdownsSlice = createSlice({
  name: 'playersBreakdowns',
  initialState: playersBreakdownsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(filterPlayers.fulfilled, (state, { payload: { footballPlayers, footballPosition = '' } }) => {
        const breakdowns = (footballPlayers?.breakdown ?? []).map((breakdown) => ({
          ...breakdown,
          lineup_position: footballPosition || breakdown.lineup_position,
        }));
        playersBreakdownsAdapter.upsertMany(state, breakdowns);
      })
      .addCase(fetchDraftLineups.fulfilled, (state, { payload: { data } }) => {
        const competitions = (data.leagues ?? []).flatMap((league) => league?.competitions ?? []);
        const teams = competitions.flatMap(getTeamsWithLineup);
        playersBreakdownsAdapter.upsertMany(
          state,
          teams.flatMap(({ lineup }) => (lineup?.cards ?? []).filter(isBreakdown)),
        );
      })
      .addCase(fetchLineupSuggestion.fulfilled, (state, { payload: { footballLineup } }) => {
        const { cards, pick_score_map: grades } = footballLineup ?? {};
        const breakdowns = Object.values(cards ?? {}).map((breakdown) => ({
          ...breakdown,
          pickScoreGroupByPosition: grades?.[breakdown.player.PlayerId],
        }));
        playersBreakdownsAdapter.upsertMany(state, breakdowns);
      })
      .addCase(lineupBuilderSelectedGameweekChanged, playersBreakdownsAdapter.removeAll);
  },
});
