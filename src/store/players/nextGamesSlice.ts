import { createSlice } from '@reduxjs/toolkit';
import type { NextGameRecord } from '@/records/games';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';

export const nextGamesAdapter = createRecordCacheAdapter<NextGameRecord>(({ id }) => id);

/** Each team's next game, stored under the team id and also under the gameweek id followed by the team id. */
export const nextGamesSlice = createSlice({
  name: 'nextGames',
  initialState: nextGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => collectRecords(builder, 'nextGames', nextGamesAdapter.setMany),
});
