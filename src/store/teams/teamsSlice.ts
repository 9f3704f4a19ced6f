import { createSlice } from '@reduxjs/toolkit';
import type { TeamRecord } from '@/records/teams';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';

export const teamsAdapter = recordCache<TeamRecord>(({ TeamId }) => TeamId);

/** Every team that an answer has named. Nothing in it belongs to one manager. */
export const teamsSlice = createSlice({
  name: 'teams',
  initialState: teamsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'teams', teamsAdapter.upsertMany),
});
