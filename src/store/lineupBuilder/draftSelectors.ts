import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import type { ExtendedListOption } from '@/i18n/listItems';
import { translate, write } from '@/i18n/translate';
import type {
  CompetitionTeamRecord,
  FootballDraftRecord,
  FootballDraftLeagueRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { selectCalendarAnswer, selectFullGameweekById } from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isFootballLineup } from '@/utils/lineupCards';
import { emptied, footballDraftsAdapter } from './footballDraftsSlice';
import { lineupBuilderDraftsAdapter } from './lineupBuilderDraftsSlice';
import {
  selectInvalidLineups,
  selectLineupBuilderSelectedDraftUniqueId,
  selectLineupBuilderSelectedGameweekId,
  selectLineupBuilderSelectedGameweekNumber,
  selectLineupBuilderSport,
} from './selectors';

// Football's drafts

const footballDrafts = footballDraftsAdapter.getSelectors((state: RootState) => state.footballDrafts);
export const selectAllFootballDrafts = footballDrafts.selectAll;
export const selectFootballDraftById = footballDrafts.selectById;

/** One that is on its way out takes no lineup any more. */
const filterByGameweek = weakMapMemoize(
  <Draft extends { id: string; gameweekId: string }>(
    drafts: Draft[],
    gameweekId: string,
    leaving: RootState['lineups']['leaving'],
  ) => drafts.filter((draft) => draft.gameweekId === gameweekId && !leaving[draft.id]),
);
const selectFootballDraftsForGameweek = (state: RootState) =>
  filterByGameweek(selectAllFootballDrafts(state), selectLineupBuilderSelectedGameweekId(state), state.lineups.leaving);
/** The one that was chosen, else the gameweek's first; none until they are loaded. */
export const selectCurrentFootballDraft = (state: RootState) => {
  const drafts = selectFootballDraftsForGameweek(state);
  const chosen = selectLineupBuilderSelectedDraftUniqueId(state);
  return drafts.find(({ id }) => id === chosen) ?? drafts[0];
};
export const selectCurrentFootballDraftId = (state: RootState) => selectCurrentFootballDraft(state)?.draft_id ?? '';
export const selectCurrentFootballDraftUniqueId = (state: RootState) => selectCurrentFootballDraft(state)?.id ?? '';

/** Whether it is known which lineups the gameweek's football draft has; where there is no draft, it has none. */
export const selectAreFootballLineupsKnown = (state: RootState) => {
  const draft = selectCurrentFootballDraft(state);
  if (draft) return !!draft.leagues;
  const { gameweekWithoutDrafts } = state.lineupBuilder;
  return !!gameweekWithoutDrafts && gameweekWithoutDrafts === selectLineupBuilderSelectedGameweekId(state);
};

/** There is no gameweek to prepare for: the sport's season is over, or has yet to begin. */
export const selectIsOutOfSeason = (state: RootState) =>
  !selectLineupBuilderSelectedGameweekId(state) &&
  selectCalendarAnswer(state, selectLineupBuilderSport(state)) === 'given';

/** The drafts could not be loaded, or the lineups of the current one, or the gameweeks that they belong to. */
export const selectLineupBuilderHasFailed = (state: RootState) =>
  state.lineupBuilder.hasFailed ||
  (!selectLineupBuilderSelectedGameweekId(state) &&
    selectCalendarAnswer(state, selectLineupBuilderSport(state)) === 'failed') ||
  !!selectCurrentFootballDraft(state)?.hasFailed;

/** As the manager has them: those that he has only begun count as well. */
export const selectAllLineups = createSelector(
  [({ lineups }: RootState) => lineups.entities, ({ lineups }: RootState) => lineups.edits],
  (entities, edits) => {
    const changed = Object.entries(edits).map(([id, { lineup }]) => [id, lineup] as const);
    return Object.values({ ...entities, ...Object.fromEntries(changed) });
  },
);

