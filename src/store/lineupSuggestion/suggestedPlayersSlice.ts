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
        const cards = basketballLineup ?? baseballLineup ?? Object.values(footballLineup?.cards ?? {});
        suggestedPlayersAdapter.addMany(state, cards);
      })
      .addCase(resetLineupSuggestion, suggestedPlayersAdapter.removeAll);
  },
});
