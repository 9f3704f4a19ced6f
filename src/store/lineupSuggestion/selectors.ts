import { createSelector } from '@reduxjs/toolkit';
import { SuggestedLineup } from '@/constants/lineupSuggestion';
import { SORTED_FOOTBALL_POSITIONS, type LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { getFootballPositionNameShort } from '@/i18n/positionNames';
import { translate } from '@/i18n/translate';
import type {
  CardIdsBySlot,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
  SuggestedPlayerRecord,
} from '@/records/lineupSuggestion';
import { selectOtherLineupsByCardId } from '@/store/lineupBuilder/americanCandidates';
import {
  selectLineupBuilderSelectedCompetitionRules,
  selectLineupCaptainTokenId,
} from '@/store/lineupBuilder/selectedLineup';
import { selectIsLineupBuilderFootball, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import type { RootState } from '@/store/store';
import { calculateLineupCost, getMvpIndex } from '@/utils/lineupCosts';
import { getProjectedScore } from '@/utils/lineupProjection';
import {
  getBestCaptainCardId,
  getDiscardedFootballPlayerId,
  getFootballLineup,
  getAdjacentCandidate,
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
/** Converted to a string because the values of the options are strings. */
export const selectGamesImportance = (state: RootState) => String(selectSuggestionSettings(state).gamesImportance);

const NO_CARD_IDS: readonly string[] = [];
/** Ids of the last cards shown in a slot, with the current one at the end. */
export const selectLineupCardsIdsHistory = (state: RootState, slot: string | number) =>
  state.lineupSuggestion.lineupCardsIdsHistory[slot] ?? NO_CARD_IDS;

/** Whether the first suggestion is still loading. */
export const selectLineupSuggestionDisplayLoading = ({ lineupSuggestion }: RootState) =>
  lineupSuggestion.isLoading && !lineupSuggestion.latestSuggestion;
/** Whether a football suggestion is being updated, which blocks further changes. */
export const selectLineupSuggestionTakeBackLoading = (state: RootState) =>
  selectIsLineupBuilderFootball(state) && state.lineupSuggestion.isLoading && !!state.lineupSuggestion.latestSuggestion;

/** Message with the positions for which a football suggestion has no card. Empty if there is nothing to show. */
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

// Suggested lineups
// The store only contains suggestions for the lineup builder's sport, so their records can be cast to its type.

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

const getCardsBySlot = (cardsIds: CardIdsBySlot | undefined, players: Record<string, SuggestedPlayerRecord>) =>
  Object.fromEntries(Object.entries(cardsIds ?? {}).map(([slot, cardId]) => [slot, players[cardId ?? ''] ?? null]));
export const selectLatestLineup = createSelector([selectLatestCardsIds, selectPlayers], getCardsBySlot);
const selectPreviousLineup = createSelector([selectPreviousCardsIds, selectPlayers], getCardsBySlot);
const selectShownLineup = createSelector([selectShownCardsIds, selectPlayers], getCardsBySlot);

export const selectLatestLineupFootball = createSelector(
  [selectLatestCardsIds, selectFootballPlayers],
  getFootballLineup,
);
/** The displayed lineup, which may be the previous one. */
export const selectLineupFootball = createSelector([selectShownCardsIds, selectFootballPlayers], getFootballLineup);

const countCards = (cardsIds: CardIdsBySlot | undefined) =>
  Object.values(cardsIds ?? {}).filter((cardId) => !!cardId).length;
/** Whether the previous lineup can be restored. In football, it has to be complete. */
export const selectCanRevertLineups = (state: RootState) => {
  const count = countCards(selectPreviousCardsIds(state));
  return selectIsLineupBuilderFootball(state) ? count === SORTED_FOOTBALL_POSITIONS.length : count > 0;
};
export const selectPreviousLineupIsSelected = (state: RootState) =>
  selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous && selectCanRevertLineups(state);

// Budget, captain and MVP

export const selectSuggestedLineupRemainingBudget = (state: RootState) => {
  const { isCapped, cappedLimit = 0, hasMvp } = selectLineupBuilderSelectedCompetitionRules(state) ?? {};
  return isCapped ? cappedLimit - calculateLineupCost(Object.values(selectLatestLineup(state)), hasMvp) : 0;
};

/** The open lineup's captain if the suggestion contains them, otherwise the best captain. */
export const selectSuggestedCaptainCardId = (state: RootState) => {
  const rules = selectLineupBuilderSelectedCompetitionRules(state);
  if (!rules?.withCaptain) return undefined;
  const ownCaptainCardId = selectLineupCaptainTokenId(state);
  const isSuggested = !!ownCaptainCardId && Object.values(selectShownCardsIds(state) ?? {}).includes(ownCaptainCardId);
  return isSuggested
    ? ownCaptainCardId
    : getBestCaptainCardId(selectLineupFootball(state), rules.captainAllowedScarcities ?? []);
};

/** Whether the card is the captain, or the MVP that costs nothing. */
export const selectSuggestedCardIsPromoted = (state: RootState, cardId: string) => {
  if (selectIsLineupBuilderFootball(state)) return selectSuggestedCaptainCardId(state) === cardId;
  const cards = Object.values(selectShownLineup(state));
  return cards[getMvpIndex(selectLineupBuilderSelectedCompetitionRules(state), cards)]?.card.TokenId === cardId;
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
    ids.flatMap(
      (id) => Object.values(players).find((candidate) => getDiscardedFootballPlayerId(candidate) === id) ?? [],
    ),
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

// Alternatives from the last football response

const selectFootballAlternatives = ({ lineupSuggestion }: RootState) => lineupSuggestion.footballAlternatives;
export const selectFootballSuggestionType = (state: RootState) => selectFootballAlternatives(state)?.type;

/**
 * The first combination in the last response that keeps the locked cards and has no discarded player. Pass
 * `discardedId` to leave out another player.
 */
export const selectNextCombination = (state: RootState, discardedId?: string) =>
  getNextCombination(selectFootballAlternatives(state)?.combinations ?? [], selectFootballPlayers(state), {
    discardedIds: [...selectDiscardedPlayersIds(state), ...(discardedId ? [discardedId] : [])],
    locked: state.lineupSuggestion.lockedCardsIds,
  });
/**
 * Whether the last response has another player for a football position. Always `true` in other sports, which send a new
 * request instead.
 */
export const selectHasNextCombinationForFootballPosition = (
  state: RootState,
  position?: LineupBuilderPlayerPositions,
) => {
  if (!selectIsLineupBuilderFootball(state)) return true;
  if (position && selectFootballAlternatives(state)?.has_more_players_combinations?.[position]) return true;
  const shownPlayer = position && selectLatestLineupFootball(state)[position];
  return !!selectNextCombination(state, shownPlayer ? getDiscardedFootballPlayerId(shownPlayer) : undefined);
};

const createNeighborSelector =
  (direction: 'next' | 'previous') => (state: RootState, position: LineupBuilderPlayerPositions) => {
    const players = selectFootballPlayers(state);
    const candidates = (selectFootballAlternatives(state)?.cards_by_position?.[position] ?? []).flatMap(
      (id) => players[id] ?? [],
    );
    return getAdjacentCandidate(candidates, selectLatestLineupFootball(state), position, direction)?.card.TokenId;
  };
export const selectNextSuggestionCardIdForPosition = createNeighborSelector('next');
export const selectPreviousSuggestionCardIdForPosition = createNeighborSelector('previous');

// Details of basketball cards

const selectIsBasketball = (state: RootState) => selectLineupBuilderSport(state) === Sports.VexaloBasketball;

/** Whether the card wasn't in the previous suggestion. */
export const selectCardIsNewBasketball = (state: RootState, cardId: string) => {
  const previousIds = selectPreviousCardsIds(state);
  return selectIsBasketball(state) && !!previousIds && !Object.values(previousIds).includes(cardId);
};
/** The draft's other lineup that already contains the card, if any. */
export const selectBasketballCardOtherLineup = (state: RootState, cardId: string) =>
  selectIsBasketball(state) ? selectOtherLineupsByCardId(state).get(cardId) : undefined;

// Projected score and reward in basketball and baseball

const selectProjectedScores = (state: RootState) => {
  const latestScore = getProjectedScore(Object.values(selectLatestLineup(state)));
  const previousScore = selectPreviousCardsIds(state)
    ? getProjectedScore(Object.values(selectPreviousLineup(state)))
    : undefined;
  return selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous
    ? { shown: previousScore, other: latestScore }
    : { shown: latestScore, other: previousScore };
};
export const selectProjectedScore = (state: RootState) => selectProjectedScores(state).shown;
/** Projected score of the displayed lineup minus that of the lineup that the user can switch to. */
export const selectProjectedScoreDifference = (state: RootState) => {
  const { shown, other } = selectProjectedScores(state);
  return shown === undefined || other === undefined ? undefined : shown - other;
};

/**
 * Label of the reward tier that the displayed lineup is projected to reach, or `undefined` until the tiers are loaded.
 * The highest tier has no upper limit.
 */
export const selectSuggestLineupProjectedReward = (state: RootState) => {
  const tiers = state.lineupBuilder.basketballPlayersData?.divisionStats?.stats;
  if (!tiers) return undefined;
  const score = selectProjectedScore(state) ?? 0;
  const topTierStart = Math.max(...tiers.map(({ startRange }) => startRange));
  const tier = tiers.find(({ startRange, endRange }) =>
    score >= topTierStart ? startRange === topTierStart : score >= endRange && score <= startRange,
  );
  return score && tier ? `${upperFirst(tier.scarcity.toLowerCase())} tier ${tier.tier}` : '';
};
