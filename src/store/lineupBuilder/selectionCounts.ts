import { createSelector } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { BasketballPlayerMainPositionsOptions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { MAX_PLAYER_AVERAGE_SCORE } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import type { RootState } from '@/store/store';
import type { LineupBuilderSwitch } from './actions';
import { selectLineupBuilderSelectedCompetitionRules } from './selectedLineup';
import {
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderSport,
} from './selectors';

const count = (conditions: readonly boolean[]) => conditions.filter(Boolean).length;
const isNarrowed = ([low, high]: readonly [number, number]) => low !== 0 || high !== MAX_PLAYER_AVERAGE_SCORE;
/** All of them at once narrow nothing. */
const isPart = (chosen: readonly unknown[], all: number) => chosen.length > 0 && chosen.length < all;

/** How many filters are on. */
export const selectFiltersNumber = (state: RootState) => {
  const filters = selectLineupBuilderPlayersFilters(state);
  const allowed = selectLineupBuilderSelectedCompetitionRules(state)?.allowedScarcities ?? [];
  return count([
    isPart(filters.scarcities, allowed.length),
    selectLineupBuilderSport(state) === Sports.VexaloFootball && filters.seasonType !== CardSeasonTypes.All,
    filters.basketballPositions !== BasketballPlayerMainPositionsOptions.All,
    filters.playingStatus !== PlayingStatusOptions.All,
    isNarrowed(filters.basketballScoreFiltersL10),
    isNarrowed(filters.basketballScoreFiltersL40),
    isNarrowed(filters.basketballScoreFiltersSeason),
    selectLineupBuilderFootballPositionSelected(state) === LineupBuilderPlayerPositions.Extra &&
      isPart(filters.positions, 3),
    !!filters.leagues[0] && filters.leagues[0] !== 'all',
    filters.availabilityStatus !== 'all',
    isPart(filters.playerStatus, 4),
    isPart(filters.trustIndicator, 3),
    filters.scoreFiltersL5.enabled,
    filters.scoreFiltersL15.enabled,
    filters.scoreFiltersL40.enabled,
    filters.showNgPlayers,
  ]);
};

const AMERICAN: LineupBuilderSwitch[] = ['powerAdjusted', 'showPickedPlayers', 'hideDuplicates', 'hidePlayerPicture'];
/** The preferences that can be switched for the lineup: no other one counts. */
export const selectOfferedPreferences = createSelector(
  [selectLineupBuilderSport, selectLineupBuilderSelectedCompetitionRules],
  (sport, rules): LineupBuilderSwitch[] => {
    if (sport === Sports.VexaloBaseball) return AMERICAN;
    if (sport === Sports.VexaloBasketball) return [...AMERICAN, 'affordablePlayerOnly'];
    return [
      'homeAwayAdjusted',
      'powerAdjusted',
      'competitionAdjusted',
      'currentTeamOnly',
      'showPickedPlayers',
      'showOngoingOfferPlayers',
      'hidePlayerPicture',
      rules?.isCapped ? 'affordablePlayerOnly' : 'alwaysShowCost', // under a cap it shows in any case
      ...(rules?.seasonBonusLimits !== undefined ? (['highlightSeasonCards'] as const) : []),
    ];
  },
);
export const selectPreferencesNumber = (state: RootState) => {
  const preferences = selectLineupBuilderPlayersPreferences(state);
  return count(selectOfferedPreferences(state).map((name) => preferences[name]));
};
