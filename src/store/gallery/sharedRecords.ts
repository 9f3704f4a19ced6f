import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractFavoriteFlags } from '@/utils/playerRows';
import * as types from './operationTypes';

providesRecords([types.getGalleryCards, types.loadMoreGalleryCards, types.refetchGalleryCards], {
  alerts: ({ cards }) => extractPriceAlertFlags(cards),
  favourites: ({ cards }) => extractFavoriteFlags(cards, 'favorited'),
});

providesRecords([types.getGalleryRoasterPrice, types.loadMoreRoasterPrice, types.refetchRoasterPrice], {
  alerts: ({ cards }) =>
    cards.map(({ card, has_price_alerts: hasPriceAlerts }) => ({ playerId: card.PlayerId ?? '', hasPriceAlerts })),
  favourites: ({ cards }) => cards.map(({ card, favorited }) => ({ id: card.PlayerId ?? '', isFavorite: favorited })),
});