/** A lineup that is on its way to the server takes its place already, and its team. */
const withLineupsToCome = (
  competition: LineupBuilderCompetitionRecord,
  lineups: readonly FootballLineupBuilderLineupRecord[],
): LineupBuilderCompetitionRecord => {
  const own = lineups.filter(({ parentCompetitionId }) => parentCompetitionId === competition.id);
  const { currentNbEntries = 0, maxNbEntries = Infinity, multiEntryTeams } = competition;
  if (own.length <= currentNbEntries) return competition;
  const isTaken = (team: CompetitionTeamRecord) =>
    own.some(({ competitionId }) => competitionId === team.competitionId);
  const remaining = multiEntryTeams?.remaining ?? [];
  return {
    ...competition,
    currentNbEntries: own.length,
    hasMaxEntriesReached: own.length >= maxNbEntries,
    multiEntryTeams: multiEntryTeams && {
      used: [...(multiEntryTeams.used ?? []), ...remaining.filter(isTaken)],
      remaining: remaining.filter((team) => !isTaken(team)),
    },
  };
};
/** Wherever a draft may enter lineups; until that is known, the competitions that came with its lineups. */
export const getKnownCompetitions = (draft?: FootballDraftRecord) =>
  draft?.allCompetitions ?? (draft?.leagues ?? []).flatMap(({ competitions }) => competitions ?? []);
/** Where a lineup may be entered. */
export const selectLineupBuilderDraftCompetitions = createSelector(
  [selectCurrentFootballDraft, selectAllLineups, ({ lineups }: RootState) => lineups.leaving],
  (draft, all, leaving) => {
    const lineups = all.flatMap((lineup) =>
      lineup.draftUniqueId === draft?.id &&
      isFootballLineup(lineup) &&
      !leaving[lineup.id] &&
      lineup.cards.some((entry) => !!entry)
        ? lineup
        : [],
    );
    const counted = (competitions: LineupBuilderCompetitionRecord[] = []) =>
      competitions.map((competition) =>
        withLineupsToCome(draft?.isBeingEmptied ? emptied(competition) : competition, lineups),
      );
    return {
      availableCompetitions: counted(draft?.availableCompetitions),
      unavailableCompetitions: counted(draft?.unavailableCompetitions),
      knownCompetitions: counted(getKnownCompetitions(draft)),
    };
  },
);

const withLineups = <Group extends object>(groups: readonly Group[] = [], idsOf: (group: Group) => string[]) =>
  groups.map((group) => ({ ...group, lineupsIds: idsOf(group) })).filter(({ lineupsIds }) => lineupsIds.length);
/** The leagues and competitions that have some of the lineups. */
const groupByLeague = (
  leagues: readonly FootballDraftLeagueRecord[] = [],
  lineups: readonly FootballLineupBuilderLineupRecord[],
) => {
  const grouped = leagues.map((league) => ({
    ...league,
    competitions: withLineups(league.competitions, (competition) =>
      lineups.flatMap(({ id, parentCompetitionId }) => (parentCompetitionId === competition.id ? id : [])),
    ),
  }));
  return withLineups(grouped, ({ competitions }) => competitions.flatMap(({ lineupsIds }) => lineupsIds));
};

/** Those of a draft that the server has. */
const footballLineupsOf = (selectDraft: (state: RootState) => FootballDraftRecord | undefined) =>
  createSelector(
    [
      ({ lineups }: RootState) => lineups.ids,
      ({ lineups }: RootState) => lineups.entities,
      ({ lineups }: RootState) => lineups.leaving,
      (state: RootState) => selectDraft(state)?.id ?? '',
    ],
    (ids, entities, leaving, draftUniqueId) =>
      ids.flatMap((id) => {
        const lineup = entities[id];
        return lineup?.draftUniqueId === draftUniqueId && isFootballLineup(lineup) && !leaving[id] ? lineup : [];
      }),
  );
/** The leagues in which the current draft has a lineup. */
export const selectLineupsGroupedByLeagueForDraft = createSelector(
  [(state: RootState) => selectCurrentFootballDraft(state)?.leagues, footballLineupsOf(selectCurrentFootballDraft)],
  groupByLeague,
);
export const selectFootballDraftLineupsCount = createSelector(selectLineupsGroupedByLeagueForDraft, (leagues) =>
  leagues.reduce((count, { lineupsIds }) => count + (lineupsIds?.length ?? 0), 0),
);

