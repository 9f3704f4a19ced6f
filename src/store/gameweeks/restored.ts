import type { PlainOperation } from '@/store/store';
import { fullGameweeksReceived } from './fullGameweeksSlice';
import { getAllGameweeksFromAsyncStorage } from './gameweekCache';

export const restoreGameweeks: PlainOperation = async (dispatch) => {
  dispatch(fullGameweeksReceived(await getAllGameweeksFromAsyncStorage()));
};
