import { createSelector } from '@reduxjs/toolkit';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import { SORTED_FOOTBALL_POSITIONS, type LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { getFootballPositionNameShort } from '@/i18n/positionNames';
import { translate } from '@/i18n/translate';
import type {
  SlotCards,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
  SuggestedPlayerRecord,
} from '@/records/lineupSuggestion';
import { selectOtherLineups } from '@/store/lineupBuilder/americanCandidates';
import {
  selectLineupBuilderSelectedCompetitionRules,
  selectLineupCaptainTokenId,
} from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import type { RootState } from '@/store/store';
import { calculateLineupCost, getMvpPlace } from '@/utils/lineupCosts';
import { getProjectedScore } from '@/utils/lineupProjection';
import {
  getBestCaptainCardId,
  getDiscardedFootballPlayerId,
  getFootballLineup,
  getNeighbour,
  getNextCombination,
} from '@/utils/suggestedLineups';
import { upperFirst } from '@/utils/upperFirst';

export const selectLineupSuggestionShowCardBack = (state: RootState) => state.lineupSuggestion.showCardBack;
export const selectLineupSuggestionIsLoading = (state: RootState) => state.lineupSuggestion.isLoading;
export const selectLineupSuggestionLongLoadingTime = (state: RootState) => state.lineupSuggestion.isLongLoadingTime;
export const selectLineupSuggestionIsError = (state: RootState) => state.lineupSuggestion.isError;
export const selectSelectedSuggestedLineup = (state: RootState) => state.lineupSuggestion.selectedSuggestedLineup;
export const selectLastActionOnSuggestion = (state: RootState) => state.lineupSuggestion.lastActionOnSuggestion;
export const selectLockModeEnabled = (state: RootState) => state.lineupSuggestion.lockModeEnabled;
export const selectDiscardedPlayersIds = (state: RootState) => state.lineupSuggestion.discardedPlayersIds;
export const selectSuggestionSettings = (state: RootState) => state.lineupSuggestion.settings;
export const selectPreferredProjection = (state: RootState) => selectSuggestionSettings(state).preferredProjection;
export const selectSuggestedPlayersFilter = (state: RootState) => selectSuggestionSettings(state).suggestedPlayers;
/** As the text that options have. */
export const selectGamesImportance = (state: RootState) => String(selectSuggestionSettings(state).gamesImportance);

const NO_CARDS: readonly string[] = [];
/** The last cards of a slot, the one that is shown at the end. */
export const selectLineupCardsIdsHistory = (state: RootState, slot: string | number) =>
  state.lineupSuggestion.lineupCardsIdsHistory[slot] ?? NO_CARDS;

/** Nothing has been suggested yet. */
export const selectLineupSuggestionDisplayLoading = ({ lineupSuggestion }: RootState) =>
  lineupSuggestion.isLoading && !lineupSuggestion.latestSuggestion;
/** A football lineup takes no other change meanwhile. */
export const selectLineupSuggestionTakeBackLoading = (state: RootState) =>
  selectIsLineupBuilderFootball(state) && state.lineupSuggestion.isLoading && !!state.lineupSuggestion.latestSuggestion;

/** Which positions of a football suggestion no card could take; empty when there is nothing to tell. */
export const selectSuggestionToastMessage = ({ lineupSuggestion: { emptyPositions } }: RootState) => {
  const count = emptyPositions.length;
  if (!count) return '';
  const positions = emptyPositions
    .map((position) =>
      (getFootballPositionNameShort(position) || translate('playerPositionsShort.extra')).toUpperCase(),
    )
    .join(', ');
  return upperFirst(
    count === SORTED_FOOTBALL_POSITIONS.length
      ? translate('lineupBuilder.suggestion.notEnoughCards')
      : translate('lineupBuilder.suggestion.noCardsForPositions', { count, positions }),
  );
};

// The lineups. All suggestions that the store holds are of the lineup builder's sport.

const selectPlayers = (state: RootState) => state.suggestedPlayers.entities;
const selectFootballPlayers = (state: RootState) =>
  selectPlayers(state) as Record<string, SuggestedFootballPlayerRecord>;
const selectLatestCardsIds = ({ lineupSuggestion }: RootState) => lineupSuggestion.latestSuggestion?.cardsIds;
const selectPreviousCardsIds = ({ lineupSuggestion }: RootState) => lineupSuggestion.previousSuggestion?.cardsIds;
const selectShownCardsIds = (state: RootState) =>
  selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous
    ? selectPreviousCardsIds(state)
    : selectLatestCardsIds(state);

export const selectSuggestedPlayerById = (state: RootState, cardId: string): SuggestedPlayerRecord | undefined =>
  selectPlayers(state)[cardId];

const fill = (cardsIds: SlotCards | undefined, players: Record<string, SuggestedPlayerRecord>) =>
  Object.fromEntries(Object.entries(cardsIds ?? {}).map(([slot, cardId]) => [slot, players[cardId ?? ''] ?? null]));
export const selectLatestLineup = createSelector([selectLatestCardsIds, selectPlayers], fill);
const selectPreviousLineup = createSelector([selectPreviousCardsIds, selectPlayers], fill);
const selectShownLineup = createSelector([selectShownCardsIds, selectPlayers], fill);

export const selectLatestLineupFootball = createSelector(
  [selectLatestCardsIds, selectFootballPlayers],
  getFootballLineup,
);
/** The one that is shown. */
export const selectLineupFootball = createSelector([selectShownCardsIds, selectFootballPlayers], getFootballLineup);

const countCards = (cardsIds: SlotCards | undefined) =>
  Object.values(cardsIds ?? {}).filter((cardId) => !!cardId).length;
/** In football only a whole lineup comes back. */
export const selectCanRevertLineups = (state: RootState) => {
  const count = countCards(selectPreviousCardsIds(state));
  return selectIsLineupBuilderFootball(state) ? count === SORTED_FOOTBALL_POSITIONS.length : count > 0;
};
export const selectPreviousLineupIsSelected = (state: RootState) =>
  selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous && selectCanRevertLineups(state);

// What the current suggestion costs, and who leads the one that is shown

export const selectSuggestedLineupRemainingBudget = (state: RootState) => {
  const { isCapped, cappedLimit = 0, hasMvp } = selectLineupBuilderSelectedCompetitionRules(state) ?? {};
  return isCapped ? cappedLimit - calculateLineupCost(Object.values(selectLatestLineup(state)), hasMvp) : 0;
};

/** The manager's own captain, as long as he is suggested too. */
export const selectSuggestedCaptainCardId = (state: RootState) => {
  const rules = selectLineupBuilderSelectedCompetitionRules(state);
  if (!rules?.withCaptain) return undefined;
  const own = selectLineupCaptainTokenId(state);
  const isSuggested = !!own && Object.values(selectShownCardsIds(state) ?? {}).includes(own);
  return isSuggested ? own : getBestCaptainCardId(selectLineupFootball(state), rules.captainAllowedScarcities ?? []);
};

/** It is the captain, or the card that costs nothing. */
export const selectSuggestedCardIsPromoted = (state: RootState, cardId: string) => {
  if (selectIsLineupBuilderFootball(state)) return selectSuggestedCaptainCardId(state) === cardId;
  const cards = Object.values(selectShownLineup(state));
  return cards[getMvpPlace(selectLineupBuilderSelectedCompetitionRules(state), cards)]?.card.TokenId === cardId;
};

// Locked cards

export const selectCanLockPlayers = (state: RootState) =>
  !!selectLineupBuilderSelectedCompetitionRules(state)?.isCapped;
export const selectCardIsLocked = (state: RootState, cardId: string) =>
  Object.values(state.lineupSuggestion.lockedCardsIds).includes(cardId);
export const selectLockedPlayersLength = (state: RootState) =>
  Object.keys(state.lineupSuggestion.lockedCardsIds).length;

// Discarded players

const selectDiscardedPlayersFootball = createSelector(
  [selectDiscardedPlayersIds, selectFootballPlayers],
  (ids, players) =>
    ids.flatMap((id) => Object.values(players).find((one) => getDiscardedFootballPlayerId(one) === id) ?? []),
);
const selectDiscardedPlayersBasketball = createSelector(
  [selectDiscardedPlayersIds, selectPlayers],
  (ids, players) =>
    Object.values(players).filter(({ player }) => ids.includes(player.PlayerId)) as SuggestedBasketballPlayerRecord[],
);
export const selectDiscardedPlayers = (state: RootState) =>
  selectIsLineupBuilderFootball(state)
    ? selectDiscardedPlayersFootball(state)
    : selectDiscardedPlayersBasketball(state);

// What football's last answer offers instead of the lineup

const selectOffer = ({ lineupSuggestion }: RootState) => lineupSuggestion.footballOffer;
export const selectFootballSuggestionType = (state: RootState) => selectOffer(state)?.type;

/** The lineup that comes when a player is discarded as well, if the last answer holds one. */
export const selectNextCombination = (state: RootState, discardedId?: string) =>
  getNextCombination(selectOffer(state)?.combinations ?? [], selectFootballPlayers(state), {
    discardedIds: [...selectDiscardedPlayersIds(state), ...(discardedId ? [discardedId] : [])],
    locked: state.lineupSuggestion.lockedCardsIds,
  });
/** Whether there is anybody else for a position. Other sports always ask. */
export const selectHasNextCombinationForFootballPosition = (
  state: RootState,
  position?: LineupBuilderPlayerPositions,
) => {
  if (!selectIsLineupBuilderFootball(state)) return true;
  if (position && selectOffer(state)?.has_more_players_combinations?.[position]) return true;
  const shown = position && selectLatestLineupFootball(state)[position];
  return !!selectNextCombination(state, shown ? getDiscardedFootballPlayerId(shown) : undefined);
};

const selectNeighbour =
  (direction: 'next' | 'previous') => (state: RootState, position: LineupBuilderPlayerPositions) => {
    const players = selectFootballPlayers(state);
    const candidates = (selectOffer(state)?.cards_by_position?.[position] ?? []).flatMap((id) => players[id] ?? []);
    return getNeighbour(candidates, selectLatestLineupFootball(state), position, direction)?.card.TokenId;
  };
export const selectNextSuggestionCardIdForPosition = selectNeighbour('next');
export const selectPreviousSuggestionCardIdForPosition = selectNeighbour('previous');

// What basketball tells of single cards

const isBasketball = (state: RootState) => selectLineupBuilderSport(state) === Sports.VexaloBasketball;

/** It was not in the suggestion before. */
export const selectCardIsNewBasketball = (state: RootState, cardId: string) => {
  const before = selectPreviousCardsIds(state);
  return isBasketball(state) && !!before && !Object.values(before).includes(cardId);
};
/** The other lineup of the draft that holds the card. */
export const selectBasketballCardOtherLineup = (state: RootState, cardId: string) =>
  isBasketball(state) ? selectOtherLineups(state).get(cardId) : undefined;

// The score that basketball and baseball expect, and what it wins

const selectScores = (state: RootState) => {
  const latest = getProjectedScore(Object.values(selectLatestLineup(state)));
  const previous = selectPreviousCardsIds(state)
    ? getProjectedScore(Object.values(selectPreviousLineup(state)))
    : undefined;
  return selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous
    ? { shown: previous, other: latest }
    : { shown: latest, other: previous };
};
export const selectProjectedScore = (state: RootState) => selectScores(state).shown;
/** How much better the shown lineup is than the other one. */
export const selectProjectedScoreDifference = (state: RootState) => {
  const { shown, other } = selectScores(state);
  return shown === undefined || other === undefined ? undefined : shown - other;
};

/** The tier that the shown lineup reaches; the highest one has no upper end. Nothing until the tiers are known. */
export const selectSuggestLineupProjectedReward = (state: RootState) => {
  const tiers = state.lineupBuilder.basketballPlayersData?.divisionStats?.stats;
  if (!tiers) return undefined;
  const score = selectProjectedScore(state) ?? 0;
  const top = Math.max(...tiers.map(({ startRange }) => startRange));
  const tier = tiers.find(({ startRange, endRange }) =>
    score >= top ? startRange === top : score >= endRange && score <= startRange,
  );
  return score && tier ? `${upperFirst(tier.scarcity.toLowerCase())} tier ${tier.tier}` : '';
};
