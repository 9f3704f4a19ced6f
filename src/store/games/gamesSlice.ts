import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import type { GamesPreferencesRecord } from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { ignorePendingRequest, setLatestRequest, isLatestRequest } from '@/store/requestStatus';
import { getDefaultSelectedDayAndIndex, getGameweekDays } from '@/utils/gamesList';
import { fetchGames } from './operationTypes';

/** State of the games page. The games themselves are in `gamesToDisplaySlice`. */
const initialState = {
  /** Setting this to `false` makes the visible list refetch its games if they may be outdated. */
  areGamesUpToDate: false,
  /** When the last request ended. Empty after the gameweek has changed. */
  lastFetchTime: '',
  /** When the games of each gameweek were last received, by gameweek id. */
  receivedAt: {} as Partial<Record<string, string>>,
  loading: false,
  /** Whether the last request failed. */
  hasFailed: false,
  refreshing: false,
  requestId: '',
  /** Id of the selected gameweek. */
  gameweekId: '',
  pinnedGamesExpanded: true,
  preferences: ORDERED_DEFAULT_GAME_PREFERENCES as GamesPreferencesRecord,
  /** Days of the selected gameweek, see `getGameweekDays`. */
  gameweekDays: [] as string[],
  selectedDayIndex: 0,
  /** When another day of the gameweek was last selected, in milliseconds. 0 until then. */
  daySelectedAt: 0,
};
type GamesState = typeof initialState;
/** Fields to keep on sign-out, because the selected gameweek is kept too. */
export const FIELDS_KEPT_ON_SIGN_OUT = ['gameweekDays', 'selectedDayIndex'] as const;

const endRequest = (state: GamesState, fetchTime?: string) => {
  Object.assign(state, { areGamesUpToDate: true, loading: false, refreshing: false });
  if (fetchTime) state.lastFetchTime = fetchTime;
};

export const gamesSlice = createSlice({
  name: 'games',
  initialState,
  reducers: {
    setAreGamesUpToDate: (state, { payload }: PayloadAction<boolean>) => {
      state.areGamesUpToDate = payload;
      if (payload) state.loading = false;
    },
    setRefreshingGames: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshing = payload;
    },
    setPinnedGamesExpanded: (state, { payload }: PayloadAction<boolean>) => {
      state.pinnedGamesExpanded = payload;
    },
    gamesPreferencesUpdated: (state, { payload }: PayloadAction<Partial<GamesPreferencesRecord>>) => {
      Object.assign(state.preferences, payload);
    },
    updateGameweekDays: (state, { payload }: PayloadAction<GameweekRecord>) => {
      state.gameweekDays = getGameweekDays(payload);
      state.selectedDayIndex = Math.min(state.selectedDayIndex, state.gameweekDays.length - 1);
    },
    /** The payload is the day's index. */
    updateSelectedDay: (state, { payload }: PayloadAction<number>) => {
      // Keep `daySelectedAt` if the day hasn't changed, because football pages dispatch this every time they gain
      // focus.
      if (payload === state.selectedDayIndex) return;
      state.selectedDayIndex = payload;
      state.daySelectedAt = Date.now();
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchGames.pending, (state, action) => {
        state.loading = true;
        state.hasFailed = false;
        setLatestRequest(state, action);
      })
      .addCase(fetchGames.fulfilled, (state, action) => {
        state.receivedAt[action.payload.gameweek.id] = action.payload.timestamp;
        if (isLatestRequest(state, action)) endRequest(state, action.payload.timestamp);
      })
      .addCase(fetchGames.rejected, (state, action) => {
        if (!isLatestRequest(state, action)) return;
        endRequest(state, action.payload);
        state.hasFailed = true;
      })
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        state.gameweekDays = getGameweekDays(payload);
        state.selectedDayIndex = getDefaultSelectedDayAndIndex(state.gameweekDays).selectedIndex;
        state.daySelectedAt = 0;
        state.areGamesUpToDate = false;
        state.lastFetchTime = '';
        state.hasFailed = false;
        // If the same gameweek is selected again, its pending request isn't repeated.
        if (payload.id !== state.gameweekId) ignorePendingRequest(state);
        state.gameweekId = payload.id;
      });
  },
});

export const {
  updateGameweekDays,
  setAreGamesUpToDate,
  setRefreshingGames,
  setPinnedGamesExpanded,
  gamesPreferencesUpdated,
  updateSelectedDay,
} = gamesSlice.actions;
