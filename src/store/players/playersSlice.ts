import { createSlice } from '@reduxjs/toolkit';
import type { PlayerRecord } from '@/records/players';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const playersAdapter = recordCache<PlayerRecord>(({ PlayerId }) => PlayerId);

/** Every player that an answer has named. Nothing in it belongs to one manager. */
export const playersSlice = createSlice({
  name: 'players',
  initialState: playersAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'players', playersAdapter.upsertMany),
});
