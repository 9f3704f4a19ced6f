import { BoxQuality } from '@/constants/rewards';
import type { WonBoxRecord, WonCardRecord } from '@/records/gameweekRewards';
import { worthOn, type Card } from '../world/cards';
import { rewardMovesOf } from '../world/finances';
import { cardsOf } from '../world/galleries';
import type { Entry } from '../world/leaderboards';
import { cardRecord } from './card';
import { picture } from './picture';
import { pastValuation } from './price';

const winnerOf = ({ lineup: { manager }, rank }: Entry) => ({
  winnerSlug: manager.slug,
  winner: manager.nickname,
  lineup: { Rank: rank },
});
const cardOf = (card: Card, now: number) => ({
  card: cardRecord(card, now),
  player: { DisplayName: card.player.name, Avatar: picture('players', card.player.id) },
  cardTeamLogoURL: card.team ? picture('teams', card.team) : '',
});
const valuation = (card: Card, now: number) => pastValuation(worthOn(card, now));

/** A prize says only how good a card is. Another of the manager's cards stands for it, or one of the lineup's own. */
const cardFor = ({ lineup: { manager, gameweek, cards }, rank }: Entry, place: number) => {
  const own = cardsOf(manager, gameweek.sport).filter(({ scarcity }) => scarcity === cards[0]?.scarcity);
  const others = own.filter((card) => !cards.includes(card));
  const some = others.length ? others : own;
  return some[(rank + place) % some.length] as Card;
};

/** The cards that are known to have been won with a lineup, as the manager's own pages tell them. */
const knownCards = ({ lineup: { manager, gameweek, division }, rank }: Entry, now: number) =>
  rewardMovesOf({ manager, sport: gameweek.sport, now }).flatMap(({ card, win }) =>
    win?.gameweek.number === gameweek.number && win.division === division && win.rank === rank ? card : [],
  );

/** The cards that a lineup has won. */
export const wonCards = (entry: Entry, now: number): WonCardRecord[] => {
  const prizes = entry.prize?.cards ?? [];
  const known = prizes.length ? knownCards(entry, now) : [];
  return prizes.map(({ tier }, place) => {
    const card = known[place] ?? cardFor(entry, place);
    return { ...winnerOf(entry), ...cardOf(card, now), valuation: valuation(card, now), tier };
  });
};

const CHANCES = { [BoxQuality.Lite]: 0.45, [BoxQuality.Standard]: 0.2, [BoxQuality.Premium]: 0.05 };
const CARDS_IN = { [BoxQuality.Lite]: 1, [BoxQuality.Standard]: 1, [BoxQuality.Premium]: 2 };
/** Its boxes, each with some coins. The best ones hold two cards and more than coins, and some lite ones no card. */
export const wonBoxes = (entry: Entry, now: number): WonBoxRecord[] =>
  (entry.prize?.boxes ?? []).map((quality, place) => {
    const id = `${entry.lineup.id}-box-${place}`;
    const count = quality === BoxQuality.Lite && entry.rank % 4 === 0 ? 0 : CARDS_IN[quality];
    const cards = Array.from({ length: count }, (_, i) => cardFor(entry, place + 1 + i));
    const probabilisticBundleCard = { tier: quality === BoxQuality.Premium ? 1 : 3 };
    const items = [
      { quantity: 100, itemName: 'coins' },
      ...(quality === BoxQuality.Premium ? [{ quantity: 2, itemName: 'energy drinks' }] : []),
    ];
    return {
      ...winnerOf(entry),
      probabilisticBundle: {
        id,
        probability: CHANCES[quality],
        probabilisticBundle: `${cardFor(entry, place).scarcity} ${quality}`.toLowerCase(),
      },
      probabilisticBundleCards: count
        ? cards.map((card) => ({ ...cardOf(card, now), cardValuation: valuation(card, now), probabilisticBundleCard }))
        : undefined,
      probabilisticBundleItems: items.map((item, i) => ({ ...item, sentProbabilisticBundle: `${id}-item-${i}` })),
    };
  });
