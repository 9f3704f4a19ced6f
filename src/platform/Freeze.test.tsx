import { act, render, screen } from '@testing-library/react-native';
import { enableFreeze, Screen } from 'react-native-screens';

// `metro.config.js` makes the same replacement in the app
jest.mock('react-freeze', () => jest.requireActual('@/platform/Freeze'));

test('deactivates a native screen that the user leaves as soon as it has opened', async () => {
  enableFreeze();
  render(<Screen activityState={0} />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  screen.rerender(<Screen activityState={2} />);
  screen.rerender(<Screen activityState={0} />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  const [nativeScreen] = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSScreen');
  expect(nativeScreen?.props.activityState).toBe(0);
});
