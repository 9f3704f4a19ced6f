import { readdirSync } from 'fs';
import { join } from 'path';
import { fireEvent, screen } from '@testing-library/react-native';
import { Children } from 'react';
import { StyleSheet } from 'react-native';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { getHitSlop } from '@/theme/sizes';
import { FilledButton } from './FilledButton';
import { IconButton } from './IconButton';
import { SegmentedButton } from './SegmentedButton';

test('a button that is disabled or loads ignores the finger', () => {
  const onPress = jest.fn();
  const { rerender } = render(<FilledButton title="Save" onPress={onPress} disabled />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  press();
  rerender(<FilledButton title="Save" onPress={onPress} isLoading keepColorWhenDisabled />);
  press();
  expect(onPress).not.toHaveBeenCalled();
  rerender(<FilledButton title="Save" onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a count of a button's own wins over the selected one, unless it is 0", () => {
  const { rerender } = render(<IconButton icon="Search" notificationCount={2} notificationCountSelector={() => 5} />);
  expect(screen.queryByText('2')).not.toBeNull();
  rerender(<IconButton icon="Search" notificationCount={0} notificationCountSelector={() => 5} />);
  expect(screen.queryByText('5')).not.toBeNull();
});

test.each([
  ['the selected item, though it is 0', 0, [0]],
  ["the selector's where there is none", null, [2]],
  ['all of a list', [0, 1], [0, 1]],
])('a segmented button marks %s', (_, selectedItem, expected) => {
  const data = [0, 1, 2].map((value) => ({ value, name: `${value}` }));
  render(<SegmentedButton data={data} selectedItem={selectedItem} selector={() => 2} />);
  const marked = data.filter(({ name }) => screen.queryByRole(/radio|checkbox/, { name, checked: true }));
  expect(marked.map(({ value }) => value)).toEqual(expected);
});

test("a segment's own action runs before the button's", () => {
  const calls: string[] = [];
  const data = [{ value: 'a', name: 'A', onPress: (value: string) => calls.push(`own ${value}`) }];
  render(<SegmentedButton data={data} onPressItem={(value) => calls.push(`button ${value}`)} />);
  fireEvent.press(screen.getByText('A'));
  expect(calls).toEqual(['own a', 'button a']);
});

type Node = (typeof screen)['root'];
/** In points, also where the style fills the parent. */
const heightOf = ({ props, parent }: Node): number => {
  const { height } = StyleSheet.flatten(props.style) ?? {};
  return typeof height === 'number' || !parent ? Number(height) : heightOf(parent);
};

test('a finger finds every button of the kit', () => {
  const files = readdirSync(__dirname).filter((file) => file.endsWith('.show.tsx'));
  const low = files.flatMap((file) => {
    const { default: shows = {} } = require(join(__dirname, file));
    renderScreen('Showroom', () => Children.toArray(Object.values(shows)));
    const buttons = screen.UNSAFE_root.findAll(({ type, props }) => String(type) === 'View' && !!props.onClick);
    return buttons
      .map((button) => ({ file, height: heightOf(button), hitSlop: button.props.hitSlop }))
      .filter(({ height, hitSlop }) => !(height + (hitSlop?.top ?? 0) + (hitSlop?.bottom ?? 0) >= 44));
  });
  expect(low).toEqual([]);
});

test('what a button may not feel on a closed side, it feels on the other one', () => {
  expect(getHitSlop(32, ['top', 'right'])).toEqual({ left: 12, right: 0, top: 0, bottom: 12 });
  expect(getHitSlop(32, ['left', 'right'])).toEqual({ left: 0, right: 0, top: 6, bottom: 6 });
});
