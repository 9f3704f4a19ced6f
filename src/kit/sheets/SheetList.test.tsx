import { screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { render } from '@/testing/render';
import { SheetList } from './SheetList';

test("doesn't scroll along with the first row when a search moves it", () => {
  render(<SheetList data={['row']} keyExtractor={String} renderItem={() => null} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.maintainVisibleContentPosition).toBeUndefined();
});
