import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { BasketballTournamentLineup, FootballLineup } from '@/records/results';
import type { OperationType } from '@/store/createOperation';
import type { QueryType } from '@/store/createQueryType';
import { getSequenceNumber } from '@/store/sequence';
import { getManagersTournamentPerformance, type ManagerLineups, type ManagerInGameweek } from './operationTypes';

/** Describes the latest stored response for each id, so that outdated responses can be recognized. */
export interface LatestResponses {
  sequences: Partial<Record<string, number>>;
  /** Whether the latest response contained any lineups. */
  haveLineups: Partial<Record<string, boolean>>;
}
export const NO_RESPONSES: LatestResponses = { sequences: {}, haveLineups: {} };

/** Without a sequence number, a response counts as the newest. */
const hasNewerResponse = ({ sequences }: LatestResponses, id: string, sequence = Infinity) =>
  sequence < (sequences[id] ?? 0);
/**
 * Returns whether the response to a later request has already been stored. If not, this response becomes the latest.
 */
export const isOutdated = (state: LatestResponses, id: string, sequence?: number) => {
  const isResponseOutdated = hasNewerResponse(state, id, sequence);
  if (sequence && !isResponseOutdated) state.sequences[id] = sequence;
  return isResponseOutdated;
};

export const getFormattedLineupsResultsId = (gameweekNumber: number, managerSlug: string) =>
  `${gameweekNumber}-${managerSlug}`;

/**
 * Adds reducers that store a manager's lineups in a gameweek, whether they were requested as the user's own or as any
 * manager's. `saveLineups` can replace the existing lineups, because a response contains all of them. It isn't called
 * for outdated responses.
 */
export const addLineupsReducers = <State extends LatestResponses, Data extends { lineups?: readonly object[] | null }>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  fetchOwnLineups: OperationType<ManagerLineups<Data>, void>,
  fetchManagerLineups: QueryType<Data, ManagerInGameweek> | undefined,
  saveLineups: (state: Draft<State>, result: ManagerLineups<Data>, sequence?: number) => void,
) => {
  const handleResponse = (state: Draft<State>, result: ManagerLineups<Data>, sequence?: number) => {
    const id = getFormattedLineupsResultsId(result.gameweek.GwNumber, result.managerSlug);
    const { lineups } = result.lineups;
    // If the response omits the list, the manager has no lineups. However, lineups that are already stored are kept.
    if (state.haveLineups[id] && !('lineups' in result.lineups)) return;
    if (isOutdated(state as LatestResponses, id, sequence)) return;
    state.haveLineups[id] = !!lineups?.length;
    saveLineups(state, result, sequence);
  };
  builder.addMatcher(fetchOwnLineups.fulfilled.match, (state, action) =>
    handleResponse(state, action.payload, getSequenceNumber(action)),
  );
  if (!fetchManagerLineups) return;
  builder.addMatcher(fetchManagerLineups.fulfilled, (state, action) =>
    handleResponse(state, { ...action.meta.arg.originalArgs, lineups: action.payload }, getSequenceNumber(action)),
  );
};

interface StoredLineups extends LatestResponses {
  entities: Record<string, { lineup: object; gameweekNumber: number; managerSlug: string }>;
}
/** Updates stored lineups with the newer standings from the tournament results of a watchlist. */
export const updateStandings = (
  state: StoredLineups,
  action: ReturnType<typeof getManagersTournamentPerformance.fulfilled>,
) => {
  for (const { lineup: newerLineup } of action.payload.tournamentResults.managers ?? []) {
    const storedLineup = newerLineup && state.entities[getLineupId(newerLineup)];
    if (!storedLineup) continue;
    const id = getFormattedLineupsResultsId(storedLineup.gameweekNumber, storedLineup.managerSlug);
    if (!hasNewerResponse(state, id, getSequenceNumber(action))) Object.assign(storedLineup.lineup, newerLineup.lineup);
  }
};
/** The field is called `LineupId` in football and `lineupId` in other sports. */
export const getLineupId = ({ lineup }: FootballLineup | BasketballTournamentLineup) =>
  'LineupId' in lineup ? lineup.LineupId : lineup.lineupId;
