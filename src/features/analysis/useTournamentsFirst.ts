import { useEffect, useEffectEvent } from 'react';
import { Sports } from '@/constants/sports';
import type { Answer } from '@/store/answer';
import { selectGameweekCenterSelectedGameweekNumber } from '@/store/gameweeks/gameweekCenterSelectors';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectFootballGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { getTournamentLoadingId } from '@/utils/tournaments';

/** What became of the question for the tournaments of the gameweek. None: it has no tournaments. */
const selectTournamentsAnswer = (state: RootState): Answer => {
  if (selectFootballGameweekTournaments(state).length) return 'given';
  const id = getTournamentLoadingId(selectGameweekCenterSelectedGameweekNumber(state), Sports.VexaloFootball);
  if (state.gameweekCenter.tournamentsLoading.includes(id)) return 'awaited';
  return state.gameweekCenter.tournamentsFailed.includes(id) ? 'failed' : 'none';
};

interface Question {
  answer: Answer;
  load: () => void;
}
/** For a list that has rows only where there are tournaments: until those are known, it waits for them or asks again. */
export const useTournamentsFirst = (list: Question): Question & { hasNothing: boolean } => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(selectTournamentsAnswer);
  const ask = () => void dispatch(updateGameweekTournaments());
  const askAgain = useEffectEvent(() => {
    if (answer === 'failed') ask();
  });
  useEffect(() => askAgain(), []);
  return answer === 'given' ? { ...list, hasNothing: false } : { answer, load: ask, hasNothing: answer === 'none' };
};
