import { clearOnSignOut } from '@/store/signOut';
import { liveAuctions } from './auctions';
import { liveBundles } from './bundles';
import { marketPageSlice } from './marketPageSlice';
import { liveOffers } from './offers';

export const market = {
  liveAuctions: clearOnSignOut(liveAuctions.slice),
  liveBundles: clearOnSignOut(liveBundles.slice),
  liveOffers: clearOnSignOut(liveOffers.slice),
  marketPage: clearOnSignOut(marketPageSlice),
};
