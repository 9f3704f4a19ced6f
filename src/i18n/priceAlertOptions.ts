import { CardSpecialAttributes } from '@/constants/cards';
import type { Locales } from '@/constants/locales';
import { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import type { PriceConditions } from '@/records/priceAlerts';
import { optionOf } from './optionOf';
import { type TextKey, write } from './translate';

export const getCreatePriceAlertTypes = () => [
  optionOf(PriceAlertTypes.Offer, 'notifications.priceAlerts.liveOffers'),
  optionOf(PriceAlertTypes.Auction, 'notifications.priceAlerts.auctions'),
];

export const getPriceAlertFilterAccepterCurrencyList = () => [
  optionOf(PurchaseOptions.All, 'notifications.priceAlerts.acceptedCurrency.all'),
  optionOf(PurchaseOptions.Fiat, 'notifications.priceAlerts.acceptedCurrency.fiat'),
  optionOf(PurchaseOptions.Eth, 'notifications.priceAlerts.acceptedCurrency.eth'),
];

export const getPriceAlertDurationsBeforeEnd = () => [
  optionOf(DurationsBeforeEnd['5m'], 'notifications.priceAlerts.durationsBeforeEnd.5m'),
  optionOf(DurationsBeforeEnd['15m'], 'notifications.priceAlerts.durationsBeforeEnd.15m'),
  optionOf(DurationsBeforeEnd['30m'], 'notifications.priceAlerts.durationsBeforeEnd.30m'),
  optionOf(DurationsBeforeEnd.WhenListed, 'notifications.priceAlerts.durationsBeforeEnd.whenListed'),
];

export const getPriceAlertsTypes = (locale?: Locales) => [
  optionOf(PriceAlertTypesLocal.All, 'market.auctionsAndOffers2', {}, locale),
  optionOf(PriceAlertTypesLocal.Auction, 'market.auctions', { count: 2 }, locale),
  optionOf(PriceAlertTypesLocal.Offer, 'market.offers', { count: 2 }, locale),
];

const SORT_ORDERS = {
  triggerTimeDesc: PriceAlertsSortOrders.TriggerTimeDesc,
  triggerTimeAsc: PriceAlertsSortOrders.TriggerTimeAsc,
  priceAsc: PriceAlertsSortOrders.PriceAsc,
  priceDesc: PriceAlertsSortOrders.PriceDesc,
  floorPriceAsc: PriceAlertsSortOrders.FloorPriceAsc,
  floorPriceDesc: PriceAlertsSortOrders.FloorPriceDesc,
  latestValuationAsc: PriceAlertsSortOrders.LatestValuationAsc,
  latestValuationDesc: PriceAlertsSortOrders.LatestValuationDesc,
  editionTimeDesc: PriceAlertsSortOrders.EditionTimeDesc,
  editionTimeAsc: PriceAlertsSortOrders.EditionTimeAsc,
};
export const getPriceAlertsSortOrders = () =>
  Object.entries(SORT_ORDERS).map(([name, value]) =>
    optionOf(value, `notifications.priceAlerts.sortOrders.${name as keyof typeof SORT_ORDERS}`),
  );

export const getCardSpecialAttributesList = (locale?: Locales) =>
  Object.values(CardSpecialAttributes).map((value) => optionOf(value, `card.edition.${value}`, {}, locale));

export const getCardEditionsValues = (): CardSpecialAttributes[] => Object.values(CardSpecialAttributes);

/** In the order of choosing. */
export const getSelectedEditionsLabel = (
  selected: readonly string[],
  options: readonly { name: string; value: string }[],
  locale?: Locales,
): string => {
  if (!selected.length || selected[0] === 'all') return write('filters.allEditions', {}, locale);
  return selected.map((edition) => options.find(({ value }) => value === edition)?.name ?? '').join(', ');
};

const CONDITIONS: Partial<Record<string, TextKey | Partial<Record<string, TextKey>>>> = {
  custom: 'notifications.priceAlerts.belowFixedPrice',
  floor: {
    [PriceAlertTypes.Auction]: 'notifications.priceAlerts.belowFloorPrice',
    [PriceAlertTypes.Offer]: 'notifications.priceAlerts.isNewFloor',
  },
  last_avg: 'notifications.priceAlerts.belowLatestVal2',
};
/** What an alert waits for; nothing where it has no price. */
export const getPriceAlertTypeLabel = (priceFilters: PriceConditions, listingType: PriceAlertTypes): string => {
  const [kind, ...others] = Object.keys(priceFilters);
  if (!kind) return '';
  const key = others.length ? undefined : CONDITIONS[kind];
  return write((typeof key === 'object' ? key[listingType] : key) ?? 'notifications.priceAlerts.dynamicPrice');
};
