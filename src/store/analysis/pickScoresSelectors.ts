import { createSelector } from '@reduxjs/toolkit';
import { CardsSortOrders, DEFAULT_PICK_SCORES_FILTERS, LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import type { FootballPositions } from '@/constants/positions';
import { ALL_STAR, getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getResultCountLabel } from '@/i18n/filterLabels';
import { translate, type TextKey, t } from '@/i18n/translate';
import type { PickScoreRecord } from '@/records/analysis';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { selectNextGameById } from '@/store/players/selectors';
import { getFinalCount } from '@/store/requestStatus';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { matchesSearch } from '@/utils/foldAccents';
import { getPlayerLastName } from '@/utils/playerNames';
import { compareTexts, sortBy } from '@/utils/sorting';
import { pickScoresAdapter } from './pickScoresSlice';

export const selectPickScoresFilters = (state: RootState) => state.pickScorePref.filters;
export const selectPickScoresPreferences = (state: RootState) => state.pickScorePref.preferences;
export const selectPickScorePlayersDisplayed = (state: RootState) => state.pickScorePref.playersDisplayed;
export const selectPickScoresPositionsFilters = (state: RootState) => selectPickScoresFilters(state).footballPositions;
export const selectPickScorePlayerStatus = (state: RootState) => selectPickScoresFilters(state).playerStatus;
export const selectPickScoresTrustIndicator = (state: RootState) => selectPickScoresFilters(state).trustIndicator;
export const selectHasPickScoresFloorPriceFilter = (state: RootState) =>
  selectPickScoresFilters(state).floorPriceFilter;
export const selectHasPickScoresLatestPriceFilter = (state: RootState) =>
  selectPickScoresFilters(state).latestPriceFilter;
export const selectArePickScorePicturesHidden = (state: RootState) =>
  selectPickScoresPreferences(state).hidePlayerPicture;
export const selectPickScoresPricesFilter = (state: RootState) => selectPickScoresPreferences(state).priceDisplayed;
export const selectPickScoresScarcitiesFilters = (state: RootState) => selectPickScoresPreferences(state).scarcities;
export const selectPickScoresCurrencyFilter = (state: RootState) => selectPickScoresPreferences(state).localCurrency;
export const selectPickScoresTileStatus = (state: RootState) => state.pickScorePref.status;
export const selectPickScoreSelectedEligibleCompetitions = (state: RootState) =>
  state.pickScorePref.selectedEligibleCompetition;
export const selectPickScoreSelectedEligibleCompetitionName = createSelector(
  [selectPickScoreSelectedEligibleCompetitions, selectGameweekCenterEligibleCompetitions, selectLocale],
  getSelectedEligibleCompetitionsLabel,
);

const getShortPositionNameKey = (position: FootballPositions): TextKey =>
  `playerPositionsShort.${position.toLowerCase() as Lowercase<FootballPositions>}`;
/** Short names of the selected positions, for example "GK, FOR". */
export const selectPickScoreSelectedPositionsLabel = createSelector(
  [selectPickScoresPositionsFilters, selectLocale],
  (positions, locale) =>
    positions.length
      ? positions.map((position) => translate(getShortPositionNameKey(position), {}, locale).toUpperCase()).join(', ')
      : t('playerPositions.all', {}, locale),
);

/** Number of active filters. Only the cost range and the positions count. */
export const countNbrFilters = createSelector([selectPickScoresFilters], ({ costRange, footballPositions }) => {
  const [from, to] = DEFAULT_PICK_SCORES_FILTERS.costRange;
  return Number(costRange[0] !== from || costRange[1] !== to) + Number(footballPositions.length > 0);
});

/** Whether the filters have been changed since their last reset, or a competition is selected. */
export const selectArePickScoresFiltered = (state: RootState) =>
  selectPickScoresFilters(state) !== DEFAULT_PICK_SCORES_FILTERS ||
  !selectPickScoreSelectedEligibleCompetitions(state).includes(ALL_STAR);

export const selectPickScoresSortOrder = (state: RootState) => state.pickScorePref.cardsSortOrder;
export const selectPickScoresSearchByNameEnabled = (state: RootState) => state.pickScorePref.searchByNameEnabled;
export const selectPickScoresSearchByNameInput = (state: RootState) => state.pickScorePref.searchInput;

export const selectPickScoresStatus = (state: RootState) => state.pickScores.status;
/** Status of the full list's request until that list is loaded, then `idle`. */
export const selectRemainingPickScoresStatus = ({ pickScores }: RootState) =>
  pickScores.isComplete ? 'idle' : pickScores.status;
const pickScoreSelectors = pickScoresAdapter.getSelectors((state: RootState) => state.pickScores);
export const selectAllPickScores = pickScoreSelectors.selectAll;

/** Compares players by grade for sorting: AAA, AA, A, B and so on. Players without a grade come last. */
const compareGrades = (first: PickScoreRecord, second: PickScoreRecord) => {
  const [a, b] = [first.pickScore.score ?? '', second.pickScore.score ?? ''];
  return b.length - a.length || compareTexts(a, b);
};

type PickScoreRecords = readonly PickScoreRecord[];
const sortByName = (isDescending: boolean) => (rows: PickScoreRecords) =>
  sortBy(rows, ({ player }) => getPlayerLastName(player), isDescending);
const sortByCost = (isDescending: boolean) => (rows: PickScoreRecords) =>
  sortBy(rows, ({ cost }) => cost, isDescending);
const sortByScoreAgainstOpponent = (isDescending: boolean) => (rows: PickScoreRecords) =>
  sortBy(rows, ({ oppA }) => oppA, isDescending);

const SORT_FUNCTIONS: Record<CardsSortOrders, (rows: PickScoreRecords) => PickScoreRecord[]> = {
  [CardsSortOrders.Name_ASC]: sortByName(false),
  [CardsSortOrders.Name_DESC]: sortByName(true),
  [CardsSortOrders.Cost_ASC]: sortByCost(false),
  [CardsSortOrders.Cost_DESC]: sortByCost(true),
  [CardsSortOrders.Opp_Score_ASC]: sortByScoreAgainstOpponent(false),
  [CardsSortOrders.Opp_Score_DESC]: sortByScoreAgainstOpponent(true),
  [CardsSortOrders.Matchup_ASC]: sortByScoreAgainstOpponent(false),
  [CardsSortOrders.Matchup_DESC]: sortByScoreAgainstOpponent(true),
  [CardsSortOrders.Score_ASC]: (rows) => [...rows].sort((a, b) => compareGrades(b, a)),
  [CardsSortOrders.Score_DESC]: (rows) => [...rows].sort(compareGrades),
};

const selectOrderedPickScores = createSelector([selectAllPickScores, selectPickScoresSortOrder], (rows, order) =>
  SORT_FUNCTIONS[order](rows),
);
const selectMatchingPickScores = createSelector(
  [selectOrderedPickScores, selectPickScoresSearchByNameEnabled, selectPickScoresSearchByNameInput],
  (rows, isSearching, search) =>
    isSearching ? rows.filter(({ player }) => matchesSearch(search, player.DisplayName, player.MatchName)) : rows,
);
export const selectPickScoresFiltersSubtitle = (state: RootState) => {
  const { status, isComplete } = state.pickScores;
  return getResultCountLabel(
    getFinalCount(selectMatchingPickScores(state).length, status, isComplete),
    selectLocale(state),
  );
};
/** Rows shown so far. Scrolling shows more of them, but the search always covers all rows. */
export const selectSortedPickScore = createSelector(
  [selectMatchingPickScores, selectPickScorePlayersDisplayed],
  (rows, displayedCount) => rows.slice(0, displayedCount),
);
export const selectHasHiddenPickScores = (state: RootState) =>
  selectMatchingPickScores(state).length > selectPickScorePlayersDisplayed(state);
/** The club's game in the selected gameweek. */
export const selectGameOfTeam = (state: RootState, teamId = '') =>
  selectNextGameById(state, selectGameweekCenterSelectedGameWeekId(state) + teamId);

/**
 * Best players for the landing page tile. They come from the tile's latest response, or from the full list if it
 * arrived later.
 */
export const selectSortedPickScoreForLandingPage = createSelector(
  [selectAllPickScores, (state: RootState) => state.pickScores.tileIds],
  (rows, ids) =>
    rows
      .filter(({ id }) => !ids || ids.includes(id))
      .sort(compareGrades)
      .slice(0, LANDING_PAGE_DISPLAYED_BATCH),
);
