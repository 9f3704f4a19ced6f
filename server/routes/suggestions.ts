import { FootballSuggestionTypes, PreferredProjection } from '@/constants/lineupBuilder';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type {
  SuggestionAnswerRecord,
  SuggestedBaseballPlayerRecord,
  SuggestedBasketballPlayerRecord,
} from '@/records/lineupSuggestion';
import { getDiscardedFootballPlayerId } from '@/utils/suggestedLineups';
import { remembered } from '../core/memory';
import { sumOf } from '../core/numbers';
import { serveSuggestion, type Call } from '../core/route';
import { draftsOf, pickedIn } from '../saved/drafts';
import { baseballCandidate, basketballCandidate, suggestedFootballPlayer } from '../views/candidate';
import { availabilityOf } from '../world/availability';
import { averagesIn, averagesOf } from '../world/averages';
import { powerOf, type Card } from '../world/cards';
import { findDivision } from '../world/divisions';
import { cardsOf, findCard } from '../world/galleries';
import { gamesOfPlayer } from '../world/games';
import { findGameweek, gameweekIn, type Gameweek, type Sport } from '../world/gameweeks';
import { mayEnter } from '../world/lineups';
import { findManager } from '../world/managers';
import { costOf, pickScoreOf, projectionOf } from '../world/prospects';
import { worldOf } from '../world/sports';
import { bestCombinations, candidatesFor } from '../world/suggestions';

const MOST = 10;

const expectedOf = ({ player }: Card, { number }: Gameweek, now: number) =>
  gamesOfPlayer(player, number, now).map((game) => projectionOf(player, game, now).score);

// Football

/** Where a cap binds, whole lineups are weighed; otherwise the manager may choose position by position. */
const suggestFootball = (call: Call): SuggestionAnswerRecord => {
  const { body, now } = call;
  const divisionId = body.text('division');
  const division = findDivision(divisionId);
  const gameweek = gameweekIn(divisionId);
  const discarded = body.list('discarded_cards');
  const locks = body.record('locked_cards');
  const draft = draftsOf(call, gameweek).find(({ id }) => id === body.text('draft_id'));
  const elsewhere = pickedIn(draft, body.text('lineup_id'));
  const [count, perPosition] = [body.number('len_result') ?? MOST, body.number('len_subset') ?? MOST];

  const { slots } = worldOf(gameweek.sport);
  const scoreOf = remembered(Infinity, (card: Card) => (expectedOf(card, gameweek, now)[0] ?? 0) * powerOf(card, now));
  const priceOf = remembered(Infinity, ({ player }: Card) => costOf(player, now));
  const record = (card: Card) => suggestedFootballPlayer(card, gameweek, now);
  const locked = slots.map(({ name }) => (locks.text(name) ? findCard(locks.text(name)) : undefined));
  const cards = cardsOf(findManager(body.text('user_vexalo_id')), gameweek.sport).filter(
    (card) =>
      mayEnter(card, division, gameweek) &&
      !elsewhere.has(card) &&
      !discarded.includes(getDiscardedFootballPlayerId(record(card))),
  );
  const isCapped = !!division.cap;
  const combinations = isCapped
    ? bestCombinations({
        slots,
        cards,
        locked,
        scoreOf,
        count,
        isAffordable: (chosen) => sumOf(chosen, priceOf) <= (division.cap ?? 0),
      })
    : [];
  const offered = slots.map((slot) => ({ slot, cards: candidatesFor(slot, { cards, scoreOf }) }));
  const used = new Set(combinations.flat());
  const byPosition = <Value>(valueOf: (one: (typeof offered)[number]) => Value) =>
    Object.fromEntries(offered.map((one) => [one.slot.name, valueOf(one)]));
  const named = new Set([
    ...locked,
    ...used,
    ...(isCapped ? [] : offered.flatMap((one) => one.cards.slice(0, perPosition))),
  ]);
  const records = [...named].flatMap((card) => (card ? { card, record: record(card) } : []));
  return {
    type: isCapped ? FootballSuggestionTypes.Discard : FootballSuggestionTypes.Browse,
    combinations: combinations.map((chosen) => ({
      TokenIds: Object.fromEntries(slots.map(({ name }, i) => [name, chosen[i]?.id ?? null])),
    })),
    cards: Object.fromEntries(records.map((one) => [one.card.id, one.record])),
    cards_by_position: byPosition((one) => one.cards.slice(0, perPosition).map(({ id }) => id)),
    has_more_players_combinations: byPosition((one) => isCapped && one.cards.some((card) => !used.has(card))),
    pick_score_map: Object.fromEntries(
      records.map(({ card: { player } }) => {
        const [game] = gamesOfPlayer(player, gameweek.number, now);
        const grade = game && pickScoreOf(player, game, now);
        return [player.id, { [player.position]: grade, [LineupBuilderPlayerPositions.Extra]: grade }];
      }),
    ),
  };
};

