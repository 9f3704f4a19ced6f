import { entriesWith } from './entriesWith';

test('an entry that lacks a part is left out; a figure of 0 is none that is missing', () => {
  const rows = [null, { id: 'a', total: 0 }, { id: 'b' }, { id: '', total: 2 }, { id: 'c', total: 1 }];
  expect(entriesWith<{ id: string; total?: number }>(rows, 'id', 'total').map(({ id }) => id)).toEqual(['a', 'c']);
  expect(entriesWith(undefined)).toEqual([]);
});
