import { createSelector } from '@reduxjs/toolkit';
import { CardsSortOrders, DEFAULT_PICK_SCORES_FILTERS, LANDING_PAGE_DISPLAYED_BATCH } from '@/constants/analysis';
import type { FootballPositions } from '@/constants/positions';
import { ALL_STAR, getSelectedEligibleCompetitionsLabel } from '@/i18n/competitionOptions';
import { getResultsLabel } from '@/i18n/filterLabels';
import { translate, type TextKey, write } from '@/i18n/translate';
import type { PickScoreRecord } from '@/records/analysis';
import { getKnownCount } from '@/store/answer';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import { selectNextGameById } from '@/store/players/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isNamed } from '@/utils/foldAccents';
import { getPlayerLastName } from '@/utils/playerNames';
import { compareTexts, sortedBy } from '@/utils/sorting';
import { pickScoresAdapter } from './pickScoresSlice';

export const selectPickScoresFilters = (state: RootState) => state.pickScorePref.filters;
export const selectPickScoresPreferences = (state: RootState) => state.pickScorePref.preferences;
export const selectPickScorePlayersDisplayed = (state: RootState) => state.pickScorePref.playersDisplayed;
export const selectPickScoresPositionsFilters = (state: RootState) => selectPickScoresFilters(state).footballPositions;
export const selectPickScorePlayerStatus = (state: RootState) => selectPickScoresFilters(state).playerStatus;
export const selectPickScoresTrustIndicator = (state: RootState) => selectPickScoresFilters(state).trustIndicator;
export const selectPickScoresFloorPriceFilter = (state: RootState) => selectPickScoresFilters(state).floorPriceFilter;
export const selectPickScoresLatestPriceFilter = (state: RootState) => selectPickScoresFilters(state).latestPriceFilter;
export const selectPickScoresHidePicture = (state: RootState) => selectPickScoresPreferences(state).hidePlayerPicture;
export const selectPickScoresPricesFilter = (state: RootState) => selectPickScoresPreferences(state).priceDisplayed;
export const selectPickScoresScarcitiesFilters = (state: RootState) => selectPickScoresPreferences(state).scarcities;
export const selectPickScoresCurrencyFilter = (state: RootState) => selectPickScoresPreferences(state).localCurrency;
export const selectPickScoresTileAnswer = (state: RootState) => state.pickScorePref.answer;
export const selectPickScoreSelectedEligibleCompetitions = (state: RootState) =>
  state.pickScorePref.selectedEligibleCompetition;
export const selectPickScoreSelectedEligibleCompetitionName = createSelector(
  [selectPickScoreSelectedEligibleCompetitions, selectGameweekCenterEligibleCompetitions, selectLocale],
  getSelectedEligibleCompetitionsLabel,
);

const shortNameOf = (position: FootballPositions): TextKey =>
  `playerPositionsShort.${position.toLowerCase() as Lowercase<FootballPositions>}`;
/** "GK, FOR" */
export const selectPickScoreSelectedPositionsLabel = createSelector(
  [selectPickScoresPositionsFilters, selectLocale],
  (positions, locale) =>
    positions.length
      ? positions.map((position) => translate(shortNameOf(position), {}, locale).toUpperCase()).join(', ')
      : write('playerPositions.all', {}, locale),
);

/** Only the cost and the positions count. */
export const countNbrFilters = createSelector([selectPickScoresFilters], ({ costRange, footballPositions }) => {
  const [from, to] = DEFAULT_PICK_SCORES_FILTERS.costRange;
  return Number(costRange[0] !== from || costRange[1] !== to) + Number(footballPositions.length > 0);
});

/** By choices other than those that everyone starts with. */
export const selectPickScoresAreNarrowed = (state: RootState) =>
  selectPickScoresFilters(state) !== DEFAULT_PICK_SCORES_FILTERS ||
  !selectPickScoreSelectedEligibleCompetitions(state).includes(ALL_STAR);

export const selectPickScoresSortOrder = (state: RootState) => state.pickScorePref.cardsSortOrder;
export const selectPickScoresSearchByNameEnabled = (state: RootState) => state.pickScorePref.searchByNameEnabled;
export const selectPickScoresSearchByNameInput = (state: RootState) => state.pickScorePref.searchInput;

