import { clearOnSignOut } from '@/store/signOut';
import { utilsSlice } from './utilsSlice';

export const utils = {
  utils: clearOnSignOut(
    utilsSlice,
    'theme',
    'storeHydrated',
    'splashScreenDismissed',
    'priceInfo',
    'priceInfoLastUpdateTime',
  ),
};
