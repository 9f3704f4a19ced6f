import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import type { AppThunk } from '@/store/store';
import { hasTypeOf } from '@/utils/typeChecks';
import { fullGameweeksReceived } from './fullGameweeksSlice';
import { getAllGameweeksFromAsyncStorage } from './gameweekCache';
import { setLastVersionModalUpdateShown } from './landingPageUISlice';

export const restoreGameweeks: AppThunk = async (dispatch) => {
  dispatch(fullGameweeksReceived(await getAllGameweeksFromAsyncStorage()));
};

export const restoreLastVersionModalUpdateShown = restoreFromStorage(
  AsyncStorageKeys.LastVersionModalUpdateShown,
  setLastVersionModalUpdateShown,
  hasTypeOf(''),
);
