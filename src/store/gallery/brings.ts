import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getGalleryCards, getGalleryRoasterPrice } from './operationTypes';

brings(getGalleryCards, {
  alerts: ({ cards }) => alertsIn(cards),
  favourites: ({ cards }) => favouritesIn(cards, 'favorited'),
});

brings(getGalleryRoasterPrice, {
  alerts: ({ cards }) => cards?.map((row) => ({ playerId: row.card.PlayerId, hasPriceAlerts: row.has_price_alerts })),
  favourites: ({ cards }) => cards?.map((row) => ({ id: row.card.PlayerId, isFavorite: row.favorited })),
});
