import { ManagerCardsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { CardsOnSaleResponse, CardsSplitRecord, GalleryCardRecord, GalleryInjuryRecord } from '@/records/gallery';
import { applySortOrder } from '../core/applySortOrder';
import { serve } from '../core/route';
import { createWatchlistFilter } from '../saved/watchlists';
import { toOnSaleCards, toGalleryCard } from '../views/galleryCard';
import { toInjury } from '../views/injury';
import { toCurrencyValues } from '../views/price';
import { isOut } from '../world/availability';
import { getWindowAverages } from '../world/averages';
import { countCardsByScarcity, getTotalCardValue, type Card } from '../world/cards';
import { EXCHANGE_RATES } from '../world/exchangeRates';
import { matchesCardFilters } from '../world/filters';
import { cardsOf } from '../world/galleries';
import { getCurrentGameweek, parseSport, SPORTS } from '../world/gameweeks';
import { movesOf } from '../world/ledger';
import { findManager } from '../world/managers';

const CARD_SORT_ORDERS: Record<ManagerCardsSortOrders, string> = {
  creationDateD: 'acquired,desc',
  creationDateA: 'acquired,asc',
  VX5Avg5: 'five,desc',
  VX5Avg20: 'fifteen,desc',
};

export default [
  serve('POST', 'POST_MANAGER_FILTER_CARDS_ENDPOINT', '', (context): GalleryCardRecord[] => {
    const { body, now, page } = context;
    const filters = {
      positions: body.list('positions'),
      teams: body.list('card_team_id'),
      competitions: body.list('competitionsEligible'),
      gameweek: body.number('gwNumber'),
      under23: body.flag('u23'),
      leagues: body.list('leagues'),
      playingStatuses: body.list('playing_status'),
      scarcities: body.list('scarcity'),
      seasons: body.list('season'),
    };
    const isWatched = createWatchlistFilter(context, body.list('watchlists'));
    const sport = body.text('sport');
    const cards = cardsOf(
      findManager(body.text('username')),
      sport === Sports.All ? undefined : parseSport(sport),
    ).filter((card) => isWatched(card.player.id) && matchesCardFilters(card, filters, now));
    const order = body.choice('order', ManagerCardsSortOrders) ?? ManagerCardsSortOrders.creationDateD;
    const sortValueGetters = {
      acquired: (card: Card) => movesOf(card, now).at(-1)?.date,
      five: ({ player }: Card) => getWindowAverages(player, 5, now).total,
      fifteen: ({ player }: Card) => getWindowAverages(player, 15, now).total,
    };
    return page(applySortOrder(cards, CARD_SORT_ORDERS[order], sortValueGetters, ({ id }) => id)).map((card) =>
      toGalleryCard(card, context),
    );
  }),
  // Returns the number and the value of the manager's cards in each sport. Sports without cards are left out.
  serve('GET', 'GET_MANAGER_CARDS_SPLIT', ':manager', ({ params, now }): CardsSplitRecord[] =>
    SPORTS.flatMap((sport) => {
      const cards = cardsOf(findManager(params.manager), sport);
      if (!cards.length) return [];
      const [total_limited, total_rare, total_super_rare, total_unique] = countCardsByScarcity(cards);
      const {
        eth: total_eth,
        eur: total_eur,
        gbp: total_gbp,
        usd: total_usd,
      } = toCurrencyValues(getTotalCardValue(cards, now));
      return [
        {
          sport,
          total_limited,
          total_rare,
          total_super_rare,
          total_unique,
          total_eth,
          total_eur,
          total_gbp,
          total_usd,
        },
      ];
    }),
  ),
  serve('GET', 'GET_GALLERY_INJURIES_ENDPOINT', ':manager', ({ params, query, now }): GalleryInjuryRecord[] => {
    const sport = parseSport(query.text('sport'));
    const filters = { gameweek: query.number('gw') };
    const gameweek = filters.gameweek || getCurrentGameweek(sport, now).number;
    const cards = cardsOf(findManager(params.manager), sport).filter(
      (card) => isOut(card.player, gameweek) && matchesCardFilters(card, filters, now),
    );
    const players = new Set(cards.map(({ player }) => player));
    return [...players].map((player) =>
      toInjury(
        player,
        cards.filter((card) => card.player === player),
        gameweek,
        now,
      ),
    );
  }),
  serve('GET', 'GET_GALLERY_GAMING_ON_SALE_ENDPOINT', ':address', ({ params, now }): CardsOnSaleResponse => {
    const cards = cardsOf(findManager(params.address));
    return { offers: cards.flatMap((card) => toOnSaleCards(card, now)), priceInfo: EXCHANGE_RATES };
  }),
];
