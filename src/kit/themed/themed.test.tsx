import { act, fireEvent, screen } from '@testing-library/react-native';
import { useColorScheme, type ColorSchemeName } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { LocalThemes } from '@/constants/filters';
import { Body } from '@/kit/text/Body';
import { createStore } from '@/store/store';
import { setTheme } from '@/store/utils/utilsSlice';
import { render } from '@/testing/render';
import { ThemedPressable } from './ThemedPressable';
import { ThemedTouchableOpacity } from './ThemedTouchableOpacity';
import { ThemedView } from './ThemedView';

const createStoreWithTheme = (theme: LocalThemes) => {
  const store = createStore();
  store.dispatch(setTheme(theme));
  return store;
};

test('applies the colors of the selected theme immediately, unless the `style` prop overrides them', () => {
  const { store } = render(
    <>
      <ThemedView testID="box" style={{ borderColor: 'red' }} />
      <Body>words</Body>
    </>,
    createStoreWithTheme(LocalThemes.Dark),
  );
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor: '#1F1F1F', borderColor: 'red' });
  expect(screen.getByText('words')).toHaveStyle({ color: '#E6E6E6' });
  act(() => void store.dispatch(setTheme(LocalThemes.Light)));
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor: '#FFFFFF' });
  expect(screen.getByText('words')).toHaveStyle({ color: '#14151F' });
});

test.each([
  [LocalThemes.Light, { forceDark: true }, '#141414'],
  [LocalThemes.Dark, { forceLight: true }, '#F4F4FA'],
  [LocalThemes.Light, { forceDark: true, forceLight: true }, '#141414'],
])('in the %s theme, %o applies the other theme', (theme, options, backgroundColor) => {
  render(<ThemedView testID="box" backgroundColorRef="surface" {...options} />, createStoreWithTheme(theme));
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor });
});

test.each([
  ['dark', '#1F1F1F'],
  ['light', '#FFFFFF'],
  [undefined, '#FFFFFF'],
] as const)('picks the automatic theme for a device that reports %s', (scheme, backgroundColor) => {
  jest.mocked(useColorScheme).mockReturnValueOnce(scheme as ColorSchemeName);
  render(<ThemedView testID="box" />);
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor });
});

test('fades to the pressed color and back on each press, even if the button is still touched', () => {
  jest.useFakeTimers();
  render(<ThemedPressable testID="button" backgroundColorRef="white" pressedBackgroundColorRef="black" />);
  const getColor = () => getAnimatedStyle(screen.getByTestId('button')).backgroundColor;
  fireEvent(screen.getByTestId('button'), 'pressIn');
  act(() => jest.advanceTimersByTime(200));
  expect(getColor()).toBe('rgba(0, 0, 0, 1)');
  act(() => jest.advanceTimersByTime(250));
  expect(getColor()).toBe('rgba(255, 255, 255, 1)');
});

test("announces an element that can't be pressed as text, not as a disabled button", () => {
  const renderGame = (isPressable: boolean) => (
    <ThemedTouchableOpacity role={isPressable ? 'button' : undefined} accessible={undefined} disabled={!isPressable}>
      <Body>ARS - EVE</Body>
    </ThemedTouchableOpacity>
  );
  const { rerender } = render(renderGame(false));
  expect(screen.getByRole('none', { name: 'ARS - EVE' })).toBeEnabled();
  rerender(renderGame(true));
  expect(screen.getByRole('button', { name: 'ARS - EVE' })).toBeEnabled();
});
