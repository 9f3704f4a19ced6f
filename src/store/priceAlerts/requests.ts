import { GET_PRICE_ALERTS_ENDPOINT } from '@/api/endpoints';
import { PriceAlertTypes } from '@/constants/market';
import { Sports } from '@/constants/sports';
import type {
  CreatePriceAlertParamsRecord,
  PriceAlertRequestRecord,
  PriceAlertsFiltersRecord,
  PriceConditions,
} from '@/records/priceAlerts';
import { safelyConvertToNumber } from '@/utils/prices';
import { getTeams } from '@/utils/teams';

/** Also holds what the form doesn't show for the type of alert. */
export const getCreatePriceAlertBody = (
  form: CreatePriceAlertParamsRecord,
  playerId: string,
): PriceAlertRequestRecord => {
  const priceFilters: PriceConditions = {};
  for (const price of form.priceFilters) {
    if (price.priceType === 'custom') priceFilters.custom = { ...price, price: safelyConvertToNumber(price.price) };
    // An offer is the new floor or is not: there is no "below" it.
    else if (price.priceType === 'floor' && form.type === PriceAlertTypes.Offer)
      priceFilters.floor = { priceType: 'floor', pricePct: 0 };
    else priceFilters[price.priceType] = price;
  }
  return {
    durationsBeforeEnd: form.durationsBeforeEnd,
    editions: form.cardEditions,
    sendMobile: true,
    sendWeb: true,
    listingType: form.type,
    playerIds: [playerId],
    priceFilters,
    acceptedCurrency: form.acceptedCurrency,
    scarcity: form.scarcity,
    seasons: form.seasons,
  };
};

export const getPlayerPriceAlertsQuery = (playerId: string) =>
  `${GET_PRICE_ALERTS_ENDPOINT}?playerId=${encodeURIComponent(playerId)}`;

/** The address of the list. Scarcities are not part of it: the list is narrowed to them on the device. */
export const getPriceAlertsQuery = (filters: PriceAlertsFiltersRecord): string => {
  const areAllTeams = filters.teams.length > 0 && filters.teams.length === getTeams(Sports.VexaloFootball).length;
  const [, field, direction] = /^(.+)_(asc|desc)$/.exec(filters.sortOrder) ?? [];
  const parameters = Object.entries({
    competitionEligible: filters.competitionsEligible,
    playingStatus: filters.playingStatuses,
    position: filters.positions,
    season: filters.seasons,
    teamId: areAllTeams ? [] : filters.teams,
    editions: filters.cardEditions,
    sort: [`${field},${direction}`],
    type: [filters.type],
    sport: [filters.sport],
  }).flatMap(([name, values]) => values.map((value) => `${name}=${encodeURIComponent(value)}`));
  return `${GET_PRICE_ALERTS_ENDPOINT}?${parameters.join('&').replaceAll('%2C', ',')}`;
};
