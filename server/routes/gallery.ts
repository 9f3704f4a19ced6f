import { ManagerCardsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type { CardsOnSaleRecord, CardsSplitRecord, GalleryCardRecord, GalleryInjuryRecord } from '@/records/gallery';
import { serve } from '../core/route';
import { sorted } from '../core/sorted';
import { isWatchedIn } from '../saved/watchlists';
import { cardOnSale, galleryCard } from '../views/galleryCard';
import { injury } from '../views/injury';
import { amounts } from '../views/price';
import { isOut } from '../world/availability';
import { averagesIn } from '../world/averages';
import { scarcityCounts, worthOf, type Card } from '../world/cards';
import { fitsCardFilters } from '../world/filters';
import { cardsOf } from '../world/galleries';
import { currentGameweek, sportOf, SPORTS } from '../world/gameweeks';
import { movesOf } from '../world/ledger';
import { findManager } from '../world/managers';
import { RATES } from '../world/rates';

const ORDERS: Record<ManagerCardsSortOrders, string> = {
  creationDateD: 'acquired,desc',
  creationDateA: 'acquired,asc',
  VX5Avg5: 'five,desc',
  VX5Avg20: 'fifteen,desc',
};

export default [
  serve('POST', 'POST_MANAGER_FILTER_CARDS_ENDPOINT', '', (call): GalleryCardRecord[] => {
    const { body, now, page } = call;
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
    const isWatched = isWatchedIn(call, body.list('watchlists'));
    const sport = body.text('sport');
    const cards = cardsOf(findManager(body.text('username')), sport === Sports.All ? undefined : sportOf(sport)).filter(
      (card) => isWatched(card.player.id) && fitsCardFilters(card, filters, now),
    );
    const order = body.choice('order', ManagerCardsSortOrders) ?? ManagerCardsSortOrders.creationDateD;
    const values = {
      acquired: (card: Card) => movesOf(card, now).at(-1)?.date,
      five: ({ player }: Card) => averagesIn(player, 5, now).total,
      fifteen: ({ player }: Card) => averagesIn(player, 15, now).total,
    };
    return page(sorted(cards, ORDERS[order], values, ({ id }) => id)).map((card) => galleryCard(card, call));
  }),
  // A sport without cards has no entry.
  serve('GET', 'GET_MANAGER_CARDS_SPLIT', ':manager', ({ params, now }): CardsSplitRecord[] =>
    SPORTS.flatMap((sport) => {
      const cards = cardsOf(findManager(params.manager), sport);
      if (!cards.length) return [];
      const [total_limited, total_rare, total_super_rare, total_unique] = scarcityCounts(cards);
      const { eth: total_eth, eur: total_eur, gbp: total_gbp, usd: total_usd } = amounts(worthOf(cards, now));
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
    const sport = sportOf(query.text('sport'));
    const gameweek = query.number('gw') || currentGameweek(sport, now).number;
    const cards = cardsOf(findManager(params.manager), sport).filter(({ player }) => isOut(player, gameweek));
    const players = new Set(cards.map(({ player }) => player));
    return [...players].map((player) =>
      injury(
        player,
        cards.filter((card) => card.player === player),
        gameweek,
        now,
      ),
    );
  }),
  serve('GET', 'GET_GALLERY_GAMING_ON_SALE_ENDPOINT', ':address', ({ params, now }): CardsOnSaleRecord => {
    const cards = cardsOf(findManager(params.address));
    return { offers: cards.flatMap((card) => cardOnSale(card, now)), priceInfo: RATES };
  }),
];
