import { act, render, screen } from '@testing-library/react-native';
import { enableFreeze, Screen } from 'react-native-screens';

jest.mock('react-freeze', () => jest.requireActual('@/platform/Freeze')); // as the bundler does

test('the phone hears of a screen that is left again at once', async () => {
  enableFreeze();
  render(<Screen activityState={0} />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  screen.rerender(<Screen activityState={2} />);
  screen.rerender(<Screen activityState={0} />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  const [native] = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSScreen');
  expect(native?.props.activityState).toBe(0);
});
