import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { CardPageRecord } from '@/records/cards';
import { getCardInfo } from './operationTypes';

const cardPageAdapter = createEntityAdapter<CardPageRecord>();

/** Details of the cards requested so far. They stay visible while a card is refetched. */
export const cardPageSlice = createSlice({
  name: 'cardPage',
  initialState: cardPageAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addMatcher(getCardInfo.pending, (state, { meta }) => {
        const id = meta.arg.originalArgs.cardId;
        const cardInfo = state.entities[id]?.cardInfo ?? null;
        cardPageAdapter.setOne(state, { id, cardInfo, cardInfoLoading: true });
      })
      .addMatcher(getCardInfo.fulfilled, (state, { meta, payload: cardInfo }) => {
        cardPageAdapter.setOne(state, { id: meta.arg.originalArgs.cardId, cardInfo, cardInfoLoading: false });
      })
      .addMatcher(getCardInfo.rejected, (state, { meta }) => {
        cardPageAdapter.updateOne(state, { id: meta.arg.originalArgs.cardId, changes: { cardInfoLoading: false } });
      });
  },
});
