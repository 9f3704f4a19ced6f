import { getLineupSummaryLayout, type LineupLayoutOptions } from './lineupCardsLayout';

// On a phone 390 wide, with a notch
test.each<[string, LineupLayoutOptions, number[]]>([
  ['a football summary', { containerHeight: 692 }, [119, 276, 592, 103]],
  ['one with pages', { containerHeight: 692, withCarousel: true }, [119, 276, 592, 103]],
  ['a suggestion, too low for wide cards', { containerHeight: 603, isSuggestions: true }, [106, 253, 570, 89]],
  ['a baseball summary', { containerHeight: 692, baseball: true }, [119, 188, 612, 88]],
])('the cards of %s', (_, options, sizes) => {
  expect(Object.values(getLineupSummaryLayout(options, { top: 47, bottom: 34 }))).toEqual(sizes);
});
