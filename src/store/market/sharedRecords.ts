import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlerts, extractPlayers } from '@/utils/playerRows';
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
  alerts: ({ auctions }) => extractPriceAlerts(auctions, 'notification_enabled'),
});

providesRecords([getMarketPageLiveOffers, loadMoreLiveOffers, refetchLiveOffers], {
  players: ({ offers }) => extractPlayers(offers),
  alerts: ({ offers }) => extractPriceAlerts(offers, 'has_player_alerts'),
});
