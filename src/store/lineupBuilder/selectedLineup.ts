import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { LINEUP_LENGTH, LINEUP_LENGTH_BASEBALL } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { ExtendedListOption } from '@/i18n/listItems';
import { translate, t } from '@/i18n/translate';
import type {
  AnyLineupRecord,
  DraftCompetitionRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getLineupBuilderLineupId } from '@/utils/lineupBuilderIds';
import { getLineupCaptainTokenId, getPlayerForPosition, isFootballLineup } from '@/utils/lineupCards';
import { calculateLineupCost } from '@/utils/lineupCosts';
import { calculateLineupStrength } from '@/utils/lineupStrength';
import {
  getDraftCompetitions,
  selectAllLineups,
  selectFootballDraftById,
  selectGameweekOfDraft,
  selectLineupBuilderDraftById,
  selectLineupChange,
  selectListedLineups,
} from './draftSelectors';
import { getLineupsWithDeleted, getLineupsWithoutEdits } from './lineupsSlice';
import {
  selectIsLineupBuilderFootball,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPositionSelected,
  selectLineupBuilderSelectedLineupId,
  selectLineupBuilderSport,
  selectPowerAdjustedEnabled,
} from './selectors';

// Open lineup

/** The lineup with the user's changes, even if it is being deleted. */
const selectLineupById = ({ lineups }: RootState, id: string) => getLineupsWithDeleted(lineups).get(id);
const asFootballLineup = (lineup?: AnyLineupRecord) => (lineup && isFootballLineup(lineup) ? lineup : undefined);
const asAmericanLineup = (lineup?: AnyLineupRecord) => (lineup && !isFootballLineup(lineup) ? lineup : undefined);

export const selectLineupBuilderFootballLineupById = (state: RootState, id: string) =>
  asFootballLineup(selectLineupById(state, id));

export const selectLineupBuilderSelectedLineup = (state: RootState) =>
  selectLineupById(state, selectLineupBuilderSelectedLineupId(state));
export const selectCurrentFootballLineup = (state: RootState) =>
  asFootballLineup(selectLineupBuilderSelectedLineup(state));
export const selectSelectedAmericanLineup = (state: RootState) =>
  asAmericanLineup(selectLineupBuilderSelectedLineup(state));

/** Whether the open lineup has changes that couldn't be saved. */
export const selectHasSaveOfOpenLineupFailed = (state: RootState) => {
  const lineupId = selectLineupBuilderSelectedLineupId(state);
  return state.lineups.changes.some(({ lineupIds, hasSaveFailed }) => hasSaveFailed && lineupIds.includes(lineupId));
};

/** Unique id of the open lineup's draft, or `undefined` if the lineup has changed. */
export const selectDraftIdOfUnchangedLineup = (state: RootState) => {
  const savedLineup = state.lineups.entities[selectLineupBuilderSelectedLineupId(state)];
  return selectLineupBuilderSelectedLineup(state) === savedLineup ? savedLineup?.draftUniqueId : undefined;
};

/**
 * Whether the open lineup is being saved, or loses cards to another one that is. Until then, the server may have other
 * cards or no such lineup.
 */
export const selectIsOpenLineupBeingSaved = (state: RootState) => {
  const lineupId = selectLineupBuilderSelectedLineupId(state);
  const change = selectLineupChange(state, lineupId);
  const isUnsaved = !!change && !change.requestId;
  return !isUnsaved && selectLineupBuilderSelectedLineup(state) !== state.lineups.entities[lineupId];
};

/** The gameweek of the open lineup. It stays the same if the deadline passes while the lineup is open. */
export const selectGameweekOfSelectedLineup = (state: RootState) =>
  selectGameweekOfDraft(state, selectLineupBuilderSelectedLineup(state)?.draftUniqueId ?? '');

const countCards = (lineup?: AnyLineupRecord) => lineup?.cards.filter((entry) => !!entry).length ?? 0;

/**
 * Returns a lineup with changes that were neither saved nor discarded. It belongs to the selected gameweek, or to an
 * upcoming one if none is selected.
 */
