import { LINEUP_LENGTH } from '@/constants/lineupBuilder';
import {
  LineupBaseballPositions,
  LineupBuilderPlayerPositions,
  SORTED_BASEBALL_POSITIONS,
  SORTED_FOOTBALL_POSITIONS,
} from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type {
  AnyLineupRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderLineupRecord,
} from '@/records/lineupBuilder';

type LineupCard = LineupBuilderCardRecord | null;
type LineupCards = readonly LineupCard[] | null | undefined;
type Candidate = Pick<LineupBuilderCardRecord, 'card' | 'player' | 'cost' | 'mnp'>;

export const isCardInLineup = (cards: LineupCards, tokenId: string) =>
  !!cards?.some((lineupCard) => lineupCard?.card.TokenId === tokenId);

/**
 * Puts a card at its position in a lineup. Removes it from its previous position, and removes the card that it
 * replaces.
 */
const place = (cards: LineupCards, lineupCard: LineupBuilderCardRecord): LineupCard[] => [
  ...(cards ?? []).filter(
    (otherCard) =>
      !otherCard ||
      (otherCard.lineup_position !== lineupCard.lineup_position && otherCard.card.TokenId !== lineupCard.card.TokenId),
  ),
  lineupCard,
];

/**
 * Returns the lineup's cards with the candidate at the given position. Keeps all of the candidate's fields because the
 * lineup summary shows them.
 */
export const getNewFootballCards = (
  candidate: Candidate,
  { cards }: Pick<FootballLineupBuilderLineupRecord, 'cards'>,
  position: LineupBuilderPlayerPositions,
) => place(cards, { ...candidate, captain: false, lineup_position: position });

export const getNewBaseballCards = (
  { card, player }: Candidate,
  { cards }: Pick<LineupBuilderLineupRecord, 'cards'>,
  position: LineupBaseballPositions,
) => place(cards, { card, player, is_captain: false, cost: 0, lineup_position: position, mnp: 0 });

const toBasketballSlots = (cards: LineupCards): LineupCard[] =>
  Array.from({ length: Math.max(LINEUP_LENGTH, cards?.length ?? 0) }, (_, slot) => cards?.[slot] ?? null);

export const getNewBasketballCards = (cards: LineupCards, lineupCard: LineupBuilderCardRecord, slot: number) =>
  toBasketballSlots(cards).map((otherCard, place) => (place === slot ? lineupCard : otherCard));

/**
 * Returns the next free position after the given one, continuing at the start of the list. Returns the first position
 * if the lineup is empty, and the given one if all positions are taken.
 */
const getNextFreePosition = <Position extends string>(
  sortedPositions: readonly Position[],
  position: Position,
  cards: LineupCards,
) => {
  const firstPosition = sortedPositions[0] as Position;
  if (!cards?.some((lineupCard) => !!lineupCard)) return firstPosition;
  const isFree = (otherPosition: Position) =>
    !cards.some((lineupCard) => lineupCard?.lineup_position === otherPosition);
  const nextIndex = sortedPositions.indexOf(position) + 1;
  return [...sortedPositions.slice(nextIndex), ...sortedPositions.slice(0, nextIndex)].find(isFree) ?? position;
};
export const getNextFootballPosition = (position: LineupBuilderPlayerPositions, cards: LineupCards) =>
  getNextFreePosition(SORTED_FOOTBALL_POSITIONS, position, cards);
export const getNextBaseballPosition = (position: LineupBaseballPositions, cards: LineupCards) =>
  getNextFreePosition(SORTED_BASEBALL_POSITIONS, position, cards);
export const getNextBasketballPosition = (cards: LineupCards, slot: number) => {
  if (!cards?.length) return 0;
  const freeSlot = toBasketballSlots(cards).indexOf(null);
  return freeSlot < 0 ? slot : freeSlot;
};

/** Returns the card at a position, or in a slot of a basketball lineup. */
export const getPlayerForPosition = (
  lineup: AnyLineupRecord | null | undefined,
  position: string | number,
): LineupCard =>
  (typeof position === 'number'
    ? lineup?.cards[position]
    : position && lineup?.cards.find((lineupCard) => lineupCard?.lineup_position === position)) || null;

export const getLineupCardsByPosition = (lineup: FootballLineupBuilderLineupRecord) =>
  Object.fromEntries(
    SORTED_FOOTBALL_POSITIONS.map((position) => [position, getPlayerForPosition(lineup, position)]),
  ) as Record<LineupBuilderPlayerPositions, LineupCard>;

/** Returns pairs of a position and its card. The captain comes first, followed by the other positions in order. */
export const getSortedLineupCardsEntriesByPosition = (lineup: FootballLineupBuilderLineupRecord) => {
  const entries = Object.entries(getLineupCardsByPosition(lineup)) as [LineupBuilderPlayerPositions, LineupCard][];
  return entries.sort(([, a], [, b]) => Number(!!b?.captain) - Number(!!a?.captain));
};
export const getSortedLineupCardsByPosition = (lineup: FootballLineupBuilderLineupRecord) =>
  getSortedLineupCardsEntriesByPosition(lineup).map(([, lineupCard]) => lineupCard);

type LineupWithCards = Pick<LineupBuilderLineupRecord, 'cards'>;
/** Returns the cards in the five slots of a basketball lineup. Empty slots are `null`. */
export const getBasketballLineupCards = ({ cards }: LineupWithCards) => toBasketballSlots(cards);
/** Returns the cards at the seven positions of a baseball lineup. Empty positions are `null`. */
export const getBaseballLineupCards = ({ cards }: LineupWithCards): LineupCard[] =>
  SORTED_BASEBALL_POSITIONS.map(
    (position) => cards?.find((lineupCard) => lineupCard?.lineup_position === position) ?? null,
  );
export const getLineupCardsByPositionAndSport = (lineup: LineupWithCards, sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballLineupCards(lineup);
  return sport === Sports.VexaloBaseball ? getBaseballLineupCards(lineup) : [];
};

export const getLineupCaptainTokenId = ({ cards }: Pick<FootballLineupBuilderLineupRecord, 'cards'>) =>
  cards.find((lineupCard) => lineupCard?.captain)?.card.TokenId ?? '';

/** Makes the card with this token id the captain. Without a token id, the lineup has no captain. */
export const withCaptain = (cards: readonly LineupCard[], tokenId?: string): LineupCard[] =>
  cards.map((lineupCard) => lineupCard && { ...lineupCard, captain: lineupCard.card.TokenId === tokenId });

/** Recognizes football lineups by fields that other lineups don't have. */
export const isFootballLineup = (lineup: AnyLineupRecord): lineup is FootballLineupBuilderLineupRecord =>
  ['parentCompetitionId', 'competitionFullName', 'competitionShortName', 'lineupInvalidReasons'].some(
    (field) => (lineup as unknown as Record<string, unknown>)[field] !== undefined,
  );
