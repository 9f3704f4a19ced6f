import { getNewValuesForListWithAll, getNewValuesOnPressItem } from './filters';

test.each([
  [['all'], 'a', ['a']],
  [['a'], 'a', ['all']],
  [['a', 'b'], 'a', ['b']],
  [['a'], 'b', ['a', 'b']],
  [['a', 'b'], 'all', ['all']],
])('with %s chosen, pressing %s chooses %s', (values, pressed, next) => {
  expect(getNewValuesForListWithAll(values, pressed)).toEqual(next);
});

test('a list without "all" is toggled entry by entry', () => {
  expect(getNewValuesOnPressItem(['a', 'b', 'a'], 'a')).toEqual(['b']);
  expect(getNewValuesOnPressItem(['all'], 'a')).toEqual(['all', 'a']);
});
