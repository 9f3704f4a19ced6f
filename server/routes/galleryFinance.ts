import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type {
  GalleryTransactionsRecord,
  RosterHistoryRecord,
  RosterPriceRecord,
  RosterValuationRecord,
} from '@/records/gallery';
import type { ManagerStatsRecord } from '@/records/managerStats';
import type { Fields } from '../core/fields';
import { serve } from '../core/route';
import { sorted } from '../core/sorted';
import { isoDay } from '../views/date';
import { rosterPrice } from '../views/galleryCard';
import { managerStats } from '../views/managerStats';
import { amounts } from '../views/price';
import { transactions, TRANSACTION_KINDS } from '../views/transaction';
import { worthOf, worthOn, type Card } from '../world/cards';
import { fitsCardFilters } from '../world/filters';
import { cardsOf } from '../world/galleries';
import { sportOf, SPORTS } from '../world/gameweeks';
import { ledgerOf, type Move } from '../world/ledger';
import { findManager } from '../world/managers';
import { rosterDays } from '../world/rosters';
import { forEachScarcity } from '../world/scarcities';

/** A manager's cards that pass the filters of the price list. */
const rosterCards = (body: Fields, now: number) => {
  const sport = body.text('sport');
  const filters = { positions: body.list('position'), leagues: body.list('league'), scarcities: body.list('scarcity') };
  return cardsOf(findManager(body.text('manager')), sport === Sports.All ? undefined : sportOf(sport)).filter((card) =>
    fitsCardFilters(card, filters, now),
  );
};

const OF_TYPE: Record<string, (move: Move) => boolean> = {
  all: () => true,
  auction: ({ kind }) => TRANSACTION_KINDS[kind] === 'auctions',
  reward: ({ kind }) => kind === Kind.Reward,
  public_offer: ({ kind }) => kind === Kind.SingleSaleOffer,
  direct_offer: ({ kind }) => kind === Kind.DirectOffer || kind === Kind.Trade,
};

export default [
  serve('POST', 'POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT', '', (call): RosterPriceRecord[] => {
    const { body, now, page } = call;
    body.ignore('currency'); // the rates never move: the order is the same in each
    const rows = rosterCards(body, now).map((card) => {
      const worth = {
        now: worthOn(card, now),
        yesterday: worthOn(card, now - ONE_DAY_AS_MS),
        lastWeek: worthOn(card, now - 7 * ONE_DAY_AS_MS),
      };
      return { card, worth };
    });
    type Row = (typeof rows)[number];
    const values = {
      price: ({ worth }: Row) => worth.now,
      yesterday_variation: ({ worth }: Row) => worth.now / worth.yesterday || 0,
      last_week_variation: ({ worth }: Row) => worth.now / worth.lastWeek || 0,
    };
    const order = `${body.text('criteria')},${body.text('order')}`;
    return page(sorted(rows, order, values, ({ card }) => card.id)).map(({ card, worth }) =>
      rosterPrice(card, call, worth),
    );
  }),
  serve('POST', 'POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT', '', ({ body, now }): RosterValuationRecord => {
    const cards = rosterCards(body, now);
    return {
      total_price: amounts(worthOf(cards, now)),
      total_yesterday_price: amounts(worthOf(cards, now - ONE_DAY_AS_MS)),
      total_last_week_price: amounts(worthOf(cards, now - 7 * ONE_DAY_AS_MS)),
    };
  }),
  serve('GET', 'GET_MANAGER_STATS_ENDPOINT', ':manager', ({ params, query, now }): ManagerStatsRecord => {
    const sport = query.text('sport');
    const second = query.text('secondary_currency');
    return managerStats({
      manager: findManager(params.manager),
      sport: sport === Sports.All ? undefined : sportOf(sport),
      currency: query.choice('primary_currency', Currencies) ?? Currencies.eth,
      // A manager without a second currency asks for "null".
      secondCurrency: Object.values(Currencies).find((currency) => currency === second),
      now,
    });
  }),
  serve(
    'GET',
    'GET_MANAGER_STATS_ENDPOINT',
    ':manager/rosterHistory',
    ({ params, query, now }): RosterHistoryRecord => {
      const currency = query.choice('primary_currency', Currencies) ?? Currencies.eth;
      query.ignore('secondary_currency'); // the graph draws one
      return {
        items: rosterDays(findManager(params.manager), now).map(({ date, worth }) => {
          const of = (fits: (card: Card) => boolean) => amounts(worth(fits))[currency];
          const [limited, rare, superRare, unique] = forEachScarcity((scarcity) =>
            of((card) => card.scarcity === scarcity),
          );
          const [football = 0, basketball = 0, baseball = 0] = SPORTS.map((sport) =>
            of(({ player }) => player.sport === sport),
          );
          return {
            date: isoDay(date),
            estimated_gallery_value_limited: limited,
            estimated_gallery_value_rare: rare,
            estimated_gallery_value_super_rare: superRare,
            estimated_gallery_value_unique: unique,
            estimated_gallery_value_football: football,
            estimated_gallery_value_basketball: basketball,
            estimated_gallery_value_baseball: baseball,
          };
        }),
      };
    },
  ),
  serve(
    'GET',
    'GET_TRANSACTION_WITH_FILTERS_ENDPOINT',
    ':manager',
    ({ params, query, now, page }): GalleryTransactionsRecord => {
      const manager = findManager(params.manager);
      const [type, buyType] = [query.text('type') || 'all', query.text('buyType') || 'all'];
      const filters = {
        positions: query.list('position'),
        leagues: query.list('league'),
        scarcities: query.list('scarcity'),
      };
      const [sports, start, end] = [query.list('sports'), query.text('startDate'), query.text('endDate')];
      const isAsked = (move: Move) =>
        (OF_TYPE[type] ?? OF_TYPE.all)?.(move) &&
        (buyType === 'all' || (buyType === 'sales') === (move.from === manager)) &&
        (buyType !== 'buys_no_rewards' || move.kind !== Kind.Reward) &&
        (!sports.length || sports.includes(move.card.player.sport)) &&
        (!start || move.date >= Date.parse(start)) &&
        (!end || move.date <= Date.parse(end)) &&
        // Of a trade, the card that came tells both.
        (!move.inReturn || move.to === manager) &&
        fitsCardFilters(move.card, filters, now);
      const moves = ledgerOf(manager, now).filter((move) => TRANSACTION_KINDS[move.kind] && isAsked(move));
      const isInstantBuy = ({ kind }: Move) => kind === Kind.InstantBuy;
      const asked = page(moves.filter((move) => !isInstantBuy(move)));
      const [first, last] = [asked[0]?.date ?? now, asked.at(-1)?.date ?? now];
      const between = moves.filter((move) => isInstantBuy(move) && move.date <= first && move.date >= last);
      return transactions([...asked, ...between], now);
    },
  ),
];
