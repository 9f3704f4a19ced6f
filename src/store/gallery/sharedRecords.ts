import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlerts, extractFavorites } from '@/utils/playerRows';
import * as types from './operationTypes';

providesRecords([types.getGalleryCards, types.loadMoreGalleryCards, types.refetchGalleryCards], {
  alerts: ({ cards }) => extractPriceAlerts(cards),
  favourites: ({ cards }) => extractFavorites(cards, 'favorited'),
});

providesRecords([types.getGalleryRoasterPrice, types.loadMoreRoasterPrice, types.refetchRoasterPrice], {
  alerts: ({ cards }) =>
    cards.map(({ card, has_price_alerts: hasPriceAlerts }) => ({ playerId: card.PlayerId ?? '', hasPriceAlerts })),
  favourites: ({ cards }) => cards.map(({ card, favorited }) => ({ id: card.PlayerId ?? '', isFavorite: favorited })),
});
