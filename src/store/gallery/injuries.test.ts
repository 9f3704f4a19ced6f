import { Sports } from '@/constants/sports';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { reduceAndSortCardsByScarcity } from '@/utils/reduceAndSortCardsByScarcity';
import { upsertGallery } from './gallerySlice';
import {
  getGalleryInjuries,
  injuries,
  refetchGalleryInjuries,
  selectGalleryInjuries,
  selectInjuriesActiveFilters,
  updateGalleryInjuriesFilters,
} from './injuries';

const api = testApi();
const id = 'user';
const ENDPOINT = 'GET_GALLERY_INJURIES_ENDPOINT';

test('injured players are fetched after each filter change and kept when a refresh fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(upsertGallery({ id, managerSlug: 'marie-orvelin' }));
  const getSports = () => new Set(selectGalleryInjuries(store.getState(), id).map(({ player }) => player.Sport));
  await store.dispatch(getGalleryInjuries({ id }));
  expect(getSports()).toEqual(new Set([Sports.VexaloFootball]));

  await store.dispatch(updateGalleryInjuriesFilters(id, { sport: Sports.VexaloBaseball, gameweekFilterValue: '60' }));
  expect(getSports()).toEqual(new Set([Sports.VexaloBaseball]));
  expect(selectInjuriesActiveFilters(store.getState(), id)).toBe(1);

  api.fault(ENDPOINT, '500');
  await store.dispatch(refetchGalleryInjuries({ id }));
  expect(getSports()).toEqual(new Set([Sports.VexaloBaseball]));
  expect(injuries.of(id).select(store.getState())).toMatchObject({ loading: false, isRefreshing: false });
  expect(api.requests(ENDPOINT)).toHaveLength(3);
});

test('a player’s cards are counted by scarcity, starting with limited and rare ones', () => {
  const cards = (['UNIQUE', 'RARE', 'COMMON', 'LIMITED', 'RARE'] as const).map((Scarcity) => ({ Scarcity }));
  expect(reduceAndSortCardsByScarcity(cards).map(({ scarcity, cards: count }) => `${count} ${scarcity}`)).toEqual([
    '1 LIMITED',
    '2 RARE',
    '1 UNIQUE',
    '1 COMMON',
  ]);
});
