import type { CollectionRecord } from '@/records/gallery';
import { getCardCollectionPoints, getCollectionPlayers, getDaysUntilBonus, getShownCollections } from './collections';

const createCollection = (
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
  createCollection('Ajax', 'RARE', 2024, 1, 60),
  createCollection('Roma', 'COMMON', 2026, 1, 90),
  createCollection('Lazio', 'RARE', 2025, 3),
];
const defaultOptions = {
  sortKey: 'bonusDesc',
  searchByNameEnabled: false,
  searchInput: 'ROM',
  leagues: [],
  scarcities: [],
  seasons: [],
} as const;

test.each([
  ['highest bonus first, ignoring the text of a closed search', {}, ['Lazio', 'Roma', 'Ajax']],
  ['lowest bonus first', { sortKey: 'bonusAsc' }, ['Ajax', 'Roma', 'Lazio']],
  ['by scarcity', { sortKey: 'scarcity' }, ['Roma', 'Lazio', 'Ajax']],
  ['latest season first', { sortKey: 'season' }, ['Roma', 'Lazio', 'Ajax']],
  ['by team name', { searchByNameEnabled: true }, ['Roma']],
  ['by league and season', { leagues: ['Serie A'], seasons: ['2025'] }, ['Lazio']],
  ['all leagues if "all" is selected', { leagues: ['all'], scarcities: ['RARE'] }, ['Lazio', 'Ajax']],
] as const)('sorts and filters collections: %s', (_, options, names) => {
  expect(getShownCollections(collections, { ...defaultOptions, ...options }).map(({ teamId }) => teamId)).toEqual(
    names,
  );
});

test('omits players without a placeholder card and counts missing points as 0', () => {
  const players = [{ placeholderCard: { PlayerId: 'a' } }, { position: 'Defender' }];
  const shownPlayers = getCollectionPlayers({ allCards: players } as never, 'all', 'power');
  expect(shownPlayers).toEqual(players.slice(0, 1));
  expect(getCardCollectionPoints()).toMatchObject({ total: 0, holding: 0 });
});

test.each([
  ['2026-01-01T12:00:00Z', 1],
  ['2026-01-01T00:00:00Z', 0],
  ['2026-04-01T00:00:00Z', 90],
  ['', 0],
  [null, 0],
])('a card held since %s gets its bonus in %i days', (heldSince, days) => {
  expect(getDaysUntilBonus(heldSince, Date.parse('2026-04-01T00:00:00Z'))).toBe(days);
});
