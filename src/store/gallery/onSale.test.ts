import { Sports } from '@/constants/sports';
import { createStore } from '@/store/store';
import { testApi } from '@/testing/testApi';
import { resetOnSaleState, upsertGallery } from './gallerySlice';
import { cardsOnSale, getGalleryOnSale, selectCardsToDisplay, selectFilteredOnSaleCards } from './onSale';

const api = testApi();
const id = 'user';
const address = 'marie-orvelin';
const ENDPOINT = 'GET_GALLERY_GAMING_ON_SALE_ENDPOINT';

test('cards on sale are fetched once per visit and can be scrolled to the end for every sport', async () => {
  const store = createStore();
  const { set, showMore } = cardsOnSale.of(id);
  const getAllCards = () => selectFilteredOnSaleCards(store.getState(), id);
  const getShownCards = () => selectCardsToDisplay(store.getState(), id);
  const scrollToEnd = () => {
    for (let i = 0; i < 10; i++) store.dispatch(showMore());
  };
  store.dispatch(upsertGallery({ id, managerSlug: 'marie-orvelin' }));
  for (const _ of ['first visit', 'second visit']) {
    store.dispatch(set({ sport: Sports.VexaloBaseball }));
    await store.dispatch(getGalleryOnSale({ id, address }));
    scrollToEnd();
    expect(new Set(getShownCards().map(({ player }) => player.Sport))).toEqual(new Set([Sports.VexaloBaseball]));
    store.dispatch(set({ sport: Sports.All }));
    scrollToEnd();
    expect(getAllCards().length).toBeGreaterThan(40);
    expect(getShownCards()).toHaveLength(getAllCards().length);
    store.dispatch(resetOnSaleState({ id }));
    expect(getShownCards()).toEqual([]);
  }
  expect(api.requests(ENDPOINT)).toHaveLength(2);
});

test('cards on sale are kept when a refresh fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(upsertGallery({ id, managerSlug: 'marie-orvelin' }));
  await store.dispatch(getGalleryOnSale({ id, address }));
  const cardsBefore = selectCardsToDisplay(store.getState(), id);
  expect(cardsBefore).toHaveLength(20);
  api.fault(ENDPOINT, '500');
  await store.dispatch(getGalleryOnSale({ id, address, refresh: true }));
  expect(selectCardsToDisplay(store.getState(), id)).toEqual(cardsBefore);
  expect(cardsOnSale.of(id).select(store.getState())).toMatchObject({ loading: false, isRefreshing: false });
});
