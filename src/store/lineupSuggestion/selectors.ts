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
/** The selected importance as a string, because the values of the options are strings. */
export const selectGamesImportance = (state: RootState) => String(selectSuggestionSettings(state).gamesImportance);

const NO_CARD_IDS: readonly string[] = [];
/** Ids of the cards last shown in a slot, with the current one at the end. */
export const selectLineupCardsIdsHistory = (state: RootState, slot: string | number) =>
  state.lineupSuggestion.lineupCardsIdsHistory[slot] ?? NO_CARD_IDS;

/** Whether the first suggestion is still loading. */
export const selectLineupSuggestionDisplayLoading = ({ lineupSuggestion }: RootState) =>
  lineupSuggestion.isLoading && !lineupSuggestion.latestSuggestion;
/** Whether a football suggestion is being updated, which blocks further changes. */
export const selectLineupSuggestionTakeBackLoading = (state: RootState) =>
  selectIsLineupBuilderFootball(state) && state.lineupSuggestion.isLoading && !!state.lineupSuggestion.latestSuggestion;

/** Message about positions for which a football suggestion has no card. Empty if there is nothing to show. */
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
const selectSuggestedFootballPlayers = (state: RootState) =>
  selectPlayers(state) as Record<string, SuggestedFootballPlayerRecord>;
const selectLatestLineupCardIds = ({ lineupSuggestion }: RootState) => lineupSuggestion.latestSuggestion?.cardsIds;
const selectPreviousLineupCardIds = ({ lineupSuggestion }: RootState) => lineupSuggestion.previousSuggestion?.cardsIds;
const selectShownLineupCardIds = (state: RootState) =>
  selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous
    ? selectPreviousLineupCardIds(state)
    : selectLatestLineupCardIds(state);

export const selectSuggestedPlayerByCardId = (state: RootState, cardId: string): SuggestedPlayerRecord | undefined =>
  selectPlayers(state)[cardId];

const getCardsBySlot = (cardsIds: CardIdsBySlot | undefined, players: Record<string, SuggestedPlayerRecord>) =>
  Object.fromEntries(Object.entries(cardsIds ?? {}).map(([slot, cardId]) => [slot, players[cardId ?? ''] ?? null]));
export const selectLatestLineup = createSelector([selectLatestLineupCardIds, selectPlayers], getCardsBySlot);
const selectPreviousLineup = createSelector([selectPreviousLineupCardIds, selectPlayers], getCardsBySlot);
const selectShownLineup = createSelector([selectShownLineupCardIds, selectPlayers], getCardsBySlot);

export const selectLatestLineupFootball = createSelector(
  [selectLatestLineupCardIds, selectSuggestedFootballPlayers],
  getFootballLineup,
);
/** The displayed football lineup, which may be the previous suggestion. */
export const selectLineupFootball = createSelector(
  [selectShownLineupCardIds, selectSuggestedFootballPlayers],
  getFootballLineup,
);

const countCards = (cardsIds: CardIdsBySlot | undefined) =>
  Object.values(cardsIds ?? {}).filter((cardId) => !!cardId).length;
/** Whether the previous lineup can be restored. In football, it has to be complete. */
export const selectCanRevertLineups = (state: RootState) => {
  const count = countCards(selectPreviousLineupCardIds(state));
  return selectIsLineupBuilderFootball(state) ? count === SORTED_FOOTBALL_POSITIONS.length : count > 0;
};
export const selectPreviousLineupIsSelected = (state: RootState) =>
  selectSelectedSuggestedLineup(state) === SuggestedLineup.Previous && selectCanRevertLineups(state);

// Budget, captain and MVP

export const selectSuggestedLineupRemainingBudget = (state: RootState) => {
  const { isCapped, cappedLimit = 0, hasMvp } = selectLineupBuilderSelectedCompetitionRules(state) ?? {};
  return isCapped ? cappedLimit - calculateLineupCost(Object.values(selectLatestLineup(state)), hasMvp) : 0;
};

