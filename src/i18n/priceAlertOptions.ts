import { CardSpecialAttributes } from '@/constants/cards';
import type { Locales } from '@/constants/locales';
import { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { PriceAlertsSortOrders, PriceAlertTypesLocal } from '@/constants/priceAlerts';
import type { PriceConditions } from '@/records/priceAlerts';
import { toOption } from './toOption';
import { type TextKey, t } from './translate';

export const getCreatePriceAlertTypes = () => [
  toOption(PriceAlertTypes.Offer, 'notifications.priceAlerts.liveOffers'),
  toOption(PriceAlertTypes.Auction, 'notifications.priceAlerts.auctions'),
];

export const getPriceAlertFilterAccepterCurrencyList = () => [
  toOption(PurchaseOptions.All, 'notifications.priceAlerts.acceptedCurrency.all'),
  toOption(PurchaseOptions.Fiat, 'notifications.priceAlerts.acceptedCurrency.fiat'),
  toOption(PurchaseOptions.Eth, 'notifications.priceAlerts.acceptedCurrency.eth'),
];

export const getPriceAlertDurationsBeforeEnd = () => [
  toOption(DurationsBeforeEnd['5m'], 'notifications.priceAlerts.durationsBeforeEnd.5m'),
  toOption(DurationsBeforeEnd['15m'], 'notifications.priceAlerts.durationsBeforeEnd.15m'),
  toOption(DurationsBeforeEnd['30m'], 'notifications.priceAlerts.durationsBeforeEnd.30m'),
  toOption(DurationsBeforeEnd.WhenListed, 'notifications.priceAlerts.durationsBeforeEnd.whenListed'),
];

export const getPriceAlertsTypes = (locale?: Locales) => [
  toOption(PriceAlertTypesLocal.All, 'market.auctionsAndOffers2', {}, locale),
  toOption(PriceAlertTypesLocal.Auction, 'market.auctions', { count: 2 }, locale),
  toOption(PriceAlertTypesLocal.Offer, 'market.offers', { count: 2 }, locale),
];

const PRICE_ALERT_SORT_ORDERS = {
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
  Object.entries(PRICE_ALERT_SORT_ORDERS).map(([name, value]) =>
    toOption(value, `notifications.priceAlerts.sortOrders.${name as keyof typeof PRICE_ALERT_SORT_ORDERS}`),
  );

export const getCardSpecialAttributesList = (locale?: Locales) =>
  Object.values(CardSpecialAttributes).map((value) => toOption(value, `card.edition.${value}`, {}, locale));

export const getCardEditionsValues = (): CardSpecialAttributes[] => Object.values(CardSpecialAttributes);

/** Returns the names of the selected editions in the order of selection, or "All editions". */
export const getSelectedEditionsLabel = (
  selected: readonly string[],
  options: readonly { name: string; value: string }[],
  locale?: Locales,
): string => {
  if (!selected.length || selected[0] === 'all') return t('filters.allEditions', {}, locale);
  return selected.map((edition) => options.find(({ value }) => value === edition)?.name ?? '').join(', ');
};

const CONDITION_TEXT_KEYS: Partial<Record<string, TextKey | Partial<Record<string, TextKey>>>> = {
  custom: 'notifications.priceAlerts.belowFixedPrice',
  floor: {
    [PriceAlertTypes.Auction]: 'notifications.priceAlerts.belowFloorPrice',
    [PriceAlertTypes.Offer]: 'notifications.priceAlerts.isNewFloor',
  },
  last_avg: 'notifications.priceAlerts.belowLatestVal2',
};
/** Returns a text for the price condition that triggers an alert, or an empty string if there is none. */
export const getPriceAlertTypeLabel = (priceFilters: PriceConditions, listingType: PriceAlertTypes): string => {
  const [condition, ...otherConditions] = Object.keys(priceFilters);
  if (!condition) return '';
  const key = otherConditions.length ? undefined : CONDITION_TEXT_KEYS[condition];
  return t((typeof key === 'object' ? key[listingType] : key) ?? 'notifications.priceAlerts.dynamicPrice');
};
