import { createSlice } from '@reduxjs/toolkit';
import type { TeamRecord } from '@/records/teams';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';
import { omitUndefined } from '@/utils/omitUndefined';

export const teamsAdapter = createRecordCacheAdapter<TeamRecord>(({ TeamId }) => TeamId);

/** Teams merged from responses. Each response only updates the fields that it contains. */
export const teamsSlice = createSlice({
  name: 'teams',
  initialState: teamsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    collectRecords(builder, 'teams', (state, teams, sequence) =>
      teamsAdapter.upsertMany(state, teams.map(omitUndefined), sequence),
    ),
});
