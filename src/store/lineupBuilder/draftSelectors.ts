import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import type { ExtendedListOption } from '@/i18n/listItems';
import { translate, t } from '@/i18n/translate';
import type {
  CompetitionTeamRecord,
  FootballDraftRecord,
  FootballDraftLeagueRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { selectCalendarStatus, selectFullGameweekById } from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { isFootballLineup } from '@/utils/lineupCards';
import { resetCompetitionEntries, footballDraftsAdapter } from './footballDraftsSlice';
import { lineupBuilderDraftsAdapter } from './lineupBuilderDraftsSlice';
import { findLatestChange } from './lineupChanges';
import { getLineups, getLineupsWithoutEdits } from './lineupsSlice';
import {
  selectInvalidLineups,
  selectLineupBuilderSelectedDraftUniqueId,
  selectLineupBuilderSelectedGameweekId,
  selectLineupBuilderSelectedGameweekNumber,
  selectLineupBuilderSport,
} from './selectors';

// Football drafts

const footballDrafts = footballDraftsAdapter.getSelectors((state: RootState) => state.footballDrafts);
export const selectAllFootballDrafts = footballDrafts.selectAll;
export const selectFootballDraftById = footballDrafts.selectById;

/** Ids of the drafts that are being deleted. */
const selectDeletedDraftIds = createSelector(
  ({ lineups }: RootState) => lineups.changes,
  (changes) => changes.flatMap(({ draftUniqueId, draftChange }) => (draftChange === 'delete' ? draftUniqueId : [])),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
/**
 * Returns the drafts of a gameweek. Leaves out the ones that are being deleted, because they can't take lineups any
 * more.
 */
const filterDraftsByGameweek = weakMapMemoize(
  <Draft extends { id: string; gameweekId: string }>(drafts: Draft[], gameweekId: string, deletedIds: string[]) =>
    drafts.filter((draft) => draft.gameweekId === gameweekId && !deletedIds.includes(draft.id)),
);
const selectFootballDraftsForGameweek = (state: RootState) =>
  filterDraftsByGameweek(
    selectAllFootballDrafts(state),
    selectLineupBuilderSelectedGameweekId(state),
    selectDeletedDraftIds(state),
  );
/** The selected draft, or the gameweek's first draft if none is selected. `undefined` until the drafts are loaded. */
export const selectCurrentFootballDraft = (state: RootState) => {
  const drafts = selectFootballDraftsForGameweek(state);
  const selectedDraftId = selectLineupBuilderSelectedDraftUniqueId(state);
  return drafts.find(({ id }) => id === selectedDraftId) ?? drafts[0];
};
export const selectCurrentFootballDraftId = (state: RootState) => selectCurrentFootballDraft(state)?.draft_id ?? '';
export const selectCurrentFootballDraftUniqueId = (state: RootState) => selectCurrentFootballDraft(state)?.id ?? '';

/** Whether the lineups of the current football draft are loaded. Also `true` if the gameweek has no drafts. */
export const selectAreFootballLineupsLoaded = (state: RootState) => {
  const draft = selectCurrentFootballDraft(state);
  if (draft) return !!draft.leagues;
  const { gameweekWithoutDrafts } = state.lineupBuilder;
  return !!gameweekWithoutDrafts && gameweekWithoutDrafts === selectLineupBuilderSelectedGameweekId(state);
};

/** Whether the sport has no gameweek to show drafts for, although its calendar has loaded. */
export const selectIsOutOfSeason = (state: RootState) =>
  !selectLineupBuilderSelectedGameweekId(state) &&
  selectCalendarStatus(state, selectLineupBuilderSport(state)) === 'succeeded';

/** Whether the drafts, the current draft's lineups or the calendar failed to load. */
export const selectHasLineupBuilderFailed = (state: RootState) =>
  state.lineupBuilder.hasFailed ||
  (!selectLineupBuilderSelectedGameweekId(state) &&
    selectCalendarStatus(state, selectLineupBuilderSport(state)) === 'failed') ||
  !!selectCurrentFootballDraft(state)?.hasFailed;

/** The latest change to a lineup that isn't saved yet. */
export const selectLineupChange = ({ lineups }: RootState, lineupId: string) =>
  findLatestChange(lineups.changes, lineupId);

/** All lineups with the user's changes. */
export const selectAllLineups = createSelector(
  ({ lineups }: RootState) => getLineups(lineups),
  (lineups) => [...lineups.values()],
);
/** The lineups that are listed in their drafts. New ones are added as soon as the user saves them. */
export const selectListedLineups = createSelector(
  [selectAllLineups, ({ lineups }: RootState) => getLineupsWithoutEdits(lineups)],
  (lineups, lineupsWithoutEdits) => lineups.filter(({ id }) => lineupsWithoutEdits.has(id)),
);

/** Counts a competition's unsaved lineups as entries and marks their teams as used. */
const addUnsavedLineups = (
  competition: LineupBuilderCompetitionRecord,
  lineups: readonly FootballLineupBuilderLineupRecord[],
): LineupBuilderCompetitionRecord => {
  const competitionLineups = lineups.filter(({ parentCompetitionId }) => parentCompetitionId === competition.id);
  const { currentNbEntries = 0, maxNbEntries = Infinity, multiEntryTeams } = competition;
  const isSelected = (team: CompetitionTeamRecord) =>
    competitionLineups.some(({ competitionId }) => competitionId === team.competitionId);
  const freeTeams = multiEntryTeams?.remaining ?? [];
  const selectedTeams = freeTeams.filter(isSelected);
  // The server enters a lineup without a selected team for the first free one.
  const sortedTeams = [...selectedTeams, ...freeTeams.filter((team) => !isSelected(team))];
  const usedCount = Math.max(selectedTeams.length, competitionLineups.length - currentNbEntries);
  if (!usedCount) return competition;
  return {
    ...competition,
    currentNbEntries: competitionLineups.length,
    hasMaxEntriesReached: competitionLineups.length >= maxNbEntries,
    multiEntryTeams: multiEntryTeams && {
      used: [...(multiEntryTeams.used ?? []), ...sortedTeams.slice(0, usedCount)],
      remaining: sortedTeams.slice(usedCount),
    },
  };
};
/** Returns all competitions of a draft. Until they are loaded, returns the ones that were fetched with its lineups. */
export const getDraftCompetitions = (draft?: FootballDraftRecord) =>
  draft?.allCompetitions ?? (draft?.leagues ?? []).flatMap(({ competitions }) => competitions ?? []);
/** The current draft's competitions, grouped by availability. */
export const selectLineupBuilderDraftCompetitions = createSelector(
  [selectCurrentFootballDraft, selectAllLineups, ({ lineups }: RootState) => lineups.changes],
  (draft, allLineups, changes) => {
    const isBeingEmptied = changes.some(
      ({ draftChange, draftUniqueId }) => draftChange === 'empty' && draftUniqueId === draft?.id,
    );
    const lineups = allLineups.flatMap((lineup) =>
      lineup.draftUniqueId === draft?.id && isFootballLineup(lineup) && lineup.cards.some((lineupCard) => !!lineupCard)
        ? lineup
        : [],
    );
    const updateEntries = (competitions: LineupBuilderCompetitionRecord[] = []) =>
      competitions.map((competition) =>
        addUnsavedLineups(isBeingEmptied ? resetCompetitionEntries(competition) : competition, lineups),
      );
    return {
      availableCompetitions: updateEntries(draft?.availableCompetitions),
      unavailableCompetitions: updateEntries(draft?.unavailableCompetitions),
      allCompetitions: updateEntries(getDraftCompetitions(draft)),
    };
  },
);

const addLineupIds = <Group extends object>(groups: readonly Group[] = [], getIds: (group: Group) => string[]) =>
  groups.map((group) => ({ ...group, lineupsIds: getIds(group) })).filter(({ lineupsIds }) => lineupsIds.length);
/** Returns the leagues and competitions that contain any of the lineups, with the ids of these lineups. */
const groupLineupsByLeague = (
  leagues: readonly FootballDraftLeagueRecord[] = [],
  lineups: readonly FootballLineupBuilderLineupRecord[],
) => {
  const groupedLeagues = leagues.map((league) => ({
    ...league,
    competitions: addLineupIds(
      league.competitions?.map((competition) => addUnsavedLineups(competition, lineups)),
      (competition) =>
        lineups.flatMap(({ id, parentCompetitionId }) => (parentCompetitionId === competition.id ? id : [])),
    ),
  }));
  return addLineupIds(groupedLeagues, ({ competitions }) => competitions.flatMap(({ lineupsIds }) => lineupsIds));
};

const createFootballLineupsSelector = (selectDraft: (state: RootState) => FootballDraftRecord | undefined) =>
  createSelector([selectListedLineups, (state: RootState) => selectDraft(state)?.id], (lineups, draftUniqueId) =>
    lineups.filter(isFootballLineup).filter((lineup) => lineup.draftUniqueId === draftUniqueId),
  );
/** The leagues in which the current draft has lineups, with the ids of these lineups. */
export const selectLineupsGroupedByLeagueForDraft = createSelector(
  [
    (state: RootState) => selectCurrentFootballDraft(state)?.leagues,
    createFootballLineupsSelector(selectCurrentFootballDraft),
  ],
  groupLineupsByLeague,
);
export const selectFootballDraftLineupsCount = createSelector(selectLineupsGroupedByLeagueForDraft, (leagues) =>
  leagues.reduce((count, { lineupsIds }) => count + (lineupsIds?.length ?? 0), 0),
);

/**
 * Ids of the lineups that the last export left out, and of their leagues and competitions. The response lists these
 * lineups in `multiEntryTeams` even for competitions with a single entry.
 */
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
/** The last exported draft, which may no longer be the selected one. After a failed export, the current draft. */
const selectExportedDraft = (state: RootState) => {
  const { lastExportedBatch: batch, hasExportFailed } = state.lineupBuilder;
  const isExported = ({ id, draft_id }: FootballDraftRecord) =>
    !!batch && draft_id === batch.draft && selectGameweekOfDraft(state, id)?.GwNumber === batch.gwNumber;
  return (!hasExportFailed && selectAllFootballDrafts(state).find(isExported)) || selectCurrentFootballDraft(state);
};
/**
 * The export that the user has to confirm because it would leave out invalid lineups. `undefined` while the bottom
 * sheet shows another draft.
 */
export const selectExportToConfirm = (state: RootState) => {
  const { lastExportedBatch: batch, hasExportFailed } = state.lineupBuilder;
  if (batch?.status !== ExportLUBStatus.NotExported) return undefined;
  const isCurrentDraft =
    batch.draft === selectCurrentFootballDraftId(state) &&
    batch.gwNumber === selectLineupBuilderSelectedGameweekNumber(state);
  return !hasExportFailed || isCurrentDraft ? batch : undefined;
};
export const selectExportedDraftName = (state: RootState) => selectExportedDraft(state)?.draft_name ?? '';
const selectExportedLineups = createFootballLineupsSelector(selectExportedDraft);
export const selectExportedLineupsCount = (state: RootState) => selectExportedLineups(state).length;
/** The exported draft's leagues with the lineups that were left out and are still invalid. */
export const selectInvalidLineupsGroupedByLeague = createSelector(
  [(state: RootState) => selectExportedDraft(state)?.leagues, selectExportedLineups, selectInvalidLineupsIds],
  (leagues, lineups, { lineupsIds: invalidLineupIds }) =>
    groupLineupsByLeague(
      leagues,
      lineups.filter((lineup) => lineup.invalid && invalidLineupIds.includes(lineup.id)),
    ),
);

/** Value of the draft picker's last option, which adds a draft. */
export const ADD_DRAFT_VALUE = 'add';
export const selectDraftsForSelection = createSelector(
  [selectFootballDraftsForGameweek, selectLocale],
  (drafts, locale): ExtendedListOption<string>[] => [
    ...drafts.map(({ id, draft_name, total_lineups: count = 0 }) => ({
      name: draft_name || t('lineupBuilder.defaultName', {}, locale),
      value: id,
      tagProps: { label: `${count} ${translate('gwCenter.lineups.lineups', { count }, locale)}` },
    })),
    {
      name: t('lineupBuilder.addDraft', {}, locale),
      value: ADD_DRAFT_VALUE,
      colorRef: 'primary',
      icon: 'Add',
    },
  ],
);

const selectTeamLogoUrl = createSelector(
  [selectFootballDraftById, (_: RootState, _draftUniqueId: string, competitionId: string) => competitionId],
  (draft, competitionId) => {
    const competitions = (draft?.leagues ?? []).flatMap((league) => league.competitions ?? []);
    const teams = competitions.flatMap(({ multiEntryTeams }) => multiEntryTeams?.used ?? []);
    return draft && (teams.find((team) => team.competitionId === competitionId)?.logoUrl ?? '');
  },
);
/** The logo of the team that a lineup was entered with. */
export const selectCompetitionLogoFromDraft = (state: RootState, draftUniqueId: string, competitionId: string) =>
  selectTeamLogoUrl(state, draftUniqueId, competitionId);

// Basketball and baseball drafts

const drafts = lineupBuilderDraftsAdapter.getSelectors((state: RootState) => state.lineupBuilderDrafts);
export const selectAllLineupBuilderDrafts = drafts.selectAll;
export const selectLineupBuilderDraftById = drafts.selectById;

/** Basketball and baseball drafts of the selected gameweek. */
export const selectLineupBuilderDraftsForGameweek = (state: RootState) =>
  filterDraftsByGameweek(
    selectAllLineupBuilderDrafts(state),
    selectLineupBuilderSelectedGameweekId(state),
    selectDeletedDraftIds(state),
  );
/** The number of drafts for the selected gameweek, whatever its sport. */
export const selectNumberOfDraftsForGameWeek = (state: RootState) =>
  selectLineupBuilderDraftsForGameweek(state).length + selectFootballDraftsForGameweek(state).length;

// Drafts of all sports

export const selectDraftById = (state: RootState, id: string) =>
  selectFootballDraftById(state, id) ?? selectLineupBuilderDraftById(state, id);
/** The gameweek that a draft was created for, which may no longer be the selected or the next one. */
export const selectGameweekOfDraft = (state: RootState, id: string) =>
  selectFullGameweekById(state, selectDraftById(state, id)?.gameweekId ?? '');

export const selectFullCompetitionRulesFromDraft = (state: RootState, draftUniqueId: string, divisionId: string) =>
  selectLineupBuilderDraftById(state, draftUniqueId)?.Competitions?.find(
    ({ division_id }) => division_id === divisionId,
  )?.rules;
