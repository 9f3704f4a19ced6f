import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { LINEUP_LENGTH, LINEUP_LENGTH_BASEBALL } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { ExtendedListOption } from '@/i18n/listItems';
import { translate, write } from '@/i18n/translate';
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
  getKnownCompetitions,
  selectAllLineups,
  selectFootballDraftById,
  selectGameweekOfDraft,
  selectLineupBuilderDraftById,
} from './draftSelectors';
import {
  selectIsLineupBuilderFootball,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPositionSelected,
  selectLineupBuilderSelectedLineupId,
  selectLineupBuilderSport,
  selectPowerAdjustedEnabled,
} from './selectors';

// What the manager works on: the lineup, its competition and what that asks for

/** As the manager has it. */
const selectLineupById = ({ lineups }: RootState, id: string): AnyLineupRecord | undefined =>
  lineups.edits[id]?.lineup ?? lineups.entities[id];
const football = (lineup?: AnyLineupRecord) => (lineup && isFootballLineup(lineup) ? lineup : undefined);
const american = (lineup?: AnyLineupRecord) => (lineup && !isFootballLineup(lineup) ? lineup : undefined);

export const selectLineupBuilderFootballLineupById = (state: RootState, id: string) =>
  football(selectLineupById(state, id));

export const selectLineupBuilderSelectedLineup = (state: RootState) =>
  selectLineupById(state, selectLineupBuilderSelectedLineupId(state));
export const selectCurrentFootballLineup = (state: RootState) => football(selectLineupBuilderSelectedLineup(state));
export const selectSelectedAmericanLineup = (state: RootState) => american(selectLineupBuilderSelectedLineup(state));

/** The draft of the open lineup, while this stands as the server has it. */
export const selectDraftOfUnchangedLineup = (state: RootState) => {
  const { edits, entities } = state.lineups;
  const id = selectLineupBuilderSelectedLineupId(state);
  return edits[id] ? undefined : entities[id]?.draftUniqueId;
};

/** What the open lineup is for: until it is closed, no deadline changes that. */
export const selectGameweekOfLineup = (state: RootState) =>
  selectGameweekOfDraft(state, selectLineupBuilderSelectedLineup(state)?.draftUniqueId ?? '');

const countCards = (lineup?: AnyLineupRecord) => lineup?.cards.filter((entry) => !!entry).length ?? 0;

/**
 * What was changed and then neither saved nor given up, in the drafts of the gameweek that the manager has chosen. Where
 * he has chosen none it may be any from the next one on: what a deadline has overtaken waits at its own gameweek.
 */
export const selectUnsavedLineup = (state: RootState) =>
  Object.values(state.lineups.edits).find(({ lineup, requestId }) => {
    const hasCards = countCards(lineup) || countCards(state.lineups.entities[lineup.id]);
    if (requestId || state.lineups.leaving[lineup.id] || !hasCards) return false;
    const gameweek = selectGameweekOfDraft(state, lineup.draftUniqueId);
    const { selectedGameweek: chosen, sport } = state.lineupBuilder;
    if (chosen) return chosen.id === gameweek?.id;
    return gameweek?.sport === sport && gameweek.GwNumber >= selectLineupBuilderNextGameweekNumber(state);
  })?.lineup;

/** All that the manager has in the draft of the open lineup. */
const selectLineupsOfOpenDraft = createSelector(
  [selectAllLineups, (state: RootState) => selectLineupBuilderSelectedLineup(state)?.draftUniqueId],
  (all, draftUniqueId) => all.filter((lineup) => lineup.draftUniqueId === draftUniqueId),
);
/** One that is on its way out holds no card any more. */
export const selectFootballLineupsForCurrentDraft = createSelector(
  [selectLineupsOfOpenDraft, ({ lineups }: RootState) => lineups.leaving],
  (all, leaving) => all.flatMap((lineup) => (leaving[lineup.id] ? [] : (football(lineup) ?? []))),
);
export const selectLineupsForDraftSelected = createSelector(selectLineupsOfOpenDraft, (all) =>
  all.flatMap((lineup) => american(lineup) ?? []),
);
/** Those of a basketball or baseball draft that the server has, in its order. */
export const selectLineupsForDraft = createSelector(
  [({ lineups }: RootState) => lineups, (_: RootState, draftUniqueId: string) => draftUniqueId],
  ({ ids, entities, edits, leaving }, draftUniqueId) =>
    ids.flatMap((id) => {
      const lineup = american(edits[id]?.lineup ?? entities[id]);
      return lineup?.draftUniqueId === draftUniqueId && !leaving[id] ? lineup : [];
    }),
);

