import { clearOnSignOut } from '@/store/signOut';
import { utilsSlice } from './utilsSlice';

export const utils = {
  utils: clearOnSignOut(
    utilsSlice,
    'theme', // until the app restarts, because signing out deletes the stored theme
    'storeHydrated',
    'splashScreenDismissed',
    'priceInfo',
    'priceInfoLastUpdateTime',
  ),
};
