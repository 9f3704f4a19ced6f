import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { windowMetrics } from '@/platform/windowMetrics';
import { render } from '@/testing/render';
import { SwipeableBottomModal } from './SwipeableBottomModal';

test('a press where a button stood on the keyboard closes no form', () => {
  jest.useFakeTimers();
  const close = jest.fn();
  render(<SwipeableBottomModal goBack={close}>{null}</SwipeableBottomModal>);
  const press = () => fireEvent.press(screen.UNSAFE_getByType(SimpleThemedPressable));
  const keyboard = { endCoordinates: { screenY: windowMetrics.height - 300, height: 300 } };
  act(() => ['keyboardDidShow', 'keyboardWillHide'].forEach((event) => DeviceEventEmitter.emit(event, keyboard)));
  press();
  expect(close).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  press();
  expect(close).toHaveBeenCalled();
});
