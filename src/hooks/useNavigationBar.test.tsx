import { renderHook } from '@testing-library/react-native';
import * as navigationBar from '@/platform/navigationBar';
import { useNavigationBar } from './useNavigationBar';

test('the navigation bar has the colour of the latest screen that asks for one and is still there', () => {
  const set = jest.spyOn(navigationBar, 'setNavigationBarColor').mockImplementation(() => {});
  const open = (color: string) => renderHook(useNavigationBar, { initialProps: color });
  const color = () => set.mock.lastCall?.[0];
  const app = open('#FFFFFF');
  const [list, selection] = [open('#EEEEEE'), open('#000000')];
  expect(color()).toBe('#000000');
  list.unmount();
  expect(color()).toBe('#000000');
  selection.unmount();
  expect(color()).toBe('#FFFFFF');
  app.rerender('#111111');
  expect(color()).toBe('#111111');
});
