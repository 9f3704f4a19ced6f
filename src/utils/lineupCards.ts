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

type Entry = LineupBuilderCardRecord | null;
type Cards = readonly Entry[] | null | undefined;
type Candidate = Pick<LineupBuilderCardRecord, 'card' | 'player' | 'cost' | 'mnp'>;

export const isCardIn = (cards: Cards, tokenId: string) => !!cards?.some((entry) => entry?.card.TokenId === tokenId);

/** A card stands in a lineup once: whatever held the position goes, and so does the card from where it was. */
const place = (cards: Cards, entry: LineupBuilderCardRecord): Entry[] => [
  ...(cards ?? []).filter(
    (other) => !other || (other.lineup_position !== entry.lineup_position && other.card.TokenId !== entry.card.TokenId),
  ),
  entry,
];

/** The lineup's summary draws the whole candidate. */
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

const inSlots = (cards: Cards): Entry[] =>
  Array.from({ length: Math.max(LINEUP_LENGTH, cards?.length ?? 0) }, (_, slot) => cards?.[slot] ?? null);

export const getNewBasketballCards = (cards: Cards, entry: LineupBuilderCardRecord, slot: number) =>
  inSlots(cards).map((other, place) => (place === slot ? entry : other));

/** The first free position after the given one, once around; the given one while all are filled. */
const getNextPosition = <Position extends string>(sorted: readonly Position[], position: Position, cards: Cards) => {
  const first = sorted[0] as Position;
  if (!cards?.some((entry) => !!entry)) return first;
  const isFree = (one: Position) => !cards.some((entry) => entry?.lineup_position === one);
  const next = sorted.indexOf(position) + 1;
  return [...sorted.slice(next), ...sorted.slice(0, next)].find(isFree) ?? position;
};
export const getNextFootballPosition = (position: LineupBuilderPlayerPositions, cards: Cards) =>
  getNextPosition(SORTED_FOOTBALL_POSITIONS, position, cards);
export const getNextBaseballPosition = (position: LineupBaseballPositions, cards: Cards) =>
  getNextPosition(SORTED_BASEBALL_POSITIONS, position, cards);
export const getNextBasketballPosition = (cards: Cards, slot: number) => {
  if (!cards?.length) return 0;
  const free = inSlots(cards).indexOf(null);
  return free < 0 ? slot : free;
};

/** The card at a position, or in one of basketball's slots. */
export const getPlayerForPosition = (lineup: AnyLineupRecord | null | undefined, position: string | number): Entry =>
  (typeof position === 'number'
    ? lineup?.cards[position]
    : position && lineup?.cards.find((entry) => entry?.lineup_position === position)) || null;

export const getLineupCardsByPosition = (lineup: FootballLineupBuilderLineupRecord) =>
  Object.fromEntries(
    SORTED_FOOTBALL_POSITIONS.map((position) => [position, getPlayerForPosition(lineup, position)]),
  ) as Record<LineupBuilderPlayerPositions, Entry>;

/** The captain first, then the goalkeeper and so on. */
export const getSortedLineupCardsEntriesByPosition = (lineup: FootballLineupBuilderLineupRecord) => {
  const entries = Object.entries(getLineupCardsByPosition(lineup)) as [LineupBuilderPlayerPositions, Entry][];
  return entries.sort(([, a], [, b]) => Number(!!b?.captain) - Number(!!a?.captain));
};
export const getSortedLineupCardsByPosition = (lineup: FootballLineupBuilderLineupRecord) =>
  getSortedLineupCardsEntriesByPosition(lineup).map(([, entry]) => entry);

type CardsOf = Pick<LineupBuilderLineupRecord, 'cards'>;
/** Basketball's five slots. */
export const getBasketballLineupCards = ({ cards }: CardsOf) => inSlots(cards);
/** Baseball's seven positions. */
export const getBaseballLineupCards = ({ cards }: CardsOf): Entry[] =>
  SORTED_BASEBALL_POSITIONS.map((position) => cards?.find((entry) => entry?.lineup_position === position) ?? null);
export const getLineupCardsByPositionAndSport = (lineup: CardsOf, sport: Sports) => {
  if (sport === Sports.VexaloBasketball) return getBasketballLineupCards(lineup);
  return sport === Sports.VexaloBaseball ? getBaseballLineupCards(lineup) : [];
};

export const getLineupCaptainTokenId = ({ cards }: Pick<FootballLineupBuilderLineupRecord, 'cards'>) =>
  cards.find((entry) => entry?.captain)?.card.TokenId ?? '';

/** With no token id it leaves the lineup without a captain. */
export const withCaptain = (cards: readonly Entry[], tokenId?: string): Entry[] =>
  cards.map((entry) => entry && { ...entry, captain: entry.card.TokenId === tokenId });

/** Only football lineups say these. */
export const isFootballLineup = (lineup: AnyLineupRecord): lineup is FootballLineupBuilderLineupRecord =>
  ['parentCompetitionId', 'competitionFullName', 'competitionShortName', 'lineupInvalidReasons'].some(
    (name) => (lineup as unknown as Record<string, unknown>)[name] !== undefined,
  );
