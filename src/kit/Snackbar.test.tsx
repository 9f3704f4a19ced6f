import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, DeviceEventEmitter, StyleSheet } from 'react-native';
import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { showSnackbar, withdrawSnackbar } from '@/platform/snackbar';
import { windowMetrics } from '@/platform/windowMetrics';
import { render } from '@/testing/render';
import { FilledButton } from './buttons/FilledButton';
import { Snackbar } from './Snackbar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Screen = (request: { text: string; undoAction?: () => void }) => {
  const displaySnackbar = useBottomSnackbar();
  return <FilledButton title="Hide" onPress={() => displaySnackbar(request)} />;
};
const hideWith = (text: string, undoAction?: () => void) => {
  render(
    <>
      <Screen text={text} undoAction={undoAction} />
      <Snackbar />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Hide' }));
};

test('a notice shows for a moment', () => {
  hideWith('Lineup hidden');
  expect(screen.queryByText('Lineup hidden')).not.toBeNull();
  expect(screen.queryByRole('button', { name: 'Undo' })).toBeNull();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Lineup hidden')).toBeNull();
});

test('the keyboard hides no notice', () => {
  const tell = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowMetrics.height - 300, height: 300 } }));
  tell('keyboardDidShow');
  hideWith('Nobody found');
  const notice = [screen.toJSON()].flat().at(-1);
  expect(StyleSheet.flatten(notice?.props.style)).toMatchObject({ bottom: 312 });
  tell('keyboardDidHide');
});

test('without a text there is none', () => {
  hideWith('', () => {});
  expect(screen.queryByRole('button', { name: 'Undo' })).toBeNull();
});

test('undo acts and takes the notice away', () => {
  const undoAction = jest.fn();
  hideWith('Lineup hidden', undoAction);
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undoAction).toHaveBeenCalledWith();
  expect(screen.queryByText('Lineup hidden')).toBeNull();
});

test('a notice waits for the finger that is on its button', () => {
  hideWith('Lineup hidden', () => {});
  const undo = screen.getByRole('button', { name: 'Undo' });
  act(() => jest.advanceTimersByTime(2700));
  fireEvent(undo, 'pressIn');
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Lineup hidden')).not.toBeNull();
  fireEvent(undo, 'pressOut');
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Lineup hidden')).toBeNull();
});

test('a notice that no longer holds is taken away as soon as it could be read', () => {
  hideWith('Save failed');
  act(() => withdrawSnackbar('Another'));
  act(() => jest.advanceTimersByTime(500));
  act(() => withdrawSnackbar('Save failed'));
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Save failed')).not.toBeNull();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Save failed')).toBeNull();
});

test('a second refusal is told anew, also while the first still shows', () => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  hideWith('Save failed');
  act(() => withdrawSnackbar('Save failed'));
  act(() => jest.advanceTimersByTime(500));
  act(() => showSnackbar({ text: 'Save failed' }));
  act(() => jest.advanceTimersByTime(2500));
  expect(screen.queryByText('Save failed')).not.toBeNull();
  expect(speak).toHaveBeenCalledTimes(2);
  // The page below a sheet that closes is read out too, and doesn't break it off.
  expect(speak).toHaveBeenLastCalledWith('Save failed', { priority: 'high' });
});
