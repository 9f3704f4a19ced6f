import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { ASKED_AGAIN, type OperationType } from '@/store/operation';

/** What became of the last question for a list. None: nobody has asked since the list was emptied. */
export type Answer = 'none' | 'awaited' | 'given' | 'failed';

/** Keeps `answer`, so that a list can tell waiting, a failure and nothing to show apart. Comes after all cases. */
export const followAnswer = <State extends { answer: Answer }, Result, Argument>(
  listen: ActionReducerMapBuilder<State>,
  { pending, fulfilled, rejected }: OperationType<Result, Argument>,
  isForList: (argument: Argument) => boolean = () => true,
) => {
  const follow = (
    moment: typeof pending | typeof fulfilled | typeof rejected,
    getAnswer: (payload: unknown) => Answer,
  ) =>
    listen.addMatcher(moment.match, (state, { payload, meta }) => {
      if (isForList(meta.arg)) state.answer = getAnswer(payload);
    });
  follow(pending, () => 'awaited');
  follow(fulfilled, () => 'given');
  follow(rejected, (payload) => (payload === ASKED_AGAIN ? 'none' : 'failed'));
};

/** How many rows there are, for the head of a filter sheet: nothing while more may follow, and where nobody has answered. */
export const getKnownCount = (count: number, answer: Answer, isWhole = true) => {
  const isKnown = count ? isWhole && answer !== 'failed' : answer === 'given';
  return isKnown ? count : undefined;
};

/**
 * For `<Answer to={…}>`, with what is held of it. Where nobody has asked, somebody is about to: what a screen shows is asked
 * for by whoever opens it.
 */
export const requestOf = <Data = never>(answer: Answer, refetch: () => unknown, currentData?: Data) => ({
  currentData,
  isFetching: answer === 'none' || answer === 'awaited',
  isError: answer === 'failed',
  refetch,
});
