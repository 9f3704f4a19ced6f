import { Locales } from '@/constants/locales';
import { getSelectedEligibleCompetitionsLabel } from './competitionOptions';
import { getDisplayablePlayingStatus } from './playingStatusOptions';
import { getAllPositionsSingularFilteredWithPlayerCard, getAllSportsPositionsShort } from './positionOptions';
import { getScarcitiesOptions } from './scarcityOptions';
import { getFootballTeamsWithAll } from './teamOptions';
import { setI18nLanguage } from './translate';
import { getWatchlistsAsBottomSheetItems } from './watchlistOptions';

const getNames = (options: readonly { name: string }[]) => options.map(({ name }) => name);

test('offers only the positions that a player has cards for', () => {
  const cardCounts = { gk_cards: 0, def_cards: 0, mid_cards: 3, fw_cards: 0 };
  expect(getNames(getAllPositionsSingularFilteredWithPlayerCard({ position: cardCounts }))).toEqual([
    'All positions',
    'Midfielder',
  ]);
  expect(getNames(getAllPositionsSingularFilteredWithPlayerCard(undefined))).toEqual(['All positions']);
});

test('returns the short names of ranking positions in all sports', () => {
  const getName = (value: string) => getAllSportsPositionsShort().find((option) => option.value === value)?.name;
  expect(['Goalkeeper', 'C', 'Starting Pitcher'].map(getName)).toEqual(['Gk', 'Center', 'SP']);
});

test('returns scarcities in a fixed order, regardless of the order they are passed in', () => {
  expect(getNames(getScarcitiesOptions(['UNIQUE', 'LIMITED']))).toEqual(['Limited', 'Unique']);
  expect(getScarcitiesOptions([])).toEqual([]);
  expect(getScarcitiesOptions()).toHaveLength(4);
});

test.each([
  ['NOT_PLAYING', 'reserve'],
  ['Not Covered', 'not covered'],
  ['Key Player', 'key player'],
  ['Loaned Out', 'Loaned Out'],
  ['', ''],
])('displays the status "%s" as "%s"', (status, text) => {
  expect(getDisplayablePlayingStatus(status)).toBe(text);
});

test('lists "All clubs" first, in the current language', () => {
  expect(getFootballTeamsWithAll()[0]).toEqual({ name: 'All clubs', value: 'all' });
  setI18nLanguage(Locales.fr);
  expect(getFootballTeamsWithAll()[0]?.name).toBe('Tous les clubs');
  setI18nLanguage(Locales.enGb);
});

test('lists selected competitions in the order of the options', () => {
  const options = [
    { name: 'Cup', value: 'cup' },
    { name: 'League', value: 'league' },
    { name: 'Rest', value: 'rest' },
  ];
  const getLabel = (...selected: string[]) => getSelectedEligibleCompetitionsLabel(selected, options);
  expect([getLabel('league', 'cup'), getLabel('allStar', 'cup'), getLabel('gone')]).toEqual(['Cup, League', 'Cup', '']);
  expect([getLabel(), getLabel('allStar'), getLabel('cup', 'league', 'rest')]).toEqual([
    'All Star',
    'All Star',
    'All Star',
  ]);
});

test("shows a watchlist's owner and number of players", () => {
  const [option] = getWatchlistsAsBottomSheetItems([{ id: 'a', name: 'a', ownerDisplayName: 'Marie', nbItems: 1 }]);
  expect(option).toMatchObject({ value: 'a', secondaryLabel: 'Created by Marie', tagProps: { label: '1 player' } });
});
