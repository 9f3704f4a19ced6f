import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { SuggestedPlayerRecord } from '@/records/lineupSuggestion';
import { fetchLineupSuggestion, resetLineupSuggestion } from './operationTypes';

const suggestedPlayersAdapter = createEntityAdapter<SuggestedPlayerRecord, string>({
  selectId: ({ card }) => card.TokenId,
});

/** Every card that was suggested since the suggestion was opened, as it came first. */
export const suggestedPlayersSlice = createSlice({
  name: 'suggestedPlayers',
  initialState: suggestedPlayersAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchLineupSuggestion.fulfilled, (state, { payload }) => {
        const { footballLineup, basketballLineup, baseballLineup } = payload;
        const { cards, pick_score_map: grades } = footballLineup ?? {};
        const football = Object.values(cards ?? {}).map((one) => ({
          ...one,
          pickScoreGroupByPosition: grades?.[one.player.PlayerId],
        }));
        suggestedPlayersAdapter.addMany(state, basketballLineup ?? baseballLineup ?? football);
      })
      .addCase(resetLineupSuggestion, suggestedPlayersAdapter.removeAll);
  },
});
