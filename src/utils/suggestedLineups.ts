import { LINEUP_LENGTH } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions, SORTED_FOOTBALL_POSITIONS } from '@/constants/positions';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  FootballCardCombination,
  SuggestionAnswerRecord,
  CardIdsBySlot,
  SuggestedBasketballPlayerRecord,
  SuggestedFootballPlayerRecord,
} from '@/records/lineupSuggestion';

type Position = LineupBuilderPlayerPositions;
const { Defender, Extra, Forward, Goalkeeper, Midfielder } = LineupBuilderPlayerPositions;
/**
 * The order in which the app fills the last free positions of a suggested football lineup and looks for its captain. If
 * two players are equally good captains, the first one is chosen.
 */
const POSITIONS_BY_PRIORITY = [Extra, Forward, Defender, Goalkeeper, Midfielder];

type SuggestedFootballLineup = Record<Position, SuggestedFootballPlayerRecord | null>;
type PlayersByCardId = Readonly<Record<string, SuggestedFootballPlayerRecord | undefined>>;

export const getFootballLineup = (cardsIds: CardIdsBySlot | undefined, players: PlayersByCardId) =>
  Object.fromEntries(
    POSITIONS_BY_PRIORITY.map((position) => [position, players[cardsIds?.[position] ?? ''] ?? null]),
  ) as SuggestedFootballLineup;

// Discarded players

type PlayerWithCard = Pick<SuggestedFootballPlayerRecord, 'card' | 'player'>;

/**
 * Returns the id by which football suggestions exclude a player. It applies to all of the player's cards with the same
 * scarcity and position.
 */
export const getDiscardedFootballPlayerId = ({ card, player }: PlayerWithCard) =>
  [player.PlayerId, card.Scarcity, card.Position].join('_');

interface CombinationFilters {
  discardedIds: readonly string[];
  /** Ids of the locked cards, by position. */
  locked: Readonly<Record<string, string>>;
}

/** Returns the first combination that has no discarded player and keeps every locked card in its position. */
export const getNextCombination = (
  combinations: readonly FootballCardCombination[],
  players: PlayersByCardId,
  { discardedIds, locked }: CombinationFilters,
) => {
  const isDiscarded = (cardId?: string | null) => {
    const player = players[cardId ?? ''];
    return !!player && discardedIds.includes(getDiscardedFootballPlayerId(player));
  };
  return combinations.find(
    ({ TokenIds }) =>
      !Object.values(TokenIds).some(isDiscarded) &&
      Object.entries(locked).every(([position, cardId]) => TokenIds[position as Position] === cardId),
  );
};

// Browsing a position

const getPlayerIds = (lineup: SuggestedFootballLineup) =>
  new Set(Object.values(lineup).flatMap((candidate) => candidate?.player.PlayerId ?? []));

/** Returns the next or previous candidate who isn't in the lineup yet. */
export const getAdjacentCandidate = (
  candidates: readonly SuggestedFootballPlayerRecord[],
  lineup: SuggestedFootballLineup,
  position: Position,
  direction: 'next' | 'previous',
) => {
  const currentPlayerId = lineup[position]?.player.PlayerId;
  const place = candidates.findIndex(({ player }) => player.PlayerId === currentPlayerId);
  if (!currentPlayerId || place < 0) return undefined;
  const candidatesInDirection =
    direction === 'next' ? candidates.slice(place + 1) : candidates.slice(0, place).reverse();
  const usedPlayerIds = getPlayerIds(lineup);
  return candidatesInDirection.find(({ player }) => !usedPlayerIds.has(player.PlayerId));
};

/**
 * Returns the lineup that the user starts browsing with. Cards that the user has already chosen keep their positions,
 * and the best candidates fill the free ones. No player is used twice.
 */
