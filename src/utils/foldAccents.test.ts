import { matchesSearch } from './foldAccents';

test.each([
  ['', true],
  ['joaquin', true],
  ['VARÍZAR ', true],
  [' J. Varízar', true],
  ['j varizar-ott', true],
  ['Joaquin Varizar Ott', true],
  ['joaquín ott', false],
  ['vb', false],
  ['zaro', false],
  ['zar-o', true],
])('"%s" matches J. Varízar-Ott, whose first name is Joaquín: %s', (searchText, expected) => {
  expect(matchesSearch(searchText, 'J. Varízar-Ott', undefined, 'Joaquín Varízar-Ott')).toBe(expected);
});

test.each([
  ['bodo glimt', 'FK Bodø/Glimt'],
  ['saint etienne', 'AS Saint-Étienne'],
  ["o'neal", 'Ray O’Neal'],
  ['oneal', "Ray O'Neal"],
  ['mctest', 'Zoé McTest'],
  ['mc test', 'Zoé McTest'],
  ['penalty takers serie a', 'Penalty takers, Serie A'],
  ['fc1900', 'F.C. 1900'],
])('"%s" finds "%s"', (searchText, name) => {
  expect(matchesSearch(searchText, name)).toBe(true);
});
