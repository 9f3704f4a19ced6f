import { fireEvent, screen } from '@testing-library/react-native';
import { render } from '@/testing/render';
import { SearchBar } from './SearchBar';

const calls: string[] = [];
const told = (name: string) => () => void calls.push(name);
beforeEach(() => void (calls.length = 0));

test.each([
  ['a search mode that is left empty closes', { dynamic: true, searchInput: '' }, ['blur'], ['close']],
  ['a search mode stays for a press on what it shows', { dynamic: true, searchInput: '' }, ['press elsewhere'], []],
  ['a search mode that is left with a text stays', { dynamic: true, searchInput: 'sao' }, ['blur'], []],
  ['its button closes it with a text as well', { dynamic: true, searchInput: 'sao' }, ['focus', 'Back'], ['close']],
  ['the magnifier searches while one types', { searchInput: 'sao' }, ['focus', 'Search'], ['search']],
  ['the magnifier has nothing to search for', { searchInput: '' }, ['focus', 'Search'], ['close']],
  ['the cross empties the field', { searchInput: 'sao' }, ['focus', 'Clear'], ['text: ', 'cleared']],
])('%s', (_, props, steps, expected) => {
  render(
    <SearchBar
      {...props}
      setSearchInput={(text) => calls.push(`text: ${text}`)}
      closeSearch={told('close')}
      triggerSearch={told('search')}
      onClearInput={told('cleared')}
    />,
  );
  for (const step of steps)
    if (step === 'focus') fireEvent(screen.getByRole('searchbox'), 'focus');
    else if (step === 'blur') fireEvent(screen.getByRole('searchbox'), 'blur', { nativeEvent: {} });
    else if (step === 'press elsewhere')
      fireEvent(screen.getByRole('searchbox'), 'blur', { nativeEvent: { relatedTarget: {} } });
    else fireEvent.press(screen.getByRole('button', { name: step }));
  expect(calls).toEqual(expected);
});

test('screen readers have a name for a field that shows none', () => {
  render(<SearchBar placeholder="" searchInput="" setSearchInput={told('text')} />);
  expect(screen.getByRole('searchbox', { name: 'Search' })).toBeVisible();
});
