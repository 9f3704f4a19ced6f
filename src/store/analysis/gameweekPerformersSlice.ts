import { createSlice } from '@reduxjs/toolkit';
import { PlayerPositionsOptions } from '@/constants/positions';
import { ALL_LEAGUES } from '@/i18n/leagueOptions';
import type { GameweekPerformerRecord } from '@/records/analysis';
import { createFieldSetter } from '@/store/createFieldSetter';
import { SUPERSEDED } from '@/store/createOperation';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { trackStatus, type RequestStatus } from '@/store/requestStatus';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { isListRepeating } from '@/utils/isListRepeating';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from './operationTypes';

const initialState = {
  /** Ids of the performers' game stats, best performer first. */
  gameweekPerformersIds: [] as string[],
  /** Number of valid rows received, including duplicates. Used as the offset of the next page. */
  receivedCount: 0,
  /** Whether the first page is being fetched. */
  loading: false,
  status: 'idle' as RequestStatus,
  /** When the first page was last received. Empty if the list has been cleared since. */
  receivedAt: '',
  /** Status of the request for the next page. */
  nextPageStatus: 'idle' as RequestStatus,
  /** Initially true, so that no next page is fetched before the first one. */
  endReached: true,
  refreshing: false,
  /** Whether only the user's own players are listed. They are returned in a single page. */
  userPlayersOnly: true,
  u23Only: false,
  league: ALL_LEAGUES,
  position: PlayerPositionsOptions.All as PlayerPositionsOptions,
};

const setField = createFieldSetter<typeof initialState>();
const clearPerformers = (state: typeof initialState) => {
  state.gameweekPerformersIds = [];
  state.receivedCount = 0;
  state.status = 'idle';
  state.receivedAt = '';
  state.loading = false;
  state.nextPageStatus = 'idle';
};
const toStatsIds = (performers: readonly GameweekPerformerRecord[]) =>
  performers.map(({ player, stats }) => getPlayerStatsByGameId(player.PlayerId, stats.GameId));

/** Top performers of the selected football gameweek. After a filter change, the list must be refetched explicitly. */
export const gameweekPerformersSlice = createSlice({
  name: 'gameweekPerformers',
  initialState,
  reducers: {
    resetGameweekPerformersIds: (state) => {
      clearPerformers(state);
    },
    toggleU23Only: (state) => {
      state.u23Only = !state.u23Only;
    },
    toggleUserPlayersOnly: (state) => {
      state.userPlayersOnly = !state.userPlayersOnly;
    },
    setUserPlayersOnly: setField('userPlayersOnly'),
    setUserPlayersLeague: setField('league'),
    setUserPlayersPosition: setField('position'),
    setRefreshingPlayers: setField('refreshing'),
  },
  extraReducers: (builder) => {
    builder
      .addCase(selectedGameweekChanged, (state) => {
        clearPerformers(state);
      })
      .addCase(fetchGameweekPerformers.pending, (state, { meta }) => {
        state.loading = true;
        // A next page that is still being fetched belongs to the old list, so its response will be discarded. If the
        // next page has failed, a background refresh keeps the error.
        if (!meta.arg || state.nextPageStatus === 'pending') state.nextPageStatus = 'idle';
      })
      .addCase(fetchGameweekPerformers.fulfilled, (state, { payload }) => {
        state.loading = false;
        state.gameweekPerformersIds = toStatsIds(payload.performers);
        state.receivedCount = payload.performers.length;
        state.receivedAt = new Date().toISOString();
        state.endReached = false;
      })
      .addCase(fetchGameweekPerformers.rejected, (state) => {
        state.loading = false;
      })
      .addCase(fetchMoreGameweekPerformers.pending, (state) => {
        state.nextPageStatus = 'pending';
      })
      .addCase(fetchMoreGameweekPerformers.fulfilled, (state, { payload }) => {
        // Remove duplicates, because a player can move down to the next page during games and be returned twice.
        state.gameweekPerformersIds = [...new Set([...state.gameweekPerformersIds, ...toStatsIds(payload.performers)])];
        state.receivedCount += payload.performers.length;
        state.endReached = payload.endReached || isListRepeating(state.receivedCount, state.gameweekPerformersIds);
        state.nextPageStatus = 'succeeded';
      })
      .addCase(fetchMoreGameweekPerformers.rejected, (state, { payload }) => {
        state.nextPageStatus = payload === SUPERSEDED ? 'idle' : 'failed';
      });
    trackStatus(builder, fetchGameweekPerformers, (refreshOptions) => !refreshOptions);
  },
});

export const {
  resetGameweekPerformersIds,
  toggleU23Only,
  toggleUserPlayersOnly,
  setUserPlayersOnly,
  setUserPlayersLeague,
  setUserPlayersPosition,
  setRefreshingPlayers,
} = gameweekPerformersSlice.actions;
