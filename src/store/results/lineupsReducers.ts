import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { BasketballTournamentLineup, FootballLineup } from '@/records/results';
import type { OperationType } from '@/store/createOperation';
import type { QueryType } from '@/store/createQueryType';
import { getSequenceNumber } from '@/store/sequence';
import {
  getManagersTournamentPerformance,
  type ManagerLineupsResult,
  type ManagerLineupsRequest,
} from './operationTypes';

/** Describes the latest stored response for each id, so that outdated responses can be recognized. */
export interface LatestResponses {
  sequences: Partial<Record<string, number>>;
  /** Whether the latest response contained any lineups. */
  hasLineupsById: Partial<Record<string, boolean>>;
}
export const NO_LINEUP_RESPONSES: LatestResponses = { sequences: {}, hasLineupsById: {} };

/** Whether a newer response has already been stored. A response without a sequence number counts as the newest. */
const hasNewerResponse = ({ sequences }: LatestResponses, id: string, sequence = Infinity) =>
  sequence < (sequences[id] ?? 0);
/**
 * Returns whether the response to a later request has already been stored. If not, this response becomes the latest.
 */
export const isOutdatedResponse = (state: LatestResponses, id: string, sequence?: number) => {
  const isOutdated = hasNewerResponse(state, id, sequence);
  if (sequence && !isOutdated) state.sequences[id] = sequence;
  return isOutdated;
};

export const getFormattedLineupsResultsId = (gameweekNumber: number, managerSlug: string) =>
  `${gameweekNumber}-${managerSlug}`;

/**
 * Adds reducers that store a manager's lineups for a gameweek, from requests for the user's own lineups and for any
 * manager's. `saveLineups` can replace the existing lineups, because a response contains all of them. It isn't called
 * for outdated responses.
 */
export const addLineupReducers = <State extends LatestResponses, Data extends { lineups?: readonly object[] | null }>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  fetchOwnLineups: OperationType<ManagerLineupsResult<Data>, void>,
  fetchManagerLineups: QueryType<Data, ManagerLineupsRequest> | undefined,
  saveLineups: (state: Draft<State>, result: ManagerLineupsResult<Data>, sequence?: number) => void,
) => {
  const handleResponse = (state: Draft<State>, result: ManagerLineupsResult<Data>, sequence?: number) => {
    const id = getFormattedLineupsResultsId(result.gameweek.GwNumber, result.managerSlug);
    const { lineups } = result.lineups;
    // If the response omits the list, the manager has no lineups. However, lineups that are already stored are kept.
    if (state.hasLineupsById[id] && !('lineups' in result.lineups)) return;
    if (isOutdatedResponse(state as LatestResponses, id, sequence)) return;
    state.hasLineupsById[id] = !!lineups?.length;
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
/** Updates stored lineups with newer standings from a watchlist's tournament results. */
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
