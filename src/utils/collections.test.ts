import type { CollectionRecord } from '@/records/gallery';
import { getCardPoints, getCollectionCards, getDaysBeforeBonus, getShownCollections } from './collections';

const collection = (
  name: string,
  scarcity: 'COMMON' | 'RARE',
  season: number,
  bonus: number,
  totalScore = 0,
): CollectionRecord => ({
  teamId: name,
  team: { TeamId: name, DisplayName: name, League: name === 'Ajax' ? 'Eredivisie' : 'Serie A' },
  scarcity,
  season,
  bonus,
  totalScore,
  cardsNb: 1,
  totalCards: 20,
  progress: 0,
});
const collections = [
  collection('Ajax', 'RARE', 2024, 1, 60),
  collection('Roma', 'COMMON', 2026, 1, 90),
  collection('Lazio', 'RARE', 2025, 3),
];
const usual = {
  sortKey: 'bonusDesc',
  searchByNameEnabled: false,
  searchInput: 'ROM',
  leagues: [],
  scarcities: [],
  seasons: [],
} as const;

test.each([
  ['the best first; a closed search filters nothing', {}, ['Lazio', 'Roma', 'Ajax']],
  ['the least first', { sortKey: 'bonusAsc' }, ['Ajax', 'Roma', 'Lazio']],
  ['by scarcity', { sortKey: 'scarcity' }, ['Roma', 'Lazio', 'Ajax']],
  ['the latest season first', { sortKey: 'season' }, ['Roma', 'Lazio', 'Ajax']],
  ['what is searched', { searchByNameEnabled: true }, ['Roma']],
  ['those of a league and a season', { leagues: ['Serie A'], seasons: ['2025'] }, ['Lazio']],
  ['every league, by the word for it', { leagues: ['all'], scarcities: ['RARE'] }, ['Lazio', 'Ajax']],
] as const)('collections: %s', (_, changes, names) => {
  expect(getShownCollections(collections, { ...usual, ...changes }).map(({ teamId }) => teamId)).toEqual(names);
});

test('a player of whom no card is told is left out, and points that are not told are none', () => {
  const players = [{ placeholderCard: { PlayerId: 'a' } }, { position: 'Defender' }];
  const shown = getCollectionCards({ allCards: players } as never, 'all', 'power');
  expect(shown).toEqual(players.slice(0, 1));
  expect(getCardPoints()).toMatchObject({ total: 0, holding: 0 });
});

test.each([
  ['2026-01-01T12:00:00Z', 1],
  ['2026-01-01T00:00:00Z', 0],
  ['2026-04-01T00:00:00Z', 90],
  ['', 0],
  [null, 0],
])('a card that is held since %s waits for %i days', (since, days) => {
  expect(getDaysBeforeBonus(since, Date.parse('2026-04-01T00:00:00Z'))).toBe(days);
});
