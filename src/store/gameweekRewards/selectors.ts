import { createSelector } from '@reduxjs/toolkit';
import {
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  GameweekCenterRewardsTabs,
} from '@/constants/gameweekRewards';
import { t } from '@/i18n/translate';
import type { RewardCompetitionRecord } from '@/records/gameweekRewards';
import type { TournamentOption } from '@/records/gameweeks';
import { createEffectiveFiltersSelector } from '@/store/filters/effectiveFilters';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLandingPageSentRewardsStats } from '@/store/gameweeks/landingPageSelectors';
import { selectFootballGameweekTournamentsSorted } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { matchesSearch } from '@/utils/foldAccents';

const selectRewardsPreferences = (state: RootState) => state.gameweekCenterRewardsPref;
/** Creates the part of a `ListHandle` that reads the filters of a tab. */
const createFilterSelectors = <Filters extends object>(
  defaults: Filters,
  selectFilters: (state: RootState) => Filters,
) => {
  const options = { defaults, selectFilters, selectSport: selectGameweekCenterSport };
  return { ...options, selectEffectiveFilters: createEffectiveFiltersSelector(options) };
};
export const cardsFilters = createFilterSelectors(
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  (state) => selectRewardsPreferences(state).filters,
);
export const boxesFilters = createFilterSelectors(
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  (state) => selectRewardsPreferences(state).boxesFilters,
);
export const selectSelectedBoxesTiers = (state: RootState) => selectRewardsPreferences(state).boxesFilters.tiers;
export const selectGameweekCenterRewardsSortOrder = (state: RootState) => selectRewardsPreferences(state).sortOrder;
export const selectGameweekCenterRewardsSearchInputEnabled = (state: RootState) =>
  selectRewardsPreferences(state).searchByNameEnabled;
export const selectGameweekCenterRewardsSearchInput = (state: RootState) =>
  selectRewardsPreferences(state).searchByNameInput;
export const selectGameweekCenterRewardsIsLoading = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  !!selectRewardsPreferences(state).isLoading[tab];

/** Returns the selected gameweek's `Id`, not its `id`. Empty if no gameweek is selected. */
export const selectServerGameweekId = (state: RootState) => selectGameweekCenterSelectedGameWeek(state)?.Id ?? '';
export const selectCurrentGameweekCardRewards = (state: RootState) =>
  state.gameweekCenterCardRewards.entities[selectServerGameweekId(state)];
export const selectCurrentGameweekBoxesRewards = (state: RootState) =>
  state.gameweekCenterBoxesRewards.entities[selectServerGameweekId(state)];

/** Number of rewards sent so far in the selected gameweek, as reported by the landing page. */
export const selectSentRewardsCount = (state: RootState) => {
  const sentRewards = selectLandingPageSentRewardsStats(state);
  return sentRewards && (sentRewards.totalCards ?? 0) + (sentRewards.totalBoxes ?? 0);
};

/** Returns a tab's rewards data for the selected gameweek. Fields that haven't been received yet are `undefined`. */
export const selectRewardsOfTab = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const cardRewards = selectCurrentGameweekCardRewards(state);
  const boxRewards = selectCurrentGameweekBoxesRewards(state);
  return tab === GameweekCenterRewardsTabs.CARDS
    ? { ...cardRewards, list: cardRewards?.cards }
    : { ...boxRewards, list: boxRewards?.rewardsBoxes };
};

/** Text in the search field. Empty if the field is closed. */
const selectSearchText = (state: RootState) =>
  selectRewardsPreferences(state).searchByNameEnabled ? selectRewardsPreferences(state).searchByNameInput : '';
const filterByWinner = <Row extends { winner: string }>(rows: readonly Row[] = [], search: string) =>
  rows.filter(({ winner }) => matchesSearch(search, winner));
export const selectFilteredRewards = createSelector(
  [(state: RootState) => selectCurrentGameweekCardRewards(state)?.cards, selectSearchText],
  filterByWinner,
);
export const selectFilteredBoxesRewards = createSelector(
  [(state: RootState) => selectCurrentGameweekBoxesRewards(state)?.rewardsBoxes, selectSearchText],
  filterByWinner,
);

const toTournamentOptions = (
  competitions: readonly RewardCompetitionRecord[] = [],
  tournaments: ReturnType<typeof selectFootballGameweekTournamentsSorted>,
): TournamentOption[] =>
  competitions
    .filter(({ displayName }) => displayName !== 'Rookie League')
    .map(({ displayName, divisionId }) => ({
      name: displayName,
      value: divisionId,
      logoUrl: tournaments.find((tournament) => tournament.divisionId === divisionId)?.LogoUrl,
    }));
/** Options for the picker of tournaments with card rewards. */
export const selectTournamentsForFilter = createSelector(
  [
    (state: RootState) => selectCurrentGameweekCardRewards(state)?.competitions,
    selectFootballGameweekTournamentsSorted,
  ],
  toTournamentOptions,
);
export const selectBoxesTournamentsForFilter = createSelector(
  [
    (state: RootState) => selectCurrentGameweekBoxesRewards(state)?.competitions,
    selectFootballGameweekTournamentsSorted,
  ],
  toTournamentOptions,
);

/**
 * Returns the id of the selected tournament if it has rewards, otherwise the id of the first tournament. Empty if there
 * are no tournaments.
 */
const getSelectedTournamentId = (options: readonly TournamentOption[], gameweekId: string, shortId: string) => {
  const selected = shortId && options.find(({ value }) => value === gameweekId + shortId);
  return (selected || options[0])?.value ?? '';
};
export const selectGameweekCenterRewardsSelectedTournamentId = (state: RootState) =>
  getSelectedTournamentId(
    selectTournamentsForFilter(state),
    selectServerGameweekId(state),
    selectRewardsPreferences(state).selectedTournamentShortId,
  );
export const selectGameweekCenterBoxesRewardsSelectedTournamentId = (state: RootState) =>
  getSelectedTournamentId(
    selectBoxesTournamentsForFilter(state),
    selectServerGameweekId(state),
    selectRewardsPreferences(state).boxesSelectedTournamentShortId,
  );
export const selectRewardsTournamentIdOfTab = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  tab === GameweekCenterRewardsTabs.CARDS
    ? selectGameweekCenterRewardsSelectedTournamentId(state)
    : selectGameweekCenterBoxesRewardsSelectedTournamentId(state);

export const selectRewardsTournamentOfTab = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const isCardsTab = tab === GameweekCenterRewardsTabs.CARDS;
  const id = selectRewardsTournamentIdOfTab(state, tab);
  const options = isCardsTab ? selectTournamentsForFilter(state) : selectBoxesTournamentsForFilter(state);
  return options.find(({ value }) => value === id);
};

export const selectTiersLabel = createSelector(
  [selectSelectedBoxesTiers, selectLocale],
  (tiers, locale) => tiers.join(', ') || t('filters.noTiersSelected', {}, locale),
);

/** Status of a tab's data. If there are no tournaments, there is no list to wait for. */
export const selectRewardsStatus = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  if (selectRewardsPreferences(state).failed[tab]) return 'failed';
  const { competitions, list } = selectRewardsOfTab(state, tab);
  return competitions && (list || !selectRewardsTournamentIdOfTab(state, tab)) ? 'succeeded' : 'pending';
};
