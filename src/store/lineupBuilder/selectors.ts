import { weakMapMemoize } from '@reduxjs/toolkit';
import { GAMEWEEKS_SELECTABLE_AROUND_CURRENT } from '@/constants/gameweeks';
import { LineupBuilderBasketballTabs } from '@/constants/lineupBuilder';
import { SORTED_BASEBALL_POSITIONS } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import {
  selectCurrentGameweekForSport,
  selectGameweeksForSport,
  selectPreviousGameweekForSport,
} from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { getNextGameweek } from '@/utils/gameweeks';

// Sport and gameweek of the lineup builder

export const selectLineupBuilderSport = (state: RootState) => state.lineupBuilder.sport;
export const selectIsLineupBuilderFootball = (state: RootState) =>
  selectLineupBuilderSport(state) === Sports.VexaloFootball;

const getGameweekNumber = (gameweek?: GameweekRecord | null) => gameweek?.GwNumber ?? -1;

export const selectAllGameweeksForLineupBuilder = (state: RootState) =>
  selectGameweeksForSport(state, selectLineupBuilderSport(state));
/** The gameweek in progress. Between two gameweeks, this is the one that ended last. */
export const selectLineupBuilderCurrentGameweek = (state: RootState) =>
  selectCurrentGameweekForSport(state, selectLineupBuilderSport(state));
export const selectLineupBuilderCurrentGameweekNumber = (state: RootState) =>
  getGameweekNumber(selectLineupBuilderCurrentGameweek(state));
export const selectLineupBuilderPreviousGameweekNumber = (state: RootState) =>
  getGameweekNumber(selectPreviousGameweekForSport(state, selectLineupBuilderSport(state)));

const findNextGameweek = weakMapMemoize(getNextGameweek);
/** The gameweek after the current one, or the current one if no later one is available. */
export const selectLineupBuilderNextGameweek = (state: RootState) =>
  findNextGameweek(selectLineupBuilderCurrentGameweek(state), selectAllGameweeksForLineupBuilder(state));
export const selectLineupBuilderNextGameweekNumber = (state: RootState) =>
  getGameweekNumber(selectLineupBuilderNextGameweek(state));

/** The gameweek that the user has selected. Defaults to the sport's next one. */
export const selectLineupBuilderSelectedGameweek = (state: RootState) =>
  state.lineupBuilder.selectedGameweek ?? selectLineupBuilderNextGameweek(state);
export const selectLineupBuilderSelectedGameweekNumber = (state: RootState) =>
  getGameweekNumber(selectLineupBuilderSelectedGameweek(state));
export const selectLineupBuilderSelectedGameweekId = (state: RootState) =>
  selectLineupBuilderSelectedGameweek(state)?.id ?? '';

const getSelectableGameweeks = weakMapMemoize((gameweeks: GameweekRecord[], selectedGameweekNumber: number) =>
  selectedGameweekNumber < 0
    ? []
    : gameweeks
        .filter(({ GwNumber }) => Math.abs(GwNumber - selectedGameweekNumber) <= GAMEWEEKS_SELECTABLE_AROUND_CURRENT)
        .sort((a, b) => a.GwNumber - b.GwNumber),
);
/** The selected gameweek and its neighbors, for the gameweek picker. */
export const selectLineupBuilderGameweeksSorted = (state: RootState) =>
  getSelectableGameweeks(selectAllGameweeksForLineupBuilder(state), selectLineupBuilderSelectedGameweekNumber(state));

// Draft and lineup

export const selectLineupBuilderSelectedDraftUniqueId = (state: RootState) => state.lineupBuilder.selectedDraftUniqueId;
export const selectLineupBuilderSelectedLineupId = (state: RootState) => state.lineupBuilder.selectedLineupId;
export const selectLineupBuilderDraftOpenedById = (state: RootState) => state.lineupBuilder.draftOpenedById;
/**
 * Whether another draft can be created in the selected gameweek. `false` if there is no gameweek, such as out of
 * season, and while a draft is being created, so that users don't create it twice.
 */
export const selectCanCreateDraft = (state: RootState) => {
  const gameweekId = selectLineupBuilderSelectedGameweekId(state);
  const { canCreateDraft, newDraftRequestId } = state.lineupBuilder;
  return !!gameweekId && !newDraftRequestId && (canCreateDraft[gameweekId] ?? true);
};
export const selectLineupBuilderIsLoading = (state: RootState) => state.lineupBuilder.isLoading;
export const selectLineupBuilderIsRefreshing = (state: RootState) => state.lineupBuilder.isRefreshing;
export const selectSharingLineup = (state: RootState) => state.lineupBuilder.sharing;

// Lineup export

