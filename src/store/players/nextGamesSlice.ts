import { createSlice } from '@reduxjs/toolkit';
import type { NextGameRecord } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const nextGamesAdapter = recordCache<NextGameRecord>(({ id }) => id);

/** The last known next game of each team. */
export const nextGamesSlice = createSlice({
  name: 'nextGames',
  initialState: nextGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'nextGames', nextGamesAdapter.setMany),
});
