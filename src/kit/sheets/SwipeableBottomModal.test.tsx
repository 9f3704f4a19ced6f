import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { windowMetrics } from '@/platform/windowMetrics';
import { render } from '@/testing/render';
import { SwipeableBottomModal } from './SwipeableBottomModal';

test('ignores taps on the backdrop right after the keyboard has closed', () => {
  jest.useFakeTimers();
  const close = jest.fn();
  render(<SwipeableBottomModal goBack={close}>{null}</SwipeableBottomModal>);
  const pressBackdrop = () => fireEvent.press(screen.UNSAFE_getByType(SimpleThemedPressable));
  const keyboardEvent = { endCoordinates: { screenY: windowMetrics.height - 300, height: 300 } };
  act(() => ['keyboardDidShow', 'keyboardWillHide'].forEach((event) => DeviceEventEmitter.emit(event, keyboardEvent)));
  pressBackdrop();
  expect(close).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  pressBackdrop();
  expect(close).toHaveBeenCalled();
});
