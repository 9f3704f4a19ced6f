import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_FOOTBALL_TAB, DEFAULT_GAMEWEEK_CENTER_SPORT, type GameweekCenterTab } from '@/constants/gameweeks';
import type { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import { createFieldSetter } from '@/store/createFieldSetter';
import { getGameweekCenterTabForSport } from '@/utils/gameweekCenterTabs';
import { getTournamentLoadingId } from '@/utils/tournaments';
import { fetchGameweekTournaments, selectedGameweekChanged } from './operationTypes';

const initialState = {
  activeTab: DEFAULT_FOOTBALL_TAB as GameweekCenterTab,
  sport: DEFAULT_GAMEWEEK_CENTER_SPORT as Sports,
  /**
   * A copy of the selected gameweek, so later calendar updates don't change it. `null` until the sport's calendar is
   * loaded.
   */
  selectedGameweek: null as GameweekRecord | null,
  /** When the user selected the gameweek, in milliseconds. 0 if the app selected it. */
  chosenAt: 0,
  /**
   * Whether the ranking summary of the user's own lineups is expanded. Their hidden lineups have a separate summary.
   */
  rankingSummaryOpened: false,
  hiddenRankingSummaryOpened: false,
  // Id of the lineup that the user wants to share as an image, from the list or from a modal with its details. The
  // lineup's component resets the id when it handles the request.
  lineupToShare: null as string | null,
  lineupToShareFromDetailedModal: null as string | null,
  /** Pending tournament requests, identified by `getTournamentLoadingId`. */
  tournamentsLoading: [] as string[],
  /** Failed tournament requests, identified by `getTournamentLoadingId`. */
  tournamentsFailed: [] as string[],
};

const setField = createFieldSetter<typeof initialState>();

const getLoadingId = ({ meta: { arg } }: { meta: { arg: { gameweek: GameweekRecord; sport: Sports } } }) =>
  getTournamentLoadingId(arg.gameweek.GwNumber, arg.sport);

export const gameweekCenterSlice = createSlice({
  name: 'gameweekCenter',
  initialState,
  reducers: {
    setGameweekCenterTab: setField('activeTab'),
    setChosenAt: setField('chosenAt'),
    /**
     * Changes the sport. `tab` is the tab that was open for the previous sport. The new sport opens on the equivalent
     * tab, or on its games if there is none. If `tab` is missing, only the sport changes.
     */
    setGameweekCenterSport: (state, { payload }: PayloadAction<{ sport: Sports; tab?: GameweekCenterTab }>) => {
      state.sport = payload.sport;
      if (!payload.tab) return;
      // The selected gameweek belongs to the previous sport.
      if (state.selectedGameweek?.sport !== payload.sport) state.selectedGameweek = null;
      state.activeTab = getGameweekCenterTabForSport(payload.sport, payload.tab);
      state.rankingSummaryOpened = false;
      state.hiddenRankingSummaryOpened = false;
    },
    setLineupToShare: setField('lineupToShare'),
    setLineupToShareFromDetailedModal: setField('lineupToShareFromDetailedModal'),
    toggleRankingSummaryOpened: (state) => {
      state.rankingSummaryOpened = !state.rankingSummaryOpened;
    },
    toggleHiddenRankingSummaryOpened: (state) => {
      state.hiddenRankingSummaryOpened = !state.hiddenRankingSummaryOpened;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        state.selectedGameweek = payload;
      })
      .addCase(fetchGameweekTournaments.pending, (state, action) => {
        const id = getLoadingId(action);
        if (!state.tournamentsLoading.includes(id)) state.tournamentsLoading.push(id);
        state.tournamentsFailed = state.tournamentsFailed.filter((failedId) => failedId !== id);
      })
      .addCase(fetchGameweekTournaments.rejected, (state, action) => {
        state.tournamentsFailed.push(getLoadingId(action));
      })
      .addMatcher(isAnyOf(fetchGameweekTournaments.fulfilled, fetchGameweekTournaments.rejected), (state, action) => {
        state.tournamentsLoading = state.tournamentsLoading.filter((id) => id !== getLoadingId(action));
      });
  },
});

export const {
  setChosenAt,
  setGameweekCenterTab,
  setGameweekCenterSport,
  setLineupToShare,
  setLineupToShareFromDetailedModal,
  toggleRankingSummaryOpened,
  toggleHiddenRankingSummaryOpened,
} = gameweekCenterSlice.actions;
