import { act, renderHook, screen } from '@testing-library/react-native';
import { TapShield, useTapShield } from './TapShield';

const renderShield = () => {
  const { result } = renderHook(useTapShield, {
    wrapper: ({ children }) => <TapShield testID="app">{children}</TapShield>,
  });
  const { onStartShouldSetResponderCapture, onTouchEnd } = screen.getByTestId('app').props;
  const isIgnored = (pageX: number) => onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY: 50 } });
  return { blockNextTap: () => act(() => result.current()), isIgnored, endTap: onTouchEnd };
};

test('ignores the second of two waiting taps on a button, but no other', async () => {
  const { isIgnored, endTap } = renderShield();
  expect(isIgnored(50)).toBe(false);
  endTap();
  expect(isIgnored(55)).toBe(true);
  expect(isIgnored(250)).toBe(false);
  endTap();
  await Promise.resolve(); // React renders
  expect(isIgnored(250)).toBe(false);
});

test('ignores the second tap of a double tap that was made before the shield appeared, but no other', () => {
  jest.useFakeTimers();
  const { blockNextTap, isIgnored } = renderShield();
  expect(isIgnored(50)).toBe(false);
  blockNextTap();
  expect(isIgnored(55)).toBe(true);
  jest.setSystemTime(Date.now() + 400);
  expect(isIgnored(55)).toBe(false);
  blockNextTap();
  expect(isIgnored(250)).toBe(false);
});