/**
 * Card id of the suggested captain. The open lineup's captain is kept if the suggestion contains them. If not, the best
 * captain is chosen.
 */
export const selectSuggestedCaptainCardId = (state: RootState) => {
  const rules = selectLineupBuilderSelectedCompetitionRules(state);
  if (!rules?.withCaptain) return undefined;
  const ownCaptainCardId = selectLineupCaptainTokenId(state);
  const isSuggested =
    !!ownCaptainCardId && Object.values(selectShownLineupCardIds(state) ?? {}).includes(ownCaptainCardId);
  return isSuggested
    ? ownCaptainCardId
    : getBestCaptainCardId(selectLineupFootball(state), rules.captainAllowedScarcities ?? []);
};

/** Whether the card belongs to the displayed lineup's captain, or to its MVP, whose card is free. */
export const selectSuggestedCardIsCaptainOrMvp = (state: RootState, cardId: string) => {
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
  [selectDiscardedPlayersIds, selectSuggestedFootballPlayers],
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
 * `discardedId` to exclude one more player.
 */
export const selectNextCombination = (state: RootState, discardedId?: string) =>
  getNextCombination(selectFootballAlternatives(state)?.combinations ?? [], selectSuggestedFootballPlayers(state), {
    discardedIds: [...selectDiscardedPlayersIds(state), ...(discardedId ? [discardedId] : [])],
    locked: state.lineupSuggestion.lockedCardsIds,
  });
/**
 * Whether there is another player for a football position, in the last response or on the server. Always `true` in
 * other sports, which send a new request instead.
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

const createAdjacentCardIdSelector =
  (direction: 'next' | 'previous') => (state: RootState, position: LineupBuilderPlayerPositions) => {
    const players = selectSuggestedFootballPlayers(state);
    const candidates = (selectFootballAlternatives(state)?.cards_by_position?.[position] ?? []).flatMap(
      (id) => players[id] ?? [],
    );
    return getAdjacentCandidate(candidates, selectLatestLineupFootball(state), position, direction)?.card.TokenId;
  };
export const selectNextSuggestionCardIdForPosition = createAdjacentCardIdSelector('next');
export const selectPreviousSuggestionCardIdForPosition = createAdjacentCardIdSelector('previous');

// Details of basketball cards

const selectIsLineupBuilderBasketball = (state: RootState) =>
  selectLineupBuilderSport(state) === Sports.VexaloBasketball;

/** Whether a basketball card wasn't part of the previous suggestion. */
export const selectCardIsNewBasketball = (state: RootState, cardId: string) => {
  const previousIds = selectPreviousLineupCardIds(state);
  return selectIsLineupBuilderBasketball(state) && !!previousIds && !Object.values(previousIds).includes(cardId);
};
/** Another lineup of the same draft that already contains the card, if any. */
export const selectBasketballCardOtherLineup = (state: RootState, cardId: string) =>
  selectIsLineupBuilderBasketball(state) ? selectOtherLineupsByCardId(state).get(cardId) : undefined;

// Projected score and reward

const selectProjectedScores = (state: RootState) => {
  const latestScore = getProjectedScore(Object.values(selectLatestLineup(state)));
  const previousScore = selectPreviousLineupCardIds(state)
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
 * Label of the reward tier that the displayed lineup is projected to reach. Empty if it reaches none, and `undefined`
 * if the tiers aren't loaded. The highest tier has no upper limit.
 */
export const selectSuggestLineupProjectedReward = (state: RootState) => {
  const tiers = state.lineupBuilder.basketballPlayersData?.divisionStats?.stats;
  if (!tiers) return undefined;
  const score = selectProjectedScore(state) ?? 0;
  const topTierUpperEnd = Math.max(...tiers.map(({ startRange }) => startRange));
  const tier = tiers.find(({ startRange, endRange }) =>
    score >= topTierUpperEnd ? startRange === topTierUpperEnd : score >= endRange && score <= startRange,
  );
  return score && tier ? `${upperFirst(tier.scarcity.toLowerCase())} tier ${tier.tier}` : '';
};
