import { screen } from '@testing-library/react-native';
import { render } from '@/testing/render';
import { FilledButton } from './FilledButton';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));

test('keeps its accessibility label on Android while loading', () => {
  render(<FilledButton isLoading title="Save" />);
  expect(screen.getByRole('button', { name: 'Save', disabled: true }).props.accessibilityState.busy).toBeUndefined();
});
