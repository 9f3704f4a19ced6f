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
import { memoize } from '../core/memory';
import { sumBy } from '../core/numbers';
import { serveSuggestionsApi, type HandlerContext } from '../core/route';
import { getDrafts, pickedIn } from '../saved/drafts';
import { toBaseballCandidate, toBasketballCandidate, toSuggestedFootballPlayer } from '../views/candidate';
import { availabilityOf } from '../world/availability';
import { getWindowAverages, averagesOf } from '../world/averages';
import { getCardPower, type Card } from '../world/cards';
import { findDivision } from '../world/divisions';
import { cardsOf, findCard } from '../world/galleries';
import { gamesOfPlayer } from '../world/games';
import { findGameweek, parseGameweek, type Gameweek, type Sport } from '../world/gameweeks';
import { canEnter } from '../world/lineups';
import { findManager } from '../world/managers';
import { getPlayerCost, pickScoreOf, projectionOf } from '../world/prospects';
import { getWorld } from '../world/sports';
import { findBestLineups, getCandidates } from '../world/suggestions';

const DEFAULT_RESULT_COUNT = 10;

const getProjectedScores = ({ player }: Card, { number }: Gameweek, now: number) =>
  gamesOfPlayer(player, number, now).map((game) => projectionOf(player, game, now).score);

// Football

/**
 * For a division with a cap, returns the best lineups. For other divisions, returns the best cards for each position,
 * from which the user chooses.
 */
const suggestFootballLineup = (context: HandlerContext): SuggestionAnswerRecord => {
  const { body, now } = context;
  const divisionId = body.text('division');
  const division = findDivision(divisionId);
  const gameweek = parseGameweek(divisionId);
  const discardedIds = body.list('discarded_cards');
  const lockedCardIds = body.record('locked_cards');
  const draft = getDrafts(context, gameweek).find(({ id }) => id === body.text('draft_id'));
  const cardsInOtherLineups = pickedIn(draft, body.text('lineup_id'));
  const [lineupCount, cardsPerPosition] = [
    body.number('len_result') ?? DEFAULT_RESULT_COUNT,
    body.number('len_subset') ?? DEFAULT_RESULT_COUNT,
  ];

  const { slots } = getWorld(gameweek.sport);
  const scoreOf = memoize(
    Infinity,
    (card: Card) => (getProjectedScores(card, gameweek, now)[0] ?? 0) * getCardPower(card, now),
  );
  const costOf = memoize(Infinity, ({ player }: Card) => getPlayerCost(player, now));
  const toRecord = (card: Card) => toSuggestedFootballPlayer(card, gameweek, now);
  const lockedCards = slots.map(({ name }) =>
    lockedCardIds.text(name) ? findCard(lockedCardIds.text(name)) : undefined,
  );
  const cards = cardsOf(findManager(body.text('user_vexalo_id')), gameweek.sport).filter(
    (card) =>
      canEnter(card, division, gameweek) &&
      !cardsInOtherLineups.has(card) &&
      !discardedIds.includes(getDiscardedFootballPlayerId(toRecord(card))),
  );
  const isCapped = !!division.cap;
  const combinations = isCapped
    ? findBestLineups({
        slots,
        cards,
        locked: lockedCards,
        scoreOf,
        count: lineupCount,
        isWithinCap: (lineupCards) => sumBy(lineupCards, costOf) <= (division.cap ?? 0),
      })
    : [];
  const candidates = slots.map((slot) => ({ slot, cards: getCandidates(slot, { cards, scoreOf }) }));
  const usedCards = new Set(combinations.flat());
  const mapByPosition = <Value>(getValue: (entry: (typeof candidates)[number]) => Value) =>
    Object.fromEntries(candidates.map((entry) => [entry.slot.name, getValue(entry)]));
  const includedCards = new Set([
    ...lockedCards,
    ...usedCards,
    ...(isCapped ? [] : candidates.flatMap((entry) => entry.cards.slice(0, cardsPerPosition))),
  ]);
  const cardRecords = [...includedCards].flatMap((card) => (card ? { card, record: toRecord(card) } : []));
  return {
    type: isCapped ? FootballSuggestionTypes.Discard : FootballSuggestionTypes.Browse,
    combinations: combinations.map((lineupCards) => ({
      TokenIds: Object.fromEntries(slots.map(({ name }, i) => [name, lineupCards[i]?.id ?? null])),
    })),
    cards: Object.fromEntries(cardRecords.map((entry) => [entry.card.id, entry.record])),
    cards_by_position: mapByPosition((entry) => entry.cards.slice(0, cardsPerPosition).map(({ id }) => id)),
    has_more_players_combinations: mapByPosition(
      (entry) => isCapped && entry.cards.some((card) => !usedCards.has(card)),
    ),
    pick_score_map: Object.fromEntries(
      cardRecords.map(({ card: { player } }) => {
        const [game] = gamesOfPlayer(player, gameweek.number, now);
        const pickScore = game && pickScoreOf(player, game, now);
        return [player.id, { [player.position]: pickScore, [LineupBuilderPlayerPositions.Extra]: pickScore }];
      }),
    ),
  };
};

