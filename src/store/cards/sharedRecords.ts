import { getPlayerFromPlayerLite } from '@/store/players/playerConversions';
import { providesRecords } from '@/store/sharedRecords';
import { getInstantBuyInfo } from './operationTypes';

providesRecords(getInstantBuyInfo, { players: ({ player }) => player && [getPlayerFromPlayerLite(player)] });
