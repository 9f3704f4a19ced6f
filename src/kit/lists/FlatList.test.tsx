import { screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { render } from '@/testing/render';
import { FlatList } from './FlatList';

test('leaves a gap in place of a row that throws, so that the other rows keep their positions', () => {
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

test('lets the user tap items while the keyboard is open', () => {
  render(<FlatList data={['tab']} renderItem={({ item }) => <Text>{item}</Text>} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe('handled');
});
