import { withFields } from './withFields';

test('leaves out items with a missing or empty field, but keeps those with a value of 0', () => {
  const items = [null, { id: 'a', total: 0 }, { id: 'b' }, { id: '', total: 2 }, { id: 'c', total: 1 }];
  expect(withFields<{ id: string; total?: number }>(items, 'id', 'total').map(({ id }) => id)).toEqual(['a', 'c']);
  expect(withFields(undefined)).toEqual([]);
});
