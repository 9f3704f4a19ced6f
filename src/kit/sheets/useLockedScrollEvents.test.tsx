import { renderHook } from '@testing-library/react-native';
import { useLockedScrollEvents } from './useLockedScrollEvents';

const mockScrollBack = jest.fn();
jest.mock('@gorhom/bottom-sheet', () => ({
  useScrollEventsHandlersDefault: () => ({ handleOnScroll: mockScrollBack, handleOnMomentumEnd: mockScrollBack }),
}));

test('ignores events caused by scrolling back', () => {
  const { result } = renderHook(() => useLockedScrollEvents({} as never, {} as never));
  const context = {} as never;
  const sendEvents = () => {
    result.current.handleOnScroll?.({} as never, context);
    result.current.handleOnMomentumEnd?.({} as never, context);
  };
  mockScrollBack.mockImplementation(sendEvents);
  sendEvents();
  expect(mockScrollBack).toHaveBeenCalledTimes(2);
});
