import { LineupBaseballPositions as Baseball, LineupBuilderPlayerPositions as Football } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { getDivisionShortName } from './lineupBuilderIds';
import {
  getNewBasketballCards,
  getNewFootballCards,
  getNextBaseballPosition,
  getNextBasketballPosition,
  getNextFootballPosition,
} from './lineupCards';
import { calculateLineupCost, getMvpIndex } from './lineupCosts';
import { calculateLineupStrength } from './lineupStrength';

const createCard = (
  id: string,
  position = '',
  fields: Partial<LineupBuilderCardRecord> = {},
): LineupBuilderCardRecord => ({
  card: { TokenId: id, Scarcity: UppercaseScarcities.Limited },
  player: { PlayerId: `player ${id}` },
  lineup_position: position,
  ...fields,
});
const createCardsAt = (...positions: string[]) => positions.map((position) => createCard(position, position));

test('moves a card to its new position and removes the card that was there', () => {
  const cards = [createCard('1', Football.Defender, { captain: true }), null, createCard('2', Football.Forward)];
  const newCards = getNewFootballCards(createCard('2'), { cards }, Football.Defender);
  expect(newCards).toEqual([null, { ...createCard('2', Football.Defender), captain: false }]);
  expect(getNewBasketballCards([], createCard('1'), 3)).toEqual([null, null, null, createCard('1'), null]);
});

test.each([
  [getNextFootballPosition(Football.Extra, createCardsAt(Football.Goalkeeper)), Football.Defender],
  [getNextFootballPosition(Football.Midfielder, []), Football.Goalkeeper],
  [getNextFootballPosition(Football.Goalkeeper, [null, null]), Football.Goalkeeper],
  [getNextFootballPosition(Football.Forward, createCardsAt(...Object.values(Football))), Football.Forward],
  [getNextFootballPosition(Football.Defender, [null, ...createCardsAt(Football.Defender)]), Football.Midfielder],
  [
    getNextBaseballPosition(Baseball.Flex, createCardsAt(Baseball.StartingPitcher, Baseball.ReliefPitcher)),
    Baseball.CornerInfielder,
  ],
  [getNextBasketballPosition([createCard('1'), null, createCard('3')], 2), 1],
  [
    getNextBasketballPosition(
      ['1', '2', '3', '4', '5'].map((id) => createCard(id)),
      2,
    ),
    2,
  ],
])('selects the next position: %s', (nextPosition, expected) => {
  expect(nextPosition).toBe(expected);
});

test("doesn't count the most expensive card if there is an MVP", () => {
  const cardsWithCosts = [null, 30, 25, 30, 10, -1].map((cost) =>
    cost === null ? null : createCard(String(cost), '', { cost }),
  );
  expect([calculateLineupCost(cardsWithCosts), calculateLineupCost(cardsWithCosts, true)]).toEqual([95, 65]);
  expect([getMvpIndex({ hasMvp: true }, cardsWithCosts), getMvpIndex({}, cardsWithCosts)]).toEqual([1, -1]);
});

test('adds decimal costs without a rounding error', () => {
  const cardsWithCosts = [31, 33.4, 35.3, 21.8, 23.8].map((cost) => createCard(String(cost), '', { cost }));
  expect(calculateLineupCost(cardsWithCosts, true)).toBe(110);
});

test("adds the captain's bonus to the power of their card", () => {
  const captain = createCard('1', '', { captain: true, mnp: 50 });
  captain.card.Power = '1.1';
  const getStrength = (maxScore: number) => calculateLineupStrength(50, { cards: [null, captain] }, maxScore, true);
  expect([getStrength(160), getStrength(10)]).toEqual([50, 100]);
});

test.each([
  ['basketball-week0120-champion_limited', 'champion_limited'],
  ['a-1-b-22-c', 'c'],
  ['champion', 'champion'],
])('returns the short name of %s', (id, name) => {
  expect(getDivisionShortName(id)).toBe(name);
});
