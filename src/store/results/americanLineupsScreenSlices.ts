import { createLineupsScreenSlice } from './lineupsScreen';
import { fetchBaseballLineupsResults, getBasketballLineupsResults } from './operationTypes';

export const basketballLineupsPageSlice = createLineupsScreenSlice(
  'basketballLineupsPage',
  getBasketballLineupsResults,
);
export const baseballLineupsSlice = createLineupsScreenSlice('baseballLineups', fetchBaseballLineupsResults);

export const { setSortOrder: setBasketballLineupsSortOrder } = basketballLineupsPageSlice.actions;
export const { setSortOrder: setBaseballLineupsSortOrder } = baseballLineupsSlice.actions;
