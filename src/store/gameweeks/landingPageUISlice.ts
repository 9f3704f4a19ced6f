import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { createFieldSetter } from '@/store/createFieldSetter';
import { setLatestRequest, isLatestRequest } from '@/store/requestStatus';
import {
  fetchFullLandingPageData,
  fetchLandingPage,
  fetchLiteLandingPageData,
  selectedGameweekChanged,
} from './operationTypes';

const initialState = {
  /**
   * Whether the page is loading. Stays `true` after the page has arrived, until the request for its tiles' data has
   * finished.
   */
  isLoading: false,
  /** Id of the latest request for the page or its tiles. */
  requestId: '',
  /** Whether a pull-to-refresh is in progress. */
  isRefreshing: false,
  /** When the user last pulled to refresh the football page. */
  refreshTimestamp: '',
  /** Whether the page's data counts as up to date. Setting this to `false` makes the page check for outdated data. */
  tilesUpToDate: false,
  /** When the page or the data of its tiles last arrived. */
  tilesLastUpdated: '',
  /** `true` after a refresh has finished, until the spinner is hidden. */
  queryCompleted: false,
  /** The latest app version that the user was notified about. */
  lastVersionModalUpdateShown: '',
};

const setField = createFieldSetter<typeof initialState>();

export const landingPageUISlice = createSlice({
  name: 'landingPageUI',
  initialState,
  reducers: {
    setLandingPageQueryCompleted: setField('queryCompleted'),
    setIsRefreshing: setField('isRefreshing'),
    setRefreshTimestamp: setField('refreshTimestamp'),
    setLandingPageTilesUpToDate: setField('tilesUpToDate'),
    setLastVersionModalUpdateShown: setField('lastVersionModalUpdateShown'),
  },
  extraReducers: (builder) => {
    builder
      // The pull-to-refresh was for the previous gameweek's page. If the flag stayed set, the new page would look as if
      // it had failed while it is still loading.
      .addCase(selectedGameweekChanged, (state) => {
        state.isRefreshing = false;
      })
      // Counts as up to date even after a failure, because a timer triggers the next attempt.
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
          setLatestRequest(state, { meta });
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
          // Responses for a gameweek that the user left don't end the loading state of the current one.
          if (isLatestRequest(state, { meta })) state.isLoading = false;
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
