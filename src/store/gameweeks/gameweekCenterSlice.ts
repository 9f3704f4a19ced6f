import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_FOOTBALL_TAB, DEFAULT_GAMEWEEK_CENTER_SPORT, type GameweekCenterTab } from '@/constants/gameweeks';
import type { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import { setterOf } from '@/store/setterOf';
import { getGameweekCenterTabForSport } from '@/utils/gameweekCenterTabs';
import { getTournamentLoadingId } from '@/utils/tournaments';
import { fetchGameweekTournaments, selectedGameweekChanged } from './operationTypes';

const initialState = {
  activeTab: DEFAULT_FOOTBALL_TAB as GameweekCenterTab,
  sport: DEFAULT_GAMEWEEK_CENTER_SPORT as Sports,
  /** As it was when it was selected; none until the calendar is known. */
  selectedGameweek: null as GameweekRecord | null,
  /** When the manager has chosen it, in milliseconds; 0 where the app has. */
  chosenAt: 0,
  /** Of the manager's own lineups: the ranking summary, and that of the hidden ones. */
  rankingSummaryOpened: false,
  hiddenRankingSummaryOpened: false,
  // Whose picture the manager has asked to share. The lineup that does it takes the request back.
  lineupToShare: null as string | null,
  lineupToShareFromDetailedModal: null as string | null,
  /** For which gameweeks and sports tournaments are being asked, see `getTournamentLoadingId`. */
  tournamentsLoading: [] as string[],
  /** For which they could not be had, by the same id. */
  tournamentsFailed: [] as string[],
};

const set = setterOf<typeof initialState>();

const loadingId = ({ meta: { arg } }: { meta: { arg: { gameweek: GameweekRecord; sport: Sports } } }) =>
  getTournamentLoadingId(arg.gameweek.GwNumber, arg.sport);

export const gameweekCenterSlice = createSlice({
  name: 'gameweekCenter',
  initialState,
  reducers: {
    setGameweekCenterTab: set('activeTab'),
    setChosenAt: set('chosenAt'),
    /** With `tab`, the new sport opens at the tab that is most like it. */
    setGameweekCenterSport: (state, { payload }: PayloadAction<{ sport: Sports; tab?: GameweekCenterTab }>) => {
      state.sport = payload.sport;
      if (!payload.tab) return;
      // Another sport has gameweeks of its own.
      if (state.selectedGameweek?.sport !== payload.sport) state.selectedGameweek = null;
      state.activeTab = getGameweekCenterTabForSport(payload.sport, payload.tab);
      state.rankingSummaryOpened = false;
      state.hiddenRankingSummaryOpened = false;
    },
    setLineupToShare: set('lineupToShare'),
    setLineupToShareFromDetailedModal: set('lineupToShareFromDetailedModal'),
    toggleRankingSummaryOpened: (state) => {
      state.rankingSummaryOpened = !state.rankingSummaryOpened;
    },
    toggleHiddenRankingSummaryOpened: (state) => {
      state.hiddenRankingSummaryOpened = !state.hiddenRankingSummaryOpened;
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(selectedGameweekChanged, (state, { payload }) => {
        state.selectedGameweek = payload;
      })
      .addCase(fetchGameweekTournaments.pending, (state, action) => {
        const id = loadingId(action);
        if (!state.tournamentsLoading.includes(id)) state.tournamentsLoading.push(id);
        state.tournamentsFailed = state.tournamentsFailed.filter((failed) => failed !== id);
      })
      .addCase(fetchGameweekTournaments.rejected, (state, action) => {
        state.tournamentsFailed.push(loadingId(action));
      })
      .addMatcher(isAnyOf(fetchGameweekTournaments.fulfilled, fetchGameweekTournaments.rejected), (state, action) => {
        state.tournamentsLoading = state.tournamentsLoading.filter((id) => id !== loadingId(action));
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
