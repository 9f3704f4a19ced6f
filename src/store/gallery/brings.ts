import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import * as types from './operationTypes';

brings([types.getGalleryCards, types.loadMoreGalleryCards, types.refetchGalleryCards], {
  alerts: ({ cards }) => alertsIn(cards),
  favourites: ({ cards }) => favouritesIn(cards, 'favorited'),
});

brings([types.getGalleryRoasterPrice, types.loadMoreRoasterPrice, types.refetchRoasterPrice], {
  alerts: ({ cards }) =>
    cards.map(({ card, has_price_alerts: hasPriceAlerts }) => ({ playerId: card.PlayerId ?? '', hasPriceAlerts })),
  favourites: ({ cards }) => cards.map(({ card, favorited }) => ({ id: card.PlayerId ?? '', isFavorite: favorited })),
});
