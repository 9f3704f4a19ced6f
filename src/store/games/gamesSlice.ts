import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import type { GamesPreferencesRecord } from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import { awaitNothing, begin, isAwaited } from '@/store/awaited';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getDefaultSelectedDayAndIndex, getGameweekDays } from '@/utils/gamesList';
import { fetchGames } from './operationTypes';

const initialState = {
  /** False asks the list that is shown to refresh itself. */
  areGamesUpToDate: false,
  /** When the last request ended; empty after a change of gameweek. */
  lastFetchTime: '',
  /** When the games of a gameweek last came, by its id. */
  answeredAt: {} as Partial<Record<string, string>>,
  loading: false,
  /** The last request brought nothing. */
  hasFailed: false,
  refreshing: false,
  requestId: '',
  pinnedGamesExpanded: true,
  preferences: ORDERED_DEFAULT_GAME_PREFERENCES as GamesPreferencesRecord,
  /** Of the selected gameweek, see `getGameweekDays`. */
  gameweekDays: [] as string[],
  selectedDayIndex: 0,
  /** When another day was last shown, in milliseconds; 0 until then. */
  dayChosenAt: 0,
};
type GamesState = typeof initialState;
/** These belong to the selected gameweek, which stays when the manager signs out. */
export const DAYS = ['gameweekDays', 'selectedDayIndex'] as const;

const settle = (state: GamesState, time?: string) => {
  Object.assign(state, { areGamesUpToDate: true, loading: false, refreshing: false });
  if (time) state.lastFetchTime = time;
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
    countDays: (state, { payload }: PayloadAction<GameweekRecord>) => {
      state.gameweekDays = getGameweekDays(payload);
      state.selectedDayIndex = Math.min(state.selectedDayIndex, state.gameweekDays.length - 1);
    },
    /** The index of the day. */
    updateSelectedDay: (state, { payload }: PayloadAction<number>) => {
      // A page of football tells its day whenever it is seen again.
      if (payload === state.selectedDayIndex) return;
      state.selectedDayIndex = payload;
      state.dayChosenAt = Date.now();
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.pending, (state, action) => {
        state.loading = true;
        state.hasFailed = false;
        begin(state, action);
      })
      .addCase(fetchGames.fulfilled, (state, action) => {
        state.answeredAt[action.payload.gameweek.id] = action.payload.timestamp;
        if (isAwaited(state, action)) settle(state, action.payload.timestamp);
      })
      .addCase(fetchGames.rejected, (state, action) => {
        if (!isAwaited(state, action)) return;
        settle(state, action.payload);
        state.hasFailed = true;
      })
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        state.gameweekDays = getGameweekDays(payload);
        state.selectedDayIndex = getDefaultSelectedDayAndIndex(state.gameweekDays).selectedIndex;
        state.dayChosenAt = 0;
        state.areGamesUpToDate = false;
        state.lastFetchTime = '';
        state.hasFailed = false;
        awaitNothing(state);
      });
  },
});

export const {
  countDays,
  setAreGamesUpToDate,
  setRefreshingGames,
  setPinnedGamesExpanded,
  gamesPreferencesUpdated,
  updateSelectedDay,
} = gamesSlice.actions;
