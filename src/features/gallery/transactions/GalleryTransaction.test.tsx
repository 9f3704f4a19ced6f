import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { upsertGallery } from '@/store/gallery/gallerySlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { GalleryTransaction } from './GalleryTransaction';

const api = testApi();

test.each([
  ['retries', () => fireEvent.press(screen.getByRole('button', { name: 'Retry' }))],
  ['pulls to refresh', () => screen.UNSAFE_getByType(RefreshControlCustom).props.onRefresh()],
])('shows no transactions without the manager’s address until the user %s', async (_, fetchAgain) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  api.fault('GET_MANAGER_INFO_ENDPOINT', '500');
  const store = createStore();
  store.dispatch(upsertGallery({ id: 'user', managerSlug: 'marie-orvelin' }));
  renderScreen('GalleryFinancial', () => <GalleryTransaction id="user" />, { params: { id: 'user' }, store });
  await screen.findByRole('button', { name: 'Retry' });
  act(() => void fetchAgain());
  expect((await screen.findAllByText('Acquisition'))[0]).toBeVisible();
});