/** What the last export left out. */
export const selectInvalidLineupsIds = createSelector(selectInvalidLineups, (leagues) => {
  const competitions = leagues.flatMap((league) => league.competitions ?? []);
  return {
    leagueIds: leagues.map(({ id }) => id),
    lineups: competitions.map(({ id, lineupInvalidReasons = [] }) => ({ id, reasons: lineupInvalidReasons })),
    lineupsIds: competitions.flatMap(({ multiEntryTeams }) =>
      (multiEntryTeams?.used ?? []).flatMap(({ lineup }) => lineup?.id ?? []),
    ),
  };
});
/** What the sheet of an export is about: the manager may have gone on to another draft or gameweek since. */
const selectExportedDraft = (state: RootState) => {
  const { lastExportedBatch: batch, hasExportFailed } = state.lineupBuilder;
  const isIt = ({ id, draft_id }: FootballDraftRecord) =>
    !!batch && draft_id === batch.draft && selectGameweekOfDraft(state, id)?.GwNumber === batch.gwNumber;
  return (!hasExportFailed && selectAllFootballDrafts(state).find(isIt)) || selectCurrentFootballDraft(state);
};
/** The export that waits for a yes without its invalid lineups. The sheet asks only while it is about that one's draft. */
export const selectExportToConfirm = (state: RootState) => {
  const { lastExportedBatch: batch, hasExportFailed } = state.lineupBuilder;
  if (batch?.status !== ExportLUBStatus.NotExported) return undefined;
  const isOfCurrent =
    batch.draft === selectCurrentFootballDraftId(state) &&
    batch.gwNumber === selectLineupBuilderSelectedGameweekNumber(state);
  return !hasExportFailed || isOfCurrent ? batch : undefined;
};
export const selectExportedDraftName = (state: RootState) => selectExportedDraft(state)?.draft_name ?? '';
const selectExportedLineups = footballLineupsOf(selectExportedDraft);
export const selectExportedLineupsCount = (state: RootState) => selectExportedLineups(state).length;
/** This draft, cut down to what was left out and has not been put right since. */
export const selectInvalidLineupsGroupedByLeague = createSelector(
  [(state: RootState) => selectExportedDraft(state)?.leagues, selectExportedLineups, selectInvalidLineupsIds],
  (leagues, lineups, { lineupsIds: invalid }) =>
    groupByLeague(
      leagues,
      lineups.filter((lineup) => lineup.invalid && invalid.includes(lineup.id)),
    ),
);

/** What the picker of drafts gives for the row below them. */
export const ADD_DRAFT = 'add';
export const selectDraftsForSelection = createSelector(
  [selectFootballDraftsForGameweek, selectLocale],
  (drafts, locale): ExtendedListOption<string>[] => [
    ...drafts.map(({ id, draft_name, total_lineups: count = 0 }) => ({
      name: draft_name || write('lineupBuilder.defaultName', {}, locale),
      value: id,
      tagProps: { label: `${count} ${translate('gwCenter.lineups.lineups', { count }, locale)}` },
    })),
    {
      name: write('lineupBuilder.addDraft', {}, locale),
      value: ADD_DRAFT,
      colorRef: 'primary',
      icon: 'Add',
    },
  ],
);

const findCompetitionLogo = createSelector(
  [selectFootballDraftById, (_: RootState, _draft: string, competitionId: string) => competitionId],
  (draft, competitionId) => {
    const competitions = (draft?.leagues ?? []).flatMap((league) => league.competitions ?? []);
    const teams = competitions.flatMap(({ multiEntryTeams }) => multiEntryTeams?.used ?? []);
    return draft && (teams.find((team) => team.competitionId === competitionId)?.logoUrl ?? '');
  },
);
/** The logo of the team that a lineup was entered with. */
export const selectCompetitionLogoFromDraft = (state: RootState, draftUniqueId: string, competitionId: string) =>
  findCompetitionLogo(state, draftUniqueId, competitionId);

// Those of basketball and baseball

const drafts = lineupBuilderDraftsAdapter.getSelectors((state: RootState) => state.lineupBuilderDrafts);
export const selectAllLineupBuilderDrafts = drafts.selectAll;
export const selectLineupBuilderDraftById = drafts.selectById;

/** It never holds a football draft. */
export const selectLineupBuilderDraftsForGameweek = (state: RootState) =>
  filterByGameweek(
    selectAllLineupBuilderDrafts(state),
    selectLineupBuilderSelectedGameweekId(state),
    state.lineups.leaving,
  );
/** Of any sport. */
export const selectNumberOfDraftsForGameWeek = (state: RootState) =>
  selectLineupBuilderDraftsForGameweek(state).length + selectFootballDraftsForGameweek(state).length;

// Those of all sports

export const selectDraftById = (state: RootState, id: string) =>
  selectFootballDraftById(state, id) ?? selectLineupBuilderDraftById(state, id);
/** What it is for, whichever gameweek is selected or comes next by now. */
export const selectGameweekOfDraft = (state: RootState, id: string) =>
  selectFullGameweekById(state, selectDraftById(state, id)?.gameweekId ?? '');

export const selectFullCompetitionRulesFromDraft = (state: RootState, draftUniqueId: string, divisionId: string) =>
  selectLineupBuilderDraftById(state, draftUniqueId)?.Competitions?.find(
    ({ division_id }) => division_id === divisionId,
  )?.rules;
