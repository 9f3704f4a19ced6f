import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { CardsSortOrders } from '@/constants/playerRankings';
import { BaseballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { managerOf } from '../core/accounts';
import { serve, type Call } from '../core/route';
import { sorted } from '../core/sorted';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { playerRecord, playerStatus } from '../views/player';
import { averagesRecord } from '../views/playerInfo';
import { rankedBy, rankingRow } from '../views/playerRanking';
import { clubRecord } from '../views/team';
import { averagesOf } from '../world/averages';
import { fitsFilters, isWithin } from '../world/filters';
import { ownedPlayers } from '../world/galleries';
import { sportOf } from '../world/gameweeks';
import { playersOf } from '../world/players';
import { floorOf, valuationOf } from '../world/prices';
import { RATES } from '../world/rates';
import { CARD_SCARCITIES } from '../world/scarcities';
import type { Player } from '../world/types';

const SORT_FIELDS = [...new Set(Object.values(CardsSortOrders).map((order) => order.split(',')[0] ?? ''))];

/** Which of the two prices is filtered by shows in the names of its fields. */
const costsAsAsked = ({ query, now }: Call) => {
  const [kind] = ['floor', 'val'].filter((one) => query.has(`${one}_scarcity`));
  const scarcity = CARD_SCARCITIES.find((one) => one === query.text(`${kind}_scarcity`));
  const rate = RATES[query.text(`${kind}_currency`) as Currencies] ?? 1;
  const bounds = [query.number(`${kind}_min`), query.number(`${kind}_max`)] as const;
  return (player: Player) => {
    if (!scarcity) return true;
    const lot = { player, scarcity, season: CardSeasonTypes.All };
    const price = kind === 'floor' ? floorOf(lot, now) : valuationOf(lot, now).eth;
    return price > 0 && isWithin(price * rate, [...bounds]);
  };
};

const ranking = (call: Call) => {
  const { account, query, now } = call;
  const sport = sportOf(query.text('sport'));
  const filters = {
    positions: query.list('position'),
    leagues: query.list('league'),
    competitions: query.list('competitionsEligible'),
    under23: query.flag('u23'),
    gameweek: query.number('gw'),
  };
  const manager = managerOf(account);
  const own = manager && ownedPlayers(manager, sport);
  const isInGallery = query.flag('inGallery');
  const limit = query.number('minApps') ?? 0;
  // A starting pitcher plays one game of five.
  const playsAsAsked = (player: Player) =>
    sport === Sports.VexaloBasketball
      ? averagesOf(player, 10, now).total <= limit
      : averagesOf(player, 15, now).played * (player.position === BaseballPositionsShort.SP ? 5 : 1) >= limit;
  query.ignore('scoring');
  const players = playersOf(sport).filter(
    (player) => fitsFilters(player, filters, now) && (!isInGallery || own?.has(player)) && playsAsAsked(player),
  );
  const orders = Object.fromEntries(SORT_FIELDS.map((name) => [name, rankedBy(name, now)]));
  return sorted(players.filter(costsAsAsked(call)), query.text('sort'), orders, ({ id }) => id);
};

/** Of each sport the best two, and two more of football. */
const trending = () =>
  [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloFootball, Sports.VexaloBaseball].flatMap(
    (sport, place) => [...playersOf(sport)].sort((a, b) => b.talent - a.talent).slice(place, place + 2),
  );

export default [
  serve('GET', 'GET_PLAYERS_RANKINGS_ENDPOINT', '', (call) =>
    call.page(ranking(call)).map((player) => rankingRow(player, call.now)),
  ),
  serve('GET', 'GET_TRENDING_PLAYERS_ENDPOINT', '', (call): TrendingPlayerRecord[] =>
    trending().map((player) => ({
      player: playerRecord(player, call.now),
      team: clubRecord(player, call.now),
      scores: averagesRecord(player, call.now),
      availability_status: playerStatus(player, call.now),
      is_favorite: isFavorite(call, player.id),
      has_player_alerts: hasPriceAlerts(call, player.id),
    })),
  ),
];
