import { CardSeasonTypes } from '@/constants/cards';
import { WatchlistTypes } from '@/constants/watchlists';
import type {
  ManagerInTournamentRecord,
  ManagerPerformanceRecord,
  ManagerPerformancesResponse,
  ManagerTournamentResultsRecord,
} from '@/records/results';
import type { WatchlistPlayersResponse, PlayerWatchlistLinkRecord } from '@/records/watchlists';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { foldAccents } from '@/utils/foldAccents';
import { applySortOrder } from '../core/applySortOrder';
import { serve, type HandlerContext } from '../core/route';
import { findWatchlist, isFavorite, isOwned, getWatchlistType, getWatchlists } from '../saved/watchlists';
import { managersPerformance } from '../views/managersPerformance';
import { toTournamentResults } from '../views/tournamentResults';
import { toWatchlistPlayer } from '../views/watchlist';
import { getWindowAverages } from '../world/averages';
import { findDivision } from '../world/divisions';
import { matchesPlayerFilters, matchesFilter, isWithin, toScoreFilter } from '../world/filters';
import { findGameweek, parseSport } from '../world/gameweeks';
import { entriesOfManager } from '../world/leaderboards';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { getFloorPrice, getPriceGroups, getValuation, type PriceGroup } from '../world/prices';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';

const [Limited, Rare, SuperRare, Unique] = CARD_SCARCITIES;

/**
 * Returns the players of a watchlist that match the filters. Price filters match if the price in at least one of the
 * requested scarcities is within the range.
 */
const searchWatchlistPlayers = (context: HandlerContext): Player[] => {
  const { body, now } = context;
  const requestedIds = body.list('playerIds');
  const players = findWatchlist(context)
    .items.filter((id) => matchesFilter(requestedIds, (item) => item === id))
    .map(findPlayer);
  const [hasGameweekFilter, gameweek] = [body.flag('gwFilter'), body.number('gwNumber')];
  const filters = {
    positions: body.list('position'),
    leagues: body.list('league'),
    teams: body.list('teams'),
    playingStatuses: body.list('playingStatus'),
    ages: body.range('ageRange'),
    under23: body.flag('u23'),
    gameweek: hasGameweekFilter ? gameweek : undefined,
    scores: {
      5: toScoreFilter(body.record('l5')),
      15: toScoreFilter(body.record('l15')),
      40: toScoreFilter(body.record('l40')),
    },
  };
  const scarcities = body.list('scarcity');
  const createPriceFilter = (fieldName: string, getPrice: (priceGroup: PriceGroup) => number) => {
    const bounds = body.range(fieldName);
    return (player: Player) =>
      !bounds.some((bound) => bound !== undefined) ||
      getPriceGroups(player).some(
        (priceGroup) =>
          matchesFilter(scarcities, (item) => item === priceGroup.scarcity) && isWithin(getPrice(priceGroup), bounds),
      );
  };
  const createValuationGetter = (scarcity: CardScarcity) => (player: Player) =>
    getValuation({ player, scarcity, season: CardSeasonTypes.All }, now).eth;
  const createAverageGetter = (window: 5 | 15 | 40) => (player: Player) => getWindowAverages(player, window, now).total;
  // Rank 1 is the best, so a higher average gives a lower number.
  const toRank = (player: Player) => 100 - createAverageGetter(15)(player);
  const sortValueGetters = {
    added: (player: Player) => players.indexOf(player),
    l5: createAverageGetter(5),
    l15: createAverageGetter(15),
    l40: createAverageGetter(40),
    realTimeLimited: createValuationGetter(Limited),
    realTimeRare: createValuationGetter(Rare),
    realTimeSuperRare: createValuationGetter(SuperRare),
    realTimeUnique: createValuationGetter(Unique),
    rankingPosition: toRank,
    rankingOverall: toRank,
  };
  const filteredPlayers = players
    .filter((player) => matchesPlayerFilters(player, filters, now))
    .filter(createPriceFilter('bmpRange', (priceGroup) => getFloorPrice(priceGroup, now)))
    .filter(createPriceFilter('avgRange', (priceGroup) => getValuation(priceGroup, now).eth));
  return applySortOrder(filteredPlayers, body.text('sortBy'), sortValueGetters, ({ id }) => id).slice(
    0,
    body.number('limit') || undefined,
  );
};

const getOwnPlayerWatchlists = (context: HandlerContext) =>
  [...getWatchlists(context).values()].filter(
    (list) => list.enabled && isOwned(list, context) && getWatchlistType(list) === WatchlistTypes.Player,
  );

