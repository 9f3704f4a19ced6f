import { createSelector } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { BasketballPlayerMainPositionsOptions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { MAX_PLAYER_AVERAGE_SCORE } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import type { RootState } from '@/store/store';
import type { ToggleablePreference } from './actions';
import { selectLineupBuilderSelectedCompetitionRules } from './selectedLineup';
import {
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderSport,
} from './selectors';

const countTrue = (conditions: readonly boolean[]) => conditions.filter(Boolean).length;
const isScoreRangeNarrowed = ([low, high]: readonly [number, number]) => low !== 0 || high !== MAX_PLAYER_AVERAGE_SCORE;
/** Whether some but not all options are selected. Selecting all of them usually has no effect. */
const isPartialSelection = (selected: readonly unknown[], optionCount: number) =>
  selected.length > 0 && selected.length < optionCount;

/** Number of active filters. */
export const selectFiltersNumber = (state: RootState) => {
  const filters = selectLineupBuilderPlayersFilters(state);
  const allowedScarcities = selectLineupBuilderSelectedCompetitionRules(state)?.allowedScarcities ?? [];
  return countTrue([
    isPartialSelection(filters.scarcities, allowedScarcities.length),
    selectLineupBuilderSport(state) === Sports.VexaloFootball && filters.seasonType !== CardSeasonTypes.All,
    filters.basketballPositions !== BasketballPlayerMainPositionsOptions.All,
    filters.playingStatus !== PlayingStatusOptions.All,
    isScoreRangeNarrowed(filters.basketballScoreFiltersL10),
    isScoreRangeNarrowed(filters.basketballScoreFiltersL40),
    isScoreRangeNarrowed(filters.basketballScoreFiltersSeason),
    selectLineupBuilderFootballPositionSelected(state) === LineupBuilderPlayerPositions.Extra &&
      isPartialSelection(filters.positions, 3),
    !!filters.leagues[0] && filters.leagues[0] !== 'all',
    filters.availabilityStatus !== 'all',
    // Selecting all three statuses also counts, because their probability range still applies.
    isPartialSelection(filters.playerStatus, 4),
    isPartialSelection(filters.trustIndicator, 3),
    filters.scoreFiltersL5.enabled,
    filters.scoreFiltersL15.enabled,
    filters.scoreFiltersL40.enabled,
    filters.showNgPlayers,
  ]);
};

const AMERICAN_PREFERENCE_NAMES: ToggleablePreference[] = [
  'powerAdjusted',
  'showPickedPlayers',
  'hideDuplicates',
  'hidePlayerPicture',
];
/**
 * Names of the preferences that apply to the open lineup. The others aren't included in the number of active
 * preferences.
 */
export const selectAvailablePreferenceNames = createSelector(
  [selectLineupBuilderSport, selectLineupBuilderSelectedCompetitionRules],
  (sport, rules): ToggleablePreference[] => {
    if (sport === Sports.VexaloBaseball) return AMERICAN_PREFERENCE_NAMES;
    if (sport === Sports.VexaloBasketball) return [...AMERICAN_PREFERENCE_NAMES, 'affordablePlayerOnly'];
    return [
      'homeAwayAdjusted',
      'powerAdjusted',
      'competitionAdjusted',
      'currentTeamOnly',
      'showPickedPlayers',
      'showOngoingOfferPlayers',
      'hidePlayerPicture',
      rules?.isCapped ? 'affordablePlayerOnly' : 'alwaysShowCost', // a competition with a cap always shows the cost
      ...(rules?.seasonBonusLimits !== undefined ? (['highlightSeasonCards'] as const) : []),
    ];
  },
);
export const selectPreferencesNumber = (state: RootState) => {
  const preferences = selectLineupBuilderPlayersPreferences(state);
  return countTrue(selectAvailablePreferenceNames(state).map((name) => preferences[name]));
};
