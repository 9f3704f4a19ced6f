import { createSelector } from '@reduxjs/toolkit';
import { LineupBuilderBaseballSortOrders, LineupBuilderBasketballSortOrders } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type {
  LineupBuilderLineupRecord,
  BaseballCandidateRecord,
  BasketballCandidateRecord,
} from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { calculateLineupCost } from '@/utils/lineupCosts';
import { getPlayerLastName } from '@/utils/playerNames';
import { sortBy } from '@/utils/sorting';
import { filterByName, getLineupsByCardId } from './candidateLists';
import {
  selectLineupBuilderPlayerSelected,
  selectLineupBuilderSelectedCompetitionRules,
  selectSelectedAmericanLineup,
  selectLineupsForDraftSelected,
} from './selectedLineup';
import {
  selectHideDuplicateCards,
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderBaseballSortOrder,
  selectLineupBuilderBasketballSortOrder,
  selectLineupBuilderPlayersDisplayed,
  selectHasPlayersRequestFailed,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSelectedLineupId,
  selectLineupBuilderSport,
  selectPowerAdjustedEnabled,
} from './selectors';

interface CandidateRowFields {
  /** The draft's lineup that already contains the card. */
  lineup?: LineupBuilderLineupRecord;
  /** Number of cards that were merged into this row. */
  duplicates?: number;
}
export type BasketballCandidate = BasketballCandidateRecord & CandidateRowFields;
export type BaseballCandidate = BaseballCandidateRecord & CandidateRowFields;
type Candidate = BasketballCandidate | BaseballCandidate;

const addLineupsToCandidates = <Item extends Candidate>(
  candidates: readonly Item[] | undefined,
  lineups: readonly LineupBuilderLineupRecord[],
): Item[] => {
  const lineupsByCardId = getLineupsByCardId(lineups);
  return (candidates ?? []).map((candidate) => {
    const lineup = lineupsByCardId.get(candidate.card.TokenId);
    return lineup ? { ...candidate, lineup } : candidate;
  });
};

export const cardIsPickedInAnotherLineup = ({ lineup }: CandidateRowFields, selected?: { id: string }) =>
  !!lineup && lineup.id !== selected?.id;

/**
 * Merges cards of the same player and scarcity into one row, except cards in other lineups. The row shows the card with
 * the most power, but keeps the place of the first card.
 */
export const groupCards = <Item extends Candidate>(candidates: readonly Item[], selected?: { id: string }): Item[] => {
  const rows: Item[] = [];
  const rowIndexes = new Map<string, number>();
  for (const candidate of candidates) {
    const key = `${candidate.card.PlayerId} ${candidate.card.Scarcity}`;
    const rowIndex = rowIndexes.get(key);
    const existingRow = rowIndex === undefined ? undefined : rows[rowIndex];
    if (cardIsPickedInAnotherLineup(candidate, selected)) rows.push(candidate);
    else if (!existingRow || rowIndex === undefined) rowIndexes.set(key, rows.push(candidate) - 1);
    else {
      const isStronger = Number(candidate.card.Power) > Number(existingRow.card.Power);
      rows[rowIndex] = { ...(isStronger ? candidate : existingRow), duplicates: (existingRow.duplicates ?? 1) + 1 };
    }
  }
  return rows;
};

/** Removes cards that are already in a lineup, except the card in the selected position, which a pick would replace. */
const removePickedCards = <Item extends Candidate>(candidates: readonly Item[], selectedTokenId?: string) =>
  candidates.filter(({ lineup, card }) => !lineup || card.TokenId === selectedTokenId);

// Basketball: candidates are filtered before copies are merged

export const selectLineupBuilderBasketballCardsWithLineup = createSelector(
  [
    selectLineupBuilderSport,
    (state: RootState) => state.lineupBuilder.basketballPlayersData,
    selectLineupsForDraftSelected,
  ],
  (sport, response, lineups) =>
    sport === Sports.VexaloBasketball ? addLineupsToCandidates<BasketballCandidate>(response?.results, lineups) : [],
);

