import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { FootballPositions, POSITIONS_ORDER } from '@/constants/positions';
import { ScoutPlayersTabs } from '@/constants/scouting';
import type { GameweekPerformerRecord } from '@/records/analysis';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { followAnswer, type Answer } from '@/store/answer';
import { setterOf } from '@/store/setterOf';
import { getTrendingPlayers } from './operationTypes';

const initialState = {
  activeTab: ScoutPlayersTabs.overview as ScoutPlayersTabs,
  /** The overview has been loaded once, whether that went well or not. */
  overviewInitialized: false,
  /** What became of the last question for each of its parts; the trending players have `answer`. */
  overviewAnswers: { performers: 'none', watchlists: 'none' } as Record<'performers' | 'watchlists', Answer>,
  /** When that last went well, as ISO text. */
  overviewLastUpdated: '',
  /** The best of a gameweek, by position in the order of `POSITIONS_ORDER`. */
  performers: [] as GameweekPerformerRecord[][],
  selectedPosition: FootballPositions.Goalkeeper as FootballPositions,
  trendingPlayers: [] as TrendingPlayerRecord[],
  /** When they came, in milliseconds. */
  trendingPlayersAt: 0,
  answer: 'none' as Answer,
  /** Which of them the overview shows. */
  trendingPlayersIndex: 0,
  /** Up to three lists, in the server's order. */
  watchlistsGlimpseIds: [] as string[],
};

const set = setterOf<typeof initialState>();

/** What the scout screen shows. */
export const scoutPlayersSlice = createSlice({
  name: 'scoutPlayers',
  initialState,
  reducers: {
    setScoutPlayersActiveTab: set('activeTab'),
    setScoutPlayersOverviewAnswers: set('overviewAnswers'),
    setScoutPlayersOverviewInitialized: set('overviewInitialized'),
    setScoutPlayersOverviewLastUpdated: set('overviewLastUpdated'),
    setScoutPlayersPerformers: set('performers'),
    setScoutPlayersPerformersSelectedPosition: set('selectedPosition'),
    setScoutPlayersPerformersSelectedPositionFromIndex: (state, { payload }: PayloadAction<number>) => {
      state.selectedPosition = POSITIONS_ORDER[payload] ?? state.selectedPosition;
    },
    setTrendingPlayersIndex: set('trendingPlayersIndex'),
    setWatchlistsGlimpseIds: set('watchlistsGlimpseIds'),
  },
  extraReducers: (listen) => {
    listen.addCase(getTrendingPlayers.fulfilled, (state, { payload }) => {
      Object.assign(state, { trendingPlayers: payload, trendingPlayersAt: Date.now() });
    });
    followAnswer(listen, getTrendingPlayers);
  },
});

export const {
  setScoutPlayersActiveTab,
  setScoutPlayersOverviewAnswers,
  setScoutPlayersOverviewInitialized,
  setScoutPlayersOverviewLastUpdated,
  setScoutPlayersPerformers,
  setScoutPlayersPerformersSelectedPosition,
  setScoutPlayersPerformersSelectedPositionFromIndex,
  setTrendingPlayersIndex,
  setWatchlistsGlimpseIds,
} = scoutPlayersSlice.actions;