export const selectUnsavedLineup = (state: RootState) =>
  selectAllLineups(state).find((lineup) => {
    const change = selectLineupChange(state, lineup.id);
    const hasCards = countCards(lineup) || countCards(getLineupsWithoutEdits(state.lineups).get(lineup.id));
    if (!change || change.requestId || !hasCards) return false;
    const gameweek = selectGameweekOfDraft(state, lineup.draftUniqueId);
    const { selectedGameweek: selected, sport } = state.lineupBuilder;
    if (selected) return selected.id === gameweek?.id;
    return gameweek?.sport === sport && gameweek.GwNumber >= selectLineupBuilderNextGameweekNumber(state);
  });

/**
 * Whether the server may exclude cards that are free, because a lineup is being deleted, a saved one is being changed,
 * or the open one is being saved and has no server id yet.
 */
export const selectAreCardsBeingFreed = (state: RootState) => {
  const { changes, entities } = state.lineups;
  const openLineupId = selectLineupBuilderSelectedLineupId(state);
  return changes.some(
    ({ lineup, lineupIds, requestId }) =>
      requestId && (lineup ? entities[lineup.id] || lineup.id === openLineupId : lineupIds.length),
  );
};

/** All lineups in the open lineup's draft, including unsaved ones. */
const selectLineupsOfOpenDraft = createSelector(
  [selectAllLineups, (state: RootState) => selectLineupBuilderSelectedLineup(state)?.draftUniqueId],
  (allLineups, draftUniqueId) => allLineups.filter((lineup) => lineup.draftUniqueId === draftUniqueId),
);
/** The open draft's football lineups. */
export const selectFootballLineupsForCurrentDraft = createSelector(selectLineupsOfOpenDraft, (allLineups) =>
  allLineups.flatMap((lineup) => asFootballLineup(lineup) ?? []),
);
/** The open draft's basketball or baseball lineups. */
export const selectLineupsForDraftSelected = createSelector(selectLineupsOfOpenDraft, (allLineups) =>
  allLineups.flatMap((lineup) => asAmericanLineup(lineup) ?? []),
);
/** The basketball or baseball lineups of a draft, in the server's order. */
export const selectLineupsForDraft = createSelector(
  [selectListedLineups, (_: RootState, draftUniqueId: string) => draftUniqueId],
  (lineups, draftUniqueId) =>
    lineups.flatMap((lineup) => (lineup.draftUniqueId === draftUniqueId && asAmericanLineup(lineup)) || []),
);

// Competition of the open lineup

export const getCompetitionOfLineup = (state: RootState, lineup?: FootballLineupBuilderLineupRecord) =>
  lineup &&
  getDraftCompetitions(selectFootballDraftById(state, lineup.draftUniqueId)).find(
    ({ id }) => id === lineup.parentCompetitionId,
  );
export const selectFootballSelectedCompetition = (state: RootState) =>
  getCompetitionOfLineup(state, selectCurrentFootballLineup(state));

export const toCompetition = (division: DraftCompetitionRecord): LineupBuilderCompetitionRecord => ({
  id: division.division_id,
  fullName: division.display_name,
  fullNameNoScarcity: division.display_name,
  shortName: division.display_short_name ?? division.display_name,
  shortNameNoScarcity: division.display_short_name,
  logoUrl: division.division_logo_url,
  rarity: division.division_rarity_type,
  rules: division.rules,
  currentNbEntries: 0,
  maxNbEntries: 0,
  hasInvalidLineup: false,
  hasLineupInUnavailableCompetition: false,
  hasMaxEntriesReached: false,
  isMultiEntry: false,
  isPromotionRelegation: false,
});
const toCompetitionMemoized = weakMapMemoize(toCompetition);

