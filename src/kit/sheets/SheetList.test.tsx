import { screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { render } from '@/testing/render';
import { SheetList } from './SheetList';

test('a list in a sheet does not follow its first row to wherever a search takes it', () => {
  render(<SheetList data={['row']} keyExtractor={String} renderItem={() => null} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.maintainVisibleContentPosition).toBeUndefined();
});
