import { FootballSuggestionTypes } from '@/constants/lineupBuilder';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  SlotCards,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
} from '@/records/lineupSuggestion';
import { continueHistories, restartHistories } from './slotHistories';
import {
  getBestCaptainCardId,
  getFootballLineup,
  getFootballLineupToBrowse,
  getNeighbour,
  getNextCombination,
  getOrderedBasketballLineup,
} from './suggestedLineups';

const inSlots = (cards: string): SlotCards =>
  Object.fromEntries(Array.from(cards).map((card, slot) => [slot, card === '-' ? null : card]));

test.each([
  ['the first card', continueHistories, [], 'A', ['A']],
  ['a newer card', continueHistories, ['A'], 'B', ['A', 'B']],
  ['a third one', continueHistories, ['A', 'B'], 'C', ['B', 'C']],
  ['the same card', continueHistories, ['A', 'B'], 'B', ['A', 'B']],
  ['no card any more', continueHistories, ['A', 'B'], '-', []],
  ['the card before', restartHistories, ['A', 'B'], 'A', ['A']],
  ['the same card, though others go back', restartHistories, ['A', 'B'], 'B', ['A', 'B']],
  ['a card after none', restartHistories, [], 'A', ['A']],
])('a slot remembers %s', (_, follow, history, card, expected) => {
  expect(follow({ 0: history }, inSlots(card))).toEqual({ 0: expected });
});

const priced = (cards: string, tie = false) =>
  Array.from(cards).map((id, place) => ({
    card: { TokenId: id },
    average: { AverageNoDnp: tie ? 30 - Math.max(1, place) : 30 - place },
  })) as SuggestedBasketballPlayerRecord[];

test.each([
  ['the first answer in its own order', '', 'DABCE', false, 'DABCE'],
  ['an answer with too few cards', '', 'DA', false, 'DA---'],
  ['new cards in the gaps', 'AXCYE', 'DABCE', false, 'ADCBE'],
  ['the same cards in the order of the answer', 'ABCDE', 'EDCBA', false, 'EDCBA'],
  ['gaps that nobody fills', 'ABCDE', 'XA', false, 'AX---'],
  ['more cards than before', 'AB---', 'CAB', false, 'ABC--'],
  ['of two equal cards the first as MVP', 'ABCDE', 'CAXDE', true, 'CXADE'],
  ['a new MVP in the first gap', 'ABCDE', 'XABCD', true, 'ABCDX'],
])('basketball shows %s', (_, latest, answer, tie, expected) => {
  const before = latest ? inSlots(latest) : undefined;
  expect(getOrderedBasketballLineup(priced(answer, tie), before)).toEqual(inSlots(expected));
});

const footballer = (id: string, Position: string, score = 0, PlayerId = id) =>
  ({
    card: { TokenId: id, Scarcity: 'LIMITED', Position },
    player: { PlayerId },
    score_for_captain: score,
  }) as SuggestedFootballPlayerRecord;
const SQUAD = Object.fromEntries(
  [
    footballer('keeper', 'Goalkeeper'),
    footballer('back', 'Defender', 60),
    footballer('twin', 'Defender', 60, 'back'),
    footballer('wing', 'Midfielder', 70),
    footballer('nine', 'Forward', 70),
    footballer('ten', 'Forward', 50),
  ].map((one) => [one.card.TokenId, one]),
);

test('the next combination keeps locked cards in their positions and has no discarded player', () => {
  const combinations = [
    { TokenIds: { Forward: 'nine', Extra: 'wing' } },
    { TokenIds: { Forward: 'ten', Extra: 'nine' } },
    { TokenIds: { Forward: 'ten', Extra: 'back' } },
    { TokenIds: { Forward: 'nine', Extra: null } },
  ];
  const next = (discardedIds: string[], locked = {}) =>
    getNextCombination(combinations, SQUAD, { discardedIds, locked });
  expect(next([])).toBe(combinations[0]);
  expect(next(['wing_LIMITED_Midfielder'])).toBe(combinations[1]);
  expect(next(['wing_LIMITED_Midfielder'], { Forward: 'nine' })).toBe(combinations[3]);
  expect(next(['nine_LIMITED_Forward'], { Forward: 'nine' })).toBeUndefined();
});

test('to browse, own cards stay and nobody plays twice', () => {
  const own = [{ ...footballer('back', 'Defender'), lineup_position: 'Defender' }] as LineupBuilderCardRecord[];
  const lineup = getFootballLineupToBrowse(
    {
      type: FootballSuggestionTypes.Browse,
      cards: SQUAD,
      cards_by_position: { Goalkeeper: ['keeper'], Extra: ['twin', 'nine', 'ten'], Midfielder: ['wing'] },
    },
    own,
  );
  expect(lineup).toEqual({
    Goalkeeper: 'keeper',
    Defender: 'back',
    Midfielder: 'wing',
    Forward: 'nine',
    Extra: 'ten',
  });
  const shown = getFootballLineup(lineup, SQUAD);
  const candidates = ['ten', 'twin', 'nine', 'back', 'wing'].map((id) => SQUAD[id]!);
  expect(getNeighbour(candidates, shown, 'Forward', 'previous')).toBeUndefined();
  expect(getNeighbour(candidates, getFootballLineup({ Forward: 'nine' }, SQUAD), 'Forward', 'previous')).toBe(
    SQUAD.twin,
  );
  // Of two equal ones the forward comes first.
  expect(getBestCaptainCardId(shown, ['LIMITED'])).toBe('nine');
  expect(getBestCaptainCardId(shown, [])).toBeUndefined();
});
