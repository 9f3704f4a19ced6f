import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useKeyboardHeight } from './keyboardHeight';
import { windowMetrics } from './windowMetrics';

// An iPhone tells it before its keyboard begins to slide, Android once.
test.each(['keyboardWillHide', 'keyboardDidHide'])('the keyboard covers the foot of the window until "%s"', (hides) => {
  const { result } = renderHook(useKeyboardHeight);
  const tell = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowMetrics.height - 300, height: 300 } }));
  tell('keyboardDidShow');
  expect(result.current).toBe(300);
  tell(hides);
  expect(result.current).toBe(0);
});

const foot = windowMetrics.insets.bottom;
test.each([
  ['below the upper half of a divided screen', { screenY: windowMetrics.height / 2, height: 0 }, foot],
  ['beside a real one, where it shows no keys', { screenY: windowMetrics.height - foot, height: -foot }, 0],
])("Android's keyboard covers no more than the bar at the foot %s", (_, endCoordinates, covered) => {
  const { result } = renderHook(useKeyboardHeight);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  expect(result.current).toBe(covered);
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
});
