import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { render } from '@/testing/render';
import { TextField } from './TextField';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));

test('Android phones leave selected letters readable', () => {
  render(<TextField aria-label="Name" value="Wonderkids" />);
  const { selectionColor, cursorColor, style } = screen.getByLabelText('Name').props;
  const { color } = StyleSheet.flatten(style);
  expect(cursorColor).toBe(color);
  expect(selectionColor).toMatch(new RegExp(`^${color}[1-9]`));
});