// Basketball and baseball

/** How much what is expected of the next games counts beside a player's average. */
const BOLDNESS: Record<PreferredProjection, number> = {
  [PreferredProjection.Floor]: 0,
  [PreferredProjection.Downside]: 0.5,
  [PreferredProjection.Regular]: 1,
  [PreferredProjection.Upside]: 2,
  [PreferredProjection.Ceiling]: 3,
};

const americanQuestion = ({ query, now }: Call, sport: Sport) => {
  const gameweek = findGameweek(query.text('gw'), sport);
  const division = findDivision(query.text('division'));
  const importance = query.number('gamesImportance') ?? 2;
  const boldness = BOLDNESS[query.choice('preferredProj', PreferredProjection) ?? PreferredProjection.Regular];
  const [withQuestionable, withInjured, withPicked] = [
    query.flag('questionablePlayers'),
    query.flag('injuredPlayers'),
    query.flag('includePickedPlayers'),
  ];
  const [excluded, picked] = [query.list('excludedPlayers'), query.list('pickedCards')];
  query.ignore('concept');

  const mayPlay = ({ player }: Card) => {
    const { status, reliability } = availabilityOf(player, gameweek.number);
    const isDoubtful = status === AvailabilityStatuses.GameTimeDecision;
    if (status !== AvailabilityStatuses.Available && !isDoubtful) return withInjured;
    return (!isDoubtful && reliability >= 100) || withQuestionable;
  };
  const scoreOf = remembered(Infinity, (card: Card) => {
    const games = expectedOf(card, gameweek, now);
    const usual = Math.max(0, averagesOf(card.player, 15, now).total);
    const best = Math.max(0, ...games);
    const forGames = 1 + (importance - 1) * 0.1 * games.length;
    return Math.max(0, usual + (best - usual) * boldness) * forGames * powerOf(card, now);
  });
  const cards = cardsOf(findManager(query.text('manager')), sport).filter(
    (card) =>
      mayEnter(card, division, gameweek) &&
      mayPlay(card) &&
      !excluded.includes(card.player.id) &&
      (withPicked || !picked.includes(card.id)),
  );
  return { gameweek, division, cards, scoreOf, slots: worldOf(sport).slots, count: 1 };
};

export default [
  serveSuggestion('POST', 'POST_SUGGEST_FOOTBALL_LINEUP', '', suggestFootball),
  serveSuggestion('GET', 'GET_OPTIMAL_LINEUP_ENDPOINT', '', (call): SuggestedBasketballPlayerRecord[] => {
    const { gameweek, division, ...question } = americanQuestion(call, Sports.VexaloBasketball);
    const { now } = call;
    const { cap = Infinity } = division;
    const priceOf = remembered(Infinity, ({ player }: Card) => Math.max(0, averagesIn(player, 5, now).total));
    const [best = []] = bestCombinations({
      ...question,
      locked: call.query.list('baseCards').map(findCard),
      // The card that costs most is free.
      isAffordable: (cards) => sumOf(cards, priceOf) - Math.max(0, ...cards.map(priceOf)) <= cap,
    });
    return best
      .flatMap((card) => card ?? [])
      .sort((a, b) => priceOf(b) - priceOf(a))
      .map((card) => basketballCandidate(card, gameweek, now));
  }),
  serveSuggestion('GET', 'GET_OPTIMAL_BASEBALL_LINEUP_ENDPOINT', '', (call): SuggestedBaseballPlayerRecord[] => {
    const { gameweek, division: _, ...question } = americanQuestion(call, Sports.VexaloBaseball);
    const base = new Map(call.query.list('baseCards').map((text) => text.split(',').reverse() as [string, string]));
    const [best = []] = bestCombinations({
      ...question,
      locked: question.slots.map(({ name }) => (base.has(name) ? findCard(base.get(name) ?? '') : undefined)),
      isAffordable: () => true,
    });
    return best.flatMap((card, i) => {
      const position = question.slots[i]?.name as SuggestedBaseballPlayerRecord['position'];
      return card ? { ...baseballCandidate(card, gameweek, call.now), position } : [];
    });
  }),
];
