import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import type { PlainOperation } from '@/store/store';
import { isLike } from '@/utils/isLike';
import { fullGameweeksReceived } from './fullGameweeksSlice';
import { getAllGameweeksFromAsyncStorage } from './gameweekCache';
import { setLastVersionModalUpdateShown } from './landingPageUISlice';

export const restoreGameweeks: PlainOperation = async (dispatch) => {
  dispatch(fullGameweeksReceived(await getAllGameweeksFromAsyncStorage()));
};

export const restoreLastVersionModalUpdateShown = restored(
  AsyncStorageKeys.LastVersionModalUpdateShown,
  setLastVersionModalUpdateShown,
  isLike(''),
);