const selectMatchingBasketballCards = createSelector(
  [
    selectLineupBuilderBasketballCardsWithLineup,
    selectSelectedAmericanLineup,
    selectLineupBuilderPlayerSelected,
    selectLineupBuilderPlayersPreferences,
    selectLineupBuilderPlayersFilters,
    selectLineupBuilderSelectedCompetitionRules,
    selectLineupBuilderSearchByNameInput,
  ],
  (candidates, lineup, selected, preferences, { showNgPlayers }, rules, search) => {
    if (!lineup) return candidates;
    const availableCards = preferences.showPickedPlayers
      ? candidates
      : removePickedCards(candidates, selected?.card.TokenId);
    const otherLineupCards = lineup.cards.filter((lineupCard) => lineupCard?.card.TokenId !== selected?.card.TokenId);
    const maxCost = rules?.isCapped && preferences.affordablePlayerOnly ? (rules.cappedLimit ?? 0) : Infinity;
    const matchingCards = availableCards.filter(
      ({ nbGames = 0, average }) =>
        (showNgPlayers || nbGames > 0) &&
        // With an MVP, the most expensive card is free, so a candidate may cost more than the remaining budget.
        calculateLineupCost([...otherLineupCards, { cost: average.AverageNoDnp }], rules?.hasMvp) <= maxCost,
    );
    return filterByName(matchingCards, search);
  },
);

export const selectGroupedBasketballCards = createSelector(
  [selectMatchingBasketballCards, selectHideDuplicateCards, selectSelectedAmericanLineup],
  (candidates, shouldGroup, lineup) => (shouldGroup && lineup ? groupCards(candidates, lineup) : candidates),
);
/**
 * Number of cards in the list. `undefined` after a failure, because the stored cards are from a request with older
 * filters.
 */
export const selectBasketballCardsTotal = (state: RootState) =>
  selectHasPlayersRequestFailed(state) ? undefined : selectGroupedBasketballCards(state).length;

/**
 * Functions that return the value of each sortable column. `power` is the card's power if the preference
 * `powerAdjusted` is on, otherwise 1.
 */
type SortValueGetters<Item> = Record<string, (candidate: Item, power: number) => string | number | undefined>;
const BASKETBALL_SORT_VALUE_GETTERS: SortValueGetters<BasketballCandidate> = {
  l10: ({ average }) => average.AverageNoDnp,
  bestProj: ({ bestProjection }, power) => bestProjection * power,
  diff: ({ projectionDiff }) => projectionDiff,
  ratio: ({ projectionRatio }) => projectionRatio,
  vol: ({ detailedStats }) => detailedStats?.stdDev,
  up: ({ upside = NaN }, power) => upside * power,
  down: ({ downside = NaN }, power) => downside * power,
  ceiling: ({ ceiling = NaN }, power) => ceiling * power,
  floor: ({ floor = NaN }, power) => floor * power,
  numberOfGames: ({ projections }) => projections?.length ?? 0,
  projectedMinutes: ({ bestMinutes }) => bestMinutes,
  l10Minutes: ({ average }) => average.GamesPlayed,
  minutesDiff: ({ minutesDiff }) => minutesDiff,
  name: ({ player }) => getPlayerLastName(player),
};
const BASEBALL_SORT_VALUE_GETTERS: SortValueGetters<BaseballCandidate> = {
  l15: ({ average }) => average.AverageNoDnp,
  bestProj: ({ totalProjected }, power) => totalProjected * power,
  numberOfGames: ({ projections }) => projections?.length ?? 0,
  name: ({ player }) => getPlayerLastName(player),
};

/**
 * Sorts candidates by `order`, which consists of a key and a direction, such as `l10Desc`. An unknown order changes
 * nothing.
 */
