import type { Locales } from '@/constants/locales';
import { Transactions } from '@/constants/market';
import type { PriceGraphPointRecord, PriceGraphSeriesRecord, ValuationPointRecord } from '@/records/priceGraph';
import { localizeNumberWithDecimals } from './numbers';
import { withFields } from './withFields';

/**
 * A point in the graph. Unless it is in SVG coordinates, `x` is 0 at the start date and 1 at the end date, and `y` is a
 * price.
 */
export interface GraphPosition {
  x: number;
  y: number;
}

type TransactionKind = 'Direct offers' | 'Expired listings' | 'Instant buys' | 'Your purchases' | 'Your sales';
/**
 * Whether a series contains transactions of this kind. Some kinds have two series, one for classic and one for
 * new-season cards.
 */
export const isTransactionOfKind = (category: Transactions, kind: TransactionKind): boolean =>
  category === kind || category === `${kind} classic` || category === `${kind} new season`;
export const isOwnTransaction = (category: Transactions): boolean =>
  isTransactionOfKind(category, 'Your purchases') || isTransactionOfKind(category, 'Your sales');

/** Returns the time between two dates. Returns 1 if a date is missing, to avoid a division by 0. */
export const getRangeInMilliseconds = (startDate: string, endDate: string): number =>
  startDate && endDate ? Date.parse(endDate) - Date.parse(startDate) : 1;

/**
 * Returns the requested start date or the latest `min_date` of the series, whichever is later. A series has no data
 * before its `min_date`.
 */
export const getEffectiveStartDate = (startDate: string, series: readonly PriceGraphSeriesRecord[]): string =>
  series.reduce(
    (latest, { min_date = '' }) => (Date.parse(latest) < Date.parse(min_date) ? min_date : latest),
    startDate,
  );

const ID_CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const getUuid = () =>
  Array.from({ length: 12 }, () => ID_CHARACTERS[Math.floor(Math.random() * ID_CHARACTERS.length)]).join('');

const isInGraph = (x: number) => x >= 0 && x <= 1;

/** Returns the transactions between two dates, oldest first. Each call gives them new ids. */
export const getFormattedGraphData = (
  series: readonly PriceGraphSeriesRecord[],
  startDate: string,
  endDate: string,
): PriceGraphPointRecord[] => {
  if (!startDate || !endDate) return [];
  const startTime = Date.parse(startDate);
  const durationMs = getRangeInMilliseconds(startDate, endDate);
  return series
    .flatMap(({ id: category, data }) =>
      withFields(data, 'card', 'y').flatMap((sale) => {
        const x = (sale.x - startTime) / durationMs;
        if (!isInGraph(x)) return [];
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
  const visibleSeries = series.filter(
    ({ id }) =>
      (showDirectOffers || !isTransactionOfKind(id, 'Direct offers')) &&
      (showExpiredListings || !isTransactionOfKind(id, 'Expired listings')),
  );
  return getFormattedGraphData(visibleSeries, startDate, endDate);
};

export const getFormattedValuationHistoryData = (
  history: readonly ValuationPointRecord[] | undefined,
  startDate: string,
  endDate: string,
): GraphPosition[] => {
  if (!startDate || !endDate) return [];
  const startTime = Date.parse(startDate);
  const durationMs = getRangeInMilliseconds(startDate, endDate);
  return withFields(history, 'y')
    .map(({ x, y }) => ({ x: (new Date(x).getTime() - startTime) / durationMs, y }))
    .filter(({ x }) => isInGraph(x));
};

/** Formats a price for the graph's axis. The lower the price, the more decimals. */
export const roundPrice = (price: number, locale: Locales): string => {
  const decimals = price < 0.001 ? 5 : price < 1 ? 3 : price < 100 ? 1 : 0;
  return localizeNumberWithDecimals(price, locale, decimals);
};

const getDistance = (a: GraphPosition, b: GraphPosition) => Math.hypot(a.x - b.x, a.y - b.y);

/**
 * Returns the index of the transaction closest to a touch, or -1 if a valuation or an end of the floor line is closer.
 * All points are in SVG coordinates, and the transactions are sorted by `x`.
 */
export const findNearestTransactionIndex = (
  touch: GraphPosition,
  transactions: readonly GraphPosition[],
  otherPoints: readonly GraphPosition[],
) => {
  let nearestIndex = -1;
  let minDistance = otherPoints.reduce(
    (minimum, position) => Math.min(minimum, getDistance(touch, position)),
    Infinity,
  );
  const firstIndexOnRight = transactions.findIndex(({ x }) => x >= touch.x);
  const startIndex = firstIndexOnRight < 0 ? transactions.length : firstIndexOnRight;
  for (const direction of [-1, 1])
    for (let i = direction < 0 ? startIndex - 1 : startIndex; ; i += direction) {
      const position = transactions[i];
      // Transactions further in this direction can't be closer.
      if (!position || Math.abs(position.x - touch.x) >= minDistance) break;
      if (getDistance(touch, position) >= minDistance) continue;
      minDistance = getDistance(touch, position);
      nearestIndex = i;
    }
  return nearestIndex;
};
