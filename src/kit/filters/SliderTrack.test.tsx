import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { announce } from '@/platform/announce';
import { render } from '@/testing/render';
import { SliderTrack } from './SliderTrack';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));
jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

test('announces the new value on Android', () => {
  render(<SliderTrack label="Age" min={15} max={45} low={18} onChange={() => {}} width={200} />);
  fireEvent(screen.getByLabelText('Age'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(announce).toHaveBeenCalledWith('19');
});

test.each([
  [50, 50, 115, 65, [25, 50]],
  [50, 50, 105, 165, [50, 75]],
  [0, 0, 5, 65, [0, 25]],
  [100, 100, 220, 165, [75, 100]],
  [103, 100, 205, 165, [75, 100]], // low value above the slider's maximum
])('separates thumbs at %d and %d with a drag from %d to %d', async (low, high, startX, endX, expectedValues) => {
  const onChange = jest.fn();
  render(<SliderTrack label="Cost" min={0} max={100} low={low} high={high} onChange={onChange} width={230} />);
  const { gesture } = screen.UNSAFE_getByType(GestureDetector).props;
  const events = [{ state: State.BEGAN, x: startX, numberOfPointers: 1 }, { state: State.ACTIVE }, { x: endX }];
  await act(async () => fireGestureHandler(gesture, [...events, { state: State.END }]));
  expect(onChange).toHaveBeenCalledWith(...expectedValues);
});

test('a second drag keeps the value set by the first one, even before a re-render', async () => {
  const onChange = jest.fn();
  render(<SliderTrack label="Cost" min={0} max={100} low={50} high={50} onChange={onChange} width={230} />);
  const { gesture } = screen.UNSAFE_getByType(GestureDetector).props;
  const drag = (startX: number, endX: number) => {
    const events = [{ state: State.BEGAN, x: startX, numberOfPointers: 1 }, { state: State.ACTIVE }, { x: endX }];
    fireGestureHandler(gesture, [...events, { state: State.END }]);
  };
  await act(async () => {
    drag(115, 65);
    drag(115, 165);
  });
  expect(onChange).toHaveBeenLastCalledWith(25, 75);
});

test.each([
  ['a touch that stops a scrolling sheet keeps the value on Android', true, true, []],
  ['a tap sets a value, even after such a touch', true, false, [[25, 100]]],
  ['a touch that stops a scrolling page keeps the value', false, false, []],
])('%s', async (_, hasTouchEnded, isTouchCanceled, expectedCalls) => {
  const onChange = jest.fn();
  render(<SliderTrack label="Cost" min={0} max={100} low={0} high={100} onChange={onChange} width={230} />);
  const { handlerTag, handlers } = screen.UNSAFE_getByType(GestureDetector).props.gesture;
  const emitStateChange = (event: object) =>
    DeviceEventEmitter.emit('onGestureHandlerStateChange', { handlerTag, ...event });
  await act(async () => {
    emitStateChange({ oldState: State.UNDETERMINED, state: State.BEGAN, x: 65, numberOfPointers: 1 });
    fireEvent(screen.getByLabelText('Cost, from'), 'touchStart');
    if (isTouchCanceled) fireEvent(screen.getByLabelText('Cost, from'), 'touchCancel');
    if (hasTouchEnded) handlers.onTouchesUp();
    emitStateChange({ oldState: State.BEGAN, state: State.FAILED });
  });
  expect(onChange.mock.calls).toEqual(expectedCalls);
});
