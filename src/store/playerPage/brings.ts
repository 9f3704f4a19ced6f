import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getSimilarPlayers, refetchSimilarPlayers } from './operationTypes';

brings([getSimilarPlayers, refetchSimilarPlayers], {
  alerts: ({ players }) => alertsIn(players),
  favourites: ({ players }) => favouritesIn(players),
});
