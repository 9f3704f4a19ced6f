import { render, screen } from '@testing-library/react-native';
import { Screen } from 'react-native-screens';
import { StatusBar, StatusBarScreens } from './statusBar';

const getNativeProps = () =>
  screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSScreen').map(
    ({ props }) => `${props.statusBarStyle} ${props.statusBarHidden}`,
  );

test('iOS screens show the status bar as the newest page wants it, and as before once that page has closed', () => {
  const Pages = ({ isPictureOpen }: { isPictureOpen: boolean }) => (
    <StatusBarScreens>
      <Screen>
        <StatusBar hidden={false} style="dark" />
      </Screen>
      <Screen>{isPictureOpen && <StatusBar hidden style="light" />}</Screen>
    </StatusBarScreens>
  );
  render(<Pages isPictureOpen={false} />);
  expect(getNativeProps()).toEqual(['dark false', 'dark false']);
  screen.rerender(<Pages isPictureOpen />);
  expect(getNativeProps()).toEqual(['light true', 'light true']);
  screen.rerender(<Pages isPictureOpen={false} />);
  expect(getNativeProps()).toEqual(['dark false', 'dark false']);
});