export const selectPickScoresAnswer = (state: RootState) => state.pickScores.answer;
/** To the question for what follows the few rows of the landing page. */
export const selectMorePickScoresAnswer = ({ pickScores }: RootState) =>
  pickScores.isWhole ? 'none' : pickScores.answer;
const records = pickScoresAdapter.getSelectors((state: RootState) => state.pickScores);
export const selectAllPickScores = records.selectAll;

/** AAA, AA, A, B: the longer grade first, then by alphabet; whoever has none comes last. */
const byGrade = (first: PickScoreRecord, second: PickScoreRecord) => {
  const [a, b] = [first.pickScore.score ?? '', second.pickScore.score ?? ''];
  return b.length - a.length || compareTexts(a, b);
};

type Rows = readonly PickScoreRecord[];
const sortByName = (isDescending: boolean) => (rows: Rows) =>
  sortedBy(rows, ({ player }) => getPlayerLastName(player), isDescending);
const sortByCost = (isDescending: boolean) => (rows: Rows) => sortedBy(rows, ({ cost }) => cost, isDescending);
const sortByOpponent = (isDescending: boolean) => (rows: Rows) => sortedBy(rows, ({ oppA }) => oppA, isDescending);

const SORTED: Record<CardsSortOrders, (rows: Rows) => PickScoreRecord[]> = {
  [CardsSortOrders.Name_ASC]: sortByName(false),
  [CardsSortOrders.Name_DESC]: sortByName(true),
  [CardsSortOrders.Cost_ASC]: sortByCost(false),
  [CardsSortOrders.Cost_DESC]: sortByCost(true),
  [CardsSortOrders.Opp_Score_ASC]: sortByOpponent(false),
  [CardsSortOrders.Opp_Score_DESC]: sortByOpponent(true),
  [CardsSortOrders.Matchup_ASC]: sortByOpponent(false),
  [CardsSortOrders.Matchup_DESC]: sortByOpponent(true),
  [CardsSortOrders.Score_ASC]: (rows) => [...rows].sort((a, b) => byGrade(b, a)),
  [CardsSortOrders.Score_DESC]: (rows) => [...rows].sort(byGrade),
};

const selectOrderedPickScores = createSelector([selectAllPickScores, selectPickScoresSortOrder], (rows, order) =>
  SORTED[order](rows),
);
const selectFoundPickScores = createSelector(
  [selectOrderedPickScores, selectPickScoresSearchByNameEnabled, selectPickScoresSearchByNameInput],
  (rows, isSearching, search) =>
    isSearching ? rows.filter(({ player }) => isNamed(search, player.DisplayName, player.MatchName)) : rows,
);
export const selectPickScoresFiltersSubtitle = (state: RootState) => {
  const { answer, isWhole } = state.pickScores;
  return getResultsLabel(getKnownCount(selectFoundPickScores(state).length, answer, isWhole), selectLocale(state));
};
/** What the page lists: it reveals its rows a few at a time, so a search also reaches those that are still to come. */
export const selectSortedPickScore = createSelector(
  [selectFoundPickScores, selectPickScorePlayersDisplayed],
  (rows, revealed) => rows.slice(0, revealed),
);
export const selectHasHiddenPickScores = (state: RootState) =>
  selectFoundPickScores(state).length > selectPickScorePlayersDisplayed(state);
/** The game that a player's club plays in the selected gameweek. */
export const selectGameOfPickScore = (state: RootState, teamId = '') =>
  selectNextGameById(state, selectGameweekCenterSelectedGameWeekId(state) + teamId);

/** The best that the last answer names: an older one may have named others. */
export const selectSortedPickScoreForLandingPage = createSelector(
  [selectAllPickScores, (state: RootState) => state.pickScores.tileIds],
  (rows, ids) =>
    rows
      .filter(({ id }) => !ids || ids.includes(id))
      .sort(byGrade)
      .slice(0, LANDING_PAGE_DISPLAYED_BATCH),
);
