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
import { arrivalOf, momentOf } from './moments';
import type { OperationType } from './operation';
import type { QueryType } from './queryType';

/** The shared caches, by the word that families know them by, and what each takes. */
interface Caches {
  players: PlayerRecord;
  prices: PlayerPricesRecord;
  /** Whether the manager has price alerts on a player. */
  alerts: PlayerHasPriceAlertsRecord;
  /** Whether football players can play. */
  availability: PlayerStatusRecord;
  /** Whether a player is in one of the manager's watchlists. */
  favourites: FavoritePlayerRecord;
  /** Football's alone. */
  games: GameWithTeams;
  /** How football players did in their games. */
  gameStatistics: FootballPlayerStatsByGameRecord;
  // Basketball and baseball: where games stand, and how players did in them.
  basketballGames: LiveBasketballGameDetailsRecord;
  basketballStatistics: BasketballPlayerStatsByGameRecord;
  baseballGames: LiveBaseballGameDetailsRecord;
  baseballStatistics: BaseballPlayerStatsByGameRecord;
  /** By the team that plays. */
  nextGames: NextGameRecord;
  /** Clubs and national teams: whatever part of one is told. */
  teams: TeamRecord;
}

/** Absent records are passed over. */
type Brings<Result, Argument> = {
  [Word in keyof Caches]?: (
    answer: Result,
    asked: Argument,
  ) => readonly (Caches[Word] | null | undefined)[] | null | undefined;
} & {
  /** The manager has changed something: it holds from the answer on, whatever was asked for meanwhile. */
  isChange?: boolean;
};

/** Any operation, any request. */
type AnyType = OperationType<any, any> | QueryType<any, any>;
type BringsOf<Type> = Brings<
  Type extends OperationType<infer Result, infer _> | QueryType<infer Result, infer _> ? Result : never,
  Type extends OperationType<infer _, infer Argument> | QueryType<infer _, infer Argument> ? Argument : never
>;

const known = new Map<string, Brings<unknown, unknown>>();

/**
 * Says what the answers of an operation or a request hold for the shared caches, beside what its own family keeps:
 * `brings(getTeamRoster, { favourites: ({ players }) => favouritesIn(players) })`. Several types may share their words.
 */
export const brings = <Type extends AnyType>(types: Type | readonly Type[], what: BringsOf<Type>) => {
  for (const { type } of [types].flat() as Type[]) {
    known.set(type, { ...known.get(type), ...(what as Brings<unknown, unknown>) });
  }
};

const END = '/fulfilled';
type Answer = PayloadAction<unknown, string, { arg?: unknown } | undefined>;
/** Requests of the cache all have one action type, and name their endpoint. */
const questionOf = ({ meta }: Answer) => meta?.arg as { endpointName?: string; originalArgs?: unknown } | undefined;

const broughtBy = (action: UnknownAction) => {
  if (!action.type.endsWith(END)) return undefined;
  return known.get(questionOf(action as Answer)?.endpointName ?? action.type.slice(0, -END.length));
};

/** For a shared cache: keeps the records of its word, whoever brings them. `recordCache` takes the moment. */
export const keepBrought = <State, Word extends keyof Caches>(
  listen: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  word: Word,
  keep: (state: Draft<State>, records: Caches[Word][], moment?: number) => void,
) =>
  listen.addMatcher(
    (action): action is Answer => broughtBy(action as UnknownAction)?.[word] !== undefined,
    (state, action) => {
      const question = questionOf(action);
      const asked = question?.endpointName ? question.originalArgs : question;
      const brought = broughtBy(action);
      const records = brought?.[word]?.(action.payload, asked);
      const moment = (brought?.isChange ? arrivalOf : momentOf)(action);
      if (records) keep(state, records.filter((record) => !!record) as Caches[Word][], moment);
    },
  );
