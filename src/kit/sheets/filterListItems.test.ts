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
])('"%s" finds %j', (searchText, expected) => {
  expect(filterListItems(clubs, searchText).map((item) => item && 'name' in item && item.name)).toEqual(expected);
});

test('keeps section titles and "select all" rows during a search, but removes empty items', () => {
  const sectionTitle = { type: 'sectionTitle', label: 'Brazil' } as const;
  const selectAllItem = { type: 'selectAll', label: 'All', onPress: () => {}, selectIsActivated: () => false } as const;
  expect(filterListItems([selectAllItem, null, sectionTitle, ...clubs], 'nowhere')).toEqual([
    selectAllItem,
    sectionTitle,
  ]);
});
