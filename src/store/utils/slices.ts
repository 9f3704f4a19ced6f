import { emptied } from '@/store/signOut';
import { utilsSlice } from './utilsSlice';

export const utils = {
  utils: emptied(utilsSlice, 'theme', 'storeHydrated', 'splashScreenDismissed', 'priceInfo', 'priceInfoLastUpdateTime'),
};
