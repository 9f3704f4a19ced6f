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

/** Returns the request body for an alert. It includes values that the form hides for this type of alert. */
export const getCreatePriceAlertBody = (
  form: CreatePriceAlertParamsRecord,
  playerId: string,
): PriceAlertRequestRecord => {
  const priceFilters: PriceConditions = {};
  for (const condition of form.priceFilters) {
    if (condition.priceType === 'custom')
      priceFilters.custom = { ...condition, price: safelyConvertToNumber(condition.price) };
    // Any offer below the floor price is the new floor price, so a percentage below it makes no sense for offers.
    else if (condition.priceType === 'floor' && form.type === PriceAlertTypes.Offer)
      priceFilters.floor = { priceType: 'floor', pricePct: 0 };
    else priceFilters[condition.priceType] = condition;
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

/**
 * Returns the list's endpoint with the filters as query parameters. Scarcities are left out, because the app filters by
 * scarcity itself.
 */
export const getPriceAlertsQuery = (filters: PriceAlertsFiltersRecord): string => {
  const areAllTeamsSelected =
    filters.teams.length > 0 && filters.teams.length === getTeams(Sports.VexaloFootball).length;
  const [, field, direction] = /^(.+)_(asc|desc)$/.exec(filters.sortOrder) ?? [];
  const parameters = Object.entries({
    competitionEligible: filters.competitionsEligible,
    playingStatus: filters.playingStatuses,
    position: filters.positions,
    season: filters.seasons,
    teamId: areAllTeamsSelected ? [] : filters.teams,
    editions: filters.cardEditions,
    sort: [`${field},${direction}`],
    type: [filters.type],
    sport: [filters.sport],
  }).flatMap(([name, values]) => values.map((value) => `${name}=${encodeURIComponent(value)}`));
  return `${GET_PRICE_ALERTS_ENDPOINT}?${parameters.join('&').replaceAll('%2C', ',')}`;
};
