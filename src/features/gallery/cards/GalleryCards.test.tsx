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
const id = 'user';
const open = (managerSlug: string) => {
  const store = createStore();
  store.dispatch(upsertGallery({ id, managerSlug }));
  const { set } = galleryCards.of(id);
  store.dispatch(set({ sport: Sports.VexaloBasketball }));
  renderScreen('GalleryManagement', () => <GalleryCards id={id} />, { params: { id }, store });
};

test('who has cards of another sport alone is told to change the filters', async () => {
  open('noah-tressigny');
  await screen.findByText('40 cards');
  expect(await screen.findByText('Try to change the filters')).toBeVisible();
});

test('who has no cards at all is not', async () => {
  open('nina-valcroze');
  await screen.findByText('0 cards');
  await screen.findByText('No players to display');
  expect(screen.queryByText('Try to change the filters')).toBeNull();
});

test('the heart of a basketball card tells the sport of a watchlist that is made for its player', async () => {
  open('marie-orvelin');
  fireEvent.press((await screen.findAllByRole('switch', { name: /^Favourite/ }))[0]!);
  const told = expect.objectContaining({ sport: Sports.VexaloBasketball });
  expect(mockPush).toHaveBeenCalledWith('PlayerLinksToWatchlistsModal', told);
});

test('in the grid, a basketball card is counted among those of its sport', async () => {
  open('marie-orvelin');
  fireEvent.press(await screen.findByRole('radio', { name: 'Grid' }));
  expect((await screen.findAllByRole('button', { name: /, Limited, \d+\/5000, / }))[0]).toBeVisible();
});
