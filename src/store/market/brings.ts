import { brings } from '@/store/brings';
import { alertsIn, playersIn } from '@/utils/playerRows';
import {
  getMarketPageLiveAuctions,
  getMarketPageLiveOffers,
  loadMoreLiveAuctions,
  loadMoreLiveOffers,
} from './operationTypes';

brings([getMarketPageLiveAuctions, loadMoreLiveAuctions], {
  players: ({ auctions }) => playersIn(auctions),
  alerts: ({ auctions }) => alertsIn(auctions, 'notification_enabled'),
});

brings([getMarketPageLiveOffers, loadMoreLiveOffers], {
  players: ({ offers }) => playersIn(offers),
  alerts: ({ offers }) => alertsIn(offers, 'has_player_alerts'),
});
