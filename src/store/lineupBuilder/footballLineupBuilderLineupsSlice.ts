import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { FootballLineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { getLineupBuilderLineupId } from '@/utils/lineupBuilderIds';
import { newEmptyLineupCreated } from './operationTypes';

export const footballLineupBuilderLineupsAdapter = createEntityAdapter<FootballLineupBuilderLineupRecord>();

export const footballLineupBuilderLineupsSlice = createSlice({
  name: 'footballLineupBuilderLineups',
  initialState: footballLineupBuilderLineupsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newEmptyLineupCreated, (state, { payload: { competition, draftId, draftUniqueId } }) => {
      footballLineupBuilderLineupsAdapter.setOne(state, {
        id: getLineupBuilderLineupId(draftId, competition.id),
        draftUniqueId,
        parentCompetitionId: competition.id,
      });
    });
  },
});
