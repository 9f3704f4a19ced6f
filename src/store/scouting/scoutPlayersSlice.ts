import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { FootballPositions, POSITIONS_ORDER } from '@/constants/positions';
import { ScoutPlayersTabs } from '@/constants/scouting';
import type { GameweekPerformerRecord } from '@/records/analysis';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { createFieldSetter } from '@/store/createFieldSetter';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { getTrendingPlayers } from './operationTypes';

const initialState = {
  activeTab: ScoutPlayersTabs.overview as ScoutPlayersTabs,
  /** Whether the overview has finished loading at least once, successfully or not. */
  overviewInitialized: false,
  /** Request status of the performers and watchlists. The trending players use `status`. */
  overviewStatuses: { performers: 'idle', watchlists: 'idle' } as Record<'performers' | 'watchlists', RequestStatus>,
  /** ISO time at which the performers and watchlists last loaded successfully. */
  overviewLastUpdated: '',
  /** The top performers of a gameweek, grouped by position in the order of `POSITIONS_ORDER`. */
  performers: [] as GameweekPerformerRecord[][],
  selectedPosition: FootballPositions.Goalkeeper as FootballPositions,
  trendingPlayers: [] as TrendingPlayerRecord[],
  /** When the trending players were fetched, in milliseconds. */
  trendingPlayersAt: 0,
  status: 'idle' as RequestStatus,
  /** Index of the visible page in the overview's carousel of trending players. */
  trendingPlayersIndex: 0,
  /** Ids of the watchlists that the overview shows, at most three, in the server's order. */
  watchlistsGlimpseIds: [] as string[],
};

const setField = createFieldSetter<typeof initialState>();

/** State of the scout screen. */
export const scoutPlayersSlice = createSlice({
  name: 'scoutPlayers',
  initialState,
  reducers: {
    setScoutPlayersActiveTab: setField('activeTab'),
    setScoutPlayersOverviewStatuses: setField('overviewStatuses'),
    setScoutPlayersOverviewInitialized: setField('overviewInitialized'),
    setScoutPlayersOverviewLastUpdated: setField('overviewLastUpdated'),
    setScoutPlayersPerformers: setField('performers'),
    setScoutPlayersPerformersSelectedPosition: setField('selectedPosition'),
    setScoutPlayersPerformersSelectedPositionFromIndex: (state, { payload }: PayloadAction<number>) => {
      state.selectedPosition = POSITIONS_ORDER[payload] ?? state.selectedPosition;
    },
    setTrendingPlayersIndex: setField('trendingPlayersIndex'),
    setWatchlistsGlimpseIds: setField('watchlistsGlimpseIds'),
  },
  extraReducers: (builder) => {
    builder.addCase(getTrendingPlayers.fulfilled, (state, { payload }) => {
      Object.assign(state, { trendingPlayers: payload, trendingPlayersAt: Date.now() });
    });
    trackStatus(builder, getTrendingPlayers);
  },
});

export const {
  setScoutPlayersActiveTab,
  setScoutPlayersOverviewStatuses,
  setScoutPlayersOverviewInitialized,
  setScoutPlayersOverviewLastUpdated,
  setScoutPlayersPerformers,
  setScoutPlayersPerformersSelectedPosition,
  setScoutPlayersPerformersSelectedPositionFromIndex,
  setTrendingPlayersIndex,
  setWatchlistsGlimpseIds,
} = scoutPlayersSlice.actions;
