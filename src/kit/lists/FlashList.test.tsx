import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView, StyleSheet, Text } from 'react-native';
import { render } from '@/testing/render';
import { FlashList } from './FlashList';

test('a row that is measured after it has gone does no harm', () => {
  const list = (rows: string[]) => <FlashList data={rows} renderItem={({ item }) => <Text>{item}</Text>} />;
  const { rerender } = render(list(['first', 'second', 'third']));
  const measure = screen.UNSAFE_root.findAll(({ props }) => typeof props.onLayout === 'function').map(
    ({ props }) => props.onLayout as (event: object) => void,
  );
  screen.getByText('third');
  rerender(list(['first']));
  act(() => measure.forEach((tell) => tell({ nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 40 } } })));
  screen.getByText('first');
  expect(screen.queryByText('third')).toBeNull();
});

test('a row takes its press while the keyboard of a search is up', () => {
  render(<FlashList data={['row']} renderItem={({ item }) => <Text>{item}</Text>} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe('handled');
});

test('a short list is pulled down wherever it is touched', () => {
  render(<FlashList data={['row']} renderItem={() => null} refreshControl={<RefreshControl refreshing={false} />} />);
  const { contentContainerStyle } = screen.UNSAFE_getByType(ScrollView).props;
  expect(StyleSheet.flatten(contentContainerStyle).flexGrow).toBe(1);
});

test.each([
  ['a row that takes the place of a pressed one is another', 'touchStart', false],
  ['a list that scrolls uses its rows again', 'scrollBeginDrag', true],
])('%s', (_, event, isUsedAgain) => {
  const list = (rows: string[]) => (
    <FlashList data={rows} keyExtractor={(row) => row} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(list(['first', 'second', 'third']));
  const [second, third] = [screen.getByText('second'), screen.getByText('third')];
  fireEvent(second, 'touchStart');
  fireEvent(second, event);
  rerender(list(['first', 'third', 'fourth']));
  expect(screen.getByText('fourth') === second).toBe(isUsedAgain);
  expect(screen.getByText('third')).toBe(third);
});
