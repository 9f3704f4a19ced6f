import { GameweekCenterRewardsSortOrder } from '@/constants/gameweekRewards';
import { BoxQuality } from '@/constants/rewards';
import { UPPERCASE_SCARCITIES_FOR_LIST } from '@/constants/scarcities';
import type { WonBoxRecord, WonCardRecord } from '@/records/gameweekRewards';
import { sumOf } from '../core/numbers';
import { serve, type Call } from '../core/route';
import { isWatchedIn } from '../saved/watchlists';
import { wonBoxes, wonCards } from '../views/wonRewards';
import { DIVISIONS, divisionId, findDivision } from '../world/divisions';
import { containsText } from '../world/filters';
import { findGameweek, sportOf } from '../world/gameweeks';
import { entriesOf, leaderboardOf } from '../world/leaderboards';

const asked = ({ params, query, now }: Call) => {
  const gameweek = findGameweek(params.gameweek, sportOf(query.text('sport')));
  return { gameweek, entries: entriesOf(gameweek, now) };
};

const KINDS = { cards: UPPERCASE_SCARCITIES_FOR_LIST, boxes: Object.values(BoxQuality) };
/** Serves the tournaments and the figures of one tab. */
const serveTab = (tab: 'cards' | 'boxes') => [
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS', `:gameweek/all/${tab}/competitions`, (call) => {
    const { gameweek, entries } = asked(call);
    const won = new Set(entries.flatMap(({ prize, lineup }) => (prize?.[tab]?.length ? lineup.division : [])));
    const competitions = DIVISIONS.filter((division) => won.has(division));
    return {
      competitions: competitions.map((division) => ({
        displayName: division.name,
        divisionId: divisionId(division, gameweek),
      })),
    };
  }),
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN', `:gameweek/all/${tab}/stats`, (call) => {
    const kinds = asked(call).entries.flatMap(({ prize }) =>
      tab === 'cards' ? (prize?.cards ?? []).map(({ scarcity }) => scarcity as string) : (prize?.boxes ?? []),
    );
    const stats: Record<string, number> = Object.fromEntries(KINDS[tab].map((kind) => [kind, 0]));
    for (const kind of kinds) stats[kind] = (stats[kind] ?? 0) + 1;
    return { stats };
  }),
];

const { RANK_DESC, TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC, ODDS_ASC, ODDS_DESC } = GameweekCenterRewardsSortOrder;
type Figures = { rank: number; worth: number; odds: number };
/** The best rank first, unless another order is asked for. */
const inOrder = <Row>(rows: Row[], order: string | undefined, figuresOf: (row: Row) => Figures) => {
  const field = [TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC].some((one) => one === order)
    ? 'worth'
    : [ODDS_ASC, ODDS_DESC].some((one) => one === order)
      ? 'odds'
      : 'rank';
  const sign = [RANK_DESC, TOTAL_VALUATION_DESC, ODDS_DESC].some((one) => one === order) ? -1 : 1;
  return rows.sort((a, b) => sign * (figuresOf(a)[field] - figuresOf(b)[field]));
};

const table = ({ params, query, now }: Call) => {
  const gameweek = findGameweek(params.gameweek, sportOf(query.text('sport')));
  const search = query.text('query');
  return leaderboardOf(findDivision(params.division), gameweek, now).filter(({ lineup }) =>
    containsText(lineup.manager.nickname, search),
  );
};
/** Whether a card's player is in one of the watchlists that are asked for. */
const watched = (call: Call) => {
  const isWatched = isWatchedIn(call, call.query.list('watchlists'));
  return ({ card }: Pick<WonCardRecord, 'card'>) => isWatched(card.PlayerId ?? '');
};

export default [
  ...serveTab('cards'),
  ...serveTab('boxes'),
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS', ':gameweek/:division/cards', (call) => {
    const order = call.query.choice('sort', GameweekCenterRewardsSortOrder);
    const rewards = table(call)
      .flatMap((entry) => wonCards(entry, call.now))
      .filter(watched(call));
    const figures = ({ lineup, valuation }: WonCardRecord) => ({
      rank: lineup.Rank,
      worth: valuation.Valuation,
      odds: 1,
    });
    return { rewards: inOrder(rewards, order, figures) };
  }),
  serve('GET', 'GET_GAMEWEEK_CENTER_REWARDS', ':gameweek/:division/boxes', (call) => {
    const order = call.query.choice('sort', GameweekCenterRewardsSortOrder);
    const tiers = call.query.list('tiers');
    const isWatched = watched(call);
    const isEveryBoxAsked = !tiers.length && !call.query.list('watchlists').length;
    const rewardsBoxes = table(call)
      .flatMap((entry) => wonBoxes(entry, call.now))
      .filter(
        ({ probabilisticBundleCards = [] }) =>
          isEveryBoxAsked ||
          probabilisticBundleCards.some(
            (one) => isWatched(one) && (!tiers.length || tiers.includes(String(one.probabilisticBundleCard.tier))),
          ),
      );
    const figures = ({ lineup, probabilisticBundle, probabilisticBundleCards = [] }: WonBoxRecord) => ({
      rank: lineup.Rank,
      worth: sumOf(probabilisticBundleCards, ({ cardValuation }) => cardValuation.Valuation),
      odds: probabilisticBundle.probability,
    });
    return { rewardsBoxes: inOrder(rewardsBoxes, order, figures) };
  }),
];
