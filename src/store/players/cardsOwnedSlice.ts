import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { CardsOwnedRecord } from '@/records/cards';
import { getCardsOwned } from './operationTypes';

export const cardsOwnedAdapter = createEntityAdapter<CardsOwnedRecord, string>({
  selectId: ({ playerId }) => playerId,
});

/** The user's own cards, by player. */
export const cardsOwnedSlice = createSlice({
  name: 'cardsOwned',
  initialState: cardsOwnedAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addMatcher(getCardsOwned.fulfilled, (state, { payload, meta }) => {
      cardsOwnedAdapter.setOne(state, { cards: payload, playerId: meta.arg.originalArgs.playerId });
    });
  },
});
