import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { setLastVersionModalUpdateShown } from './landingPageUISlice';

export const restoreLastVersionModalUpdateShown = restored(
  AsyncStorageKeys.LastVersionModalUpdateShown,
  setLastVersionModalUpdateShown,
);