// Its competition

export const findCompetition = (state: RootState, lineup?: FootballLineupBuilderLineupRecord) =>
  lineup &&
  getKnownCompetitions(selectFootballDraftById(state, lineup.draftUniqueId)).find(
    ({ id }) => id === lineup.parentCompetitionId,
  );
export const selectFootballSelectedCompetition = (state: RootState) =>
  findCompetition(state, selectCurrentFootballLineup(state));

export const convertAmericanDivision = (division: DraftCompetitionRecord): LineupBuilderCompetitionRecord => ({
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
const convert = weakMapMemoize(convertAmericanDivision);

export const selectDivisionOfSelectedLineup = (state: RootState) => {
  const lineup = selectSelectedAmericanLineup(state);
  const draft = lineup && selectLineupBuilderDraftById(state, lineup.draftUniqueId);
  return draft?.Competitions?.find(({ division_id }) => division_id === lineup?.competition.competition_id);
};
export const selectLineupBuilderCompetitionForLineup = (state: RootState) => {
  if (selectIsLineupBuilderFootball(state)) return selectFootballSelectedCompetition(state);
  const division = selectDivisionOfSelectedLineup(state);
  return division && convert(division);
};
export const selectLineupBuilderSelectedCompetitionRules = (state: RootState) =>
  selectLineupBuilderCompetitionForLineup(state)?.rules;

/** By this id the server knows what the lineup is for. */
export const selectLineupBuilderSelectedCompetitionId = (state: RootState) =>
  (selectIsLineupBuilderFootball(state)
    ? selectCurrentFootballLineup(state)?.competitionId
    : selectSelectedAmericanLineup(state)?.competition.competition_id) ?? '';
export const selectLineupBuilderDivisionId = (state: RootState) =>
  (selectIsLineupBuilderFootball(state)
    ? selectCurrentFootballLineup(state)?.competitionId
    : selectDivisionOfSelectedLineup(state)?.division_id) ?? '';

/** Whether football averages are multiplied by the power of the card. */
export const selectLineupBuilderPowerAdjusted = (state: RootState) =>
  selectPowerAdjustedEnabled(state) && !!selectLineupBuilderSelectedCompetitionRules(state)?.withCardPower;

// Its cards and what they cost

export const selectCompleteLineupLength = (state: RootState) =>
  selectLineupBuilderSport(state) === Sports.VexaloBaseball ? LINEUP_LENGTH_BASEBALL : LINEUP_LENGTH;
export const selectLineupLength = (state: RootState) => countCards(selectLineupBuilderSelectedLineup(state));
export const selectLineupCost = (state: RootState) =>
  calculateLineupCost(
    selectLineupBuilderSelectedLineup(state)?.cards,
    selectLineupBuilderSelectedCompetitionRules(state)?.hasMvp,
  );

/** What is left for each card that is still to pick; the last one may take it all. */
export const selectAverageRemainingPlayerCost = (state: RootState) => {
  const rules = selectLineupBuilderSelectedCompetitionRules(state);
  const missing = selectCompleteLineupLength(state) - selectLineupLength(state);
  if (!rules || missing === 0) return 0;
  const left = (rules.cappedLimit ?? 0) - selectLineupCost(state);
  if (missing === 1) return left;
  // One card is free: as long as there is none, one that is still to come.
  return left / (rules.hasMvp && !selectLineupLength(state) ? missing - 1 : missing);
};

/** The card at the position that is being filled. */
export const selectLineupBuilderPlayerSelected = (state: RootState): LineupBuilderCardRecord | null =>
  getPlayerForPosition(selectLineupBuilderSelectedLineup(state), selectLineupBuilderPositionSelected(state));

// Its captain and its strength: football's alone

const hasCaptain = (lineup?: FootballLineupBuilderLineupRecord) => !!lineup && getLineupCaptainTokenId(lineup) !== '';
export const selectLineupCaptainTokenId = (state: RootState) => {
  const lineup = selectCurrentFootballLineup(state);
  return (lineup && getLineupCaptainTokenId(lineup)) || undefined;
};
/** The lineup has all its cards, and its competition asks for a captain that it lacks. */
export const selectPickCaptain = (state: RootState) => {
  const lineup = selectIsLineupBuilderFootball(state) ? selectCurrentFootballLineup(state) : undefined;
  return (
    countCards(lineup) === LINEUP_LENGTH &&
    !!selectFootballSelectedCompetition(state)?.rules?.withCaptain &&
    !hasCaptain(lineup)
  );
};

/** What the server says of the lineup's competition, and of all others in its gameweek. */
const figuresFor = (state: RootState, lineup?: FootballLineupBuilderLineupRecord) =>
  selectFootballDraftById(state, lineup?.draftUniqueId ?? '')?.figures ?? {};
export const selectLineupBuilderProjectedLineups = (state: RootState) =>
  figuresFor(state, selectCurrentFootballLineup(state)).projectedLineups;

/** The highest score of the lineup's division. */
const maxScoreOf = (
  state: RootState,
  lineup?: FootballLineupBuilderLineupRecord,
  withCaptain: boolean = hasCaptain(lineup),
) => {
  const { divisionMaxScores, divisionMaxScoresNoCaptain } = figuresFor(state, lineup);
  return lineup && (withCaptain ? divisionMaxScores : divisionMaxScoresNoCaptain)?.[lineup.competitionId];
};
const getStrength = weakMapMemoize(calculateLineupStrength);
const strengthOf = (state: RootState, lineup?: FootballLineupBuilderLineupRecord) => {
  const maxScore = maxScoreOf(state, lineup);
  const rules = findCompetition(state, lineup)?.rules;
  return lineup && maxScore
    ? getStrength(rules?.captainPower ?? 0, lineup, maxScore, rules?.withCardPower ?? false)
    : -1;
};
/** A lineup that is not built yet may have a captain where the current one has none. */
export const selectCurrentDivisionMaxScore = (state: RootState, withCaptain?: boolean) =>
  maxScoreOf(state, selectCurrentFootballLineup(state), withCaptain);
/** From 0 to 100; -1 where it is not known. */
export const selectLineupStrengthForCurrentLineup = (state: RootState) =>
  strengthOf(state, selectCurrentFootballLineup(state));
export const selectLineupStrengthByLineupId = (state: RootState, lineupId: string) =>
  strengthOf(state, selectLineupBuilderFootballLineupById(state, lineupId));

export const selectCurrentCompetitionSuggestionAvailable = (state: RootState) => {
  if (!selectIsLineupBuilderFootball(state)) return true;
  const lineup = selectCurrentFootballLineup(state);
  return !!figuresFor(state, lineup).suggestionRights?.[lineup?.competitionId ?? '']?.authorized;
};
export const selectCurrentLineupPrizePool = (state: RootState) => {
  const lineup = selectCurrentFootballLineup(state);
  return figuresFor(state, lineup).prizePool?.[lineup?.competitionId ?? ''];
};

// Where a new basketball or baseball lineup may be entered: one lineup for each division

export const selectAvailableCompetitionsInDraft = createSelector(
  [selectLineupBuilderDraftById, ({ lineups }: RootState) => lineups],
  (draft, { edits, entities, leaving }) =>
    (draft?.Competitions ?? []).flatMap((division) => {
      const id = getLineupBuilderLineupId(draft?.draft_id ?? '', division.division_id);
      if (leaving[id])
        return { ...division, current_lineups: Math.max(0, division.current_lineups - 1), max_lineups_reached: false };
      return countCards(edits[id]?.lineup ?? entities[id]) ? [] : division;
    }),
);
export const selectAvailableCompetitionsInDraftAsOptions = createSelector(
  [selectAvailableCompetitionsInDraft, selectLocale],
  (competitions, locale) =>
    competitions.map((value): ExtendedListOption<DraftCompetitionRecord> => {
      const { display_name, division_logo_url, max_lineups, current_lineups, max_lineups_reached } = value;
      const multiEntry = write('lineupBuilder.multiEntry', {}, locale);
      const outOf = translate('lineupBuilder.outOf', {}, locale);
      return {
        name: display_name,
        value,
        disabled: max_lineups_reached,
        logoUrl: division_logo_url,
        ...(max_lineups > 1 && {
          secondaryLabel: `${multiEntry} · ${current_lineups} ${outOf} ${max_lineups}`,
        }),
      };
    }),
);
