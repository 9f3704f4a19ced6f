import { pageOf } from './paging';
import { sorted } from './sorted';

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
])('a list sorted by "%s" has what is missing at its end', (order, ids) => {
  const list = sorted(rows, order, { points: ({ points }) => points }, ({ id }) => id);
  expect(list.map(({ id }) => id).join('')).toBe(ids);
});

const ten = Array.from({ length: 10 }, (_, i) => i);
const page = (offset?: string, limit?: string) =>
  pageOf(ten, { 'x-qb-paginate-offset': offset, 'x-qb-paginate-limit': limit });

test('a page is a part of a list, and says whether more follows', () => {
  expect(page('4', '3')).toEqual({
    items: [4, 5, 6],
    headers: { 'x-qb-paginate-has-next': 'true', 'x-qb-paginate-too-many': 'false', 'x-qb-paginate-total': '10' },
  });
  expect(page('7', '3').headers['x-qb-paginate-has-next']).toBe('false');
  expect(page().items).toEqual(ten);
  expect(page('11', '3').items).toEqual([]); // it was longer a moment ago
  expect(() => page('40', '3')).toThrow('beyond');
  expect(() => page('-1', '3')).toThrow('no count');
});
