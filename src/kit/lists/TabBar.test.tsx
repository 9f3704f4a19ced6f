import { fireEvent, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { render } from '@/testing/render';
import { TabBar, type TabBarProps } from './TabBar';

const renderTabBar = ({ defaultPrevented = false }) => {
  const calls: string[] = [];
  const navigation = {
    emit: ({ target }: { target: string }) => {
      calls.push(`event for ${target}`);
      return { defaultPrevented };
    },
  };
  render(
    <TabBar
      state={
        { index: 0, routes: ['Scores', 'Prices'].map((name) => ({ key: `${name}-1`, name })) } as TabBarProps['state']
      }
      descriptors={{}}
      navigation={navigation as unknown as TabBarProps['navigation']}
      position={new Animated.Value(0)}
      jumpTo={(key) => calls.push(`jump to ${key}`)}
    />,
  );
  return calls;
};

test.each([
  ['opens its page', 'Prices', false, ['event for Prices-1', 'jump to Prices-1']],
  ['changes nothing if the tab is already active', 'Scores', false, ['event for Scores-1']],
  ['changes nothing if a listener prevents it', 'Prices', true, ['event for Prices-1']],
])('tapping a tab %s', (_, name, defaultPrevented, expected) => {
  const calls = renderTabBar({ defaultPrevented });
  fireEvent.press(screen.getByRole('tab', { name }));
  expect(calls).toEqual(expected);
});

test('shows the line under the active tab once all labels have been measured', () => {
  renderTabBar({});
  const measure = (name: string, width: number) =>
    fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout: { width } } });
  const hasLine = () => JSON.stringify(screen.toJSON()).includes('scaleX');
  measure('Scores', 40);
  expect(hasLine()).toBe(false);
  measure('Prices', 50);
  expect(hasLine()).toBe(true);
});
