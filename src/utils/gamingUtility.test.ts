import { GamingUtilityListSortId } from '@/constants/sortOrders';
import type { GamingUtilityRecord } from '@/records/gallery';
import { getFilteredGamingUtilityCards } from './gamingUtility';

const cardOf = (DisplayName: string, Position: string, Scarcity: string, ratio: number, won_cards: number) =>
  ({ card: { Position, Scarcity }, player: { DisplayName }, ratio, won_cards }) as GamingUtilityRecord;
const CARDS = [
  cardOf('Émile Roche', 'Forward', 'RARE', 80, 1),
  cardOf('Jean Emile', 'Forward', 'LIMITED', 20, 3),
  cardOf('Ana Roca', 'Defender', 'UNIQUE', 100, 2),
];
const WITHOUT_ANY = { ...CARDS[0], won_cards: undefined } as unknown as GamingUtilityRecord;
const filters = { footballPositions: [], scarcities: [], sortId: GamingUtilityListSortId.CARDS_WON, search: '' };

test.each([
  ['nothing', {}, ['Jean Emile', 'Ana Roca', 'Émile Roche']],
  ['another order', { sortId: GamingUtilityListSortId.PICK }, ['Ana Roca', 'Émile Roche', 'Jean Emile']],
  ['position and scarcity', { footballPositions: ['Forward'], scarcities: ['RARE', 'UNIQUE'] }, ['Émile Roche']],
  ['a part of the name in capitals', { search: 'ROC' }, ['Ana Roca', 'Émile Roche']],
  ['a name, accents or not', { search: 'emile ' }, ['Jean Emile', 'Émile Roche']],
])('cards are shown by %s', (_, changes, names) => {
  const shown = getFilteredGamingUtilityCards(CARDS, { ...filters, ...changes });
  expect(shown.map(({ player }) => player.DisplayName)).toEqual(names);
});

test('a card that comes without a figure stands with those that have 0', () => {
  const shown = getFilteredGamingUtilityCards([WITHOUT_ANY, ...CARDS], filters);
  expect(shown.map(({ won_cards }) => won_cards)).toEqual([3, 2, 1, undefined]);
});