const sortCandidates = <Item extends Candidate>(
  candidates: readonly Item[],
  order: string,
  sortValueGetters: SortValueGetters<Item>,
  includesPower = false,
) => {
  const [, name = '', direction] = /^(\w+)(Asc|Desc)$/.exec(order) ?? [];
  const getSortValue = sortValueGetters[name];
  if (!getSortValue) return [...candidates];
  const getPower = ({ card }: Item) => (includesPower ? Number(card.Power ?? 1) : 1);
  return sortBy(candidates, (candidate) => getSortValue(candidate, getPower(candidate)), direction === 'Desc');
};
export const getSortedBasketballPlayers = (
  candidates: readonly BasketballCandidate[],
  order: LineupBuilderBasketballSortOrders,
  includesPower?: boolean,
) => sortCandidates(candidates, order, BASKETBALL_SORT_VALUE_GETTERS, includesPower);
export const getSortedBaseballPlayers = (
  candidates: readonly BaseballCandidate[],
  order: LineupBuilderBaseballSortOrders,
  includesPower?: boolean,
) => sortCandidates(candidates, order, BASEBALL_SORT_VALUE_GETTERS, includesPower);

const selectSortedBasketballCards = createSelector(
  [selectGroupedBasketballCards, selectLineupBuilderBasketballSortOrder, selectPowerAdjustedEnabled],
  getSortedBasketballPlayers,
);
export const selectLineupBuilderBasketballCards = createSelector(
  [selectSortedBasketballCards, selectLineupBuilderPlayersDisplayed],
  (candidates, count) => candidates.slice(0, count),
);
/** The draft's lineups except the open one, by the ids of their cards. */
export const selectOtherLineupsByCardId = createSelector(
  [selectLineupsForDraftSelected, selectLineupBuilderSelectedLineupId],
  (lineups, selectedLineupId) => getLineupsByCardId(lineups.filter(({ id }) => id !== selectedLineupId)),
);
/** Ids of cards in other lineups, which suggestions only use if the user allows it. */
export const selectBasketballPickedCardsIds = createSelector(selectOtherLineupsByCardId, (lineups) => [
  ...lineups.keys(),
]);

// Baseball: copies are merged before candidates are filtered, so a group is removed if the card that it shows is picked

export const selectLineupBuilderBaseballCardsWithLineup = createSelector(
  [
    selectLineupBuilderSport,
    (state: RootState) => state.lineupBuilder.baseballPlayersData,
    selectLineupsForDraftSelected,
  ],
  (sport, response, lineups) =>
    sport === Sports.VexaloBaseball ? addLineupsToCandidates<BaseballCandidate>(response?.results, lineups) : [],
);
export const selectGroupedBaseballCards = createSelector(
  [selectLineupBuilderBaseballCardsWithLineup, selectHideDuplicateCards, selectSelectedAmericanLineup],
  (candidates, shouldGroup, lineup) => (shouldGroup && lineup ? groupCards(candidates, lineup) : candidates),
);
const selectSortedBaseballCards = createSelector(
  [
    selectGroupedBaseballCards,
    selectLineupBuilderPlayersPreferences,
    selectLineupBuilderPlayerSelected,
    selectLineupBuilderBaseballSortOrder,
    selectLineupBuilderSearchByNameInput,
  ],
  (candidates, { showPickedPlayers, powerAdjusted }, selected, order, search) => {
    const availableCards = showPickedPlayers ? candidates : removePickedCards(candidates, selected?.card.TokenId);
    return filterByName(getSortedBaseballPlayers(availableCards, order, powerAdjusted), search);
  },
);
export const selectLineupBuilderBaseballCards = createSelector(
  [selectSortedBaseballCards, selectLineupBuilderPlayersDisplayed],
  (candidates, count) => candidates.slice(0, count),
);
/**
 * Ids of cards that suggestions must not add. Includes those in the open lineup, because every suggestion keeps them.
 */
export const selectBaseballPickedCardsIds = createSelector(selectLineupsForDraftSelected, (lineups) => [
  ...getLineupsByCardId(lineups).keys(),
]);
