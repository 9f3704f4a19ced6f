import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { SuggestedPlayerRecord } from '@/records/lineupSuggestion';
import { fetchLineupSuggestion, resetLineupSuggestion } from './operationTypes';

const suggestedPlayersAdapter = createEntityAdapter<SuggestedPlayerRecord, string>({
  selectId: ({ card }) => card.TokenId,
});

/**
 * All cards suggested since the suggestion was opened. Each one keeps the data from the first response that contained
 * it.
 */
export const suggestedPlayersSlice = createSlice({
  name: 'suggestedPlayers',
  initialState: suggestedPlayersAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchLineupSuggestion.fulfilled, (state, { payload }) => {
        const { footballLineup, basketballLineup, baseballLineup } = payload;
        const { cards, pick_score_map: pickScoresByPlayer } = footballLineup ?? {};
        const footballPlayers = Object.values(cards ?? {}).map((candidate) => ({
          ...candidate,
          pickScoreGroupByPosition: pickScoresByPlayer?.[candidate.player.PlayerId],
        }));
        suggestedPlayersAdapter.addMany(state, basketballLineup ?? baseballLineup ?? footballPlayers);
      })
      .addCase(resetLineupSuggestion, suggestedPlayersAdapter.removeAll);
  },
});
