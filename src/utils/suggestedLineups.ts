import { LINEUP_LENGTH } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions, SORTED_FOOTBALL_POSITIONS } from '@/constants/positions';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  FootballCombination,
  SuggestionAnswerRecord,
  SlotCards,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
} from '@/records/lineupSuggestion';

type Positions = LineupBuilderPlayerPositions;
const { Defender, Extra, Forward, Goalkeeper, Midfielder } = LineupBuilderPlayerPositions;
/** In this order the app goes through a suggested football lineup: the first of two equal captains leads it. */
const SUGGESTED_POSITIONS = [Extra, Forward, Defender, Goalkeeper, Midfielder];

type SuggestedFootballLineup = Record<Positions, SuggestedFootballPlayerRecord | null>;
type Players = Readonly<Record<string, SuggestedFootballPlayerRecord | undefined>>;

export const getFootballLineup = (cardsIds: SlotCards | undefined, players: Players) =>
  Object.fromEntries(
    SUGGESTED_POSITIONS.map((position) => [position, players[cardsIds?.[position] ?? ''] ?? null]),
  ) as SuggestedFootballLineup;

// Discarded players

type Carded = Pick<SuggestedFootballPlayerRecord, 'card' | 'player'>;

/** Football discards all cards of a player that have one scarcity and one position. */
export const getDiscardedFootballPlayerId = ({ card, player }: Carded) =>
  [player.PlayerId, card.Scarcity, card.Position].join('_');

interface Wishes {
  discardedIds: readonly string[];
  /** Cards by the position that they keep. */
  locked: Readonly<Record<string, string>>;
}

/** The first combination without a discarded player in which every locked card keeps its position. */
export const getNextCombination = (
  combinations: readonly FootballCombination[],
  players: Players,
  { discardedIds, locked }: Wishes,
) => {
  const isDiscarded = (cardId?: string | null) => {
    const player = players[cardId ?? ''];
    return !!player && discardedIds.includes(getDiscardedFootballPlayerId(player));
  };
  return combinations.find(
    ({ TokenIds }) =>
      !Object.values(TokenIds).some(isDiscarded) &&
      Object.entries(locked).every(([position, cardId]) => TokenIds[position as Positions] === cardId),
  );
};

// Browsing a position

const playersIn = (lineup: SuggestedFootballLineup) =>
  new Set(Object.values(lineup).flatMap((entry) => entry?.player.PlayerId ?? []));

/** The nearest candidate after the one who is shown, or before him, who plays nowhere else in the lineup. */
export const getNeighbour = (
  candidates: readonly SuggestedFootballPlayerRecord[],
  lineup: SuggestedFootballLineup,
  position: Positions,
  direction: 'next' | 'previous',
) => {
  const shown = lineup[position]?.player.PlayerId;
  const place = candidates.findIndex(({ player }) => player.PlayerId === shown);
  if (!shown || place < 0) return undefined;
  const others = direction === 'next' ? candidates.slice(place + 1) : candidates.slice(0, place).reverse();
  const used = playersIn(lineup);
  return others.find(({ player }) => !used.has(player.PlayerId));
};

/** To browse, the manager keeps his cards, and the free positions take the best candidates; no player comes twice. */
export const getFootballLineupToBrowse = (
  { cards, cards_by_position: offered }: SuggestionAnswerRecord,
  currentCards: readonly (LineupBuilderCardRecord | null)[],
): SlotCards => {
  const lineup: Record<string, string | null> = Object.fromEntries(
    SUGGESTED_POSITIONS.map((position) => [position, null]),
  );
  const used = new Set<string | undefined>();
  const place = (position: string, cardId: string, playerId?: string) => {
    lineup[position] = cardId;
    used.add(playerId);
  };
  const playerOf = (cardId: string) => cards?.[cardId]?.player.PlayerId;
  for (const entry of currentCards) if (entry) place(entry.lineup_position, entry.card.TokenId, entry.player.PlayerId);

  const goalkeeper = offered?.[Goalkeeper]?.[0];
  if (!lineup[Goalkeeper] && goalkeeper) place(Goalkeeper, goalkeeper, playerOf(goalkeeper));
  const candidates = offered?.[Extra];
  if (!candidates) return lineup;
  for (const cardId of candidates) {
    const entry = cards?.[cardId];
    if (!entry || used.has(entry.player.PlayerId)) continue;
    const own = entry.card.Position ?? '';
    const free = [own, Extra].find((position) => lineup[position] === null);
    if (free) place(free, cardId, entry.player.PlayerId);
  }
  for (const position of SUGGESTED_POSITIONS) {
    const best = lineup[position] ? undefined : offered[position]?.find((cardId) => !used.has(playerOf(cardId)));
    if (best) place(position, best, playerOf(best));
  }
  return lineup;
};

/** The card of an allowed scarcity that would be the best captain. */
export const getBestCaptainCardId = (lineup: SuggestedFootballLineup, allowedScarcities: readonly string[]) => {
  const allowed = Object.values(lineup).flatMap((entry) =>
    entry && allowedScarcities.includes(entry.card.Scarcity) ? entry : [],
  );
  const scores = allowed.map(({ score_for_captain = 0 }) => score_for_captain);
  return allowed[scores.indexOf(Math.max(...scores))]?.card.TokenId;
};

/** The positions that a football lineup leaves empty; all of them where there is none. */
export const getEmptyPositions = (lineup: SlotCards | undefined): string[] =>
  lineup ? Object.keys(lineup).filter((position) => !lineup[position]) : [...SORTED_FOOTBALL_POSITIONS];

// Basketball

const costOf = (entry?: SuggestedBasketballPlayerRecord) => entry?.average.AverageNoDnp;

/**
 * Cards that stay keep their slots, and new ones fill the gaps. Of two cards that cost the same the first is the MVP:
 * where the answer begins with such a card, it changes places with the card in the first slot.
 */
export const getOrderedBasketballLineup = (
  answer: readonly SuggestedBasketballPlayerRecord[],
  latest: SlotCards | undefined,
): SlotCards => {
  const ids = answer.map(({ card }) => card.TokenId);
  const before = Array.from({ length: LINEUP_LENGTH }, (_, slot) => latest?.[slot] ?? null);
  const added = ids.filter((id) => !before.includes(id));
  const inSlots = (cards: readonly (string | null | undefined)[]): SlotCards =>
    Object.fromEntries(before.map((_, slot) => [slot, cards[slot] ?? null]));
  if (!added.length) return inSlots(ids);

  const kept = before.map((id) => (id && ids.includes(id) ? id : null));
  const leader = kept.indexOf(ids[0] ?? '');
  if (leader > 0 && costOf(answer[0]) === costOf(answer[1]))
    [kept[0], kept[leader]] = [kept[leader] ?? null, kept[0] ?? null];
  return inSlots(kept.map((id) => id ?? added.shift()));
};
