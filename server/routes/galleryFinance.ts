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
import { applySortOrder } from '../core/applySortOrder';
import type { Fields } from '../core/fields';
import { serve } from '../core/route';
import { toIsoDate } from '../views/date';
import { toRosterPrice } from '../views/galleryCard';
import { managerStats } from '../views/managerStats';
import { toCurrencyValues } from '../views/price';
import { toTransactions, TRANSACTION_LIST_BY_MOVE_KIND } from '../views/transaction';
import { getTotalCardValue, getCardValue, type Card } from '../world/cards';
import { matchesCardFilters } from '../world/filters';
import { cardsOf } from '../world/galleries';
import { getGalleryHistory } from '../world/galleryHistory';
import { parseSport, SPORTS } from '../world/gameweeks';
import { ledgerOf, type CardMove } from '../world/ledger';
import { findManager } from '../world/managers';
import { mapScarcities } from '../world/scarcities';

/** Returns a manager's cards that match the filters of the price list. */
const getFilteredCards = (body: Fields, now: number) => {
  const sport = body.text('sport');
  const filters = { positions: body.list('position'), leagues: body.list('league'), scarcities: body.list('scarcity') };
  return cardsOf(findManager(body.text('manager')), sport === Sports.All ? undefined : parseSport(sport)).filter(
    (card) => matchesCardFilters(card, filters, now),
  );
};

const TRANSACTION_TYPE_FILTERS: Record<string, (move: CardMove) => boolean> = {
  all: () => true,
  auction: ({ kind }) => TRANSACTION_LIST_BY_MOVE_KIND[kind] === 'auctions',
  reward: ({ kind }) => kind === Kind.Reward,
  public_offer: ({ kind }) => kind === Kind.SingleSaleOffer,
  direct_offer: ({ kind }) => kind === Kind.DirectOffer || kind === Kind.Trade,
};

export default [
  serve('POST', 'POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT', '', (context): RosterPriceRecord[] => {
    const { body, now, page } = context;
    body.ignore('currency'); // the exchange rates are fixed, so the order is the same in every currency
    const rows = getFilteredCards(body, now).map((card) => {
      const worth = {
        now: getCardValue(card, now),
        yesterday: getCardValue(card, now - ONE_DAY_AS_MS),
        lastWeek: getCardValue(card, now - 7 * ONE_DAY_AS_MS),
      };
      return { card, worth };
    });
    type CardWithValues = (typeof rows)[number];
    const sortValueGetters = {
      price: ({ worth }: CardWithValues) => worth.now,
      yesterday_variation: ({ worth }: CardWithValues) => worth.now / worth.yesterday || 0,
      last_week_variation: ({ worth }: CardWithValues) => worth.now / worth.lastWeek || 0,
    };
    const order = `${body.text('criteria')},${body.text('order')}`;
    return page(applySortOrder(rows, order, sortValueGetters, ({ card }) => card.id)).map(({ card, worth }) =>
      toRosterPrice(card, context, worth),
    );
  }),
  serve('POST', 'POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT', '', ({ body, now }): RosterValuationRecord => {
    const cards = getFilteredCards(body, now);
    return {
      total_price: toCurrencyValues(getTotalCardValue(cards, now)),
      total_yesterday_price: toCurrencyValues(getTotalCardValue(cards, now - ONE_DAY_AS_MS)),
      total_last_week_price: toCurrencyValues(getTotalCardValue(cards, now - 7 * ONE_DAY_AS_MS)),
    };
  }),
  serve('GET', 'GET_MANAGER_STATS_ENDPOINT', ':manager', ({ params, query, now }): ManagerStatsRecord => {
    const sport = query.text('sport');
    const secondCurrency = query.text('secondary_currency');
    return managerStats({
      manager: findManager(params.manager),
      sport: sport === Sports.All ? undefined : parseSport(sport),
      currency: query.choice('primary_currency', Currencies) ?? Currencies.eth,
      // The app sends "null" if the user has no second currency.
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
        items: getGalleryHistory(findManager(params.manager), now).map(({ date, getCardsValue }) => {
          const getValue = (filter: (card: Card) => boolean) => toCurrencyValues(getCardsValue(filter))[currency];
          const [limited, rare, superRare, unique] = mapScarcities((scarcity) =>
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
      const matchesQuery = (move: CardMove) =>
        (TRANSACTION_TYPE_FILTERS[type] ?? TRANSACTION_TYPE_FILTERS.all)?.(move) &&
        (buyType === 'all' || (buyType === 'sales') === (move.from === manager)) &&
        (buyType !== 'buys_no_rewards' || move.kind !== Kind.Reward) &&
        (!sports.length || sports.includes(move.card.player.sport)) &&
        (!start || move.date >= Date.parse(start)) &&
        (!end || move.date <= Date.parse(end)) &&
        // A trade is only returned once, with the card that the manager received.
        (!move.inReturn || move.to === manager) &&
        matchesCardFilters(move.card, filters, now);
      const moves = ledgerOf(manager, now).filter(
        (move) => TRANSACTION_LIST_BY_MOVE_KIND[move.kind] && matchesQuery(move),
      );
      const isInstantBuy = ({ kind }: CardMove) => kind === Kind.InstantBuy;
      const pagedMoves = moves.filter((move) => !isInstantBuy(move));
      const requestedMoves = page(pagedMoves);
      // Instant buys aren't counted as part of a page. Each is returned with the transaction that precedes it in time.
      const isOnPage = ({ date }: CardMove) => {
        const previousMove = pagedMoves.find((move) => move.date <= date) ?? pagedMoves.at(-1);
        return !previousMove || requestedMoves.includes(previousMove);
      };
      const instantBuys = moves.filter((move) => isInstantBuy(move) && isOnPage(move));
      return toTransactions([...requestedMoves, ...instantBuys], now);
    },
  ),
];
