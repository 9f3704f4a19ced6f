import type { AuctionRecord, MarketTeams, OfferRecord } from '@/records/market';
import { operationType } from '@/store/operation';

/** What an answer tells of the whole list behind its page. */
export interface PageOfList {
  paginationHasNext: boolean;
  /** There are more than the server counts. */
  paginationHasTooMany: boolean;
  paginationTotal: number;
}
interface Auctions {
  auctions: AuctionRecord[];
  teams?: MarketTeams;
}
interface Offers {
  offers: OfferRecord[];
  teams?: MarketTeams;
}

// The first page of a list, its next one, and what is shown of it once more.
export const getMarketPageLiveAuctions = operationType<Auctions & PageOfList>('marketPage/getLiveAuctions');
export const loadMoreLiveAuctions = operationType<Auctions & PageOfList>('marketPage/loadMoreLiveAuctions');
export const refetchLiveAuctions = operationType<Auctions>('marketPage/refetchLiveAuctions');

export const getMarketPageLiveOffers = operationType<Offers & PageOfList>('marketPage/getLiveOffers');
export const loadMoreLiveOffers = operationType<Offers & PageOfList>('marketPage/loadMoreLiveOffers');
export const refetchLiveOffers = operationType<Offers>('marketPage/refetchLiveOffers');

/** Saves the filters of a list under a name. */
export const createPreset = operationType<void, { forAuctions: boolean; presetName: string }>(
  'marketPage/createFilterPresets',
);
/** Deletes the preset that a list has applied, and answers with its name. */
export const deleteCurrentFilterPresets = operationType<{ presetName: string }, { forAuctions: boolean }>(
  'marketPage/removeFilterPresets',
);
