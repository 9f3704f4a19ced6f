import { useIsFocused } from '@react-navigation/native';
import { GestureHandlerRefContext } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';
import { GestureDetector, type PanGestureHandler } from 'react-native-gesture-handler';
import { render } from '@/testing/render';
import { ScrollArea } from './ScrollArea';

jest.mock('@/platform/operatingSystem', () => ({ isIos: false, isAndroid: true }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}));

test('on Android, the swipe that closes a screen has to wait while the user scrolls', async () => {
  const closingSwipe = { current: {} as PanGestureHandler };
  const createScreen = () => (
    <GestureHandlerRefContext value={closingSwipe}>
      <ScrollArea>{null}</ScrollArea>
    </GestureHandlerRefContext>
  );
  render(createScreen());
  const focus = async (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    screen.rerender(createScreen());
    await act(async () => {});
  };
  // The screen opens, and returns after another one.
  for (const handlerTag of [1234, 5678]) {
    Object.assign(closingSwipe.current, { handlerTag });
    await focus(true);
    const { gesture } = screen.UNSAFE_getByType(GestureDetector).props;
    expect(gesture).toMatchObject({ config: { enabled: true, blocksHandlers: [handlerTag] } });
    await focus(false);
  }
});
