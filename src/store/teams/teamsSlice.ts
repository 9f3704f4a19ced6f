import { createSlice } from '@reduxjs/toolkit';
import type { TeamRecord } from '@/records/teams';
import { createRecordCache } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';
import { omitUndefined } from '@/utils/omitUndefined';

export const teamsAdapter = createRecordCache<TeamRecord>(({ TeamId }) => TeamId);

/** Every team that a response has mentioned. Each response only updates the fields that it contains. */
export const teamsSlice = createSlice({
  name: 'teams',
  initialState: teamsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    collectRecords(builder, 'teams', (state, teams, sequence) =>
      teamsAdapter.upsertMany(state, teams.map(omitUndefined), sequence),
    ),
});
