import { getLineupSummaryLayout, type LineupLayoutOptions } from './lineupCardsLayout';

// Expected card width, card height, total height with spacing, and picture width, on a screen that is 390 points wide
// and has a notch.
test.each<[string, LineupLayoutOptions, number[]]>([
  ['a football summary', { containerHeight: 692 }, [119, 276, 592, 103]],
  ['a football summary in a carousel', { containerHeight: 692, withCarousel: true }, [119, 276, 592, 103]],
  ['a suggested lineup with little height', { containerHeight: 603, isSuggestions: true }, [106, 253, 570, 89]],
  ['a baseball summary', { containerHeight: 692, baseball: true }, [119, 188, 612, 88]],
])('sizes the cards of %s to fit the screen', (_, options, expectedSizes) => {
  expect(Object.values(getLineupSummaryLayout(options, { top: 47, bottom: 34 }))).toEqual(expectedSizes);
});
