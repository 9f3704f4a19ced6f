import { FootballSuggestionTypes } from '@/constants/lineupBuilder';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  CardIdsBySlot,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
} from '@/records/lineupSuggestion';
import { addLineupToHistories, resetHistoriesToLineup } from './slotHistories';
import {
  getBestCaptainCardId,
  getFootballLineup,
  getFootballLineupToBrowse,
  getAdjacentCandidate,
  getNextCombination,
  getOrderedBasketballLineup,
} from './suggestedLineups';

const toCardIdsBySlot = (cardIds: string): CardIdsBySlot =>
  Object.fromEntries(Array.from(cardIds).map((card, slot) => [slot, card === '-' ? null : card]));

test.each([
  ['the first card', addLineupToHistories, [], 'A', ['A']],
  ['a newer card', addLineupToHistories, ['A'], 'B', ['A', 'B']],
  ['a third card', addLineupToHistories, ['A', 'B'], 'C', ['B', 'C']],
  ['the same card', addLineupToHistories, ['A', 'B'], 'B', ['A', 'B']],
  ['no card', addLineupToHistories, ['A', 'B'], '-', []],
  ['the previous card', resetHistoriesToLineup, ['A', 'B'], 'A', ['A']],
  ['the same card when returning to an older lineup', resetHistoriesToLineup, ['A', 'B'], 'B', ['A', 'B']],
  ['a card in an empty slot', resetHistoriesToLineup, [], 'A', ['A']],
])('updates the history of a slot with %s', (_, update, history, card, expected) => {
  expect(update({ 0: history }, toCardIdsBySlot(card))).toEqual({ 0: expected });
});

const createBasketballPlayers = (cardIds: string, hasTie = false) =>
  Array.from(cardIds).map((id, index) => ({
    card: { TokenId: id },
    average: { AverageNoDnp: hasTie ? 30 - Math.max(1, index) : 30 - index },
  })) as SuggestedBasketballPlayerRecord[];

test.each([
  ['keeps the order of the first response', '', 'DABCE', false, 'DABCE'],
  ['leaves slots empty if the response has too few cards', '', 'DA', false, 'DA---'],
  ['puts new cards into the gaps', 'AXCYE', 'DABCE', false, 'ADCBE'],
  ['uses the order of the response if it has the same cards', 'ABCDE', 'EDCBA', false, 'EDCBA'],
  ['leaves gaps empty if there are too few new cards', 'ABCDE', 'XA', false, 'AX---'],
  ['adds cards to an incomplete lineup', 'AB---', 'CAB', false, 'ABC--'],
  ['puts the MVP of two equally expensive cards first', 'ABCDE', 'CAXDE', true, 'CXADE'],
  ['puts a new MVP into the first gap', 'ABCDE', 'XABCD', true, 'ABCDX'],
])('orders a basketball lineup: %s', (_, currentLineup, response, hasTie, expected) => {
  const currentCardIds = currentLineup ? toCardIdsBySlot(currentLineup) : undefined;
  expect(getOrderedBasketballLineup(createBasketballPlayers(response, hasTie), currentCardIds)).toEqual(
    toCardIdsBySlot(expected),
  );
});

const createFootballer = (id: string, Position: string, score = 0, PlayerId = id) =>
  ({
    card: { TokenId: id, Scarcity: 'LIMITED', Position },
    player: { PlayerId },
    score_for_captain: score,
  }) as SuggestedFootballPlayerRecord;
const PLAYERS_BY_CARD_ID = Object.fromEntries(
  [
    createFootballer('keeper', 'Goalkeeper'),
    createFootballer('back', 'Defender', 60),
    createFootballer('twin', 'Defender', 60, 'back'),
    createFootballer('wing', 'Midfielder', 70),
    createFootballer('nine', 'Forward', 70),
    createFootballer('ten', 'Forward', 50),
  ].map((player) => [player.card.TokenId, player]),
);

test('returns the next combination that keeps locked cards in their positions and has no discarded player', () => {
  const combinations = [
    { TokenIds: { Forward: 'nine', Extra: 'wing' } },
    { TokenIds: { Forward: 'ten', Extra: 'nine' } },
    { TokenIds: { Forward: 'ten', Extra: 'back' } },
    { TokenIds: { Forward: 'nine', Extra: null } },
  ];
  const getNext = (discardedIds: string[], locked = {}) =>
    getNextCombination(combinations, PLAYERS_BY_CARD_ID, { discardedIds, locked });
  expect(getNext([])).toBe(combinations[0]);
  expect(getNext(['wing_LIMITED_Midfielder'])).toBe(combinations[1]);
  expect(getNext(['wing_LIMITED_Midfielder'], { Forward: 'nine' })).toBe(combinations[3]);
  expect(getNext(['nine_LIMITED_Forward'], { Forward: 'nine' })).toBeUndefined();
});

test("keeps the user's cards and uses no player twice when browsing, and selects the best captain", () => {
  const ownCards = [
    { ...createFootballer('back', 'Defender'), lineup_position: 'Defender' },
  ] as LineupBuilderCardRecord[];
  const lineup = getFootballLineupToBrowse(
    {
      type: FootballSuggestionTypes.Browse,
      cards: PLAYERS_BY_CARD_ID,
      cards_by_position: { Goalkeeper: ['keeper'], Extra: ['twin', 'nine', 'ten'], Midfielder: ['wing'] },
    },
    ownCards,
  );
  expect(lineup).toEqual({
    Goalkeeper: 'keeper',
    Defender: 'back',
    Midfielder: 'wing',
    Forward: 'nine',
    Extra: 'ten',
  });
  const shownLineup = getFootballLineup(lineup, PLAYERS_BY_CARD_ID);
  const candidates = ['ten', 'twin', 'nine', 'back', 'wing'].map((id) => PLAYERS_BY_CARD_ID[id]!);
  expect(getAdjacentCandidate(candidates, shownLineup, 'Forward', 'previous')).toBeUndefined();
  expect(
    getAdjacentCandidate(candidates, getFootballLineup({ Forward: 'nine' }, PLAYERS_BY_CARD_ID), 'Forward', 'previous'),
  ).toBe(PLAYERS_BY_CARD_ID.twin);
  // A forward and a midfielder have the same score. The app checks forwards first.
  expect(getBestCaptainCardId(shownLineup, ['LIMITED'])).toBe('nine');
  expect(getBestCaptainCardId(shownLineup, [])).toBeUndefined();
});
