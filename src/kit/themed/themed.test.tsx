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

const inTheme = (theme: LocalThemes) => {
  const store = createStore();
  store.dispatch(setTheme(theme));
  return store;
};

test('colours follow the chosen theme at once, and the caller has the last word on style', () => {
  const { store } = render(
    <>
      <ThemedView testID="box" style={{ borderColor: 'red' }} />
      <Body>words</Body>
    </>,
    inTheme(LocalThemes.Dark),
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
])('in the %s theme, %o', (theme, options, backgroundColor) => {
  render(<ThemedView testID="box" backgroundColorRef="surface" {...options} />, inTheme(theme));
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor });
});

test.each([
  ['dark', '#1F1F1F'],
  ['light', '#FFFFFF'],
  [undefined, '#FFFFFF'],
] as const)('with the automatic theme on a phone that reports %s', (scheme, backgroundColor) => {
  jest.mocked(useColorScheme).mockReturnValueOnce(scheme as ColorSchemeName);
  render(<ThemedView testID="box" />);
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor });
});

test('a pressed button pulses once, though the finger stays down', () => {
  jest.useFakeTimers();
  render(<ThemedPressable testID="button" backgroundColorRef="white" pressedBackgroundColorRef="black" />);
  const color = () => getAnimatedStyle(screen.getByTestId('button')).backgroundColor;
  fireEvent(screen.getByTestId('button'), 'pressIn');
  act(() => jest.advanceTimersByTime(200));
  expect(color()).toBe('rgba(0, 0, 0, 1)');
  act(() => jest.advanceTimersByTime(250));
  expect(color()).toBe('rgba(255, 255, 255, 1)');
});

test('what cannot be pressed now is a text, not a button that is switched off', () => {
  const game = (isPressable: boolean) => (
    <ThemedTouchableOpacity role={isPressable ? 'button' : undefined} accessible={undefined} disabled={!isPressable}>
      <Body>ARS - EVE</Body>
    </ThemedTouchableOpacity>
  );
  const { rerender } = render(game(false));
  expect(screen.getByRole('none', { name: 'ARS - EVE' })).toBeEnabled();
  rerender(game(true));
  expect(screen.getByRole('button', { name: 'ARS - EVE' })).toBeEnabled();
});
