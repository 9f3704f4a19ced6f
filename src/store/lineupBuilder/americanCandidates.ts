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
import { sortedBy } from '@/utils/sorting';
import { findByName, lineupsByCard } from './candidateLists';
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
  selectLineupBuilderPlayersFailed,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSelectedLineupId,
  selectLineupBuilderSport,
  selectPowerAdjustedEnabled,
} from './selectors';

interface InDraft {
  /** The lineup of the draft that holds the card already. */
  lineup?: LineupBuilderLineupRecord;
  /** How many copies a row stands for. */
  duplicates?: number;
}
export type BasketballCandidate = BasketballCandidateRecord & InDraft;
export type BaseballCandidate = BaseballCandidateRecord & InDraft;
type Candidate = BasketballCandidate | BaseballCandidate;

const withLineups = <One extends Candidate>(
  candidates: readonly One[] | undefined,
  lineups: readonly LineupBuilderLineupRecord[],
): One[] => {
  const lineupOf = lineupsByCard(lineups);
  return (candidates ?? []).map((candidate) => {
    const lineup = lineupOf.get(candidate.card.TokenId);
    return lineup ? { ...candidate, lineup } : candidate;
  });
};

export const cardIsPickedInAnotherLineup = ({ lineup }: InDraft, selected?: { id: string }) =>
  !!lineup && lineup.id !== selected?.id;

/** Free copies of one player and scarcity become one row, at the place of the first, that shows the strongest. */
export const groupCards = <One extends Candidate>(candidates: readonly One[], selected?: { id: string }): One[] => {
  const rows: One[] = [];
  const places = new Map<string, number>();
  for (const candidate of candidates) {
    const key = `${candidate.card.PlayerId} ${candidate.card.Scarcity}`;
    const place = places.get(key);
    const shown = place === undefined ? undefined : rows[place];
    if (cardIsPickedInAnotherLineup(candidate, selected)) rows.push(candidate);
    else if (!shown || place === undefined) places.set(key, rows.push(candidate) - 1);
    else {
      const isStronger = Number(candidate.card.Power) > Number(shown.card.Power);
      rows[place] = { ...(isStronger ? candidate : shown), duplicates: (shown.duplicates ?? 1) + 1 };
    }
  }
  return rows;
};

/** What is picked already would be offered twice, but for the card that a pick would replace. */
const withoutPicked = <One extends Candidate>(candidates: readonly One[], selectedTokenId?: string) =>
  candidates.filter(({ lineup, card }) => !lineup || card.TokenId === selectedTokenId);

// Basketball: first what may be picked, then the copies

export const selectLineupBuilderBasketballCardsWithLineup = createSelector(
  [
    selectLineupBuilderSport,
    (state: RootState) => state.lineupBuilder.basketballPlayersData,
    selectLineupsForDraftSelected,
  ],
  (sport, data, lineups) =>
    sport === Sports.VexaloBasketball ? withLineups<BasketballCandidate>(data?.results, lineups) : [],
);

const selectFittingBasketballCards = createSelector(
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
    const free = preferences.showPickedPlayers ? candidates : withoutPicked(candidates, selected?.card.TokenId);
    const others = lineup.cards.filter((entry) => entry?.card.TokenId !== selected?.card.TokenId);
    const cap = rules?.isCapped && preferences.affordablePlayerOnly ? (rules.cappedLimit ?? 0) : Infinity;
    const fitting = free.filter(
      ({ nbGames = 0, average }) =>
        (showNgPlayers || nbGames > 0) &&
        // He may cost more than what is left: if he costs most of all, it is he who is free.
        calculateLineupCost([...others, { cost: average.AverageNoDnp }], rules?.hasMvp) <= cap,
    );
    return findByName(fitting, search);
  },
);

export const selectGroupedBasketballCards = createSelector(
  [selectFittingBasketballCards, selectHideDuplicateCards, selectSelectedAmericanLineup],
  (candidates, isGrouped, lineup) => (isGrouped && lineup ? groupCards(candidates, lineup) : candidates),
);
/** Nothing after a failure: what is held was found by other filters. */
export const selectBasketballCardsTotal = (state: RootState) =>
  selectLineupBuilderPlayersFailed(state) ? undefined : selectGroupedBasketballCards(state).length;

