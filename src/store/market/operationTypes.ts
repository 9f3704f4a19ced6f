import type { AuctionRecord, MarketTeams, OfferRecord } from '@/records/market';
import type { PageOfList } from '@/store/lists/description';
import { operationType } from '@/store/operation';

interface Auctions extends PageOfList {
  auctions: AuctionRecord[];
  teams?: MarketTeams;
}
interface Offers extends PageOfList {
  offers: OfferRecord[];
  teams?: MarketTeams;
}

// The first page of a list, its next one, and what is shown of it once more.
export const getMarketPageLiveAuctions = operationType<Auctions>('marketPage/getLiveAuctions');
export const loadMoreLiveAuctions = operationType<Auctions>('marketPage/loadMoreLiveAuctions');
export const refetchLiveAuctions = operationType<Auctions>('marketPage/refetchLiveAuctions');

export const getMarketPageLiveOffers = operationType<Offers>('marketPage/getLiveOffers');
export const loadMoreLiveOffers = operationType<Offers>('marketPage/loadMoreLiveOffers');
export const refetchLiveOffers = operationType<Offers>('marketPage/refetchLiveOffers');

/** Saves the filters of a list under a name. */
export const createPreset = operationType<void, { forAuctions: boolean; presetName: string }>(
  'marketPage/createFilterPresets',
);
/** Deletes the preset that a list has applied, and answers with its name. */
export const deleteCurrentFilterPresets = operationType<{ presetName: string }, { forAuctions: boolean }>(
  'marketPage/removeFilterPresets',
);
