import { CardSeasonTypes } from '@/constants/cards';
import { WatchlistTypes } from '@/constants/watchlists';
import type {
  ManagerInTournamentRecord,
  ManagerPerformanceRecord,
  ManagersPerformanceAnswer,
  ManagerTournamentResultsRecord,
} from '@/records/results';
import type { WatchlistPlayersAnswer, PlayerWatchlistLinkRecord } from '@/records/watchlists';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { foldAccents } from '@/utils/foldAccents';
import { serve, type Call } from '../core/route';
import { sorted } from '../core/sorted';
import { findWatchlist, isFavorite, isOwned, typeOf, watchlistsOf } from '../saved/watchlists';
import { managersInTournament } from '../views/managersInTournament';
import { managersPerformance } from '../views/managersPerformance';
import { playerInWatchlist } from '../views/watchlist';
import { averagesIn } from '../world/averages';
import { findDivision } from '../world/divisions';
import { fitsFilters, isAsked, isWithin, scoreFilter } from '../world/filters';
import { findGameweek, sportOf } from '../world/gameweeks';
import { entriesOfManager } from '../world/leaderboards';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { floorOf, lotsOf, valuationOf, type Lot } from '../world/prices';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';

const [Limited, Rare, SuperRare, Unique] = CARD_SCARCITIES;

/** The players of a list that pass the filters. A price has to fit in one of the scarcities that are asked for. */
const playersIn = (call: Call): Player[] => {
  const { body, now } = call;
  const named = body.list('playerIds');
  const players = findWatchlist(call)
    .items.filter((id) => isAsked(named, (one) => one === id))
    .map(findPlayer);
  const [hasGameweek, gameweek] = [body.flag('gwFilter'), body.number('gwNumber')];
  const filters = {
    positions: body.list('position'),
    leagues: body.list('league'),
    teams: body.list('teams'),
    playingStatuses: body.list('playingStatus'),
    ages: body.range('ageRange'),
    under23: body.flag('u23'),
    gameweek: hasGameweek ? gameweek : undefined,
    scores: {
      5: scoreFilter(body.record('l5')),
      15: scoreFilter(body.record('l15')),
      40: scoreFilter(body.record('l40')),
    },
  };
  const asked = body.list('scarcity');
  const costs = (range: string, priceOf: (lot: Lot) => number) => {
    const bounds = body.range(range);
    return (player: Player) =>
      !bounds.some((bound) => bound !== undefined) ||
      lotsOf(player).some((lot) => isAsked(asked, (one) => one === lot.scarcity) && isWithin(priceOf(lot), bounds));
  };
  const valuation = (scarcity: CardScarcity) => (player: Player) =>
    valuationOf({ player, scarcity, season: CardSeasonTypes.All }, now).eth;
  const average = (window: 5 | 15 | 40) => (player: Player) => averagesIn(player, window, now).total;
  // The best average ranks first.
  const rank = (player: Player) => 100 - average(15)(player);
  const orders = {
    added: (player: Player) => players.indexOf(player),
    l5: average(5),
    l15: average(15),
    l40: average(40),
    realTimeLimited: valuation(Limited),
    realTimeRare: valuation(Rare),
    realTimeSuperRare: valuation(SuperRare),
    realTimeUnique: valuation(Unique),
    rankingPosition: rank,
    rankingOverall: rank,
  };
  const found = players
    .filter((player) => fitsFilters(player, filters, now))
    .filter(costs('bmpRange', (lot) => floorOf(lot, now)))
    .filter(costs('avgRange', (lot) => valuationOf(lot, now).eth));
  return sorted(found, body.text('sortBy'), orders, ({ id }) => id).slice(0, body.number('limit') || undefined);
};

const ownPlayerLists = (call: Call) =>
  [...watchlistsOf(call).values()].filter(
    (list) => list.enabled && isOwned(list, call) && typeOf(list) === WatchlistTypes.Player,
  );

