import { createSlice } from '@reduxjs/toolkit';
import type { TeamRecord } from '@/records/teams';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';

export const teamsAdapter = recordCache<TeamRecord>(({ TeamId }) => TeamId);

/** Every team that an answer has named. Each tells a part of it, and leaves what others have told. */
export const teamsSlice = createSlice({
  name: 'teams',
  initialState: teamsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    keepBrought(listen, 'teams', (state, teams, moment) =>
      teamsAdapter.upsertMany(state, teams.map(withoutAbsent), moment),
    ),
});
