import { getColorFromTheme, themeColors, type ColorRef, type ColorToken } from './themeColors';
import { Themes } from './themes';

test.each([
  ['surface', Themes.dark, '', '#141414'],
  ['surface', Themes.light, '', '#F4F4FA'],
  ['white', Themes.light, '33', '#FFFFFF33'],
  ['transparent', Themes.light, '33', 'transparent'],
  ['qualityScaleExcellent35', Themes.dark, '', '#1C9782'],
  ['qualityScaleExcellent35', Themes.light, '', '#1C9782'],
  ['an unknown name' as ColorRef, Themes.dark, '33', undefined],
] as const)('returns the color of %s in the %s theme', (colorRef, theme, alpha, color) => {
  expect(getColorFromTheme(colorRef, theme, alpha)).toBe(color);
});

test('uses the same color in both themes for tokens that end in "Fixed"', () => {
  const fixedTokens = (Object.keys(themeColors.dark) as ColorToken[]).filter((token) => token.endsWith('Fixed'));
  expect(fixedTokens.filter((token) => themeColors.dark[token].value !== themeColors.light[token].value)).toEqual([]);
  expect(fixedTokens).toContain('scrimFixed');
});
