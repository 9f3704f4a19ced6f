import type { Locales } from '@/constants/locales';
import { Transactions } from '@/constants/market';
import type { PriceGraphPointRecord, PriceGraphSeriesRecord, ValuationPointRecord } from '@/records/priceGraph';
import { entriesWith } from './entriesWith';
import { localizeNumberWithDecimals } from './numbers';

/** A place in the graph: 0 at its first instant, 1 at its last, and a price. */
export interface GraphPlace {
  x: number;
  y: number;
}

type Kind = 'Direct offers' | 'Expired listings' | 'Instant buys' | 'Your purchases' | 'Your sales';
/** A kind comes as one series, or split by the season of its cards. */
export const isOfKind = (category: Transactions, kind: Kind): boolean =>
  category === kind || category === `${kind} classic` || category === `${kind} new season`;
export const isOwnTransaction = (category: Transactions): boolean =>
  isOfKind(category, 'Your purchases') || isOfKind(category, 'Your sales');

/** Without both dates it is 1: a scale never divides by nothing. */
export const getRangeInMilliseconds = (startDate: string, endDate: string): number =>
  startDate && endDate ? Date.parse(endDate) - Date.parse(startDate) : 1;

/** The latest of the date that was asked for and those before which the series know nothing. */
export const getEffectiveStartDate = (startDate: string, series: readonly PriceGraphSeriesRecord[]): string =>
  series.reduce(
    (latest, { min_date = '' }) => (Date.parse(latest) < Date.parse(min_date) ? min_date : latest),
    startDate,
  );

const SIGNS = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const getUuid = () => Array.from({ length: 12 }, () => SIGNS[Math.floor(Math.random() * SIGNS.length)]).join('');

const isInside = (x: number) => x >= 0 && x <= 1;

/** The transactions between two dates, the oldest first. Each has an id of its own, which holds until the list changes. */
export const getFormattedGraphData = (
  series: readonly PriceGraphSeriesRecord[],
  startDate: string,
  endDate: string,
): PriceGraphPointRecord[] => {
  if (!startDate || !endDate) return [];
  const start = Date.parse(startDate);
  const range = getRangeInMilliseconds(startDate, endDate);
  return series
    .flatMap(({ id: category, data }) =>
      entriesWith(data, 'card', 'y').flatMap((sale) => {
        const x = (sale.x - start) / range;
        if (!isInside(x)) return [];
        const tooltipData = {
          category,
          type: sale.type,
          price: sale.y,
          date: sale.date,
          currencySymbol: sale.currency ?? '',
          buyerName: sale.buyer ?? '',
          buyerPictureUrl: sale.buyerPictureUrl,
          sellerName: sale.seller ?? '',
          sellerPictureUrl: sale.sellerPictureUrl,
          cardPictureUrl: sale.card.PictureUrl,
          cardSerialNumber: sale.card.SerialNumber,
          scarcity: sale.card.Scarcity,
          was_new_season: sale.was_new_season,
        };
        return [{ x, y: sale.y, id: getUuid(), tooltipData }];
      }),
    )
    .sort((a, b) => a.x - b.x);
};

export const getFilteredPriceGraphData = (
  series: readonly PriceGraphSeriesRecord[],
  showDirectOffers: boolean,
  showExpiredListings: boolean,
  startDate: string,
  endDate: string,
): PriceGraphPointRecord[] => {
  const shown = series.filter(
    ({ id }) =>
      (showDirectOffers || !isOfKind(id, 'Direct offers')) &&
      (showExpiredListings || !isOfKind(id, 'Expired listings')),
  );
  return getFormattedGraphData(shown, startDate, endDate);
};

export const getFormattedValuationHistoryData = (
  history: readonly ValuationPointRecord[] | undefined,
  startDate: string,
  endDate: string,
): GraphPlace[] => {
  if (!startDate || !endDate) return [];
  const start = Date.parse(startDate);
  const range = getRangeInMilliseconds(startDate, endDate);
  return entriesWith(history, 'y')
    .map(({ x, y }) => ({ x: (new Date(x).getTime() - start) / range, y }))
    .filter(({ x }) => isInside(x));
};

/** A price at the side of the graph: the smaller it is, the more decimals. */
export const roundPrice = (price: number, locale: Locales): string => {
  const decimals = price < 0.001 ? 5 : price < 1 ? 3 : price < 100 ? 1 : 0;
  return localizeNumberWithDecimals(price, locale, decimals);
};

const distance = (a: GraphPlace, b: GraphPlace) => Math.hypot(a.x - b.x, a.y - b.y);

/**
 * The index of the transaction that is nearest to a finger, or -1 where something else is nearer: a valuation, or an end
 * of the floor line. All places are in points; those of the transactions are sorted.
 */
export const findNearest = (finger: GraphPlace, transactions: readonly GraphPlace[], others: readonly GraphPlace[]) => {
  let nearest = -1;
  let best = others.reduce((least, place) => Math.min(least, distance(finger, place)), Infinity);
  const right = transactions.findIndex(({ x }) => x >= finger.x);
  const middle = right < 0 ? transactions.length : right;
  for (const step of [-1, 1])
    for (let i = step < 0 ? middle - 1 : middle; ; i += step) {
      const place = transactions[i];
      // Whatever lies further along is further away than the best.
      if (!place || Math.abs(place.x - finger.x) >= best) break;
      if (distance(finger, place) >= best) continue;
      best = distance(finger, place);
      nearest = i;
    }
  return nearest;
};
