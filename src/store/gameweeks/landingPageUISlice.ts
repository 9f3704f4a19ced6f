import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { begin, isAwaited } from '@/store/awaited';
import { setterOf } from '@/store/setterOf';
import {
  fetchFullLandingPageData,
  fetchLandingPage,
  fetchLiteLandingPageData,
  selectedGameweekChanged,
} from './operationTypes';

const initialState = {
  /** From the request for the page until the data behind its tiles have come. */
  isLoading: false,
  /** The newest of the requests for them. */
  requestId: '',
  /** The manager has pulled the page down. */
  isRefreshing: false,
  /** When the football page was last pulled down. */
  refreshTimestamp: '',
  /** False asks the page to check whether it is old. */
  tilesUpToDate: false,
  /** When the page or the data behind its tiles came last. */
  tilesLastUpdated: '',
  /** A refresh has just ended. */
  queryCompleted: false,
  /** The app version of which the manager was told last. */
  lastVersionModalUpdateShown: '',
};

const set = setterOf<typeof initialState>();

export const landingPageUISlice = createSlice({
  name: 'landingPageUI',
  initialState,
  reducers: {
    setLandingPageQueryCompleted: set('queryCompleted'),
    setIsRefreshing: set('isRefreshing'),
    setRefreshTimestamp: set('refreshTimestamp'),
    setLandingPageTilesUpToDate: set('tilesUpToDate'),
    setLastVersionModalUpdateShown: set('lastVersionModalUpdateShown'),
  },
  extraReducers: (listen) => {
    listen
      // It was pulled for the gameweek before: a page that is still to come would pass for one that has failed.
      .addCase(selectedGameweekChanged, (state) => {
        state.isRefreshing = false;
      })
      // A timer brings the next try.
      .addCase(fetchLandingPage.rejected, (state) => {
        state.tilesUpToDate = true;
      })
      .addCase(fetchLandingPage.fulfilled, (state, { payload }) => {
        state.tilesUpToDate = true;
        state.tilesLastUpdated = payload.timestamp;
      })
      .addMatcher(
        isAnyOf(fetchLandingPage.pending, fetchFullLandingPageData.pending, fetchLiteLandingPageData.pending),
        (state, { meta }) => {
          begin(state, { meta });
          state.isLoading = true;
        },
      )
      .addMatcher(
        isAnyOf(fetchFullLandingPageData.fulfilled, fetchLiteLandingPageData.fulfilled),
        (state, { payload }) => {
          state.tilesLastUpdated = payload.timestamp;
        },
      )
      .addMatcher(
        isAnyOf(
          fetchFullLandingPageData.fulfilled,
          fetchFullLandingPageData.rejected,
          fetchLiteLandingPageData.fulfilled,
          fetchLiteLandingPageData.rejected,
        ),
        (state, { meta }) => {
          state.queryCompleted = true;
          // The data of a gameweek that was left end no waiting for the one on show.
          if (isAwaited(state, { meta })) state.isLoading = false;
        },
      );
  },
});

export const {
  setLandingPageQueryCompleted,
  setIsRefreshing,
  setRefreshTimestamp,
  setLandingPageTilesUpToDate,
  setLastVersionModalUpdateShown,
} = landingPageUISlice.actions;
