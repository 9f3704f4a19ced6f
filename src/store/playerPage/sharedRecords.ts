import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlerts, extractFavorites } from '@/utils/playerRows';
import { getSimilarPlayers, refetchSimilarPlayers } from './operationTypes';

providesRecords([getSimilarPlayers, refetchSimilarPlayers], {
  alerts: ({ players }) => extractPriceAlerts(players),
  favourites: ({ players }) => extractFavorites(players),
});
