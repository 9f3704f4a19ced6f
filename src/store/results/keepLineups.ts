import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { momentOf } from '@/store/brings';
import type { OperationType } from '@/store/operation';
import type { QueryType } from '@/store/queryType';
import type { LineupsOfManager, ManagerInGameweek } from './operationTypes';

/** Beside what is held: the number of the latest question that has told of it. */
export interface Told {
  moments: Partial<Record<string, number>>;
}
export const NOTHING_TOLD: Told = { moments: {} };

/** Whether something asked for later has told of this before. Without a moment an answer is the latest. */
export const isOutdated = ({ moments }: Told, id: string, moment?: number) => {
  if (!moment) return false;
  if (moment < (moments[id] ?? 0)) return true;
  moments[id] = moment;
  return false;
};

export const getFormattedLineupsResultsId = (gameweekNumber: number, managerSlug: string) =>
  `${gameweekNumber}-${managerSlug}`;

/**
 * For all that slices keep of a manager's lineups in a gameweek. These always come whole, by the question for the signed-in
 * manager's own or by that for anyone's: `keep` may replace what is held, and hears of no answer that came too late.
 */
export const keepLineups = <State extends Told, Answer>(
  listen: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  own: OperationType<LineupsOfManager<Answer>, void>,
  anyones: QueryType<Answer, ManagerInGameweek> | undefined,
  keep: (state: Draft<State>, answered: LineupsOfManager<Answer>, moment?: number) => void,
) => {
  const take = (state: Draft<State>, answered: LineupsOfManager<Answer>, moment?: number) => {
    const id = getFormattedLineupsResultsId(answered.gameweek.GwNumber, answered.managerSlug);
    if (!isOutdated(state as Told, id, moment)) keep(state, answered, moment);
  };
  listen.addMatcher(own.fulfilled.match, (state, action) => take(state, action.payload, momentOf(action)));
  if (!anyones) return;
  listen.addMatcher(anyones.fulfilled, (state, action) =>
    take(state, { ...action.meta.arg.originalArgs, lineups: action.payload }, momentOf(action)),
  );
};
