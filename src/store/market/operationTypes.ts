import { operationType } from '@/store/operation';
import type { AuctionRecord, OfferRecord } from './records';

export const getMarketPageLiveAuctions = operationType<{ auctions?: AuctionRecord[] }>('marketPage/getLiveAuctions');
export const loadMoreLiveAuctions = operationType<{ auctions?: AuctionRecord[] }>('marketPage/loadMoreLiveAuctions');

export const getMarketPageLiveOffers = operationType<{ offers?: OfferRecord[] }>('marketPage/getLiveOffers');
export const loadMoreLiveOffers = operationType<{ offers?: OfferRecord[] }>('marketPage/loadMoreLiveOffers');
