import { BasicError, ExportLineupsError } from '@/constants/apiErrors';
import { EXPORT_DEFINITIVE_STATUSES, ExportLUBStatus } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { ExportBatchAnswer, ExportBatchRecord, ExportPermissionAnswer } from '@/records/lineupBuilder';
import { padded } from '../core/numbers';
import { refuse } from '../core/refusal';
import { serveDecision, type Call } from '../core/route';
import { faultsOf, findDraft, type Draft } from '../saved/drafts';
import { isoTime } from '../views/date';
import { draftLeagues } from '../views/draft';
import { currentGameweek, findGameweek, type Gameweek } from '../world/gameweeks';

/** Each question about an export finds it one step further. Where lineups were left out, one more is refused. */
const STEPS = [ExportLUBStatus.InProcess, ExportLUBStatus.PendingApproval, ExportLUBStatus.PendingApproval];

interface Batch extends ExportBatchRecord {
  asked: number;
}
const batchesOf = ({ saved }: Call) => saved('exports', (): Batch[] => []);
const isUnderWay = (batch?: Batch) => !!batch && !EXPORT_DEFINITIVE_STATUSES.includes(batch.status);

const isNext = ({ number }: Gameweek, now: number) => number === currentGameweek(Sports.VexaloFootball, now).number + 1;

/** The leagues, competitions and teams whose lineups break a rule. */
const invalidLeagues = (draft: Draft, gameweek: Gameweek, now: number) => {
  const lineups = draft.lineups.filter((lineup) => faultsOf(lineup, now).length);
  return draftLeagues({ ...draft, lineups }, gameweek, now)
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

const advance = (batch: Batch, now: number) => {
  if (!isUnderWay(batch)) return;
  batch.asked += 1;
  batch.updatedAt = batch.date = isoTime(now);
  const { submitted = 0, ignored = 0 } = batch.countLineups ?? {};
  const refused = ignored && submitted > 1 ? 1 : 0;
  const end = refused ? ExportLUBStatus.EndedWithLineupErrors : ExportLUBStatus.EndedSuccessfully;
  batch.status = STEPS[batch.asked] ?? end;
  if (batch.status === end)
    batch.countLineups = { ...batch.countLineups, importing: 0, imported: submitted - refused, refused };
};

export default [
  serveDecision('GET', 'GET_CAN_EXPORT_LINEUPS_ENDPOINT', '', (call): ExportPermissionAnswer => {
    const gameweek = findGameweek(call.query.text('gwNumber'));
    findDraft(call, call.params.draftId, gameweek);
    const lastBatch = batchesOf(call).at(-1);
    if (lastBatch) advance(lastBatch, call.now);
    return { canExport: isNext(gameweek, call.now) && !isUnderWay(lastBatch), lastBatch };
  }),
  serveDecision('POST', 'POST_EXPORT_LUB_DRAFT_ENDPOINT', '', (call): ExportBatchAnswer => {
    const { body, now, params } = call;
    const gameweek = findGameweek(String(body.number('gwNumber')));
    const draft = findDraft(call, params.draftId, gameweek);
    const batches = batchesOf(call);
    if (!isNext(gameweek, now)) refuse(ExportLineupsError.CannotCompose, 'Only the next gameweek is open');
    if (isUnderWay(batches.at(-1))) refuse(ExportLineupsError.PendingExport, 'Another export is under way');
    const total = draft.lineups.length;
    const ignored = draft.lineups.filter((lineup) => faultsOf(lineup, now).length).length;
    if (ignored === total) refuse(ExportLineupsError.NoValidLineup, 'No lineup is valid');
    const isStopped = !body.flag('force') && ignored > 0;
    const submitted = isStopped ? 0 : total - ignored;
    const id = `e${padded(batches.length + 1)}`;
    const updatedAt = isoTime(now);
    const batch: Batch = {
      id,
      status: isStopped ? ExportLUBStatus.NotExported : ExportLUBStatus.InProcess,
      url: `${call.origin}/lineups/import/${id}`,
      updatedAt,
      countLineups: { total, submitted, ignored, cancelled: 0, refused: 0, importing: submitted, imported: 0 },
      date: updatedAt,
      draft: draft.id,
      draftName: draft.name,
      isCurrent: true,
      gwNumber: gameweek.number,
      asked: 0,
    };
    batches.push(batch);
    return { ...batch, invalidLeagues: invalidLeagues(draft, gameweek, now) };
  }),
  serveDecision('GET', 'GET_EXPORT_LUB_DRAFT_STATUS_ENDPOINT', '', (call): ExportBatchAnswer => {
    const { batchId } = call.params;
    const batch = batchesOf(call).find(({ id }) => id === batchId);
    if (!batch) return refuse(BasicError.NotFound, `There is no export "${batchId}"`);
    advance(batch, call.now);
    return batch;
  }),
];