export const selectDivisionOfSelectedLineup = (state: RootState) => {
  const lineup = selectSelectedAmericanLineup(state);
  const draft = lineup && selectLineupBuilderDraftById(state, lineup.draftUniqueId);
  return draft?.Competitions?.find(({ division_id }) => division_id === lineup?.competition.competition_id);
};
export const selectLineupBuilderCompetitionForLineup = (state: RootState) => {
  if (selectIsLineupBuilderFootball(state)) return selectFootballSelectedCompetition(state);
  const division = selectDivisionOfSelectedLineup(state);
  return division && toCompetitionMemoized(division);
};
export const selectLineupBuilderSelectedCompetitionRules = (state: RootState) =>
  selectLineupBuilderCompetitionForLineup(state)?.rules;

/** Id of the open lineup's competition. In football, this may be the id of a team's entry in the competition. */
export const selectLineupBuilderSelectedCompetitionId = (state: RootState) =>
  (selectIsLineupBuilderFootball(state)
    ? selectCurrentFootballLineup(state)?.competitionId
    : selectSelectedAmericanLineup(state)?.competition.competition_id) ?? '';
export const selectLineupBuilderDivisionId = (state: RootState) =>
  (selectIsLineupBuilderFootball(state)
    ? selectCurrentFootballLineup(state)?.competitionId
    : selectDivisionOfSelectedLineup(state)?.division_id) ?? '';

/** Whether football averages are multiplied by the card's power. */
export const selectAreAveragesPowerAdjusted = (state: RootState) =>
  selectPowerAdjustedEnabled(state) && !!selectLineupBuilderSelectedCompetitionRules(state)?.withCardPower;

// Cards of the open lineup and their cost

export const selectCompleteLineupLength = (state: RootState) =>
  selectLineupBuilderSport(state) === Sports.VexaloBaseball ? LINEUP_LENGTH_BASEBALL : LINEUP_LENGTH;
export const selectLineupLength = (state: RootState) => countCards(selectLineupBuilderSelectedLineup(state));
export const selectLineupCost = (state: RootState) =>
  calculateLineupCost(
    selectLineupBuilderSelectedLineup(state)?.cards,
    selectLineupBuilderSelectedCompetitionRules(state)?.hasMvp,
  );

/** Average cost available for each missing card. The last one may use the entire remaining budget. */
export const selectAverageRemainingPlayerCost = (state: RootState) => {
  const rules = selectLineupBuilderSelectedCompetitionRules(state);
  const missingCardCount = selectCompleteLineupLength(state) - selectLineupLength(state);
  if (!rules || missingCardCount === 0) return 0;
  const remainingBudget = (rules.cappedLimit ?? 0) - selectLineupCost(state);
  if (missingCardCount === 1) return remainingBudget;
  // The MVP costs nothing. While the lineup is empty, one of the missing cards will be the MVP.
  return remainingBudget / (rules.hasMvp && !selectLineupLength(state) ? missingCardCount - 1 : missingCardCount);
};

/** The card at the selected position. */
export const selectLineupBuilderPlayerSelected = (state: RootState): LineupBuilderCardRecord | null =>
  getPlayerForPosition(selectLineupBuilderSelectedLineup(state), selectLineupBuilderPositionSelected(state));

// Captain and strength of football lineups

const hasCaptain = (lineup?: FootballLineupBuilderLineupRecord) => !!lineup && getLineupCaptainTokenId(lineup) !== '';
export const selectLineupCaptainTokenId = (state: RootState) => {
  const lineup = selectCurrentFootballLineup(state);
  return (lineup && getLineupCaptainTokenId(lineup)) || undefined;
};
/** Whether the lineup is complete except for the captain that its competition requires. */
export const selectPickCaptain = (state: RootState) => {
  const lineup = selectIsLineupBuilderFootball(state) ? selectCurrentFootballLineup(state) : undefined;
  return (
    countCards(lineup) === LINEUP_LENGTH &&
    !!selectFootballSelectedCompetition(state)?.rules?.withCaptain &&
    !hasCaptain(lineup)
  );
};

/** Server data about the gameweek's competitions, such as their prize pools. */
const getCompetitionData = (state: RootState, lineup?: FootballLineupBuilderLineupRecord) =>
  selectFootballDraftById(state, lineup?.draftUniqueId ?? '')?.figures ?? {};
