import { screen } from '@testing-library/react-native';
import { StyleSheet, TextInput } from 'react-native';
import { render } from '@/testing/render';
import { SearchBar } from './SearchBar';
import { TextField } from './TextField';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));

test('keeps selected text readable on Android', () => {
  render(<TextField aria-label="Name" value="Wonderkids" />);
  const { selectionColor, cursorColor, style } = screen.getByLabelText('Name').props;
  const { color } = StyleSheet.flatten(style);
  expect(cursorColor).toBe(color);
  expect(selectionColor).toMatch(new RegExp(`^${color}[1-9]`));
});

test("doesn't open the keyboard on iOS when a scroll starts on a field", () => {
  render(<TextField aria-label="Name" />);
  expect(screen.getByLabelText('Name').props.rejectResponderTermination).toBe(false);
});

test('closes the keyboard on Android when a search bar is removed', () => {
  const { unmount } = render(<SearchBar dynamic searchInput="" setSearchInput={() => {}} />);
  const { blur } = screen.UNSAFE_getByType(TextInput).instance as TextInput;
  unmount();
  expect(blur).toHaveBeenCalled();
});
