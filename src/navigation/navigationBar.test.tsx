import { act } from '@testing-library/react-native';
import { NavigationBar } from 'expo-navigation-bar';
import { useAppNavigationBar } from '@/hooks/useNavigationBar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { navigationRef } from '@/platform/navigation';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { Navigation } from './Navigation';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));
jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 204, headers: new Headers() } as Response);

const App = () => {
  useAppNavigationBar(useThemeColor('surface'));
  return <Navigation routingInstrumentation={undefined} />;
};

test('Android’s buttons are white over the dark suggestion alone, not on what it leaves', async () => {
  const buttons = jest.spyOn(NavigationBar, 'setStyle').mockImplementation(() => {});
  const store = createStore();
  store.dispatch(setUser({ isConnected: true, termsAccepted: true }));
  render(<App />, store);
  await act(async () => {});
  const after = async (step: () => void) => {
    await act(async () => step());
    return buttons.mock.lastCall?.[0];
  };
  const select = () => navigationRef.navigate('LineupBuilderNavigator', { screen: 'LineupSelection', initial: false });
  expect(await after(select)).toBe('dark');
  expect(await after(() => navigationRef.navigate('LineupSuggestion'))).toBe('light');
  expect(await after(() => navigationRef.navigate('DiscardPlayersHelp'))).toBe('dark');
  expect(await after(() => navigationRef.goBack())).toBe('light');
  expect(await after(() => navigationRef.goBack())).toBe('dark');
});
