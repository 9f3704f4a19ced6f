import { act, screen } from '@testing-library/react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { searchPlayerToCreatePriceAlert } from '@/store/priceAlerts/operations';
import { setSearchPlayerForPriceAlertInput } from '@/store/priceAlerts/priceAlertFormSlice';
import { createStore } from '@/store/store';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { SearchPlayerToCreatePriceAlert } from './SearchPlayerToCreatePriceAlert';

testApi();

test("keeps a player's picture mounted if the next search also finds that player", async () => {
  const store = createStore();
  renderScreen('SearchPlayerToCreatePriceAlert', SearchPlayerToCreatePriceAlert, { store });
  const searchPlayer = async (text: string) => {
    store.dispatch(setSearchPlayerForPriceAlertInput(text));
    await store.dispatch(searchPlayerToCreatePriceAlert());
  };
  await act(() => searchPlayer('riku fujokabe'));
  const avatar = screen.UNSAFE_getByType(PlayerAvatar);
  await act(() => searchPlayer('fujokabe'));
  expect(screen.UNSAFE_getByType(PlayerAvatar)).toBe(avatar);
});