/** What a column shows. `power` is that of the card while the manager wants it counted, else 1. */
type Keys<One> = Record<string, (candidate: One, power: number) => string | number | undefined>;
const BASKETBALL_KEYS: Keys<BasketballCandidate> = {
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
const BASEBALL_KEYS: Keys<BaseballCandidate> = {
  l15: ({ average }) => average.AverageNoDnp,
  bestProj: ({ totalProjected }, power) => totalProjected * power,
  numberOfGames: ({ projections }) => projections?.length ?? 0,
  name: ({ player }) => getPlayerLastName(player),
};

/** An order is a key and a direction in one word. An unknown one changes nothing. */
const sortedIn = <One extends Candidate>(
  candidates: readonly One[],
  order: string,
  keys: Keys<One>,
  isPowerCounted = false,
) => {
  const [, name = '', direction] = /^(\w+)(Asc|Desc)$/.exec(order) ?? [];
  const keyOf = keys[name];
  if (!keyOf) return [...candidates];
  const powerOf = ({ card }: One) => (isPowerCounted ? Number(card.Power ?? 1) : 1);
  return sortedBy(candidates, (candidate) => keyOf(candidate, powerOf(candidate)), direction === 'Desc');
};
export const getSortedBasketballPlayers = (
  candidates: readonly BasketballCandidate[],
  order: LineupBuilderBasketballSortOrders,
  isPowerCounted?: boolean,
) => sortedIn(candidates, order, BASKETBALL_KEYS, isPowerCounted);
export const getSortedBaseballPlayers = (
  candidates: readonly BaseballCandidate[],
  order: LineupBuilderBaseballSortOrders,
  isPowerCounted?: boolean,
) => sortedIn(candidates, order, BASEBALL_KEYS, isPowerCounted);

const selectSortedBasketballCards = createSelector(
  [selectGroupedBasketballCards, selectLineupBuilderBasketballSortOrder, selectPowerAdjustedEnabled],
  getSortedBasketballPlayers,
);
export const selectLineupBuilderBasketballCards = createSelector(
  [selectSortedBasketballCards, selectLineupBuilderPlayersDisplayed],
  (candidates, count) => candidates.slice(0, count),
);
/** By the cards that they hold: those of the draft beside the open one. */
export const selectOtherLineups = createSelector(
  [selectLineupsForDraftSelected, selectLineupBuilderSelectedLineupId],
  (lineups, selectedId) => lineupsByCard(lineups.filter(({ id }) => id !== selectedId)),
);
/** What a suggestion must not take from them. */
export const selectBasketballPickedCardsIds = createSelector(selectOtherLineups, (lineups) => [...lineups.keys()]);

// Baseball: first the copies, so that a whole group may go

export const selectLineupBuilderBaseballCardsWithLineup = createSelector(
  [
    selectLineupBuilderSport,
    (state: RootState) => state.lineupBuilder.baseballPlayersData,
    selectLineupsForDraftSelected,
  ],
  (sport, data, lineups) =>
    sport === Sports.VexaloBaseball ? withLineups<BaseballCandidate>(data?.results, lineups) : [],
);
export const selectGroupedBaseballCards = createSelector(
  [selectLineupBuilderBaseballCardsWithLineup, selectHideDuplicateCards, selectSelectedAmericanLineup],
  (candidates, isGrouped, lineup) => (isGrouped && lineup ? groupCards(candidates, lineup) : candidates),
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
    const free = showPickedPlayers ? candidates : withoutPicked(candidates, selected?.card.TokenId);
    return findByName(getSortedBaseballPlayers(free, order, powerAdjusted), search);
  },
);
export const selectLineupBuilderBaseballCards = createSelector(
  [selectSortedBaseballCards, selectLineupBuilderPlayersDisplayed],
  (candidates, count) => candidates.slice(0, count),
);
/** With those of the open lineup, which stay in every suggestion. */
export const selectBaseballPickedCardsIds = createSelector(selectLineupsForDraftSelected, (lineups) => [
  ...lineupsByCard(lineups).keys(),
]);
