import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { FootballDraftRecord } from '@/records/lineupBuilder';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import { fetchLineupsForPicker } from './operationTypes';

export const footballDraftsAdapter = createEntityAdapter<FootballDraftRecord>();

export const footballDraftsSlice = createSlice({
  name: 'footballDrafts',
  initialState: footballDraftsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(fetchLineupsForPicker.fulfilled, (state, { payload: { draftId, gameweekId, data } }) => {
      footballDraftsAdapter.upsertOne(state, {
        id: getDraftUniqueId(draftId, gameweekId, Sports.VexaloFootball),
        allCompetitions: [...(data.availableCompetitions ?? []), ...(data.unavailableCompetitions ?? [])],
      });
    });
  },
});
