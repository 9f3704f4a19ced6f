import { screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { render } from '@/testing/render';
import { FlatList } from './FlatList';

test('a row that throws leaves its room, and the others where they are', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <FlatList
      data={['first', null, 'third']}
      getItemLayout={(_, index) => ({ index, length: 10, offset: 10 * index })}
      renderItem={({ item }) => <Text>{item!.toUpperCase()}</Text>}
    />,
  );
  screen.getByText('FIRST');
  screen.getByText('THIRD');
  expect(JSON.stringify(screen.toJSON())).toContain('"height":10');
});

test('a press counts while the keyboard is up', () => {
  render(<FlatList data={['tab']} renderItem={({ item }) => <Text>{item}</Text>} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe('handled');
});
