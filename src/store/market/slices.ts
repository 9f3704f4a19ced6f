import { emptied } from '@/store/signOut';
import { liveAuctions } from './auctions';
import { liveBundles } from './bundles';
import { marketPageSlice } from './marketPageSlice';
import { liveOffers } from './offers';

export const market = {
  liveAuctions: emptied(liveAuctions.slice),
  liveBundles: emptied(liveBundles.slice),
  liveOffers: emptied(liveOffers.slice),
  marketPage: emptied(marketPageSlice),
};
