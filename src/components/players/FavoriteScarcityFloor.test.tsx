import type { PlayerFinderResultRecord } from '@/records/scouting';
import { createStore } from '@/store/store';
import { setScarcity } from '@/store/user/userSlice';
import { render, shownTexts } from '@/testing/render';
import { FavoriteScarcityFloor } from './FavoriteScarcityFloor';

const price = (Price: number) => ({ Price, PriceEur: 0, PriceGbp: 0, PriceUsd: 0 });
const unique = { ...price(12), Scarcity: 'UNIQUE' } as const;
const prices = { bmp_limited: price(1), bmp_rare: price(2) };

test.each<[PlayerFinderResultRecord, string, string]>([
  [{ ...prices, floorPrice: { ALL: unique } }, 'Floor, unique', 'Ξ\u00A012'],
  [
    { ...prices, floorPrice: { ALL: unique, IN_SEASON: { ...unique, Price: 15 } } },
    'Floor in-season, unique',
    'Ξ\u00A015',
  ],
  [{ ...prices, floorPrice: {} }, 'Floor, rare', 'Ξ\u00A02'],
  [prices, 'Floor, rare', 'Ξ\u00A02'],
  [{ floorPrice: {} }, 'Floor, rare', '---'],
])('whoever likes rare cards reads of %j: %s', (result, ...texts) => {
  const store = createStore();
  store.dispatch(setScarcity('RARE'));
  render(<FavoriteScarcityFloor result={result} />, store);
  expect(shownTexts()).toEqual(texts);
});
