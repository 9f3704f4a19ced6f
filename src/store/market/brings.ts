import { brings } from '@/store/brings';
import { alertsIn, playersIn } from '@/utils/playerRows';
import {
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
  refetchLiveAuctions,
  refetchLiveOffers,
} from './operationTypes';

brings([getMarketPageLiveAuctions, loadMoreLiveAuctions, refetchLiveAuctions], {
  players: ({ auctions }) => playersIn(auctions),
  alerts: ({ auctions }) => alertsIn(auctions, 'notification_enabled'),
});

brings([getMarketPageLiveOffers, loadMoreLiveOffers, refetchLiveOffers], {
  players: ({ offers }) => playersIn(offers),
  alerts: ({ offers }) => alertsIn(offers, 'has_player_alerts'),
});
