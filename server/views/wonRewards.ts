import { BoxQuality } from '@/constants/rewards';
import type { WonBoxRecord, WonCardRecord } from '@/records/gameweekRewards';
import { getCardValue, type Card } from '../world/cards';
import { getRewardMoves } from '../world/finances';
import { cardsOf } from '../world/galleries';
import type { LeaderboardEntry } from '../world/leaderboards';
import { toCardRecord } from './card';
import { getPictureUrl } from './pictureUrl';
import { toPastValuation } from './price';

const toWinner = ({ lineup: { manager }, rank }: LeaderboardEntry) => ({
  winnerSlug: manager.slug,
  winner: manager.nickname,
  lineup: { Rank: rank },
});
const toPrizeCard = (card: Card, now: number) => ({
  card: toCardRecord(card, now),
  player: { DisplayName: card.player.name, Avatar: getPictureUrl('players', card.player.id) },
  cardTeamLogoURL: card.team ? getPictureUrl('teams', card.team) : '',
});
const toValuation = (card: Card, now: number) => toPastValuation(getCardValue(card, now));

/**
 * Picks a card to represent a prize, because prizes only define scarcity and tier. Prefers those of the manager's cards
 * that aren't in the lineup.
 */
const pickPrizeCard = ({ lineup: { manager, gameweek, cards }, rank }: LeaderboardEntry, index: number) => {
  const ownCards = cardsOf(manager, gameweek.sport).filter(({ scarcity }) => scarcity === cards[0]?.scarcity);
  const otherCards = ownCards.filter((card) => !cards.includes(card));
  const candidates = otherCards.length ? otherCards : ownCards;
  return candidates[(rank + index) % candidates.length] as Card;
};

/** Returns the cards that the manager's transactions list as won with this lineup. */
const getRecordedCards = ({ lineup: { manager, gameweek, division }, rank }: LeaderboardEntry, now: number) =>
  getRewardMoves({ manager, sport: gameweek.sport, now }).flatMap(({ card, win }) =>
    win?.gameweek.number === gameweek.number && win.division === division && win.rank === rank ? card : [],
  );

export const getWonCards = (entry: LeaderboardEntry, now: number): WonCardRecord[] => {
  const prizes = entry.prize?.cards ?? [];
  const recordedCards = prizes.length ? getRecordedCards(entry, now) : [];
  return prizes.map(({ tier }, index) => {
    const card = recordedCards[index] ?? pickPrizeCard(entry, index);
    return { ...toWinner(entry), ...toPrizeCard(card, now), valuation: toValuation(card, now), tier };
  });
};

const BOX_PROBABILITIES = { [BoxQuality.Lite]: 0.45, [BoxQuality.Standard]: 0.2, [BoxQuality.Premium]: 0.05 };
const CARDS_PER_BOX = { [BoxQuality.Lite]: 1, [BoxQuality.Standard]: 1, [BoxQuality.Premium]: 2 };
/**
 * Returns the boxes that a lineup has won. All contain coins. Premium boxes also contain two cards and other items, and
 * some lite boxes contain no card.
 */
export const getWonBoxes = (entry: LeaderboardEntry, now: number): WonBoxRecord[] =>
  (entry.prize?.boxes ?? []).map((quality, index) => {
    const id = `${entry.lineup.id}-box-${index}`;
    const cardCount = quality === BoxQuality.Lite && entry.rank % 4 === 0 ? 0 : CARDS_PER_BOX[quality];
    const cards = Array.from({ length: cardCount }, (_, i) => pickPrizeCard(entry, index + 1 + i));
    const probabilisticBundleCard = { tier: quality === BoxQuality.Premium ? 1 : 3 };
    const items = [
      { quantity: 100, itemName: 'coins' },
      ...(quality === BoxQuality.Premium ? [{ quantity: 2, itemName: 'energy drinks' }] : []),
    ];
    return {
      ...toWinner(entry),
      probabilisticBundle: {
        id,
        probability: BOX_PROBABILITIES[quality],
        probabilisticBundle: `${pickPrizeCard(entry, index).scarcity} ${quality}`.toLowerCase(),
      },
      probabilisticBundleCards: cardCount
        ? cards.map((card) => ({
            ...toPrizeCard(card, now),
            cardValuation: toValuation(card, now),
            probabilisticBundleCard,
          }))
        : undefined,
      probabilisticBundleItems: items.map((item, i) => ({ ...item, sentProbabilisticBundle: `${id}-item-${i}` })),
    };
  });
