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
import { calculateLineupCost, getMvpPlace } from './lineupCosts';
import { calculateLineupStrength } from './lineupStrength';

const entry = (id: string, position = '', more: Partial<LineupBuilderCardRecord> = {}): LineupBuilderCardRecord => ({
  card: { TokenId: id, Scarcity: UppercaseScarcities.Limited },
  player: { PlayerId: `player ${id}` },
  lineup_position: position,
  ...more,
});
const at = (...positions: string[]) => positions.map((position) => entry(position, position));

test('a card that comes to a position leaves the one it had, and whatever stood there goes', () => {
  const cards = [entry('1', Football.Defender, { captain: true }), null, entry('2', Football.Forward)];
  const placed = getNewFootballCards(entry('2'), { cards }, Football.Defender);
  expect(placed).toEqual([null, { ...entry('2', Football.Defender), captain: false }]);
  expect(getNewBasketballCards([], entry('1'), 3)).toEqual([null, null, null, entry('1'), null]);
});

test.each([
  [getNextFootballPosition(Football.Extra, at(Football.Goalkeeper)), Football.Defender],
  [getNextFootballPosition(Football.Midfielder, []), Football.Goalkeeper],
  [getNextFootballPosition(Football.Goalkeeper, [null, null]), Football.Goalkeeper],
  [getNextFootballPosition(Football.Forward, at(...Object.values(Football))), Football.Forward],
  [getNextFootballPosition(Football.Defender, [null, ...at(Football.Defender)]), Football.Midfielder],
  [
    getNextBaseballPosition(Baseball.Flex, at(Baseball.StartingPitcher, Baseball.ReliefPitcher)),
    Baseball.CornerInfielder,
  ],
  [getNextBasketballPosition([entry('1'), null, entry('3')], 2), 1],
  [
    getNextBasketballPosition(
      ['1', '2', '3', '4', '5'].map((id) => entry(id)),
      2,
    ),
    2,
  ],
])('the next position is the first free one after it: %s', (next, expected) => {
  expect(next).toBe(expected);
});

test('the card that costs most is free where there is an MVP', () => {
  const costs = [null, 30, 25, 30, 10, -1].map((cost) => (cost === null ? null : entry(String(cost), '', { cost })));
  expect([calculateLineupCost(costs), calculateLineupCost(costs, true)]).toEqual([95, 65]);
  expect([getMvpPlace({ hasMvp: true }, costs), getMvpPlace({}, costs)]).toEqual([1, -1]);
});

test('costs with decimals add up to the cap, not to a little more', () => {
  const costs = [31, 33.4, 35.3, 21.8, 23.8].map((cost) => entry(String(cost), '', { cost }));
  expect(calculateLineupCost(costs, true)).toBe(110);
});

test('the strength of a captain is added to the power of his card', () => {
  const captain = entry('1', '', { captain: true, mnp: 50 });
  captain.card.Power = '1.1';
  const strength = (maxScore: number) => calculateLineupStrength(50, { cards: [null, captain] }, maxScore, true);
  expect([strength(160), strength(10)]).toEqual([50, 100]);
});

test.each([
  ['basketball-week0120-champion_limited', 'champion_limited'],
  ['a-1-b-22-c', 'c'],
  ['champion', 'champion'],
])('the short name of %s', (id, name) => {
  expect(getDivisionShortName(id)).toBe(name);
});
