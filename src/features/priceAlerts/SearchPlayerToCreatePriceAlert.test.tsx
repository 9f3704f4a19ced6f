import { act, screen } from '@testing-library/react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { searchPlayerToCreatePriceAlert } from '@/store/priceAlerts/operations';
import { setSearchPlayerForPriceAlertInput } from '@/store/priceAlerts/priceAlertFormSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { SearchPlayerToCreatePriceAlert } from './SearchPlayerToCreatePriceAlert';

testApi();

test('a player who is found again keeps his picture', async () => {
  const store = createStore();
  renderScreen('SearchPlayerToCreatePriceAlert', SearchPlayerToCreatePriceAlert, { store });
  const search = async (text: string) => {
    store.dispatch(setSearchPlayerForPriceAlertInput(text));
    await store.dispatch(searchPlayerToCreatePriceAlert());
  };
  await act(() => search('riku fujokabe'));
  const picture = screen.UNSAFE_getByType(PlayerAvatar);
  await act(() => search('fujokabe'));
  expect(screen.UNSAFE_getByType(PlayerAvatar)).toBe(picture);
});
