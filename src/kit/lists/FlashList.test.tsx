import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView, StyleSheet, Text } from 'react-native';
import { render } from '@/testing/render';
import { FlashList } from './FlashList';

test('ignores a layout event from a row that has been removed', () => {
  const createList = (rows: string[]) => <FlashList data={rows} renderItem={({ item }) => <Text>{item}</Text>} />;
  const { rerender } = render(createList(['first', 'second', 'third']));
  const layoutHandlers = screen.UNSAFE_root.findAll(({ props }) => typeof props.onLayout === 'function').map(
    ({ props }) => props.onLayout as (event: object) => void,
  );
  screen.getByText('third');
  rerender(createList(['first']));
  act(() =>
    layoutHandlers.forEach((onLayout) => onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 40 } } })),
  );
  screen.getByText('first');
  expect(screen.queryByText('third')).toBeNull();
});

test('lets the user tap rows while the keyboard is open', () => {
  render(<FlashList data={['row']} renderItem={({ item }) => <Text>{item}</Text>} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe('handled');
});

test('lets the user pull to refresh below the rows of a short list', () => {
  render(<FlashList data={['row']} renderItem={() => null} refreshControl={<RefreshControl refreshing={false} />} />);
  const { contentContainerStyle } = screen.UNSAFE_getByType(ScrollView).props;
  expect(StyleSheet.flatten(contentContainerStyle).flexGrow).toBe(1);
});

test.each([
  ["doesn't recycle rows during a touch, so that the touch can't press another item", 'touchStart', false],
  ['recycles rows while scrolling', 'scrollBeginDrag', true],
])('%s', (_, event, isRecycled) => {
  const createList = (rows: string[]) => (
    <FlashList data={rows} keyExtractor={(row) => row} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(createList(['first', 'second', 'third']));
  const [secondRow, thirdRow] = [screen.getByText('second'), screen.getByText('third')];
  fireEvent(secondRow, 'touchStart');
  fireEvent(secondRow, event);
  rerender(createList(['first', 'third', 'fourth']));
  expect(screen.getByText('fourth') === secondRow).toBe(isRecycled);
  expect(screen.getByText('third')).toBe(thirdRow);
});

test("a drag can't press a row, even if the list can't move any further", () => {
  render(<FlashList data={['row']} renderItem={({ item }) => <Text>{item}</Text>} />);
  const { onMoveShouldSetResponderCapture: takesTouch } = screen.UNSAFE_getByType(ScrollView).props;
  const touchHistory = { touchBank: [{ startPageX: 50, startPageY: 200 }] };
  const takesTouchAt = (pageX: number, pageY: number) =>
    takesTouch({ nativeEvent: { identifier: 0, pageX, pageY }, touchHistory });
  expect(takesTouchAt(90, 208)).toBe(false);
  expect(takesTouchAt(50, 215)).toBe(true);
});
