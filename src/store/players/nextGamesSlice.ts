import { createSlice } from '@reduxjs/toolkit';
import type { NextGameRecord } from '@/records/games';
import { createRecordCache } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';

export const nextGamesAdapter = createRecordCache<NextGameRecord>(({ id }) => id);

/** The next game of each team, from the last response that included one. */
export const nextGamesSlice = createSlice({
  name: 'nextGames',
  initialState: nextGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'nextGames', nextGamesAdapter.setMany),
});
