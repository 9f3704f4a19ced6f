import type { PlayerFinderResultRecord } from '@/records/scouting';
import { createStore } from '@/store/store';
import { setScarcity } from '@/store/user/userSlice';
import { render, getTexts } from '@/testing/render';
import { FavoriteScarcityFloor } from './FavoriteScarcityFloor';

const buildPrice = (Price: number) => ({ Price, PriceEur: 0, PriceGbp: 0, PriceUsd: 0 });
const uniqueFloorPrice = { ...buildPrice(12), Scarcity: 'UNIQUE' } as const;
const marketPrices = { bmp_limited: buildPrice(1), bmp_rare: buildPrice(2) };

test.each<[PlayerFinderResultRecord, string, string]>([
  [{ ...marketPrices, floorPrice: { ALL: uniqueFloorPrice } }, 'Floor, unique', 'Ξ\u00A012'],
  [
    { ...marketPrices, floorPrice: { ALL: uniqueFloorPrice, IN_SEASON: { ...uniqueFloorPrice, Price: 15 } } },
    'Floor in-season, unique',
    'Ξ\u00A015',
  ],
  [{ ...marketPrices, floorPrice: {} }, 'Floor, rare', 'Ξ\u00A02'],
  [marketPrices, 'Floor, rare', 'Ξ\u00A02'],
  [{ floorPrice: {} }, 'Floor, rare', '---'],
])('with RARE as the favorite scarcity, shows %j as "%s"', (result, ...texts) => {
  const store = createStore();
  store.dispatch(setScarcity('RARE'));
  render(<FavoriteScarcityFloor result={result} />, store);
  expect(getTexts()).toEqual(texts);
});
