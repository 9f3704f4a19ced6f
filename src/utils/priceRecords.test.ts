import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { getInSeasonPrice, getMarketPrice, getMarketPrices, getPriceForSeasonsAndScarcity } from './priceRecords';

const { eth, eur, gbp } = Currencies;
const createMarketPrice = (Price: number) => ({ Price, PriceEur: Price * 2000, PriceGbp: 1, PriceUsd: 1 });

test('returns no price for a market record without an ETH price', () => {
  expect(
    [createMarketPrice(0), createMarketPrice(-1), undefined].map((marketPrice) => getMarketPrice(marketPrice, eur)),
  ).toEqual([-1, -1, -1]);
  expect(getMarketPrices(createMarketPrice(0), eur, gbp)).toEqual([-1, -1]);
  expect(getMarketPrices(createMarketPrice(0.5), eur)).toEqual([1000, 0]);
});

test('returns the in-season price if there is one, otherwise the price of all cards', () => {
  const all = createMarketPrice(1);
  expect(getInSeasonPrice({ IN_SEASON: createMarketPrice(2), ALL: all }, eth)).toEqual({
    price: 2,
    season: 'IN_SEASON',
  });
  expect(getInSeasonPrice({ IN_SEASON: createMarketPrice(0), ALL: all }, eth)).toEqual({ price: 1, season: 'ALL' });
  expect(getInSeasonPrice({}, eth)).toEqual({ price: -1, season: 'ALL' });
});

const { All, Classic, InSeason } = CardSeasonTypes;
test.each([
  [[Classic], 1],
  [[Classic, InSeason], 3],
  [[], 3],
  [[InSeason], 3], // falls back to all cards because the table has no in-season prices
])('for the seasons %s, returns the price %s', (seasons, price) => {
  const createCell = (amount: number) => ({ LIMITED: { eth: amount, eur: 0, gbp: 0, usd: 0, origin: '' } });
  const priceTable = { [Classic]: createCell(1), [All]: createCell(3) };
  expect(getPriceForSeasonsAndScarcity(priceTable, seasons, 'LIMITED', eth)).toEqual({
    price,
    valuationOrigin: undefined,
  });
});
