import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { BasketballTournamentLineup, FootballLineup } from '@/records/results';
import { momentOf } from '@/store/moments';
import type { OperationType } from '@/store/operation';
import type { QueryType } from '@/store/queryType';
import { getManagersTournamentPerformance, type LineupsOfManager, type ManagerInGameweek } from './operationTypes';

/** Beside what is held: the number of the latest question that has told of it. */
export interface Told {
  moments: Partial<Record<string, number>>;
  /** Whether it told of any lineups. */
  haveLineups: Partial<Record<string, boolean>>;
}
export const NOTHING_TOLD: Told = { moments: {}, haveLineups: {} };

/** Without a moment an answer is the latest. */
const isLate = ({ moments }: Told, id: string, moment = Infinity) => moment < (moments[id] ?? 0);
/** Whether something asked for later has told of this before. If not, this answer is the latest from now on. */
export const isOutdated = (state: Told, id: string, moment?: number) => {
  const isOld = isLate(state, id, moment);
  if (moment && !isOld) state.moments[id] = moment;
  return isOld;
};

export const getFormattedLineupsResultsId = (gameweekNumber: number, managerSlug: string) =>
  `${gameweekNumber}-${managerSlug}`;

/**
 * For all that a slice keeps of a manager's lineups in a gameweek. They always come whole, by the question for the
 * signed-in manager's own or by that for anyone's: `keep` may replace what is held, and hears of no answer that came too
 * late.
 */
export const keepLineups = <State extends Told, Answer extends { lineups?: readonly object[] | null }>(
  listen: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  own: OperationType<LineupsOfManager<Answer>, void>,
  anyones: QueryType<Answer, ManagerInGameweek> | undefined,
  keep: (state: Draft<State>, answered: LineupsOfManager<Answer>, moment?: number) => void,
) => {
  const take = (state: Draft<State>, answered: LineupsOfManager<Answer>, moment?: number) => {
    const id = getFormattedLineupsResultsId(answered.gameweek.GwNumber, answered.managerSlug);
    const { lineups } = answered.lineups;
    // An empty list may be left out. But lineups that are held don't go by an answer that says nothing of them.
    if (state.haveLineups[id] && !('lineups' in answered.lineups)) return;
    if (isOutdated(state as Told, id, moment)) return;
    state.haveLineups[id] = !!lineups?.length;
    keep(state, answered, moment);
  };
  listen.addMatcher(own.fulfilled.match, (state, action) => take(state, action.payload, momentOf(action)));
  if (!anyones) return;
  listen.addMatcher(anyones.fulfilled, (state, action) =>
    take(state, { ...action.meta.arg.originalArgs, lineups: action.payload }, momentOf(action)),
  );
};

interface KeptLineups extends Told {
  entities: Record<string, { lineup: object; gameweekNumber: number; managerSlug: string }>;
}
/** How watched managers do in a tournament also tells where their lineups stand, of which some may be held. */
export const keepStandings = (
  state: KeptLineups,
  action: ReturnType<typeof getManagersTournamentPerformance.fulfilled>,
) => {
  for (const { lineup: entered } of action.payload.tournamentResults.managers ?? []) {
    const held = entered && state.entities[getLineupId(entered)];
    if (!held) continue;
    const id = getFormattedLineupsResultsId(held.gameweekNumber, held.managerSlug);
    if (!isLate(state, id, momentOf(action))) Object.assign(held.lineup, entered.lineup);
  }
};
/** Football writes it in capitals. */
export const getLineupId = ({ lineup }: FootballLineup | BasketballTournamentLineup) =>
  'LineupId' in lineup ? lineup.LineupId : lineup.lineupId;
