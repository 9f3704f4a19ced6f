import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '@/platform/navigation';
import { galleryCards } from '@/store/gallery/cards';
import { render } from '@/testing/render';
import { UserGallery } from './UserGallery';

const createGallery = (locale: string) => (
  <NavigationContainer key={locale} ref={navigationRef}>
    <UserGallery />
  </NavigationContainer>
);

test('keeps the filters when a new language remounts all screens, and resets them when the gallery closes', () => {
  const { store, rerender, unmount } = render(createGallery('en-GB'));
  const { set, selectFilters, defaults } = galleryCards.of('user');
  store.dispatch(set({ u23Only: true }));
  rerender(createGallery('fr'));
  expect(selectFilters(store.getState()).u23Only).toBe(true);
  unmount();
  expect(selectFilters(store.getState())).toEqual(defaults);
});
