import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { getInSeasonPrice, getMarketPrice, getMarketPrices, getPriceForSeasonsAndScarcity } from './priceRecords';

const { eth, eur, gbp } = Currencies;
const record = (Price: number) => ({ Price, PriceEur: Price * 2000, PriceGbp: 1, PriceUsd: 1 });

test('a market record without an ETH price has no price', () => {
  expect([record(0), record(-1), undefined].map((one) => getMarketPrice(one, eur))).toEqual([-1, -1, -1]);
  expect(getMarketPrices(record(0), eur, gbp)).toEqual([-1, -1]);
  expect(getMarketPrices(record(0.5), eur)).toEqual([1000, 0]);
});

test('the in-season price comes first, else that of all cards', () => {
  const all = record(1);
  expect(getInSeasonPrice({ IN_SEASON: record(2), ALL: all }, eth)).toEqual({ price: 2, season: 'IN_SEASON' });
  expect(getInSeasonPrice({ IN_SEASON: record(0), ALL: all }, eth)).toEqual({ price: 1, season: 'ALL' });
  expect(getInSeasonPrice({}, eth)).toEqual({ price: -1, season: 'ALL' });
});

const { All, Classic, InSeason } = CardSeasonTypes;
test.each([
  [[Classic], 1],
  [[Classic, InSeason], 3],
  [[], 3],
  [[InSeason], 3], // the table has no column for it
])('the seasons %s read the price %s', (seasons, price) => {
  const cell = (amount: number) => ({ LIMITED: { eth: amount, eur: 0, gbp: 0, usd: 0, origin: '' } });
  const table = { [Classic]: cell(1), [All]: cell(3) };
  expect(getPriceForSeasonsAndScarcity(table, seasons, 'LIMITED', eth)).toEqual({ price, valuationOrigin: undefined });
});
