import { filterListItems } from './filterListItems';

const clubs = ['São Paulo', 'sao bento', 'Køge', 'Fußball-Club', 'Œuvre', 'Łódź'].map((name) => ({ name }));

test.each([
  ['sao', ['São Paulo', 'sao bento']],
  ['SÃO P', ['São Paulo']],
  ['koge ', ['Køge']],
  ['fussball', ['Fußball-Club']],
  ['lodz', ['Łódź']],
  ['sao ', ['São Paulo', 'sao bento']],
  ['', clubs.map(({ name }) => name)],
])('"%s" finds %j', (search, expected) => {
  expect(filterListItems(clubs, search).map((item) => item && 'name' in item && item.name)).toEqual(expected);
});

test('a search keeps what groups the options, and drops the rows that are left out', () => {
  const title = { type: 'sectionTitle', label: 'Brazil' } as const;
  const all = { type: 'selectAll', label: 'All', onPress: () => {}, selectIsActivated: () => false } as const;
  expect(filterListItems([all, null, title, ...clubs], 'nowhere')).toEqual([all, title]);
});
