import { renderHook } from '@testing-library/react-native';
import { useAppNavigationBar } from './useNavigationBar';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false }));
jest.mock('expo-navigation-bar', () =>
  jest.requireActual<object>('../../node_modules/expo-navigation-bar/src/NavigationBar.android'),
);
const mockWindow = { buttons: '' };
jest.mock('../../node_modules/expo-navigation-bar/src/ExpoNavigationBar', () => ({
  default: { setStyle: (style: string) => void (mockWindow.buttons = style) },
  __esModule: true,
}));

test('Android’s buttons can be seen in each new window of an app that has gone on', () => {
  const openWindow = () => {
    mockWindow.buttons = 'light';
    renderHook(() => useAppNavigationBar('#FFFFFF')).unmount();
    return mockWindow.buttons;
  };
  expect([openWindow(), openWindow()]).toEqual(['dark', 'dark']);
});
