import { getColorFromTheme, themeColors, type ColorRef, type ColorToken } from './themeColors';
import { Themes } from './themes';

test.each([
  ['surface', Themes.dark, '', '#141414'],
  ['surface', Themes.light, '', '#F4F4FA'],
  ['white', Themes.light, '33', '#FFFFFF33'],
  ['transparent', Themes.light, '33', 'transparent'],
  ['qualityScaleExcellent35', Themes.dark, '', '#1C9782'],
  ['qualityScaleExcellent35', Themes.light, '', '#1C9782'],
  ['a name that the API made up' as ColorRef, Themes.dark, '33', undefined],
] as const)('%s in the %s theme', (colorRef, theme, alpha, color) => {
  expect(getColorFromTheme(colorRef, theme, alpha)).toBe(color);
});

test('what is called fixed looks the same in both themes', () => {
  const fixed = (Object.keys(themeColors.dark) as ColorToken[]).filter((token) => token.endsWith('Fixed'));
  expect(fixed.filter((token) => themeColors.dark[token].value !== themeColors.light[token].value)).toEqual([]);
  expect(fixed).toContain('scrimFixed');
});