export default [
  serve(
    'POST',
    'POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT',
    ':watchlistId/players/search',
    (call): WatchlistPlayersAnswer => ({
      players: playersIn(call).map((player) => playerInWatchlist(player, call)),
    }),
  ),
  serve('GET', 'GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT', ':playerId', (call) =>
    isFavorite(call, call.params.playerId ?? ''),
  ),
  serve('GET', 'GET_MANAGERS_PERFORMANCE_ENDPOINT', '', (call): ManagersPerformanceAnswer => {
    const { query, now } = call;
    const gameweek = findGameweek(query.text('gameweek'), sportOf(query.text('sport')));
    const managers = findWatchlist(call).items.map(findManager);
    const cards = (scarcity: CardScarcity) => (one: ManagerPerformanceRecord) => one.rewards?.[scarcity]?.total ?? 0;
    const orders = {
      added: ({ manager }: ManagerPerformanceRecord) => managers.findIndex(({ slug }) => slug === manager.Slug),
      ethEarned: (one: ManagerPerformanceRecord) => one.ethEarned,
      name: ({ manager }: ManagerPerformanceRecord) => foldAccents(manager.Nickname),
      rank: (one: ManagerPerformanceRecord) => one.rank,
      rewardsLimited: cards(Limited),
      rewardsRare: cards(Rare),
      rewardsSuperRare: cards(SuperRare),
      rewardsUnique: cards(Unique),
      vx5Wins: ({ manager }: ManagerPerformanceRecord) =>
        entriesOfManager(findManager(manager.Slug), gameweek, now).filter(({ rank }) => rank === 1).length,
    };
    const list = managersPerformance(managers, gameweek, now);
    return { managers: sorted(list, query.text('sortBy'), orders, ({ manager }) => manager.Slug) };
  }),
  serve('GET', 'GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT', ':division', (call): ManagerTournamentResultsRecord => {
    const { params, query, now } = call;
    const gameweek = findGameweek(query.text('gameweek'), sportOf(query.text('sport')));
    const managers = findWatchlist(call).items.map(findManager);
    const answer = managersInTournament(managers, findDivision(params.division), gameweek, now);
    const lineupOf = ({
      lineup,
    }: ManagerInTournamentRecord): { Rank?: number; rank?: number; Score?: string; score?: number } =>
      (lineup?.lineup ?? {}) as object;
    const place = (one: ManagerInTournamentRecord) => lineupOf(one).Rank ?? lineupOf(one).rank ?? Infinity;
    const points = (one: ManagerInTournamentRecord) => Number(lineupOf(one).Score ?? lineupOf(one).score ?? 0);
    const orders = {
      added: ({ manager }: ManagerInTournamentRecord) => managers.findIndex(({ slug }) => slug === manager?.Slug),
      name: ({ manager }: ManagerInTournamentRecord) => foldAccents(manager?.Nickname ?? ''),
      rank: ({ rank = 0 }: ManagerInTournamentRecord) => rank,
      lineup: place,
      gwRank: place,
      rewards: place,
      gwPoints: points,
    };
    const list = sorted(answer.managers ?? [], query.text('sortBy'), orders, ({ manager }) => manager?.Slug ?? '');
    return { ...answer, managers: list };
  }),
  serve('GET', 'GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', ':playerId', (call): PlayerWatchlistLinkRecord[] =>
    ownPlayerLists(call).map(({ id, name, privacy, sport, items }) => {
      const isItemInWatchlist = items.includes(call.params.playerId ?? '');
      return { id, name, privacy, sport, nbItems: items.length, isItemInWatchlist };
    }),
  ),
  // The lists that are named hold him from then on, and no others.
  serve('POST', 'POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', '', (call) => {
    const [playerId, named] = [findPlayer(call.body.text('itemId')).id, call.body.list('watchlistIds')];
    for (const list of ownPlayerLists(call)) {
      if (named.includes(list.id) === list.items.includes(playerId)) continue;
      list.items = getNewValuesOnPressItem(list.items, playerId);
      list.updated = call.now;
    }
    return { status: 'success' };
  }),
];
