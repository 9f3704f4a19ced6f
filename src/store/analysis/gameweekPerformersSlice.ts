import { createSlice } from '@reduxjs/toolkit';
import { PlayerPositionsOptions } from '@/constants/positions';
import { ALL_LEAGUES } from '@/i18n/leagueOptions';
import type { GameweekPerformerRecord } from '@/records/analysis';
import { followAnswer, type Answer } from '@/store/answer';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { ASKED_AGAIN } from '@/store/operation';
import { setterOf } from '@/store/setterOf';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { isRepeating } from '@/utils/isRepeating';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from './operationTypes';

const initialState = {
  /** Of their statistics by game, the best performer first. */
  gameweekPerformersIds: [] as string[],
  /** How many have come, also twice. The next page begins after them. */
  given: 0,
  /** The first page is on its way. */
  loading: false,
  answer: 'none' as Answer,
  /** When the first page last came; empty for a list that is empty until then. */
  answeredAt: '',
  /** To the question for the next page. */
  more: 'none' as Answer,
  /** Until the first page has come, too: there is none to follow it. */
  endReached: true,
  refreshing: false,
  /** The manager's own players: they come in one page. */
  userPlayersOnly: true,
  u23Only: false,
  league: ALL_LEAGUES,
  position: PlayerPositionsOptions.All as PlayerPositionsOptions,
};

const set = setterOf<typeof initialState>();
const empty = (state: typeof initialState) => {
  state.gameweekPerformersIds = [];
  state.given = 0;
  state.answer = 'none';
  state.answeredAt = '';
  state.loading = false;
  state.more = 'none';
};
const idsOf = (performers: readonly GameweekPerformerRecord[]) =>
  performers.map(({ player, stats }) => getPlayerStatsByGameId(player.PlayerId, stats.GameId));

/** The players of the selected football gameweek by what they scored. Who changes a filter asks for the list anew. */
export const gameweekPerformersSlice = createSlice({
  name: 'gameweekPerformers',
  initialState,
  reducers: {
    resetGameweekPerformersIds: (state) => {
      empty(state);
    },
    toggleU23Only: (state) => {
      state.u23Only = !state.u23Only;
    },
    toggleUserPlayersOnly: (state) => {
      state.userPlayersOnly = !state.userPlayersOnly;
    },
    setUserPlayersOnly: set('userPlayersOnly'),
    setUserPlayersLeague: set('league'),
    setUserPlayersPosition: set('position'),
    setRefreshingPlayers: set('refreshing'),
  },
  extraReducers: (listen) => {
    listen
      .addCase(selectedGameweekChanged, (state) => {
        empty(state);
      })
      .addCase(fetchGameweekPerformers.pending, (state, { meta }) => {
        state.loading = true;
        // What was on its way belongs to the list before. That the next page has failed is still to be seen.
        if (!meta.arg || state.more === 'awaited') state.more = 'none';
      })
      .addCase(fetchGameweekPerformers.fulfilled, (state, { payload }) => {
        state.loading = false;
        state.gameweekPerformersIds = idsOf(payload.performers);
        state.given = payload.performers.length;
        state.answeredAt = new Date().toISOString();
        state.endReached = false;
      })
      .addCase(fetchGameweekPerformers.rejected, (state) => {
        state.loading = false;
      })
      .addCase(fetchMoreGameweekPerformers.pending, (state) => {
        state.more = 'awaited';
      })
      .addCase(fetchMoreGameweekPerformers.fulfilled, (state, { payload }) => {
        // While games are played, players move down from one page to the next.
        state.gameweekPerformersIds = [...new Set([...state.gameweekPerformersIds, ...idsOf(payload.performers)])];
        state.given += payload.performers.length;
        state.endReached = payload.endReached || isRepeating(state.given, state.gameweekPerformersIds);
        state.more = 'given';
      })
      .addCase(fetchMoreGameweekPerformers.rejected, (state, { payload }) => {
        state.more = payload === ASKED_AGAIN ? 'none' : 'failed';
      });
    followAnswer(listen, fetchGameweekPerformers, (asked) => !asked);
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
