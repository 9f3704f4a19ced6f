import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractPlayers } from '@/utils/playerRows';
import {
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
  refetchLiveAuctions,
  refetchLiveOffers,
} from './operationTypes';

providesRecords([getMarketPageLiveAuctions, loadMoreLiveAuctions, refetchLiveAuctions], {
  players: ({ auctions }) => extractPlayers(auctions),
  alerts: ({ auctions }) => extractPriceAlertFlags(auctions, 'notification_enabled'),
});

providesRecords([getMarketPageLiveOffers, loadMoreLiveOffers, refetchLiveOffers], {
  players: ({ offers }) => extractPlayers(offers),
  alerts: ({ offers }) => extractPriceAlertFlags(offers, 'has_player_alerts'),
});
