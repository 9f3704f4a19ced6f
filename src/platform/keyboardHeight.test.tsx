import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useKeyboardHeight } from './keyboardHeight';
import { windowMetrics } from './windowMetrics';

// iOS emits an event before the keyboard starts to slide away, Android only afterwards.
test.each(['keyboardWillHide', 'keyboardDidHide'])(
  'the keyboard covers the bottom of the window until "%s"',
  (hideEvent) => {
    const { result } = renderHook(useKeyboardHeight);
    const emit = (event: string) =>
      act(() =>
        DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowMetrics.height - 300, height: 300 } }),
      );
    emit('keyboardDidShow');
    expect(result.current).toBe(300);
    emit(hideEvent);
    expect(result.current).toBe(0);
  },
);

const bottomInset = windowMetrics.insets.bottom;
test.each([
  ['if the app is in the upper half of a split screen', { screenY: windowMetrics.height / 2, height: 0 }, bottomInset],
  ['if a physical keyboard is connected', { screenY: windowMetrics.height - bottomInset, height: -bottomInset }, 0],
])("Android's keyboard covers at most the navigation bar %s", (_, endCoordinates, expectedHeight) => {
  const { result } = renderHook(useKeyboardHeight);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  expect(result.current).toBe(expectedHeight);
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
});
