import { getNewValuesForListWithAll, getNewValuesOnPressItem } from './filters';

test.each([
  [['all'], 'a', ['a']],
  [['a'], 'a', ['all']],
  [['a', 'b'], 'a', ['b']],
  [['a'], 'b', ['a', 'b']],
  [['a', 'b'], 'all', ['all']],
])('with %s selected, tapping %s selects %s', (values, pressedValue, newValues) => {
  expect(getNewValuesForListWithAll(values, pressedValue)).toEqual(newValues);
});

test('toggles values in a list without an "all" option', () => {
  expect(getNewValuesOnPressItem(['a', 'b', 'a'], 'a')).toEqual(['b']);
  expect(getNewValuesOnPressItem(['all'], 'a')).toEqual(['all', 'a']);
});
