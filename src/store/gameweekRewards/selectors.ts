import { createSelector } from '@reduxjs/toolkit';
import {
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  GameweekCenterRewardsTabs,
} from '@/constants/gameweekRewards';
import { write } from '@/i18n/translate';
import type { RewardCompetitionRecord } from '@/records/gameweekRewards';
import type { TournamentOption } from '@/records/gameweeks';
import { selectorInForce } from '@/store/filters/filtersInForce';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLandingPageSentRewardsStats } from '@/store/gameweeks/landingPageSelectors';
import { selectFootballGameweekTournamentsSorted } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isNamed } from '@/utils/foldAccents';

const pref = (state: RootState) => state.gameweekCenterRewardsPref;
/** How the filters of a tab are read: see `ListHandle`. */
const readFilters = <Own extends object>(defaults: Own, selectFilters: (state: RootState) => Own) => {
  const own = { defaults, selectFilters, selectSport: selectGameweekCenterSport };
  return { ...own, selectInForce: selectorInForce(own) };
};
export const cardsFilters = readFilters(DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS, (state) => pref(state).filters);
export const boxesFilters = readFilters(
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  (state) => pref(state).boxesFilters,
);
export const selectSelectedBoxesTiers = (state: RootState) => pref(state).boxesFilters.tiers;
export const selectGameweekCenterRewardsSortOrder = (state: RootState) => pref(state).sortOrder;
export const selectGameweekCenterRewardsSearchInputEnabled = (state: RootState) => pref(state).searchByNameEnabled;
export const selectGameweekCenterRewardsSearchInput = (state: RootState) => pref(state).searchByNameInput;
export const selectGameweekCenterRewardsIsLoading = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  !!pref(state).isLoading[tab];

/** Of the gameweek on show; empty while there is none. */
export const selectGameweekId = (state: RootState) => selectGameweekCenterSelectedGameWeek(state)?.Id ?? '';
export const selectCurrentGameweekCardRewards = (state: RootState) =>
  state.gameweekCenterCardRewards.entities[selectGameweekId(state)];
export const selectCurrentGameweekBoxesRewards = (state: RootState) =>
  state.gameweekCenterBoxesRewards.entities[selectGameweekId(state)];

/** How many rewards the gameweek has sent so far, as its landing page says. */
export const selectSentCount = (state: RootState) => {
  const sent = selectLandingPageSentRewardsStats(state);
  return sent && (sent.totalCards ?? 0) + (sent.totalBoxes ?? 0);
};

/** Each part is missing until it was asked for. */
export const selectRewardsOfTab = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const cards = selectCurrentGameweekCardRewards(state);
  const boxes = selectCurrentGameweekBoxesRewards(state);
  return tab === GameweekCenterRewardsTabs.CARDS
    ? { ...cards, list: cards?.cards }
    : { ...boxes, list: boxes?.rewardsBoxes };
};

/** What the open search field asks for. */
const selectSearch = (state: RootState) => (pref(state).searchByNameEnabled ? pref(state).searchByNameInput : '');
const findWinners = <Row extends { winner: string }>(rows: readonly Row[] = [], search: string) =>
  rows.filter(({ winner }) => isNamed(search, winner));
export const selectFilteredRewards = createSelector(
  [(state: RootState) => selectCurrentGameweekCardRewards(state)?.cards, selectSearch],
  findWinners,
);
export const selectFilteredBoxesRewards = createSelector(
  [(state: RootState) => selectCurrentGameweekBoxesRewards(state)?.rewardsBoxes, selectSearch],
  findWinners,
);

const getOptions = (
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
/** Those with rewards, for a picker. */
export const selectTournamentsForFilter = createSelector(
  [
    (state: RootState) => selectCurrentGameweekCardRewards(state)?.competitions,
    selectFootballGameweekTournamentsSorted,
  ],
  getOptions,
);
export const selectBoxesTournamentsForFilter = createSelector(
  [
    (state: RootState) => selectCurrentGameweekBoxesRewards(state)?.competitions,
    selectFootballGameweekTournamentsSorted,
  ],
  getOptions,
);

/** The chosen one where something was won in it, else the first; empty without any. */
const getTournamentId = (options: readonly TournamentOption[], gameweekId: string, shortId: string) => {
  const chosen = shortId && options.find(({ value }) => value === gameweekId + shortId);
  return (chosen || options[0])?.value ?? '';
};
export const selectGameweekCenterRewardsSelectedTournamentId = (state: RootState) =>
  getTournamentId(selectTournamentsForFilter(state), selectGameweekId(state), pref(state).selectedTournamentShortId);
export const selectGameweekCenterBoxesRewardsSelectedTournamentId = (state: RootState) =>
  getTournamentId(
    selectBoxesTournamentsForFilter(state),
    selectGameweekId(state),
    pref(state).boxesSelectedTournamentShortId,
  );
export const selectRewardsTournamentIdOfTab = (state: RootState, tab: GameweekCenterRewardsTabs) =>
  tab === GameweekCenterRewardsTabs.CARDS
    ? selectGameweekCenterRewardsSelectedTournamentId(state)
    : selectGameweekCenterBoxesRewardsSelectedTournamentId(state);

export const selectRewardsTournamentOfTab = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const isOfCards = tab === GameweekCenterRewardsTabs.CARDS;
  const id = selectRewardsTournamentIdOfTab(state, tab);
  const options = isOfCards ? selectTournamentsForFilter(state) : selectBoxesTournamentsForFilter(state);
  return options.find(({ value }) => value === id);
};

export const selectTiersLabel = createSelector(
  [selectSelectedBoxesTiers, selectLocale],
  (tiers, locale) => tiers.join(', ') || write('filters.noTiersSelected', {}, locale),
);

/** What a tab can show. Without a tournament there is no list to wait for. */
export const selectRewardsAnswer = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  if (pref(state).failed[tab]) return 'failed';
  const { competitions, list } = selectRewardsOfTab(state, tab);
  return competitions && (list || !selectRewardsTournamentIdOfTab(state, tab)) ? 'given' : 'awaited';
};
