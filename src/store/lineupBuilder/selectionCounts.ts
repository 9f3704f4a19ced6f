import { CardSeasonTypes } from '@/constants/cards';
import { LineupBuilderPickScore } from '@/constants/lineupBuilder';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { BasketballPlayerMainPositionsOptions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { MAX_PLAYER_AVERAGE_SCORE } from '@/constants/scoreScales';
import { Sports } from '@/constants/sports';
import type { RootState } from '@/store/store';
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

/** How many preferences are on, of those that the sheet shows. */
export const selectPreferencesNumber = (state: RootState) => {
  const preferences = selectLineupBuilderPlayersPreferences(state);
  const sport = selectLineupBuilderSport(state);
  const rules = selectLineupBuilderSelectedCompetitionRules(state);
  const everywhere = [preferences.hidePlayerPicture, preferences.powerAdjusted, preferences.showPickedPlayers];
  if (sport === Sports.VexaloBaseball) return count([...everywhere, preferences.hideDuplicates]);
  if (sport === Sports.VexaloBasketball)
    return count([...everywhere, preferences.hideDuplicates, preferences.affordablePlayerOnly]);
  return count([
    ...everywhere,
    preferences.showOngoingOfferPlayers,
    preferences.highlightSeasonCards && rules?.seasonBonusLimits !== undefined,
    preferences.affordablePlayerOnly && !!rules?.isCapped,
    preferences.alwaysShowCost,
    preferences.competitionAdjusted,
    preferences.currentTeamOnly,
    preferences.homeAwayAdjusted,
    preferences.pickScore !== LineupBuilderPickScore.Global,
  ]);
};