export const selectLineupBuilderProjectedLineups = (state: RootState) =>
  getCompetitionData(state, selectCurrentFootballLineup(state)).projectedLineups;

const getDivisionMaxScore = (
  state: RootState,
  lineup?: FootballLineupBuilderLineupRecord,
  withCaptain: boolean = hasCaptain(lineup),
) => {
  const { divisionMaxScores, divisionMaxScoresNoCaptain } = getCompetitionData(state, lineup);
  return lineup && (withCaptain ? divisionMaxScores : divisionMaxScoresNoCaptain)?.[lineup.competitionId];
};
const calculateStrength = weakMapMemoize(calculateLineupStrength);
const getLineupStrength = (state: RootState, lineup?: FootballLineupBuilderLineupRecord) => {
  const maxScore = getDivisionMaxScore(state, lineup);
  const rules = getCompetitionOfLineup(state, lineup)?.rules;
  return lineup && maxScore
    ? calculateStrength(rules?.captainPower ?? 0, lineup, maxScore, rules?.withCardPower ?? false)
    : -1;
};
/**
 * Highest possible lineup score in the open lineup's division, which depends on whether a lineup has a captain. Pass
 * `withCaptain` for any lineup other than the open one, such as a suggestion.
 */
export const selectCurrentDivisionMaxScore = (state: RootState, withCaptain?: boolean) =>
  getDivisionMaxScore(state, selectCurrentFootballLineup(state), withCaptain);
/** Strength of the open lineup from 0 to 100, or -1 if unknown. */
export const selectLineupStrengthForCurrentLineup = (state: RootState) =>
  getLineupStrength(state, selectCurrentFootballLineup(state));
export const selectLineupStrengthByLineupId = (state: RootState, lineupId: string) =>
  getLineupStrength(state, selectLineupBuilderFootballLineupById(state, lineupId));

export const selectCurrentCompetitionSuggestionAvailable = (state: RootState) => {
  if (!selectIsLineupBuilderFootball(state)) return true;
  const lineup = selectCurrentFootballLineup(state);
  return !!getCompetitionData(state, lineup).suggestionRights?.[lineup?.competitionId ?? '']?.authorized;
};
export const selectCurrentLineupPrizePool = (state: RootState) => {
  const lineup = selectCurrentFootballLineup(state);
  return getCompetitionData(state, lineup).prizePool?.[lineup?.competitionId ?? ''];
};

// Divisions that a new basketball or baseball lineup can enter. A draft can have only one lineup per division.

export const selectAvailableCompetitionsInDraft = createSelector(
  [selectLineupBuilderDraftById, selectAllLineups, ({ lineups }: RootState) => lineups.entities],
  (draft, allLineups, savedLineups) =>
    (draft?.Competitions ?? []).flatMap((division) => {
      const id = getLineupBuilderLineupId(draft?.draft_id ?? '', division.division_id);
      if (countCards(allLineups.find((lineup) => lineup.id === id))) return [];
      // The server still counts a lineup that is being deleted.
      return countCards(savedLineups[id])
        ? { ...division, current_lineups: Math.max(0, division.current_lineups - 1), max_lineups_reached: false }
        : division;
    }),
);
export const selectAvailableCompetitionsInDraftAsOptions = createSelector(
  [selectAvailableCompetitionsInDraft, selectLocale],
  (competitions, locale) =>
    competitions.map((competition): ExtendedListOption<DraftCompetitionRecord> => {
      const { display_name, division_logo_url, max_lineups, current_lineups, max_lineups_reached } = competition;
      const multiEntry = t('lineupBuilder.multiEntry', {}, locale);
      const outOf = translate('lineupBuilder.outOf', {}, locale);
      return {
        name: display_name,
        value: competition,
        disabled: max_lineups_reached,
        logoUrl: division_logo_url,
        ...(max_lineups > 1 && {
          secondaryLabel: `${multiEntry} · ${current_lineups} ${outOf} ${max_lineups}`,
        }),
      };
    }),
);