export const selectLastExportedBatch = (state: RootState) => state.lineupBuilder.lastExportedBatch;
export const selectExportInProgress = (state: RootState) => state.lineupBuilder.isExportingLineups;
export const selectLineupsExportError = (state: RootState) => state.lineupBuilder.lineupsExportError;
export const selectHasExportFailed = (state: RootState) => state.lineupBuilder.hasExportFailed;
export const selectInvalidLineups = (state: RootState) => state.lineupBuilder.invalidLineupsByLeague;
export const selectNavigateToExportLineups = (state: RootState) => state.lineupBuilder.navigateToExportLineups;
export const selectRefetchCanExport = (state: RootState) => state.lineupBuilder.refetchCanExport;

// Selected position

export const selectLineupBuilderFootballPositionSelected = (state: RootState) => state.lineupBuilder.positionSelected;
export const selectLineupBuilderBaseballPositionSelected = (state: RootState) =>
  state.lineupBuilder.baseballPositionSelected;
export const selectLineupBuilderBasketballPositionSelected = (state: RootState) =>
  state.lineupBuilder.basketballPositionSelected;
/** The selected position. In basketball, this is the index of the selected slot. */
export const selectLineupBuilderPositionSelected = (state: RootState) => {
  switch (selectLineupBuilderSport(state)) {
    case Sports.VexaloFootball:
      return selectLineupBuilderFootballPositionSelected(state);
    case Sports.VexaloBasketball:
      return selectLineupBuilderBasketballPositionSelected(state);
    case Sports.VexaloBaseball:
      return selectLineupBuilderBaseballPositionSelected(state);
    default:
      return '';
  }
};
/** Whether the last requested cards are for a position that is no longer selected. */
export const selectArePlayersForOtherPosition = (state: RootState) => {
  const { playersPosition } = state.lineupBuilder;
  return playersPosition !== null && playersPosition !== selectLineupBuilderPositionSelected(state);
};
export const selectLineupBuilderBaseballPositionSelectedIndex = (state: RootState) =>
  SORTED_BASEBALL_POSITIONS.indexOf(selectLineupBuilderBaseballPositionSelected(state));

// Candidates

export const selectLineupBuilderPlayersLoading = (state: RootState) => state.lineupBuilder.playersLoading;
export const selectHasPlayersRequestFailed = (state: RootState) => state.lineupBuilder.playersFailed;
export const selectLineupBuilderPlayersDisplayed = (state: RootState) => state.lineupBuilder.playersDisplayed;
export const selectLineupBuilderSelectedTab = (state: RootState) => state.lineupBuilder.selectedTab;
export const selectLineupBuilderSelectedSecondaryTab = (state: RootState) => state.lineupBuilder.selectedSecondaryTab;
export const selectLineupBuilderBasketballSelectedTab = (state: RootState) => state.lineupBuilder.basketballSelectedTab;
export const selectLineupBuilderSortOrder = (state: RootState) => state.lineupBuilder.cardsSortOrder;
export const selectLineupBuilderBasketballSortOrder = (state: RootState) =>
  state.lineupBuilder.basketballCardsSortOrder;
export const selectLineupBuilderBaseballSortOrder = (state: RootState) => state.lineupBuilder.baseballCardsSortOrder;
/** The sort order for the selected sport. */
export const selectCardsSortOrder = (state: RootState) => {
  switch (selectLineupBuilderSport(state)) {
    case Sports.VexaloBasketball:
      return selectLineupBuilderBasketballSortOrder(state);
    case Sports.VexaloBaseball:
      return selectLineupBuilderBaseballSortOrder(state);
    default:
      return selectLineupBuilderSortOrder(state);
  }
};
export const selectLineupBuilderSearchByNameEnabled = (state: RootState) => state.lineupBuilder.searchByNameEnabled;
export const selectLineupBuilderSearchByNameInput = (state: RootState) => state.lineupBuilder.searchByNameInput;
export const selectLineupBuilderPlayersFilters = (state: RootState) => state.lineupBuilder.playersFilters;

export const selectLineupBuilderPlayersPreferences = (state: RootState) => state.lineupBuilder.playersPreferences;
export const selectHidePlayerPicture = (state: RootState) => state.lineupBuilder.playersPreferences.hidePlayerPicture;
export const selectPowerAdjustedEnabled = (state: RootState) => state.lineupBuilder.playersPreferences.powerAdjusted;
export const selectHideDuplicateCards = (state: RootState) => state.lineupBuilder.playersPreferences.hideDuplicates;
/** Whether the candidates' rows highlight a card's power, because the scores in them include it. */
export const selectHighlighPowerAdjusted = (state: RootState) => {
  const sport = selectLineupBuilderSport(state);
  const basketballTab = selectLineupBuilderBasketballSelectedTab(state);
  const showsMinutes = sport === Sports.VexaloBasketball && basketballTab === LineupBuilderBasketballTabs.Minutes;
  return sport !== Sports.VexaloFootball && !showsMinutes && selectPowerAdjustedEnabled(state);
};
