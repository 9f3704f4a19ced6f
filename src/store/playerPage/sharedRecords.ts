import { providesRecords } from '@/store/sharedRecords';
import { extractPriceAlertFlags, extractFavoriteFlags } from '@/utils/playerRows';
import { getSimilarPlayers, refetchSimilarPlayers } from './operationTypes';

providesRecords([getSimilarPlayers, refetchSimilarPlayers], {
  alerts: ({ players }) => extractPriceAlertFlags(players),
  favourites: ({ players }) => extractFavoriteFlags(players),
});
