import { brings } from '@/store/brings';
import { getPlayerFromPlayerLite } from '@/store/players/playerForms';
import { getInstantBuyInfo } from './operationTypes';

brings(getInstantBuyInfo, { players: ({ player }) => player && [getPlayerFromPlayerLite(player)] });
