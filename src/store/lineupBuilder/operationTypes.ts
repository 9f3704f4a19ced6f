import { createAction, nanoid } from '@reduxjs/toolkit';
import type { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  AnyLineupRecord,
  BaseballCandidatesResponse,
  BasketballCandidatesResponse,
  CompetitionTeamRecord,
  AmericanDraftResponse,
  DraftCompetitionRecord,
  DraftCompetitionsResponse,
  DraftLineupsResponse,
  DraftRecord,
  ExportBatchResponse,
  ExportPermissionResponse,
  FootballCandidatesResponse,
  FootballDraftLeagueRecord,
  FootballDraftRecord,
  FootballLineupBuilderLineupRecord,
  FootballDraftsResponse,
  LineupBuilderCardRecord,
  LineupBuilderCompetitionRecord,
  LineupBuilderLineupRecord,
  TeamStatsResponse,
} from '@/records/lineupBuilder';
import { createOperationType, type SilentOption } from '@/store/createOperation';
import { createQueryType } from '@/store/createQueryType';
import { registerUserChanges } from '@/store/userChanges';

/**
 * Fetches the odds and statistics of a gameweek's teams. `gamesStats.games` contains each team's game by team id, and
 * `timestamp` is the time of the response.
 */
export const fetchTeamsStats = createOperationType<
  { gameweekId: string; gamesStats?: TeamStatsResponse; timestamp: string },
  { gameweek?: GameweekRecord | null }
>('lineupBuilder/gamesOddsFetched');

export const lineupBuilderSelectedGameweekChanged = createAction<GameweekRecord>(
  'lineupBuilder/lineupBuilderSelectedGameweekChanged',
);

// Drafts
// Football drafts are returned without their lineups. For the open draft, the lineups are then fetched by league, and
// the competitions by availability.

interface WithGameweekId {
  gameweekId: string;
}
/** Identifies a draft by the app's own id, because the server may use the same id for a draft in every gameweek. */
interface WithDraftUniqueId {
  draftUniqueId: string;
}
interface WithSportAndGameweekId extends WithGameweekId {
  sport: Sports;
}
/** `forceAll` also refetches competition data that is already loaded. */
type DraftLineupsArgument = WithDraftUniqueId & { forceAll?: boolean };

export const fetchFootballLiteDrafts = createOperationType<WithGameweekId & { data: FootballDraftsResponse }>(
  'lineupBuilder/footballLiteDraftsFetched',
);
export const fetchDraftLineups = createOperationType<
  { data: Omit<DraftLineupsResponse, 'leagues'> & { leagues: FootballDraftLeagueRecord[] }; draftId: string },
  DraftLineupsArgument
>('lineupBuilder/draftLineupsFetched');
export const fetchLineupsForPicker = createOperationType<{ data: DraftCompetitionsResponse }, WithDraftUniqueId>(
  'lineupBuilder/lineupsForPickerFetched',
);
/** Fetches a draft's lineups and competitions. */
export const fetchAllLineupsForDraft = createOperationType<void, DraftLineupsArgument>(
  'lineupBuilderDraft/fetchAllLineupsForDraft',
);

/** Fetches all basketball or baseball drafts of a gameweek with their lineups. `fetchDraft` fetches a single one. */
export const fetchDrafts = createOperationType<WithSportAndGameweekId & { drafts: AmericanDraftResponse[] }>(
  'lineupBuilder/draftsFetched',
);
export const fetchDraft = createOperationType<
  WithSportAndGameweekId & { drafts: AmericanDraftResponse[] },
  WithDraftUniqueId
>('lineupBuilder/draftFetched');

export const canCreateDraft = createOperationType<WithGameweekId & { canCreate: boolean }, GameweekRecord>(
  'lineupBuilderDraft/canCreateDraft',
);
export const createDraft = createOperationType<WithDraftUniqueId, { draftName: string }>(
  'lineupBuilderDraft/createDraft',
);
export const duplicateDraft = createOperationType<WithDraftUniqueId, { draft: DraftRecord | FootballDraftRecord }>(
  'lineupBuilderDraft/duplicateDraft',
);
/** Adds a new draft as soon as the server has created it. Only its name is known until the draft is fetched. */
export const draftAdded = createAction<WithSportAndGameweekId & { draft_id: string; draft_name: string }>(
  'lineupBuilderDraft/draftAdded',
);
export const editDraft = createOperationType<void, WithDraftUniqueId & { draftName: string }>(
  'lineupBuilderDraft/editDraft',
);
registerUserChanges(editDraft.fulfilled);
export const deleteDraft = createOperationType<void, WithDraftUniqueId>('lineupBuilderDraft/deleteDraft');
export const removeAllLineups = createOperationType<void, WithDraftUniqueId>('lineupBuilderDraft/removeAllLineups');