export const getFootballLineupToBrowse = (
  { cards, cards_by_position: cardsByPosition }: SuggestionAnswerRecord,
  currentCards: readonly (LineupBuilderCardRecord | null)[],
): CardIdsBySlot => {
  const lineup: Record<string, string | null> = Object.fromEntries(
    POSITIONS_BY_PRIORITY.map((position) => [position, null]),
  );
  const usedPlayerIds = new Set<string | undefined>();
  const place = (position: string, cardId: string, playerId?: string) => {
    lineup[position] = cardId;
    usedPlayerIds.add(playerId);
  };
  const getPlayerId = (cardId: string) => cards?.[cardId]?.player.PlayerId;
  for (const candidate of currentCards)
    if (candidate) place(candidate.lineup_position, candidate.card.TokenId, candidate.player.PlayerId);

  const goalkeeperCardId = cardsByPosition?.[Goalkeeper]?.[0];
  if (!lineup[Goalkeeper] && goalkeeperCardId) place(Goalkeeper, goalkeeperCardId, getPlayerId(goalkeeperCardId));
  const candidates = cardsByPosition?.[Extra];
  if (!candidates) return lineup;
  for (const cardId of candidates) {
    const candidate = cards?.[cardId];
    if (!candidate || usedPlayerIds.has(candidate.player.PlayerId)) continue;
    const ownPosition = candidate.card.Position ?? '';
    const freePosition = [ownPosition, Extra].find((position) => lineup[position] === null);
    if (freePosition) place(freePosition, cardId, candidate.player.PlayerId);
  }
  for (const position of POSITIONS_BY_PRIORITY) {
    const bestCardId = lineup[position]
      ? undefined
      : cardsByPosition[position]?.find((cardId) => !usedPlayerIds.has(getPlayerId(cardId)));
    if (bestCardId) place(position, bestCardId, getPlayerId(bestCardId));
  }
  return lineup;
};

/** Returns the card id of the best captain among the cards with an allowed scarcity. */
export const getBestCaptainCardId = (lineup: SuggestedFootballLineup, allowedScarcities: readonly string[]) => {
  const allowedPlayers = Object.values(lineup).flatMap((candidate) =>
    candidate && allowedScarcities.includes(candidate.card.Scarcity) ? candidate : [],
  );
  const scores = allowedPlayers.map(({ score_for_captain = 0 }) => score_for_captain);
  return allowedPlayers[scores.indexOf(Math.max(...scores))]?.card.TokenId;
};

/** Returns the empty positions of a football lineup, or all positions if there is no lineup. */
export const getEmptyPositions = (lineup: CardIdsBySlot | undefined): string[] =>
  lineup ? Object.keys(lineup).filter((position) => !lineup[position]) : [...SORTED_FOOTBALL_POSITIONS];

// Basketball

const getCost = (candidate?: SuggestedBasketballPlayerRecord) => candidate?.average.AverageNoDnp;

/**
 * Returns the card ids by slot. Cards that were already in the lineup keep their slots, and new ones fill the gaps.
 * Without new cards, the order of the response is used. If the first two cards of the response cost the same, the first
 * one should be the MVP, who is in the first slot. Unless it is new, it swaps slots with the card there.
 */
export const getOrderedBasketballLineup = (
  response: readonly SuggestedBasketballPlayerRecord[],
  currentLineup: CardIdsBySlot | undefined,
): CardIdsBySlot => {
  const ids = response.map(({ card }) => card.TokenId);
  const previousIds = Array.from({ length: LINEUP_LENGTH }, (_, slot) => currentLineup?.[slot] ?? null);
  const addedIds = ids.filter((id) => !previousIds.includes(id));
  const toSlots = (cards: readonly (string | null | undefined)[]): CardIdsBySlot =>
    Object.fromEntries(previousIds.map((_, slot) => [slot, cards[slot] ?? null]));
  if (!addedIds.length) return toSlots(ids);

  const keptIds = previousIds.map((id) => (id && ids.includes(id) ? id : null));
  const firstCardSlot = keptIds.indexOf(ids[0] ?? '');
  if (firstCardSlot > 0 && getCost(response[0]) === getCost(response[1]))
    [keptIds[0], keptIds[firstCardSlot]] = [keptIds[firstCardSlot] ?? null, keptIds[0] ?? null];
  return toSlots(keptIds.map((id) => id ?? addedIds.shift()));
};
