import { GameweekCenterRewardsSortOrder } from '@/constants/gameweekRewards';
import { BoxQuality } from '@/constants/rewards';
import { UPPERCASE_SCARCITIES_FOR_LIST } from '@/constants/scarcities';
import type { WonBoxRecord, WonCardRecord } from '@/records/gameweekRewards';
import { countByValue } from '../core/groups';
import { sumBy } from '../core/numbers';
import { serve, type HandlerContext } from '../core/route';
import { createWatchlistFilter } from '../saved/watchlists';
import { getWonBoxes, getWonCards } from '../views/wonRewards';
import { DIVISIONS, divisionId, findDivision } from '../world/divisions';
import { containsText } from '../world/filters';
import { findGameweek, parseSport } from '../world/gameweeks';
import { entriesOf, leaderboardOf } from '../world/leaderboards';

const getGameweekEntries = ({ params, query, now }: HandlerContext) => {
  const gameweek = findGameweek(params.gameweek, parseSport(query.text('sport')));
  return { gameweek, entries: entriesOf(gameweek, now) };
};

const REWARD_KINDS = { cards: UPPERCASE_SCARCITIES_FOR_LIST, boxes: Object.values(BoxQuality) };
/** Creates the routes that return a tab's tournaments and reward counts. */
const createRewardTabRoutes = (tab: 'cards' | 'boxes') => [
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS', `:gameweek/all/${tab}/competitions`, (context) => {
    const { gameweek, entries } = getGameweekEntries(context);
    const rewardedDivisions = new Set(
      entries.flatMap(({ prize, lineup }) => (prize?.[tab]?.length ? lineup.division : [])),
    );
    const competitions = DIVISIONS.filter((division) => rewardedDivisions.has(division));
    return {
      competitions: competitions.map((division) => ({
        displayName: division.name,
        divisionId: divisionId(division, gameweek),
      })),
    };
  }),
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN', `:gameweek/all/${tab}/stats`, (context) => {
    const kinds = getGameweekEntries(context).entries.flatMap(({ prize }) =>
      tab === 'cards' ? (prize?.cards ?? []).map(({ scarcity }) => scarcity as string) : (prize?.boxes ?? []),
    );
    const counts = countByValue(kinds);
    return { stats: Object.fromEntries(REWARD_KINDS[tab].map((kind) => [kind, counts.get(kind) ?? 0])) };
  }),
];

const { RANK_DESC, TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC, ODDS_ASC, ODDS_DESC } = GameweekCenterRewardsSortOrder;
type RewardSortValues = { rank: number; worth: number; odds: number };
/** Sorts rewards by rank, best first, unless the request asks for another order. */
const sortRewards = <Row>(rows: Row[], order: string | undefined, getSortValues: (row: Row) => RewardSortValues) => {
  const field = [TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC].some((item) => item === order)
    ? 'worth'
    : [ODDS_ASC, ODDS_DESC].some((item) => item === order)
      ? 'odds'
      : 'rank';
  const sortDirection = [RANK_DESC, TOTAL_VALUATION_DESC, ODDS_DESC].some((item) => item === order) ? -1 : 1;
  return rows.sort((a, b) => sortDirection * (getSortValues(a)[field] - getSortValues(b)[field]));
};

const searchLeaderboard = ({ params, query, now }: HandlerContext) => {
  const gameweek = findGameweek(params.gameweek, parseSport(query.text('sport')));
  const searchText = query.text('query');
  return leaderboardOf(findDivision(params.division), gameweek, now).filter(({ lineup }) =>
    containsText(lineup.manager.nickname, searchText),
  );
};
/** Returns a filter for cards whose player is in one of the requested watchlists. */
const createWatchedCardFilter = (context: HandlerContext) => {
  const isWatched = createWatchlistFilter(context, context.query.list('watchlists'));
  return ({ card }: Pick<WonCardRecord, 'card'>) => isWatched(card.PlayerId ?? '');
};

export default [
  ...createRewardTabRoutes('cards'),
  ...createRewardTabRoutes('boxes'),
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS', ':gameweek/:division/cards', (context) => {
    const order = context.query.choice('sort', GameweekCenterRewardsSortOrder);
    const rewards = searchLeaderboard(context)
      .flatMap((entry) => getWonCards(entry, context.now))
      .filter(createWatchedCardFilter(context));
    const toSortValues = ({ lineup, valuation }: WonCardRecord) => ({
      rank: lineup.Rank,
      worth: valuation.Valuation,
      odds: 1,
    });
    return { rewards: sortRewards(rewards, order, toSortValues) };
  }),
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS', ':gameweek/:division/boxes', (context) => {
    const order = context.query.choice('sort', GameweekCenterRewardsSortOrder);
    const tiers = context.query.list('tiers');
    const isWatched = createWatchedCardFilter(context);
    const isUnfiltered = !tiers.length && !context.query.list('watchlists').length;
    const rewardsBoxes = searchLeaderboard(context)
      .flatMap((entry) => getWonBoxes(entry, context.now))
      .filter(
        ({ probabilisticBundleCards = [] }) =>
          isUnfiltered ||
          probabilisticBundleCards.some(
            (item) => isWatched(item) && (!tiers.length || tiers.includes(String(item.probabilisticBundleCard.tier))),
          ),
      );
    const toSortValues = ({ lineup, probabilisticBundle, probabilisticBundleCards = [] }: WonBoxRecord) => ({
      rank: lineup.Rank,
      worth: sumBy(probabilisticBundleCards, ({ cardValuation }) => cardValuation.Valuation),
      odds: probabilisticBundle.probability,
    });
    return { rewardsBoxes: sortRewards(rewardsBoxes, order, toSortValues) };
  }),
];
