import { GamingUtilityListSortId } from '@/constants/sortOrders';
import type { GamingUtilityRecord } from '@/records/gallery';
import { getFilteredGamingUtilityCards } from './gamingUtility';

const createCard = (DisplayName: string, Position: string, Scarcity: string, ratio: number, won_cards: number) =>
  ({ card: { Position, Scarcity }, player: { DisplayName }, ratio, won_cards }) as GamingUtilityRecord;
const CARDS = [
  createCard('Émile Roche', 'Forward', 'RARE', 80, 1),
  createCard('Jean Emile', 'Forward', 'LIMITED', 20, 3),
  createCard('Ana Roca', 'Defender', 'UNIQUE', 100, 2),
];
const CARD_WITHOUT_WON_CARDS = { ...CARDS[0], won_cards: undefined } as unknown as GamingUtilityRecord;
const defaultFilters = { footballPositions: [], scarcities: [], sortId: GamingUtilityListSortId.CARDS_WON, search: '' };

test.each([
  ['cards won', {}, ['Jean Emile', 'Ana Roca', 'Émile Roche']],
  ['pick ratio', { sortId: GamingUtilityListSortId.PICK }, ['Ana Roca', 'Émile Roche', 'Jean Emile']],
  ['position and scarcity', { footballPositions: ['Forward'], scarcities: ['RARE', 'UNIQUE'] }, ['Émile Roche']],
  ['part of a name in capitals', { search: 'ROC' }, ['Ana Roca', 'Émile Roche']],
  ['a name, ignoring accents', { search: 'emile ' }, ['Jean Emile', 'Émile Roche']],
])('filters and sorts cards by %s', (_, selectedFilters, names) => {
  const filteredCards = getFilteredGamingUtilityCards(CARDS, { ...defaultFilters, ...selectedFilters });
  expect(filteredCards.map(({ player }) => player.DisplayName)).toEqual(names);
});

test('treats a missing value as 0 when sorting', () => {
  const filteredCards = getFilteredGamingUtilityCards([CARD_WITHOUT_WON_CARDS, ...CARDS], defaultFilters);
  expect(filteredCards.map(({ won_cards }) => won_cards)).toEqual([3, 2, 1, undefined]);
});
