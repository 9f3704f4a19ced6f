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
import { applyOrder } from '../core/applyOrder';
import type { Fields } from '../core/fields';
import { serve } from '../core/route';
import { toIsoDate } from '../views/date';
import { toRosterPrice } from '../views/galleryCard';
import { managerStats } from '../views/managerStats';
import { toCurrencyValues } from '../views/price';
import { toTransactions, TRANSACTION_LISTS } from '../views/transaction';
import { getTotalValue, getCardValue, type Card } from '../world/cards';
import { matchesCardFilters } from '../world/filters';
import { cardsOf } from '../world/galleries';
import { parseSport, SPORTS } from '../world/gameweeks';
import { ledgerOf, type Move } from '../world/ledger';
import { findManager } from '../world/managers';
import { getRosterDays } from '../world/rosters';
import { mapByScarcity } from '../world/scarcities';

/** Returns a manager's cards that match the filters of the price list. */
const findRosterCards = (body: Fields, now: number) => {
  const sport = body.text('sport');
  const filters = { positions: body.list('position'), leagues: body.list('league'), scarcities: body.list('scarcity') };
  return cardsOf(findManager(body.text('manager')), sport === Sports.All ? undefined : parseSport(sport)).filter(
    (card) => matchesCardFilters(card, filters, now),
  );
};

const TYPE_FILTERS: Record<string, (move: Move) => boolean> = {
  all: () => true,
  auction: ({ kind }) => TRANSACTION_LISTS[kind] === 'auctions',
  reward: ({ kind }) => kind === Kind.Reward,
  public_offer: ({ kind }) => kind === Kind.SingleSaleOffer,
  direct_offer: ({ kind }) => kind === Kind.DirectOffer || kind === Kind.Trade,
};

export default [
  serve('POST', 'POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT', '', (context): RosterPriceRecord[] => {
    const { body, now, page } = context;
    body.ignore('currency'); // the exchange rates are fixed, so the order is the same in every currency
    const rows = findRosterCards(body, now).map((card) => {
      const worth = {
        now: getCardValue(card, now),
        yesterday: getCardValue(card, now - ONE_DAY_AS_MS),
        lastWeek: getCardValue(card, now - 7 * ONE_DAY_AS_MS),
      };
      return { card, worth };
    });
    type Row = (typeof rows)[number];
    const getters = {
      price: ({ worth }: Row) => worth.now,
      yesterday_variation: ({ worth }: Row) => worth.now / worth.yesterday || 0,
      last_week_variation: ({ worth }: Row) => worth.now / worth.lastWeek || 0,
    };
    const order = `${body.text('criteria')},${body.text('order')}`;
    return page(applyOrder(rows, order, getters, ({ card }) => card.id)).map(({ card, worth }) =>
      toRosterPrice(card, context, worth),
    );
  }),
  serve('POST', 'POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT', '', ({ body, now }): RosterValuationRecord => {
    const cards = findRosterCards(body, now);
    return {
      total_price: toCurrencyValues(getTotalValue(cards, now)),
      total_yesterday_price: toCurrencyValues(getTotalValue(cards, now - ONE_DAY_AS_MS)),
      total_last_week_price: toCurrencyValues(getTotalValue(cards, now - 7 * ONE_DAY_AS_MS)),
    };
  }),
  serve('GET', 'GET_MANAGER_STATS_ENDPOINT', ':manager', ({ params, query, now }): ManagerStatsRecord => {
    const sport = query.text('sport');
    const secondCurrency = query.text('secondary_currency');
    return managerStats({
      manager: findManager(params.manager),
      sport: sport === Sports.All ? undefined : parseSport(sport),
      currency: query.choice('primary_currency', Currencies) ?? Currencies.eth,
      // The app sends "null" if the manager has no second currency.
      secondCurrency: Object.values(Currencies).find((currency) => currency === secondCurrency),
      now,
    });
  }),
  serve(
    'GET',
    'GET_MANAGER_STATS_ENDPOINT',
    ':manager/rosterHistory',
    ({ params, query, now }): RosterHistoryRecord => {
      const currency = query.choice('primary_currency', Currencies) ?? Currencies.eth;
      query.ignore('secondary_currency'); // the graph only shows the primary currency
      return {
        items: getRosterDays(findManager(params.manager), now).map(({ date, getCardsValue }) => {
          const getValue = (filter: (card: Card) => boolean) => toCurrencyValues(getCardsValue(filter))[currency];
          const [limited, rare, superRare, unique] = mapByScarcity((scarcity) =>
            getValue((card) => card.scarcity === scarcity),
          );
          const [football = 0, basketball = 0, baseball = 0] = SPORTS.map((sport) =>
            getValue(({ player }) => player.sport === sport),
          );
          return {
            date: toIsoDate(date),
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
      const matchesQuery = (move: Move) =>
        (TYPE_FILTERS[type] ?? TYPE_FILTERS.all)?.(move) &&
        (buyType === 'all' || (buyType === 'sales') === (move.from === manager)) &&
        (buyType !== 'buys_no_rewards' || move.kind !== Kind.Reward) &&
        (!sports.length || sports.includes(move.card.player.sport)) &&
        (!start || move.date >= Date.parse(start)) &&
        (!end || move.date <= Date.parse(end)) &&
        // A trade is only returned once, with the card that the manager received.
        (!move.inReturn || move.to === manager) &&
        matchesCardFilters(move.card, filters, now);
      const moves = ledgerOf(manager, now).filter((move) => TRANSACTION_LISTS[move.kind] && matchesQuery(move));
      const isInstantBuy = ({ kind }: Move) => kind === Kind.InstantBuy;
      const requestedMoves = page(moves.filter((move) => !isInstantBuy(move)));
      const [latest, earliest] = [requestedMoves[0]?.date ?? now, requestedMoves.at(-1)?.date ?? now];
      const instantBuys = moves.filter((move) => isInstantBuy(move) && move.date <= latest && move.date >= earliest);
      return toTransactions([...requestedMoves, ...instantBuys], now);
    },
  ),
];
