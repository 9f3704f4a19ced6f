import type { AuctionsAnswer, BundleRecord, FiltersPresetRecord, OffersAnswer } from '@/records/market';
import type { PageOfList } from '@/store/lists/description';
import { operationType } from '@/store/operation';

// The first page of a list, its next one, and what is shown of it once more.
export const getMarketPageLiveAuctions = operationType<AuctionsAnswer & PageOfList>('marketPage/getLiveAuctions');
export const loadMoreLiveAuctions = operationType<AuctionsAnswer & PageOfList>('marketPage/loadMoreLiveAuctions');
export const refetchLiveAuctions = operationType<AuctionsAnswer & PageOfList>('marketPage/refetchLiveAuctions');

export const getMarketPageLiveOffers = operationType<OffersAnswer & PageOfList>('marketPage/getLiveOffers');
export const loadMoreLiveOffers = operationType<OffersAnswer & PageOfList>('marketPage/loadMoreLiveOffers');
export const refetchLiveOffers = operationType<OffersAnswer & PageOfList>('marketPage/refetchLiveOffers');

export const getMarketPageLiveBundles = operationType<{ bundles: BundleRecord[] }>('marketPage/getLiveBundles');

export const fetchPresets = operationType<{ presets: FiltersPresetRecord[]; timestamp: string }>(
  'marketPage/getPresets',
);
/** Saves the filters of a list under a name. */
export const createPreset = operationType<void, { forAuctions: boolean; presetName: string }>(
  'marketPage/createFilterPresets',
);
/** Deletes the preset that a list has applied, and answers with its name. */
export const deleteCurrentFilterPresets = operationType<{ presetName: string }, { forAuctions: boolean }>(
  'marketPage/removeFilterPresets',
);
