import { BoxQuality } from '@/constants/rewards';
import type { WonBoxRecord, WonCardRecord } from '@/records/gameweekRewards';
import { worthOn, type Card } from '../world/cards';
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

/** A prize says only how good a card is: which one it becomes follows from the place. */
const cardFor = ({ lineup: { cards }, rank }: Entry, place: number) => cards[(rank + place) % cards.length] as Card;

/** The cards that a lineup has won. */
export const wonCards = (entry: Entry, now: number): WonCardRecord[] =>
  (entry.prize?.cards ?? []).map(({ tier }, place) => {
    const card = cardFor(entry, place);
    return { ...winnerOf(entry), ...cardOf(card, now), valuation: valuation(card, now), tier };
  });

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
