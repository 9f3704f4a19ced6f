import { renderHook } from '@testing-library/react-native';
import { useDefaultNavigationBarColor } from './useNavigationBar';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false }));
jest.mock('expo-navigation-bar', () =>
  jest.requireActual<object>('../../node_modules/expo-navigation-bar/src/NavigationBar.android'),
);
const mockWindow = { buttons: '' };
jest.mock('../../node_modules/expo-navigation-bar/src/ExpoNavigationBar', () => ({
  default: { setStyle: (style: string) => void (mockWindow.buttons = style) },
  __esModule: true,
}));

test("keeps Android's navigation buttons visible when a running app gets a new window", () => {
  const getButtonsInNewWindow = () => {
    mockWindow.buttons = 'light';
    renderHook(() => useDefaultNavigationBarColor('#FFFFFF')).unmount();
    return mockWindow.buttons;
  };
  expect([getButtonsInNewWindow(), getButtonsInNewWindow()]).toEqual(['dark', 'dark']);
});
