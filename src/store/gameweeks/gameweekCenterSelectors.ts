import { weakMapMemoize } from '@reduxjs/toolkit';
import { GAMEWEEKS_SELECTABLE_AROUND_CURRENT, GameweekStatus } from '@/constants/gameweeks';
import { getGameweekLabelRef, getGameweekLabelTitle } from '@/i18n/gameweekTexts';
import type { GameweekRecord } from '@/records/gameweeks';
import { selectManagerSummaryExpanded } from '@/store/results/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getFullGameweekStatus, getGameweekStatus, getNextGameweek } from '@/utils/gameweeks';
import {
  selectCalendarTime,
  selectCurrentGameweekForSport,
  selectGameweeksForSport,
  selectPreviousGameweekForSport,
} from './calendarSelectors';

/** What stands for the number of no gameweek. */
const NO_NUMBER = -1;
const numberOf = (gameweek?: GameweekRecord | null) => gameweek?.GwNumber || NO_NUMBER;

export const selectGameweekCenterSport = (state: RootState) => state.gameweekCenter.sport;
export const selectGameweekCenterSelectedTab = (state: RootState) => state.gameweekCenter.activeTab;
export const selectGameweekCenterTournamentsLoading = (state: RootState) => state.gameweekCenter.tournamentsLoading;
export const selectLineupToShare = (state: RootState) => state.gameweekCenter.lineupToShare;
export const selectLineupToShareFromDetailedModal = (state: RootState) =>
  state.gameweekCenter.lineupToShareFromDetailedModal;
export const selectRankingSummaryOpened = (state: RootState) => state.gameweekCenter.rankingSummaryOpened;
export const selectHiddenRankingSummaryOpened = (state: RootState) => state.gameweekCenter.hiddenRankingSummaryOpened;
export const selectIsSummarySectionExpanded = (state: RootState, isOwn: boolean, isOfHidden: boolean) => {
  if (!isOwn) return selectManagerSummaryExpanded(state);
  return isOfHidden ? selectHiddenRankingSummaryOpened(state) : selectRankingSummaryOpened(state);
};

/** Null before the first selection, and while no gameweek of a newly chosen sport is known. */
export const selectGameweekCenterSelectedGameWeek = (state: RootState) => state.gameweekCenter.selectedGameweek;
export const selectGameweekCenterSelectedGameweekNumber = (state: RootState) =>
  numberOf(selectGameweekCenterSelectedGameWeek(state));
export const selectGameweekCenterSelectedGameWeekId = (state: RootState) =>
  selectGameweekCenterSelectedGameWeek(state)?.id ?? '';

// The calendar of the sport that the gameweek center shows.
export const selectAllGameweeksForCurrentSport = (state: RootState) =>
  selectGameweeksForSport(state, selectGameweekCenterSport(state));
export const selectCurrentGameweek = (state: RootState) =>
  selectCurrentGameweekForSport(state, selectGameweekCenterSport(state));
export const selectCurrentGameweekNumber = (state: RootState) => numberOf(selectCurrentGameweek(state));
export const selectPreviousGameweek = (state: RootState) =>
  selectPreviousGameweekForSport(state, selectGameweekCenterSport(state));
export const selectPreviousGameweekNumber = (state: RootState) => numberOf(selectPreviousGameweek(state));
const getNext = weakMapMemoize(getNextGameweek);
export const selectNextGameweek = (state: RootState) =>
  getNext(selectCurrentGameweek(state), selectAllGameweeksForCurrentSport(state));
export const selectNextGameweekNumber = (state: RootState) => numberOf(selectNextGameweek(state));

const getSelectable = weakMapMemoize((gameweeks: GameweekRecord[], selected: number) =>
  gameweeks
    .filter(({ GwNumber }) => Math.abs(GwNumber - selected) <= GAMEWEEKS_SELECTABLE_AROUND_CURRENT)
    .sort((a, b) => a.GwNumber - b.GwNumber),
);
const NONE: GameweekRecord[] = [];
/** The gameweeks to choose from: the selected one and its neighbours. */
export const selectGameweeksSorted = (state: RootState) => {
  const selected = selectGameweekCenterSelectedGameWeek(state);
  return selected ? getSelectable(selectAllGameweeksForCurrentSport(state), selected.GwNumber) : NONE;
};

const getStatus = weakMapMemoize(getGameweekStatus);
/** By its dates; without a selection it is the current one's. */
export const selectGameweekCenterSelectedGameweekStatus = (state: RootState) =>
  getStatus(selectGameweekCenterSelectedGameWeek(state), selectCalendarTime(state));
export const selectGameweekCenterGameweekIsFuture = (state: RootState) =>
  selectGameweekCenterSelectedGameweekStatus(state) === GameweekStatus.future;
export const selectGameweekCenterGameweekIsCurrent = (state: RootState) =>
  selectGameweekCenterSelectedGameweekStatus(state) === GameweekStatus.current;

const getFullStatus = weakMapMemoize(getFullGameweekStatus);
/** Also tells the neighbours of the sport's current gameweek from others. */
export const selectGameweekCenterSelectedGameweekFullStatus = (state: RootState) =>
  getFullStatus(
    selectGameweekCenterSelectedGameWeek(state),
    selectCurrentGameweekNumber(state),
    selectNextGameweekNumber(state),
    selectPreviousGameweekNumber(state),
    selectCalendarTime(state),
  );
export const selectGameweekCenterSelectedGameweekLabelRef = (state: RootState) =>
  getGameweekLabelRef(selectGameweekCenterSelectedGameweekFullStatus(state));
export const selectGameweekCenterSelectedGameweekLabelTitle = (state: RootState) =>
  getGameweekLabelTitle(selectGameweekCenterSelectedGameweekFullStatus(state), selectLocale(state));