export default [
  serve(
    'POST',
    'POST_SEARCH_PLAYERS_IN_WATCHLIST_ENDPOINT',
    ':watchlistId/players/search',
    (context): WatchlistPlayersResponse => ({
      players: searchWatchlistPlayers(context).map((player) => toWatchlistPlayer(player, context)),
    }),
  ),
  serve('GET', 'GET_IS_IN_PLAYERS_WATCHLISTS_ENDPOINT', ':playerId', (context) =>
    isFavorite(context, context.params.playerId ?? ''),
  ),
  serve('GET', 'GET_MANAGERS_PERFORMANCE_ENDPOINT', '', (context): ManagerPerformancesResponse => {
    const { query, now } = context;
    const gameweek = findGameweek(query.text('gameweek'), parseSport(query.text('sport')));
    const managers = findWatchlist(context).items.map(findManager);
    const countRewardCards = (scarcity: CardScarcity) => (item: ManagerPerformanceRecord) =>
      item.rewards?.[scarcity]?.total ?? 0;
    const sortValueGetters = {
      added: ({ manager }: ManagerPerformanceRecord) => managers.findIndex(({ slug }) => slug === manager.Slug),
      ethEarned: (item: ManagerPerformanceRecord) => item.ethEarned,
      name: ({ manager }: ManagerPerformanceRecord) => foldAccents(manager.Nickname),
      rank: (item: ManagerPerformanceRecord) => item.rank,
      rewardsLimited: countRewardCards(Limited),
      rewardsRare: countRewardCards(Rare),
      rewardsSuperRare: countRewardCards(SuperRare),
      rewardsUnique: countRewardCards(Unique),
      vx5Wins: ({ manager }: ManagerPerformanceRecord) =>
        entriesOfManager(findManager(manager.Slug), gameweek, now).filter(({ rank }) => rank === 1).length,
    };
    const list = managersPerformance(managers, gameweek, now);
    return { managers: applySortOrder(list, query.text('sortBy'), sortValueGetters, ({ manager }) => manager.Slug) };
  }),
  serve(
    'GET',
    'GET_MANAGERS_TOURNAMENT_PERFORMANCE_ENDPOINT',
    ':division',
    (context): ManagerTournamentResultsRecord => {
      const { params, query, now } = context;
      const gameweek = findGameweek(query.text('gameweek'), parseSport(query.text('sport')));
      const managers = findWatchlist(context).items.map(findManager);
      const response = toTournamentResults(managers, findDivision(params.division), gameweek, now);
      const getLineup = ({
        lineup,
      }: ManagerInTournamentRecord): { Rank?: number; rank?: number; Score?: string; score?: number } =>
        (lineup?.lineup ?? {}) as object;
      const getRank = (item: ManagerInTournamentRecord) => getLineup(item).Rank ?? getLineup(item).rank ?? Infinity;
      const getPoints = (item: ManagerInTournamentRecord) =>
        Number(getLineup(item).Score ?? getLineup(item).score ?? 0);
      const sortValueGetters = {
        added: ({ manager }: ManagerInTournamentRecord) => managers.findIndex(({ slug }) => slug === manager?.Slug),
        name: ({ manager }: ManagerInTournamentRecord) => foldAccents(manager?.Nickname ?? ''),
        rank: ({ rank = 0 }: ManagerInTournamentRecord) => rank,
        lineup: getRank,
        gwRank: getRank,
        rewards: getRank,
        gwPoints: getPoints,
      };
      const list = applySortOrder(
        response.managers ?? [],
        query.text('sortBy'),
        sortValueGetters,
        ({ manager }) => manager?.Slug ?? '',
      );
      return { ...response, managers: list };
    },
  ),
  serve('GET', 'GET_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', ':playerId', (context): PlayerWatchlistLinkRecord[] =>
    getOwnPlayerWatchlists(context).map(({ id, name, privacy, sport, items }) => {
      const isItemInWatchlist = items.includes(context.params.playerId ?? '');
      return { id, name, privacy, sport, nbItems: items.length, isItemInWatchlist };
    }),
  ),
  // Adds the player to the requested watchlists, and removes the player from the user's other enabled watchlists.
  serve('POST', 'POST_SAVE_PLAYER_LINKS_TO_WATCHLISTS_ENDPOINT', '', (context) => {
    const [playerId, requestedIds] = [findPlayer(context.body.text('itemId')).id, context.body.list('watchlistIds')];
    for (const list of getOwnPlayerWatchlists(context)) {
      if (requestedIds.includes(list.id) === list.items.includes(playerId)) continue;
      list.items = getNewValuesOnPressItem(list.items, playerId);
      list.updated = context.now;
    }
    return { status: 'success' };
  }),
];
