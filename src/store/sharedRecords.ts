import type { ActionReducerMapBuilder, Draft, PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import type { BaseballPlayerStatsByGameRecord, LiveBaseballGameDetailsRecord } from '@/records/baseballGames';
import type { BasketballPlayerStatsByGameRecord, LiveBasketballGameDetailsRecord } from '@/records/basketballGames';
import type { FootballPlayerStatsByGameRecord, GameWithTeams, NextGameRecord } from '@/records/games';
import type {
  PlayerHasPriceAlertsRecord,
  PlayerPricesRecord,
  PlayerRecord,
  PlayerStatusRecord,
} from '@/records/players';
import type { TeamRecord } from '@/records/teams';
import type { FavoritePlayerRecord } from '@/records/watchlists';
import type { OperationType } from './createOperation';
import type { QueryType } from './createQueryType';
import { getArrivalNumber, getSequenceNumber } from './sequence';

/** Maps the name of each shared cache to the type of its records. */
interface RecordTypes {
  players: PlayerRecord;
  prices: PlayerPricesRecord;
  /** Whether the user has price alerts for a player. */
  alerts: PlayerHasPriceAlertsRecord;
  /** Whether football players can play. */
  availability: PlayerStatusRecord;
  /** Whether a player is in one of the user's watchlists. */
  favourites: FavoritePlayerRecord;
  /** Football games only. */
  games: GameWithTeams;
  /** Football players' stats in their games. */
  gameStatistics: FootballPlayerStatsByGameRecord;
  // Basketball and baseball games, and players' stats in them.
  basketballGames: LiveBasketballGameDetailsRecord;
  basketballStatistics: BasketballPlayerStatsByGameRecord;
  baseballGames: LiveBaseballGameDetailsRecord;
  baseballStatistics: BaseballPlayerStatsByGameRecord;
  /** The next game of each team. Each game is also stored under the gameweek's id followed by the team's id. */
  nextGames: NextGameRecord;
  /** Clubs and national teams. The records may be partial. */
  teams: TeamRecord;
}

/**
 * Functions that extract the records of each shared cache from a response. `null` and `undefined` records are ignored.
 */
type RecordProvider<Result, Argument> = {
  [Name in keyof RecordTypes]?: (
    response: Result,
    argument: Argument,
  ) => readonly (RecordTypes[Name] | null | undefined)[] | null | undefined;
} & {
  /**
   * Whether the response confirms a change by the user. If so, it counts as newer than any response to a request that
   * was sent before it arrived.
   */
  isChange?: boolean;
};

type AnyRequestType = OperationType<any, any> | QueryType<any, any>;
type RecordProviderOf<Type> = RecordProvider<
  Type extends OperationType<infer Result, infer _> | QueryType<infer Result, infer _> ? Result : never,
  Type extends OperationType<infer _, infer Argument> | QueryType<infer _, infer Argument> ? Argument : never
>;

const providersByType = new Map<string, RecordProvider<unknown, unknown>>();

/**
 * Registers which shared records the responses to operations or queries contain. Everything else in a response is
 * stored by the feature's own slices. Example:
 * `providesRecords(getTeamInfo, { teams: ({ team }) => [team] })`
 */
export const providesRecords = <Type extends AnyRequestType>(
  types: Type | readonly Type[],
  provider: RecordProviderOf<Type>,
) => {
  for (const { type } of [types].flat() as Type[]) {
    providersByType.set(type, {
      ...providersByType.get(type),
      ...(provider as RecordProvider<unknown, unknown>),
    });
  }
};

const FULFILLED_SUFFIX = '/fulfilled';
type FulfilledAction = PayloadAction<unknown, string, { arg?: unknown } | undefined>;
/**
 * Returns the argument of an operation, or the details of a query. All queries share one action type, so only the
 * endpoint name tells them apart.
 */
const getRequestArg = ({ meta }: FulfilledAction) =>
  meta?.arg as { endpointName?: string; originalArgs?: unknown } | undefined;

const findRecordProvider = (action: UnknownAction) => {
  if (!action.type.endsWith(FULFILLED_SUFFIX)) return undefined;
  return providersByType.get(
    getRequestArg(action as FulfilledAction)?.endpointName ?? action.type.slice(0, -FULFILLED_SUFFIX.length),
  );
};

/**
 * Lets a shared cache store the records of its type from any response. `recordCache` uses the sequence number to detect
 * older data.
 */
export const collectRecords = <State, Name extends keyof RecordTypes>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  name: Name,
  saveRecords: (state: Draft<State>, records: RecordTypes[Name][], sequence?: number) => void,
) =>
  builder.addMatcher(
    (action): action is FulfilledAction => findRecordProvider(action as UnknownAction)?.[name] !== undefined,
    (state, action) => {
      const requestArg = getRequestArg(action);
      const argument = requestArg?.endpointName ? requestArg.originalArgs : requestArg;
      const provider = findRecordProvider(action);
      const records = provider?.[name]?.(action.payload, argument);
      const sequence = (provider?.isChange ? getArrivalNumber : getSequenceNumber)(action);
      if (records) saveRecords(state, records.filter((record) => !!record) as RecordTypes[Name][], sequence);
    },
  );
