import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useKeyboardHeight } from './keyboardHeight';
import { windowMetrics } from './windowMetrics';

test('the keyboard covers the foot of the window until it is gone', () => {
  const { result } = renderHook(useKeyboardHeight);
  const tell = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowMetrics.height - 300 } }));
  tell('keyboardDidShow');
  expect(result.current).toBe(300);
  tell('keyboardDidHide');
  expect(result.current).toBe(0);
});
