import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { serve, type HandlerContext } from '../core/route';
import { hiddenLineups } from '../saved/marks';
import { toAmericanResults } from '../views/americanResults';
import { toFootballResults, lineupResults } from '../views/footballResults';
import { longTermLeagues } from '../views/longTermLeague';
import { findGameweek, parseGameweek, type Sport } from '../world/gameweeks';
import { entriesOf, entriesOfManager } from '../world/leaderboards';
import { findLongTermLeague } from '../world/longTermLeagues';
import { findManager } from '../world/managers';

type Hideable = { hidden?: boolean };
/** Marks the items that the account has hidden. Returns `null` for an empty list, like the real API. */
const markHiddenItems = <Item extends Hideable>(
  context: HandlerContext,
  items: Item[],
  getId: (item: Item) => string,
): Item[] | null =>
  items.length
    ? items.map((item) => ({ ...item, hidden: hiddenLineups(context).get(getId(item)) ?? item.hidden ?? false }))
    : null;

const serveAmericanResults = (
  endpoint: 'GET_VX5_BASKETBALL_RESULTS_ENDPOINT' | 'GET_VX5_BASEBALL_RESULTS_ENDPOINT',
  sport: Sport,
) =>
  serve('GET', endpoint, '', (context) => {
    const { query, now } = context;
    const entries = entriesOfManager(findManager(query.text('username')), findGameweek(query.text('gw'), sport), now);
    const response = toAmericanResults(entries, now);
    return { ...response, lineups: markHiddenItems(context, response.lineups ?? [], ({ lineup }) => lineup.lineupId) };
  });

const serveLineupVisibility = (endpoint: 'POST_VX5_HIDE_LINEUP' | 'POST_VX5_UNHIDE_LINEUP', isHidden: boolean) =>
  serve('POST', endpoint, '', (context) => {
    const { body, account } = context;
    const [lineupId, sport] = [body.text('lineupId'), body.text('sport')];
    const isOwn = lineupId.includes(`--${account.managerSlug}-`);
    if (!isOwn || !Object.values<string>(Sports).includes(sport)) {
      refuse(BasicError.NotFound, `There is no lineup "${lineupId}"`);
    }
    hiddenLineups(context).set(lineupId, isHidden);
    return {};
  });

const serveLeagueVisibility = (
  endpoint: 'POST_HIDE_LONG_TERM_LEAGUE' | 'POST_UNHIDE_LONG_TERM_LEAGUE',
  action: string,
  isHidden: boolean,
) =>
  serve('POST', endpoint, `:league/${action}`, (context) => {
    const { id } = findLongTermLeague(context.params.league);
    hiddenLineups(context).set(`${id}--${context.account.managerSlug}`, isHidden);
    return {};
  });

export default [
  serve('GET', 'GET_VX5_RESULTS_ENDPOINT', ':manager/:gameweek', (context) => {
    const { params, now } = context;
    const gameweek = findGameweek(params.gameweek);
    const manager = findManager(params.manager);
    const response = toFootballResults(entriesOfManager(manager, gameweek, now), gameweek, now);
    return {
      ...response,
      lineups: markHiddenItems(context, response.lineups ?? [], ({ lineup }) => lineup.LineupId),
      long_term_leagues: markHiddenItems(context, longTermLeagues(manager, gameweek, now), ({ id }) => id),
    };
  }),
  serveAmericanResults('GET_VX5_BASKETBALL_RESULTS_ENDPOINT', Sports.VexaloBasketball),
  serveAmericanResults('GET_VX5_BASEBALL_RESULTS_ENDPOINT', Sports.VexaloBaseball),
  serveLineupVisibility('POST_VX5_HIDE_LINEUP', true),
  serveLineupVisibility('POST_VX5_UNHIDE_LINEUP', false),
  serveLeagueVisibility('POST_HIDE_LONG_TERM_LEAGUE', 'hide', true),
  serveLeagueVisibility('POST_UNHIDE_LONG_TERM_LEAGUE', 'unhide', false),
  serve('GET', 'GET_LINEUP_RESULTS_ENDPOINT', ':lineup', ({ params, now }) => {
    const id = params.lineup ?? '';
    const entries = entriesOf(parseGameweek(id), now);
    const entry = entries.find(({ lineup }) => lineup.id === id);
    return entry ? lineupResults(entry.lineup, now) : refuse(BasicError.NotFound, `There is no lineup "${id}"`);
  }),
];
