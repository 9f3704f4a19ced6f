import { act } from '@testing-library/react-native';
import { NavigationBar } from 'expo-navigation-bar';
import { useDefaultNavigationBarColor } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { navigationRef } from '@/platform/navigation';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { Navigation } from './Navigation';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));
jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 204, headers: new Headers() } as Response);

const App = () => {
  useDefaultNavigationBarColor(useThemeColor('surface'));
  return <Navigation routingInstrumentation={undefined} />;
};

test('shows light Android navigation buttons only for the dark lineup suggestion', async () => {
  const setStyle = jest.spyOn(NavigationBar, 'setStyle').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, termsAccepted: true }));
  render(<App />, store);
  await act(async () => {});
  const getStyleAfter = async (navigate: () => void) => {
    await act(async () => navigate());
    return setStyle.mock.lastCall?.[0];
  };
  const openLineupSelection = () =>
    navigationRef.navigate('LineupBuilderNavigator', { screen: 'LineupSelection', initial: false });
  expect(await getStyleAfter(openLineupSelection)).toBe('dark');
  expect(await getStyleAfter(() => navigationRef.navigate('LineupSuggestion'))).toBe('light');
  expect(await getStyleAfter(() => navigationRef.navigate('DiscardPlayersHelp'))).toBe('dark');
  expect(await getStyleAfter(() => navigationRef.goBack())).toBe('light');
  expect(await getStyleAfter(() => navigationRef.goBack())).toBe('dark');
});
