import { fireEvent, screen } from '@testing-library/react-native';
import { render } from '@/testing/render';
import { SearchBar } from './SearchBar';

const calls: string[] = [];
const recordCall = (name: string) => () => void calls.push(name);
beforeEach(() => void (calls.length = 0));

test.each([
  ['closes the search mode when an empty field loses focus', { dynamic: true, searchInput: '' }, ['blur'], ['close']],
  [
    'keeps the search mode open when another element is clicked',
    { dynamic: true, searchInput: '' },
    ['press elsewhere'],
    [],
  ],
  [
    'keeps the search mode open when a field with text loses focus',
    { dynamic: true, searchInput: 'sao' },
    ['blur'],
    [],
  ],
  [
    'closes the search mode when the back button is tapped, even if there is text',
    { dynamic: true, searchInput: 'sao' },
    ['focus', 'Back'],
    ['close'],
  ],
  ['searches when the magnifier is tapped while typing', { searchInput: 'sao' }, ['focus', 'Search'], ['search']],
  ['closes the search when the magnifier is tapped without text', { searchInput: '' }, ['focus', 'Search'], ['close']],
  ['clears the text with the clear button', { searchInput: 'sao' }, ['focus', 'Clear'], ['text: ', 'cleared']],
])('%s', (_, props, steps, expectedCalls) => {
  render(
    <SearchBar
      {...props}
      setSearchInput={(text) => calls.push(`text: ${text}`)}
      closeSearch={recordCall('close')}
      triggerSearch={recordCall('search')}
      onClearInput={recordCall('cleared')}
    />,
  );
  for (const step of steps)
    if (step === 'focus') fireEvent(screen.getByRole('searchbox'), 'focus');
    else if (step === 'blur') fireEvent(screen.getByRole('searchbox'), 'blur', { nativeEvent: {} });
    else if (step === 'press elsewhere')
      fireEvent(screen.getByRole('searchbox'), 'blur', { nativeEvent: { relatedTarget: {} } });
    else fireEvent.press(screen.getByRole('button', { name: step }));
  expect(calls).toEqual(expectedCalls);
});

test('has an accessible name without a placeholder', () => {
  render(<SearchBar placeholder="" searchInput="" setSearchInput={recordCall('text')} />);
  expect(screen.getByRole('searchbox', { name: 'Search' })).toBeVisible();
});
