import { BasicError, ExportLineupsError } from '@/constants/apiErrors';
import { EXPORT_DEFINITIVE_STATUSES, ExportLUBStatus } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { ExportBatchResponse, ExportBatchRecord, ExportPermissionResponse } from '@/records/lineupBuilder';
import { zeroPad } from '../core/numbers';
import { refuse } from '../core/refusal';
import { serveDecisionApi, type HandlerContext } from '../core/route';
import { getInvalidReasons, findDraft, type Draft } from '../saved/drafts';
import { toIsoTime } from '../views/date';
import { getDraftLeagues } from '../views/draft';
import { getCurrentGameweek, findGameweek, type Gameweek } from '../world/gameweeks';

/**
 * Statuses that an export passes through before it ends. Each status request advances the export by one. If invalid
 * lineups were left out, one of the submitted lineups is refused at the end, unless it is the only one.
 */
const PENDING_STATUSES = [ExportLUBStatus.InProcess, ExportLUBStatus.PendingApproval, ExportLUBStatus.PendingApproval];

interface ExportBatch extends ExportBatchRecord {
  requestCount: number;
}
const getExportBatches = ({ saved }: HandlerContext) => saved('exports', (): ExportBatch[] => []);
const isExportPending = (batch?: ExportBatch) => !!batch && !EXPORT_DEFINITIVE_STATUSES.includes(batch.status);

const isNextGameweek = ({ number }: Gameweek, now: number) =>
  number === getCurrentGameweek(Sports.VexaloFootball, now).number + 1;

/** Returns the leagues, competitions and teams with lineups that break a rule. */
const invalidLeagues = (draft: Draft, gameweek: Gameweek, now: number) => {
  const lineups = draft.lineups.filter((lineup) => getInvalidReasons(lineup, now).length);
  return getDraftLeagues({ ...draft, lineups }, gameweek, now)
    .map((league) => ({
      ...league,
      competitions: league.competitions
        ?.filter(({ currentNbEntries }) => currentNbEntries)
        .map(({ singleEntryTeam, multiEntryTeams, ...competition }) => ({
          ...competition,
          multiEntryTeams: {
            used: singleEntryTeam ? [singleEntryTeam] : (multiEntryTeams?.used ?? []),
            remaining: [],
          },
        })),
    }))
    .filter(({ competitions }) => competitions?.length);
};

const advanceExport = (batch: ExportBatch, now: number) => {
  if (!isExportPending(batch)) return;
  batch.requestCount += 1;
  batch.updatedAt = batch.date = toIsoTime(now);
  const { submitted = 0, ignored = 0 } = batch.countLineups ?? {};
  const refusedCount = ignored && submitted > 1 ? 1 : 0;
  const finalStatus = refusedCount ? ExportLUBStatus.EndedWithLineupErrors : ExportLUBStatus.EndedSuccessfully;
  batch.status = PENDING_STATUSES[batch.requestCount] ?? finalStatus;
  if (batch.status === finalStatus)
    batch.countLineups = {
      ...batch.countLineups,
      importing: 0,
      imported: submitted - refusedCount,
      refused: refusedCount,
    };
};

export default [
  serveDecisionApi('GET', 'GET_CAN_EXPORT_LINEUPS_ENDPOINT', '', (context): ExportPermissionResponse => {
    const gameweek = findGameweek(context.query.text('gwNumber'));
    findDraft(context, context.params.draftId, gameweek);
    const lastBatch = getExportBatches(context).at(-1);
    if (lastBatch) advanceExport(lastBatch, context.now);
    return { canExport: isNextGameweek(gameweek, context.now) && !isExportPending(lastBatch), lastBatch };
  }),
  serveDecisionApi('POST', 'POST_EXPORT_LUB_DRAFT_ENDPOINT', '', (context): ExportBatchResponse => {
    const { body, now, params } = context;
    const gameweek = findGameweek(String(body.number('gwNumber')));
    const draft = findDraft(context, params.draftId, gameweek);
    const batches = getExportBatches(context);
    if (!isNextGameweek(gameweek, now))
      refuse(ExportLineupsError.CannotCompose, 'Only lineups of the next gameweek can be exported');
    if (isExportPending(batches.at(-1)))
      refuse(ExportLineupsError.PendingExport, 'Another export is still in progress');
    const lineupCount = draft.lineups.length;
    const ignoredCount = draft.lineups.filter((lineup) => getInvalidReasons(lineup, now).length).length;
    if (ignoredCount === lineupCount) refuse(ExportLineupsError.NoValidLineup, 'The draft has no valid lineup');
    const isStopped = !body.flag('force') && ignoredCount > 0;
    const submittedCount = isStopped ? 0 : lineupCount - ignoredCount;
    const id = `e${zeroPad(batches.length + 1)}`;
    const updatedAt = toIsoTime(now);
    const batch: ExportBatch = {
      id,
      status: isStopped ? ExportLUBStatus.NotExported : ExportLUBStatus.InProcess,
      url: `${context.origin}/lineups/import/${id}`,
      updatedAt,
      countLineups: {
        total: lineupCount,
        submitted: submittedCount,
        ignored: ignoredCount,
        cancelled: 0,
        refused: 0,
        importing: submittedCount,
        imported: 0,
      },
      date: updatedAt,
      draft: draft.id,
      draftName: draft.name,
      isCurrent: true,
      gwNumber: gameweek.number,
      requestCount: 0,
    };
    batches.push(batch);
    return { ...batch, invalidLeagues: invalidLeagues(draft, gameweek, now) };
  }),
  serveDecisionApi('GET', 'GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT', '', (context): ExportBatchResponse => {
    const { batchId } = context.params;
    const batch = getExportBatches(context).find(({ id }) => id === batchId);
    if (!batch) return refuse(BasicError.NotFound, `There is no export "${batchId}"`);
    advanceExport(batch, context.now);
    return batch;
  }),
];
