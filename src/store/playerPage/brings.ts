import { brings } from '@/store/brings';
import { alertsIn, favouritesIn } from '@/utils/playerRows';
import { getSimilarPlayers } from './operationTypes';

brings(getSimilarPlayers, {
  alerts: ({ players }) => alertsIn(players),
  favourites: ({ players }) => favouritesIn(players),
});
