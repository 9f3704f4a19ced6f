import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { CardsSortOrders } from '@/constants/playerRankings';
import { BaseballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { managerOf } from '../core/accounts';
import { applySortOrder } from '../core/applySortOrder';
import { serve, type HandlerContext } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { toPlayerRecord, playerStatus } from '../views/player';
import { toPlayerAverages } from '../views/playerInfo';
import { createStatReader, toRankingRow } from '../views/playerRanking';
import { toClubRecord } from '../views/team';
import { averagesOf } from '../world/averages';
import { EXCHANGE_RATES } from '../world/exchangeRates';
import { matchesPlayerFilters, isWithin } from '../world/filters';
import { getOwnedPlayers } from '../world/galleries';
import { parseSport } from '../world/gameweeks';
import { playersOf } from '../world/players';
import { getFloorPrice, getValuation } from '../world/prices';
import { CARD_SCARCITIES } from '../world/scarcities';
import type { Player } from '../world/types';

const PLAYER_SORT_FIELDS = [...new Set(Object.values(CardsSortOrders).map((order) => order.split(',')[0] ?? ''))];

/** Returns a filter for players by floor price or by valuation, depending on which fields the query has. */
const createPriceFilter = ({ query, now }: HandlerContext) => {
  const [priceType] = ['floor', 'val'].filter((value) => query.has(`${value}_scarcity`));
  const scarcity = CARD_SCARCITIES.find((value) => value === query.text(`${priceType}_scarcity`));
  const rate = EXCHANGE_RATES[query.text(`${priceType}_currency`) as Currencies] ?? 1;
  const bounds = [query.number(`${priceType}_min`), query.number(`${priceType}_max`)] as const;
  return (player: Player) => {
    if (!scarcity) return true;
    const priceGroup = { player, scarcity, season: CardSeasonTypes.All };
    const price = priceType === 'floor' ? getFloorPrice(priceGroup, now) : getValuation(priceGroup, now).eth;
    return price > 0 && isWithin(price * rate, [...bounds]);
  };
};

const getRankedPlayers = (context: HandlerContext) => {
  const { account, query, now } = context;
  const sport = parseSport(query.text('sport'));
  const filters = {
    positions: query.list('position'),
    leagues: query.list('league'),
    competitions: query.list('competitionsEligible'),
    under23: query.flag('u23'),
    gameweek: query.number('gw'),
  };
  const manager = managerOf(account);
  const ownedPlayers = manager && getOwnedPlayers(manager, sport);
  const isInGallery = query.flag('inGallery');
  const limit = query.number('minApps') ?? 0;
  // In basketball, `minApps` is the maximum average score. In other sports, it is the minimum number of games. Starting
  // pitchers need only a fifth of it, because they play one game in five.
  const matchesLimit = (player: Player) =>
    sport === Sports.VexaloBasketball
      ? averagesOf(player, 10, now).total <= limit
      : averagesOf(player, 15, now).played * (player.position === BaseballPositionsShort.SP ? 5 : 1) >= limit;
  query.ignore('scoring');
  const players = playersOf(sport).filter(
    (player) =>
      matchesPlayerFilters(player, filters, now) && (!isInGallery || ownedPlayers?.has(player)) && matchesLimit(player),
  );
  const sortValueGetters = Object.fromEntries(PLAYER_SORT_FIELDS.map((name) => [name, createStatReader(name, now)]));
  return applySortOrder(
    players.filter(createPriceFilter(context)),
    query.text('sort'),
    sortValueGetters,
    ({ id }) => id,
  );
};

/** Returns four of the best football players, and two each from basketball and baseball. */
const getTrendingPlayers = () =>
  [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloFootball, Sports.VexaloBaseball].flatMap(
    (sport, index) => [...playersOf(sport)].sort((a, b) => b.talent - a.talent).slice(index, index + 2),
  );

export default [
  serve('GET', 'GET_PLAYERS_RANKINGS_ENDPOINT', '', (context) =>
    context.page(getRankedPlayers(context)).map((player) => toRankingRow(player, context.now)),
  ),
  serve('GET', 'GET_TRENDING_PLAYERS_ENDPOINT', '', (context): TrendingPlayerRecord[] =>
    getTrendingPlayers().map((player) => ({
      player: toPlayerRecord(player, context.now),
      team: toClubRecord(player, context.now),
      scores: toPlayerAverages(player, context.now),
      availability_status: playerStatus(player, context.now),
      is_favorite: isFavorite(context, player.id),
      has_player_alerts: hasPriceAlerts(context, player.id),
    })),
  ),
];
