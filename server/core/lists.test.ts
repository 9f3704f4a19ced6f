import { applySortOrder } from './applySortOrder';
import { paginate } from './paging';

const rows = [
  { id: 'a', points: 3 },
  { id: 'b', points: -1 },
  { id: 'd', points: 7 },
  { id: 'c', points: 7 },
];

test.each([
  ['points,desc', 'cdab'],
  ['points asc', 'acdb'],
  ['points_asc', 'acdb'],
])('puts missing values at the end of a list sorted by "%s"', (order, ids) => {
  const list = applySortOrder(rows, order, { points: ({ points }) => points }, ({ id }) => id);
  expect(list.map(({ id }) => id).join('')).toBe(ids);
});

const numbers = Array.from({ length: 10 }, (_, i) => i);
const getPage = (offset?: string, limit?: string) =>
  paginate(numbers, { 'x-qb-paginate-offset': offset, 'x-qb-paginate-limit': limit });

test('returns a page of a list and whether more items follow', () => {
  expect(getPage('4', '3')).toEqual({
    items: [4, 5, 6],
    headers: { 'x-qb-paginate-has-next': 'true', 'x-qb-paginate-too-many': 'false', 'x-qb-paginate-total': '10' },
  });
  expect(getPage('7', '3').headers['x-qb-paginate-has-next']).toBe('false');
  expect(getPage().items).toEqual(numbers);
  expect(getPage('11', '3').items).toEqual([]); // no error, because the list may have become shorter
  expect(() => getPage('40', '3')).toThrow('too large');
  expect(() => getPage('-1', '3')).toThrow('whole number');
});