// Basketball and baseball

/**
 * Weight of a player's projected score compared to their average: 0 uses only the average, and 1 only the projection.
 * Higher values exaggerate the difference between the two.
 */
const PROJECTION_WEIGHTS: Record<PreferredProjection, number> = {
  [PreferredProjection.Floor]: 0,
  [PreferredProjection.Downside]: 0.5,
  [PreferredProjection.Regular]: 1,
  [PreferredProjection.Upside]: 2,
  [PreferredProjection.Ceiling]: 3,
};

const readAmericanSuggestionRequest = ({ query, now }: HandlerContext, sport: Sport) => {
  const gameweek = findGameweek(query.text('gw'), sport);
  const division = findDivision(query.text('division'));
  const gamesImportance = query.number('gamesImportance') ?? 2;
  const projectionWeight =
    PROJECTION_WEIGHTS[query.choice('preferredProj', PreferredProjection) ?? PreferredProjection.Regular];
  const [allowsQuestionable, allowsInjured, allowsPicked] = [
    query.flag('questionablePlayers'),
    query.flag('injuredPlayers'),
    query.flag('includePickedPlayers'),
  ];
  const [excludedPlayerIds, pickedCardIds] = [query.list('excludedPlayers'), query.list('pickedCards')];
  query.ignore('concept');

  const canPlay = ({ player }: Card) => {
    const { status, reliability } = availabilityOf(player, gameweek.number);
    const isDoubtful = status === AvailabilityStatuses.GameTimeDecision;
    if (status !== AvailabilityStatuses.Available && !isDoubtful) return allowsInjured;
    return (!isDoubtful && reliability >= 100) || allowsQuestionable;
  };
  const scoreOf = memoize(Infinity, (card: Card) => {
    const projectedScores = getProjectedScores(card, gameweek, now);
    const average = Math.max(0, averagesOf(card.player, 15, now).total);
    const best = Math.max(0, ...projectedScores);
    const gamesFactor = 1 + (gamesImportance - 1) * 0.1 * projectedScores.length;
    return Math.max(0, average + (best - average) * projectionWeight) * gamesFactor * getCardPower(card, now);
  });
  const cards = cardsOf(findManager(query.text('manager')), sport).filter(
    (card) =>
      canEnter(card, division, gameweek) &&
      canPlay(card) &&
      !excludedPlayerIds.includes(card.player.id) &&
      (allowsPicked || !pickedCardIds.includes(card.id)),
  );
  return { gameweek, division, cards, scoreOf, slots: getWorld(sport).slots, count: 1 };
};

export default [
  serveSuggestionsApi('POST', 'POST_SUGGEST_FOOTBALL_LINEUP', '', suggestFootballLineup),
  serveSuggestionsApi('GET', 'GET_OPTIMAL_LINEUP_ENDPOINT', '', (context): SuggestedBasketballPlayerRecord[] => {
    const { gameweek, division, ...options } = readAmericanSuggestionRequest(context, Sports.VexaloBasketball);
    const { now } = context;
    const { cap = Infinity } = division;
    const costOf = memoize(Infinity, ({ player }: Card) => Math.max(0, getWindowAverages(player, 5, now).total));
    const [best = []] = findBestLineups({
      ...options,
      locked: context.query.list('baseCards').map(findCard),
      // The most expensive card doesn't count toward the cap.
      isWithinCap: (cards) => sumBy(cards, costOf) - Math.max(0, ...cards.map(costOf)) <= cap,
    });
    return best
      .flatMap((card) => card ?? [])
      .sort((a, b) => costOf(b) - costOf(a))
      .map((card) => toBasketballCandidate(card, gameweek, now));
  }),
  serveSuggestionsApi('GET', 'GET_OPTIMAL_BASEBALL_LINEUP_ENDPOINT', '', (context): SuggestedBaseballPlayerRecord[] => {
    const { gameweek, division: _, ...options } = readAmericanSuggestionRequest(context, Sports.VexaloBaseball);
    const baseCards = new Map(
      context.query.list('baseCards').map((text) => text.split(',').reverse() as [string, string]),
    );
    const [best = []] = findBestLineups({
      ...options,
      locked: options.slots.map(({ name }) => (baseCards.has(name) ? findCard(baseCards.get(name) ?? '') : undefined)),
      isWithinCap: () => true,
    });
    return best.flatMap((card, i) => {
      const position = options.slots[i]?.name as SuggestedBaseballPlayerRecord['position'];
      return card ? { ...toBaseballCandidate(card, gameweek, context.now), position } : [];
    });
  }),
];
