import { createAction, nanoid } from '@reduxjs/toolkit';
import type { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  AnyLineupRecord,
  BaseballCandidatesAnswer,
  BasketballCandidatesAnswer,
  CompetitionTeamRecord,
  DraftAnswer,
  DraftCompetitionRecord,
  DraftCompetitionsAnswer,
  DraftLineupsAnswer,
  DraftRecord,
  ExportBatchAnswer,
  ExportPermissionAnswer,
  FootballCandidatesAnswer,
  FootballDraftLeagueRecord,
  FootballDraftRecord,
  FootballLineupBuilderLineupRecord,
  FootballLiteDraftsAnswer,
  LineupBuilderCardRecord,
  LineupBuilderCompetitionRecord,
  LineupBuilderLineupRecord,
  TeamsStatsAnswer,
} from '@/records/lineupBuilder';
import { operationType, type Quiet } from '@/store/operation';
import { queryType } from '@/store/queryType';

/** The odds and statistics of a gameweek's teams, and when they came. `games` is what each team plays, by team id. */
export const fetchTeamsStats = operationType<
  { gameweekId: string; gamesStats?: TeamsStatsAnswer; timestamp: string },
  { gameweek?: GameweekRecord | null }
>('lineupBuilder/gamesOddsFetched');

export const lineupBuilderSelectedGameweekChanged = createAction<GameweekRecord>(
  'lineupBuilder/lineupBuilderSelectedGameweekChanged',
);

// Drafts. Football's come without lineups; those of the open one follow by league, and its competitions by availability.

interface InGameweek {
  gameweekId: string;
}
/** The app's own id: the server's may stand for a draft of each gameweek. */
interface OfDraft {
  draftUniqueId: string;
}
interface OfSport extends InGameweek {
  sport: Sports;
}
/** `forceAll` also asks again for what is known of the competitions. */
type DraftLineupsQuestion = OfDraft & { forceAll?: boolean };

export const fetchFootballLiteDrafts = operationType<InGameweek & { data: FootballLiteDraftsAnswer }>(
  'lineupBuilder/footballLiteDraftsFetched',
);
export const fetchDraftLineups = operationType<
  { data: Omit<DraftLineupsAnswer, 'leagues'> & { leagues: FootballDraftLeagueRecord[] }; draftId: string },
  DraftLineupsQuestion
>('lineupBuilder/draftLineupsFetched');
export const fetchLineupsForPicker = operationType<{ data: DraftCompetitionsAnswer }, OfDraft>(
  'lineupBuilder/lineupsForPickerFetched',
);
/** Both of them. */
export const fetchAllLineupsForDraft = operationType<void, DraftLineupsQuestion>(
  'lineupBuilderDraft/fetchAllLineupsForDraft',
);

/** Of basketball or baseball: all drafts of the gameweek, or one of them, with everything that they hold. */
export const fetchDrafts = operationType<OfSport & { drafts: DraftAnswer[] }>('lineupBuilder/draftsFetched');
export const fetchDraft = operationType<OfSport & { drafts: DraftAnswer[] }, OfDraft>('lineupBuilder/draftFetched');

export const canCreateDraft = operationType<InGameweek & { canCreate: boolean }, GameweekRecord>(
  'lineupBuilderDraft/canCreateDraft',
);
export const createDraft = operationType<OfDraft, { draftName: string }>('lineupBuilderDraft/createDraft');
export const duplicateDraft = operationType<OfDraft, { draft: DraftRecord | FootballDraftRecord }>(
  'lineupBuilderDraft/duplicateDraft',
);
/** The server has a new one: its name is known, the rest follows. */
export const draftAdded = createAction<OfSport & { draft_id: string; draft_name: string }>(
  'lineupBuilderDraft/draftAdded',
);
export const editDraft = operationType<void, OfDraft & { draftName: string }>('lineupBuilderDraft/editDraft');
export const deleteDraft = operationType<void, OfDraft>('lineupBuilderDraft/deleteDraft');
export const removeAllLineups = operationType<void, OfDraft>('lineupBuilderDraft/removeAllLineups');

// Their export to the outside game. A refusal is rejected with the server's code, "" where it gave none.

interface OfExport {
  draftId: string;
  gameweekNumber: number;
}
/** `force` leaves out the lineups that are invalid; otherwise one of them stops the whole export. */
export const exportLineups = operationType<
  { data: ExportBatchAnswer; draftId: string; gwNumber: number },
  { force: boolean; draft?: OfExport }
>('lineupBuilder/exportLineups');
export const getCanExportLineups = queryType<ExportPermissionAnswer, OfExport>('getCanExportLineups');
export const getExportStatus = queryType<ExportBatchAnswer, OfExport & { batchId: string }>('getExportStatus');

// Lineups

interface InDraft extends OfDraft {
  draftId: string;
}
type NewFootballLineup = InDraft & {
  competition: LineupBuilderCompetitionRecord;
  /** Of the team that was chosen, else of the competition. */
  competitionId: string;
  gameweekLongId: string;
  logoUrl?: string;
} & Pick<CompetitionTeamRecord, 'lineupTeamNumber' | 'managerTeam'>;
/**
 * The manager begins a football lineup: from now on it is the selected one. Its id is like no other, since the one that
 * he has just begun for the same competition may still be on its way to the server.
 */
export const newEmptyLineupCreated = createAction(
  'footballLineupBuilderLineups/newEmptyLineupCreated',
  (lineup: NewFootballLineup) => ({ payload: { ...lineup, id: nanoid() } }),
);
/** The same in basketball and baseball. */
export const emptyLineupCreated = createAction<InDraft & { competition: DraftCompetitionRecord }>(
  'lineupBuilderLineups/emptyLineupCreated',
);
/** Puts a card into a slot, unless the lineup has it; the next empty slot is selected either way. */
export const addBasketballPlayerToSelectedLineup = createAction<{
  card: LineupBuilderCardRecord;
  lineup: LineupBuilderLineupRecord;
  position: number;
}>('lineupBuilderLineups/addBasketballPlayerToSelectedLineup');
/** The manager leaves a lineup without saving it: what the server has of it counts again, which may be nothing. */
export const lineupLeft = createAction<{ lineupId: string }>('lineupBuilder/lineupLeft');

/** A lineup as a save has sent it, and the server refused it: it stands nowhere else. */
export const saveRefused = createAction<{ lineup: AnyLineupRecord; requestId: string }>('lineupBuilder/saveRefused');

interface OfLineup<Lineup> {
  lineup: Lineup;
}
/** They give the lineup as the server has it now: a football lineup has another id since its first save. */
export const saveFootballLineup = operationType<
  OfLineup<FootballLineupBuilderLineupRecord>,
  OfLineup<FootballLineupBuilderLineupRecord>
>('lineupBuilder/saveFootballLineup');
/** Of basketball or baseball. */
export const saveLineup = operationType<OfLineup<LineupBuilderLineupRecord>, OfLineup<LineupBuilderLineupRecord>>(
  'lineupBuilder/saveLineup',
);
/** Of any sport. */
export const lineupDeleted = operationType<OfLineup<AnyLineupRecord>, OfLineup<AnyLineupRecord>>(
  'lineupBuilder/lineupDeleted',
);

/** The cards that may take the position that is being filled. */
export const filterPlayers = operationType<
  {
    footballPlayers?: FootballCandidatesAnswer;
    footballPosition?: string;
    basketballPlayers?: BasketballCandidatesAnswer;
    baseballPlayers?: BaseballCandidatesAnswer;
    gameweek?: GameweekRecord;
  },
  { competitionId: string } & Quiet
>('lineupBuilder/filterPlayers');
