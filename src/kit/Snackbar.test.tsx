import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, DeviceEventEmitter, StyleSheet } from 'react-native';
import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { showSnackbar, hideSnackbar } from '@/platform/snackbar';
import { windowMetrics } from '@/platform/windowMetrics';
import { render } from '@/testing/render';
import { FilledButton } from './buttons/FilledButton';
import { Snackbar } from './Snackbar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ShowSnackbarButton = (request: { text: string; undoAction?: () => void }) => {
  const displaySnackbar = useBottomSnackbar();
  return <FilledButton title="Hide" onPress={() => displaySnackbar(request)} />;
};
const showMessage = (text: string, undoAction?: () => void) => {
  render(
    <>
      <ShowSnackbarButton text={text} undoAction={undoAction} />
      <Snackbar />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Hide' }));
};

test('shows a message for a few seconds', () => {
  showMessage('Lineup hidden');
  expect(screen.queryByText('Lineup hidden')).not.toBeNull();
  expect(screen.queryByRole('button', { name: 'Undo' })).toBeNull();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Lineup hidden')).toBeNull();
});

test('stays above the keyboard', () => {
  const emitKeyboardEvent = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowMetrics.height - 300, height: 300 } }));
  emitKeyboardEvent('keyboardDidShow');
  showMessage('Nobody found');
  const snackbar = [screen.toJSON()].flat().at(-1);
  expect(StyleSheet.flatten(snackbar?.props.style)).toMatchObject({ bottom: 312 });
  emitKeyboardEvent('keyboardDidHide');
});

test("doesn't appear if the text is empty", () => {
  showMessage('', () => {});
  expect(screen.queryByRole('button', { name: 'Undo' })).toBeNull();
});

test('runs the undo action and disappears', () => {
  const undoAction = jest.fn();
  showMessage('Lineup hidden', undoAction);
  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(undoAction).toHaveBeenCalledWith();
  expect(screen.queryByText('Lineup hidden')).toBeNull();
});

test('stays visible while the user is touching the undo button', () => {
  showMessage('Lineup hidden', () => {});
  const undoButton = screen.getByRole('button', { name: 'Undo' });
  act(() => jest.advanceTimersByTime(2700));
  fireEvent(undoButton, 'pressIn');
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Lineup hidden')).not.toBeNull();
  fireEvent(undoButton, 'pressOut');
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Lineup hidden')).toBeNull();
});

test('disappears when its message is hidden, but stays long enough to be read', () => {
  showMessage('Save failed');
  act(() => hideSnackbar('Another'));
  act(() => jest.advanceTimersByTime(500));
  act(() => hideSnackbar('Save failed'));
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Save failed')).not.toBeNull();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Save failed')).toBeNull();
});

test('announces a repeated error again, even while the first one is still shown', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  showMessage('Save failed');
  act(() => hideSnackbar('Save failed'));
  act(() => jest.advanceTimersByTime(500));
  act(() => showSnackbar({ text: 'Save failed' }));
  act(() => jest.advanceTimersByTime(2500));
  expect(screen.queryByText('Save failed')).not.toBeNull();
  expect(announce).toHaveBeenCalledTimes(2);
  // Without high priority, VoiceOver would interrupt the message to read the page under a closing bottom sheet.
  expect(announce).toHaveBeenLastCalledWith('Save failed', { priority: 'high' });
});
