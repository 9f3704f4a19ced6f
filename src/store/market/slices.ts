import { emptied } from '@/store/signOut';
import { liveAuctions } from './auctions';
import { liveBundlesSlice } from './liveBundlesSlice';
import { marketPageSlice } from './marketPageSlice';
import { liveOffers } from './offers';

export const market = {
  liveAuctions: emptied(liveAuctions.slice),
  liveBundles: emptied(liveBundlesSlice),
  liveOffers: emptied(liveOffers.slice),
  marketPage: emptied(marketPageSlice),
};
