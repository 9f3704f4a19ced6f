import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useKeyboardHeight } from './keyboardHeight';
import { windowMetrics } from './windowMetrics';

// An iPhone tells it before its keyboard begins to slide, Android once.
test.each(['keyboardWillHide', 'keyboardDidHide'])('the keyboard covers the foot of the window until "%s"', (hides) => {
  const { result } = renderHook(useKeyboardHeight);
  const tell = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowMetrics.height - 300 } }));
  tell('keyboardDidShow');
  expect(result.current).toBe(300);
  tell(hides);
  expect(result.current).toBe(0);
});