// Exports to Vexalo. If the server refuses an export, the operation is rejected with the server's error code, or with
// "" if there is none.

interface ExportTarget {
  draftId: string;
  gameweekNumber: number;
}
/**
 * Exports a football draft's lineups. With `force`, invalid lineups are left out. Without it, a single invalid lineup
 * stops the export.
 */
export const exportLineups = createOperationType<
  { data: ExportBatchResponse; draftId: string; gwNumber: number },
  { force: boolean; draft?: ExportTarget }
>('lineupBuilder/exportLineups');
export const getCanExportLineups = createQueryType<ExportPermissionResponse, ExportTarget>('getCanExportLineups');
export const getExportStatus = createQueryType<ExportBatchResponse, ExportTarget & { batchId: string }>(
  'getExportStatus',
);

// Lineups

interface WithDraftIds extends WithDraftUniqueId {
  draftId: string;
}
type NewFootballLineup = WithDraftIds & {
  competition: LineupBuilderCompetitionRecord;
  /** The competition id of the selected team, or the competition's own id if no team is selected. */
  competitionId: string;
  gameweekLongId: string;
  logoUrl?: string;
} & Pick<CompetitionTeamRecord, 'lineupTeamNumber' | 'managerTeam'>;
/**
 * Creates a football lineup and selects it. The lineup gets a random id, because the user may have another unsaved
 * lineup for the same competition.
 */
export const newEmptyLineupCreated = createAction(
  'footballLineupBuilderLineups/newEmptyLineupCreated',
  (lineup: NewFootballLineup) => ({ payload: { ...lineup, id: nanoid() } }),
);
/** Creates a basketball or baseball lineup and selects it. */
export const emptyLineupCreated = createAction<WithDraftIds & { competition: DraftCompetitionRecord }>(
  'lineupBuilderLineups/emptyLineupCreated',
);
/** Puts a card into a slot, unless the lineup already contains it. Selects another empty slot in either case. */
export const addBasketballPlayerToSelectedLineup = createAction<{
  card: LineupBuilderCardRecord;
  lineup: LineupBuilderLineupRecord;
  position: number;
}>('lineupBuilderLineups/addBasketballPlayerToSelectedLineup');
/** The user has left a lineup. Its changes are discarded unless they are being saved. */
export const lineupLeft = createAction<{ lineupId: string }>('lineupBuilder/lineupLeft');

interface WithLineup<Lineup> {
  lineup: Lineup;
}
/** Saves a football lineup and returns it as stored on the server, where it gets a new id when it is first saved. */
export const saveFootballLineup = createOperationType<
  WithLineup<FootballLineupBuilderLineupRecord>,
  WithLineup<FootballLineupBuilderLineupRecord>
>('lineupBuilder/saveFootballLineup');
/** Saves a basketball or baseball lineup. */
export const saveLineup = createOperationType<
  WithLineup<LineupBuilderLineupRecord>,
  WithLineup<LineupBuilderLineupRecord>
>('lineupBuilder/saveLineup');
/** Deletes a lineup of any sport. */
export const lineupDeleted = createOperationType<WithLineup<AnyLineupRecord>, WithLineup<AnyLineupRecord>>(
  'lineupBuilder/lineupDeleted',
);

/** Fetches the cards that can fill the selected position. */
export const filterPlayers = createOperationType<
  {
    footballPlayers?: FootballCandidatesResponse;
    footballPosition?: string;
    basketballPlayers?: BasketballCandidatesResponse;
    baseballPlayers?: BaseballCandidatesResponse;
    gameweek?: GameweekRecord;
  },
  { competitionId: string } & SilentOption
>('lineupBuilder/filterPlayers');
