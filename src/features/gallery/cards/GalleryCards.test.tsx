import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { galleryCards } from '@/store/gallery/cards';
import { upsertGallery } from '@/store/gallery/gallerySlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GalleryCards } from './GalleryCards';

const mockPush = jest.fn();
jest.mock('@/hooks/useNavigationPush', () => ({ useNavigationPush: () => mockPush }));
testApi();
const galleryId = 'user';
const renderGallery = (managerSlug: string) => {
  const store = createStore();
  store.dispatch(upsertGallery({ id: galleryId, managerSlug }));
  const { set } = galleryCards.of(galleryId);
  store.dispatch(set({ sport: Sports.VexaloBasketball }));
  renderScreen('GalleryManagement', () => <GalleryCards id={galleryId} />, { params: { id: galleryId }, store });
};

test('suggests changing the filters if the manager only has cards of another sport', async () => {
  renderGallery('noah-tressigny');
  await screen.findByText('40 cards');
  expect(await screen.findByText('Try to change the filters')).toBeVisible();
});

test('doesn’t suggest changing the filters if the manager has no cards at all', async () => {
  renderGallery('nina-valcroze');
  await screen.findByText('0 cards');
  await screen.findByText('No players to display');
  expect(screen.queryByText('Try to change the filters')).toBeNull();
});

test('passes basketball as the sport when opening a basketball player’s watchlists', async () => {
  renderGallery('marie-orvelin');
  fireEvent.press((await screen.findAllByRole('switch', { name: /^Favourite/ }))[0]!);
  const expectedParams = expect.objectContaining({ sport: Sports.VexaloBasketball });
  expect(mockPush).toHaveBeenCalledWith('PlayerLinksToWatchlistsModal', expectedParams);
});

test('labels the cards in the grid with the supply of their sport, such as “12/5000”', async () => {
  renderGallery('marie-orvelin');
  fireEvent.press(await screen.findByRole('radio', { name: 'Grid' }));
  expect((await screen.findAllByRole('button', { name: /, Limited, \d+\/5000, / }))[0]).toBeVisible();
});
