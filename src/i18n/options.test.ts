import { Locales } from '@/constants/locales';
import { getSelectedEligibleCompetitionsLabel } from './competitionOptions';
import { getDisplayablePlayingStatus } from './playingStatusOptions';
import { getAllPositionsSingularFilteredWithPlayerCard, getAllSportsPositionsShort } from './positionOptions';
import { getScarcitiesOptions } from './scarcityOptions';
import { getFootballTeamsWithAll } from './teamOptions';
import { setI18nLanguage } from './translate';
import { getWatchlistsAsBottomSheetItems } from './watchlistOptions';

const names = (options: readonly { name: string }[]) => options.map(({ name }) => name);

test('a player is asked for only in the positions of his cards', () => {
  const position = { gk_cards: 0, def_cards: 0, mid_cards: 3, fw_cards: 0 };
  expect(names(getAllPositionsSingularFilteredWithPlayerCard({ position }))).toEqual(['All positions', 'Midfielder']);
  expect(names(getAllPositionsSingularFilteredWithPlayerCard(undefined))).toEqual(['All positions']);
});

test('a chosen ranking position is found by its value', () => {
  const nameOf = (value: string) => getAllSportsPositionsShort().find((option) => option.value === value)?.name;
  expect(['Goalkeeper', 'C', 'Starting Pitcher'].map(nameOf)).toEqual(['Gk', 'Center', 'SP']);
});

test('scarcities keep the order of the list, whatever is asked for', () => {
  expect(names(getScarcitiesOptions(['UNIQUE', 'LIMITED']))).toEqual(['Limited', 'Unique']);
  expect(getScarcitiesOptions([])).toEqual([]);
  expect(getScarcitiesOptions()).toHaveLength(4);
});

test.each([
  ['NOT_PLAYING', 'reserve'],
  ['Not Covered', 'not covered'],
  ['Key Player', 'Key Player'],
  ['', ''],
])('the status "%s" reads "%s"', (status, text) => {
  expect(getDisplayablePlayingStatus(status)).toBe(text);
});

test('an entry for all clubs stands before them, in the language of the moment', () => {
  expect(getFootballTeamsWithAll()[0]).toEqual({ name: 'All clubs', value: 'all' });
  setI18nLanguage(Locales.fr);
  expect(getFootballTeamsWithAll()[0]?.name).toBe('Tous les clubs');
  setI18nLanguage(Locales.enGb);
});

test('chosen competitions are named in the order of the list', () => {
  const options = [
    { name: 'Cup', value: 'cup' },
    { name: 'League', value: 'league' },
    { name: 'Rest', value: 'rest' },
  ];
  const label = (...selected: string[]) => getSelectedEligibleCompetitionsLabel(selected, options);
  expect([label('league', 'cup'), label('allStar', 'cup'), label('gone')]).toEqual(['Cup, League', 'Cup', '']);
  expect([label(), label('allStar'), label('cup', 'league', 'rest')]).toEqual(['All Star', 'All Star', 'All Star']);
});

test('a watchlist is offered with its owner and the number of its players', () => {
  const [option] = getWatchlistsAsBottomSheetItems([{ id: 'a', name: 'a', ownerDisplayName: 'Marie', nbItems: 1 }]);
  expect(option).toMatchObject({ value: 'a', secondaryLabel: 'Created by Marie', tagProps: { label: '1 player' } });
});
