import { useEffect, useEffectEvent } from 'react';
import { Sports } from '@/constants/sports';
import type { Answer } from '@/store/answer';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectTournamentsAnswer } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Question {
  answer: Answer;
  load: () => void;
}
/** For a list that has rows only where there are tournaments: until those are known, it waits for them or asks again. */
export const useTournamentsFirst = (list: Question): Question & { hasNothing: boolean } => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => selectTournamentsAnswer(state, Sports.VexaloFootball));
  const ask = () => void dispatch(updateGameweekTournaments());
  const askAgain = useEffectEvent(() => {
    if (answer === 'failed') ask();
  });
  useEffect(() => askAgain(), []);
  return answer === 'given' ? { ...list, hasNothing: false } : { answer, load: ask, hasNothing: answer === 'none' };
};
