import { createLineupsScreenSlice } from './lineupsScreen';
import { fetchBaseballLineupsResults, getBasketballLineupsResults } from './operationTypes';

export const basketballLineupsScreenSlice = createLineupsScreenSlice(
  'basketballLineupsPage',
  getBasketballLineupsResults,
);
export const baseballLineupsScreenSlice = createLineupsScreenSlice('baseballLineups', fetchBaseballLineupsResults);

export const { setSortOrder: setBasketballLineupsSortOrder } = basketballLineupsScreenSlice.actions;
export const { setSortOrder: setBaseballLineupsSortOrder } = baseballLineupsScreenSlice.actions;
