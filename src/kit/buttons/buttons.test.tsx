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

test('ignores taps while disabled or loading', () => {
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

test("shows the button's own count instead of the selector's, unless it is 0", () => {
  const { rerender } = render(<IconButton icon="Search" notificationCount={2} notificationCountSelector={() => 5} />);
  expect(screen.queryByText('2')).not.toBeNull();
  rerender(<IconButton icon="Search" notificationCount={0} notificationCountSelector={() => 5} />);
  expect(screen.queryByText('5')).not.toBeNull();
});

test.each([
  ['the selected item, even if its value is 0', 0, [0]],
  ["the selector's item if no selected item is passed", null, [2]],
  ['all items of a list', [0, 1], [0, 1]],
])('a segmented button marks %s', (_, selectedItem, expectedValues) => {
  const data = [0, 1, 2].map((value) => ({ value, name: `${value}` }));
  render(<SegmentedButton data={data} selectedItem={selectedItem} selector={() => 2} />);
  const selected = data.filter(({ name }) => screen.queryByRole(/radio|checkbox/, { name, checked: true }));
  expect(selected.map(({ value }) => value)).toEqual(expectedValues);
});

test("calls a segment's own handler before the button's", () => {
  const calls: string[] = [];
  const data = [{ value: 'a', name: 'A', onPress: (value: string) => calls.push(`own ${value}`) }];
  render(<SegmentedButton data={data} onPressItem={(value) => calls.push(`button ${value}`)} />);
  fireEvent.press(screen.getByText('A'));
  expect(calls).toEqual(['own a', 'button a']);
});

type TestNode = (typeof screen)['root'];
/** Returns an element's height in points. If the element has no height of its own, returns its parent's. */
const getHeight = ({ props, parent }: TestNode): number => {
  const { height } = StyleSheet.flatten(props.style) ?? {};
  return typeof height === 'number' || !parent ? Number(height) : getHeight(parent);
};

test('gives every button a touch area at least 44 points high', () => {
  const files = readdirSync(__dirname).filter((file) => file.endsWith('.show.tsx'));
  const undersizedButtons = files.flatMap((file) => {
    const { default: examples = {} } = require(join(__dirname, file));
    renderScreen('Showroom', () => Children.toArray(Object.values(examples)));
    const buttons = screen.UNSAFE_root.findAll(({ type, props }) => String(type) === 'View' && !!props.onClick);
    return buttons
      .map((button) => ({ file, height: getHeight(button), hitSlop: button.props.hitSlop }))
      .filter(({ height, hitSlop }) => !(height + (hitSlop?.top ?? 0) + (hitSlop?.bottom ?? 0) >= 44));
  });
  expect(undersizedButtons).toEqual([]);
});

test('extends the touch area on the side opposite a closed one', () => {
  expect(getHitSlop(32, ['top', 'right'])).toEqual({ left: 12, right: 0, top: 0, bottom: 12 });
  expect(getHitSlop(32, ['left', 'right'])).toEqual({ left: 0, right: 0, top: 6, bottom: 6 });
});
