import { lineupsScreen } from './lineupsScreen';
import { fetchBaseballLineupsResults, getBasketballLineupsResults } from './operationTypes';

export const basketballLineupsPageSlice = lineupsScreen('basketballLineupsPage', getBasketballLineupsResults);
export const baseballLineupsSlice = lineupsScreen('baseballLineups', fetchBaseballLineupsResults);

export const { setSortOrder: setBasketballLineupsSortOrder } = basketballLineupsPageSlice.actions;
export const { setSortOrder: setBaseballLineupsSortOrder } = baseballLineupsSlice.actions;
