import { emptied } from '@/store/signOut';
import { liveAuctionsSlice } from './liveAuctionsSlice';
import { liveBundlesSlice } from './liveBundlesSlice';
import { liveOffersSlice } from './liveOffersSlice';
import { marketPageSlice } from './marketPageSlice';

export const market = {
  liveAuctions: emptied(liveAuctionsSlice),
  liveBundles: emptied(liveBundlesSlice),
  liveOffers: emptied(liveOffersSlice),
  marketPage: emptied(marketPageSlice),
};
