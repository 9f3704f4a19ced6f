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

const NO_GAMEWEEK_NUMBER = -1;
const getGameweekNumber = (gameweek?: GameweekRecord | null) => gameweek?.GwNumber || NO_GAMEWEEK_NUMBER;

export const selectGameweekCenterSport = (state: RootState) => state.gameweekCenter.sport;
export const selectGameweekCenterSelectedTab = (state: RootState) => state.gameweekCenter.activeTab;
export const selectGameweekCenterTournamentsLoading = (state: RootState) => state.gameweekCenter.tournamentsLoading;
export const selectLineupToShare = (state: RootState) => state.gameweekCenter.lineupToShare;
export const selectLineupToShareFromDetailedModal = (state: RootState) =>
  state.gameweekCenter.lineupToShareFromDetailedModal;
export const selectRankingSummaryOpened = (state: RootState) => state.gameweekCenter.rankingSummaryOpened;
export const selectHiddenRankingSummaryOpened = (state: RootState) => state.gameweekCenter.hiddenRankingSummaryOpened;
export const selectIsSummarySectionExpanded = (state: RootState, isUserLineups: boolean, isHiddenSummary: boolean) => {
  if (!isUserLineups) return selectManagerSummaryExpanded(state);
  return isHiddenSummary ? selectHiddenRankingSummaryOpened(state) : selectRankingSummaryOpened(state);
};

/**
 * The selected gameweek. `null` until a gameweek is first selected, and after the sport changes until the new sport's
 * calendar is loaded.
 */
export const selectGameweekCenterSelectedGameWeek = (state: RootState) => state.gameweekCenter.selectedGameweek;
export const selectGameweekCenterSelectedGameweekNumber = (state: RootState) =>
  getGameweekNumber(selectGameweekCenterSelectedGameWeek(state));
export const selectGameweekCenterSelectedGameWeekId = (state: RootState) =>
  selectGameweekCenterSelectedGameWeek(state)?.id ?? '';

// The selectors below are for the sport shown in the gameweek center.
export const selectAllGameweeksForCurrentSport = (state: RootState) =>
  selectGameweeksForSport(state, selectGameweekCenterSport(state));
export const selectCurrentGameweek = (state: RootState) =>
  selectCurrentGameweekForSport(state, selectGameweekCenterSport(state));
export const selectCurrentGameweekNumber = (state: RootState) => getGameweekNumber(selectCurrentGameweek(state));
export const selectPreviousGameweek = (state: RootState) =>
  selectPreviousGameweekForSport(state, selectGameweekCenterSport(state));
export const selectPreviousGameweekNumber = (state: RootState) => getGameweekNumber(selectPreviousGameweek(state));
const memoizedGetNextGameweek = weakMapMemoize(getNextGameweek);
export const selectNextGameweek = (state: RootState) =>
  memoizedGetNextGameweek(selectCurrentGameweek(state), selectAllGameweeksForCurrentSport(state));
export const selectNextGameweekNumber = (state: RootState) => getGameweekNumber(selectNextGameweek(state));

const getSelectableGameweeks = weakMapMemoize((gameweeks: GameweekRecord[], selected: number) =>
  gameweeks
    .filter(({ GwNumber }) => Math.abs(GwNumber - selected) <= GAMEWEEKS_SELECTABLE_AROUND_CURRENT)
    .sort((a, b) => a.GwNumber - b.GwNumber),
);
const NONE: GameweekRecord[] = [];
/** Options of the gameweek picker: the selected gameweek and those around it. */
export const selectGameweeksSorted = (state: RootState) => {
  const selected = selectGameweekCenterSelectedGameWeek(state);
  return selected ? getSelectableGameweeks(selectAllGameweeksForCurrentSport(state), selected.GwNumber) : NONE;
};

const memoizedGetGameweekStatus = weakMapMemoize(getGameweekStatus);
/** Whether the selected gameweek is past, current or future, according to its dates. `current` if none is selected. */
export const selectGameweekCenterSelectedGameweekStatus = (state: RootState) =>
  memoizedGetGameweekStatus(selectGameweekCenterSelectedGameWeek(state), selectCalendarTime(state));
export const selectGameweekCenterGameweekIsFuture = (state: RootState) =>
  selectGameweekCenterSelectedGameweekStatus(state) === GameweekStatus.future;
export const selectGameweekCenterGameweekIsCurrent = (state: RootState) =>
  selectGameweekCenterSelectedGameweekStatus(state) === GameweekStatus.current;

const memoizedGetFullGameweekStatus = weakMapMemoize(getFullGameweekStatus);
/**
 * Like `selectGameweekCenterSelectedGameweekStatus`, but the gameweeks before and after the current one have their own
 * status.
 */
export const selectGameweekCenterSelectedGameweekFullStatus = (state: RootState) =>
  memoizedGetFullGameweekStatus(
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
