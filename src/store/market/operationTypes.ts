import type { AuctionsResponse, BundleRecord, MarketFiltersRecord, OffersResponse } from '@/records/market';
import { createOperationType } from '@/store/createOperation';
import type { PaginationInfo } from '@/store/lists/description';

// Auctions and offers each have operations for the first page, for the next page and for reloading all loaded rows.
export const getMarketPageLiveAuctions = createOperationType<AuctionsResponse & PaginationInfo>(
  'marketPage/getLiveAuctions',
);
export const loadMoreLiveAuctions = createOperationType<AuctionsResponse & PaginationInfo>(
  'marketPage/loadMoreLiveAuctions',
);
export const refetchLiveAuctions = createOperationType<AuctionsResponse & PaginationInfo>(
  'marketPage/refetchLiveAuctions',
);

export const getMarketPageLiveOffers = createOperationType<OffersResponse & PaginationInfo>('marketPage/getLiveOffers');
export const loadMoreLiveOffers = createOperationType<OffersResponse & PaginationInfo>('marketPage/loadMoreLiveOffers');
export const refetchLiveOffers = createOperationType<OffersResponse & PaginationInfo>('marketPage/refetchLiveOffers');

export const getMarketPageLiveBundles = createOperationType<{ bundles: BundleRecord[] }>('marketPage/getLiveBundles');
export const refetchLiveBundles = createOperationType<{ bundles: BundleRecord[] }>('marketPage/refetchLiveBundles');

/** Filters that the user has saved under a name. They apply to auctions and to offers. */
export interface FiltersPreset {
  name: string;
  filters: Partial<MarketFiltersRecord>;
}
export const fetchPresets = createOperationType<{ presets: FiltersPreset[]; timestamp: string }>(
  'marketPage/getPresets',
);
/** Saves the filters of a list as a preset. */
export const createPreset = createOperationType<FiltersPreset, { forAuctions: boolean; presetName: string }>(
  'marketPage/createFilterPresets',
);
/** Deletes the preset that is applied to a list, and returns its name. */
export const deleteCurrentFilterPresets = createOperationType<{ presetName: string }, { forAuctions: boolean }>(
  'marketPage/removeFilterPresets',
);
