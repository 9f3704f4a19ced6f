import * as display from './displayValues';

test.each([
  [display.displayNumberOrDash('-1'), '-'],
  [display.displayNumberOrDash('-1', true), '-1'],
  [display.displayMinutesOrNA('63'), '63′'],
  [display.displayMinutesOrNA('noData'), 'N/A'],
  [display.displayLocalizedScoreOrDash('NaN'), '-'],
  [display.displayScoreOrDash(-0.4), '0'],
  [display.displayScoreOrDash(-2.5), '-3'],
  [display.displayScoreOrDash(undefined), '-'],
  [display.displayRoundedNumberOrDash(-12.5), '-13'],
  [display.displayRoundedNumberOrDash(-0.3), '0'],
  [display.displayRoundedNumberOrDash(null), '-'],
  [display.displayDifferenceOrDash(4.6), '+5'],
  [display.displayDifferenceOrDash(0.3), '0'],
  [display.displayDifferenceOrDash(0), '0'],
  [display.displayDifferenceOrDash(-0.3), '0'],
  [display.displayPriceOrNoSale('noPrice'), 'no sale'],
  [display.displayPriceOrNone('€5'), '€5'],
  [display.displayPercentOrDashes('42'), '42%'],
  [display.displayPercentOrDashes('12,5'), '---'],
  [display.displayPercentOrDashes('-1'), '---'],
  [display.displayPercentOrDashes(''), '---'],
  [display.displayDefinedPercentOrDash('0%'), '-'],
  [display.displayPercentFromNumber(0.256), '26%'],
  [display.displayPercentFromNumber(23 / 40), '58%'],
  [display.displayNotNullPercentOrDash(33.4), '33%'],
  [display.displayNotNullPercentOrDash(0), '-'],
  [display.displayNotNullPercentOrDash(Infinity), '---'],
])('formats a value as "%s"', (formattedValue, expected) => {
  expect(formattedValue).toBe(expected);
});
