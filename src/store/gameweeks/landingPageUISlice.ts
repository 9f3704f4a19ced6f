import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { setterOf } from '@/store/setterOf';
import { fetchFullLandingPageData, fetchLandingPage, fetchLiteLandingPageData } from './operationTypes';

const initialState = {
  /** From the request for the page until the data behind its tiles have come. */
  isLoading: false,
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
      .addCase(fetchLandingPage.pending, (state) => {
        state.isLoading = true;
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
        (state) => {
          state.queryCompleted = true;
          state.isLoading = false;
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
