import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { serve, type Call } from '../core/route';
import { hiddenLineups } from '../saved/marks';
import { americanResults } from '../views/americanResults';
import { footballResults, lineupResults } from '../views/footballResults';
import { longTermLeagues } from '../views/longTermLeague';
import { findGameweek, gameweekIn, type Sport } from '../world/gameweeks';
import { entriesOf, entriesOfManager } from '../world/leaderboards';
import { findLongLeague } from '../world/longLeagues';
import { findManager } from '../world/managers';

type Hideable = { hidden?: boolean };
/** With what the account has hidden since, or brought back. The API writes null for an empty list. */
const asHidden = <Item extends Hideable>(call: Call, items: Item[], idOf: (item: Item) => string): Item[] | null =>
  items.length
    ? items.map((item) => ({ ...item, hidden: hiddenLineups(call).get(idOf(item)) ?? item.hidden ?? false }))
    : null;

const serveUS = (endpoint: 'GET_VX5_BASKETBALL_RESULTS_ENDPOINT' | 'GET_VX5_BASEBALL_RESULTS_ENDPOINT', sport: Sport) =>
  serve('GET', endpoint, '', (call) => {
    const { query, now } = call;
    const entries = entriesOfManager(findManager(query.text('username')), findGameweek(query.text('gw'), sport), now);
    const answer = americanResults(entries, now);
    return { ...answer, lineups: asHidden(call, answer.lineups ?? [], ({ lineup }) => lineup.lineupId) };
  });

const serveHiding = (endpoint: 'POST_VX5_HIDE_LINEUP' | 'POST_VX5_UNHIDE_LINEUP', hidden: boolean) =>
  serve('POST', endpoint, '', (call) => {
    const { body, account } = call;
    const [lineupId, sport] = [body.text('lineupId'), body.text('sport')];
    const isOwn = lineupId.includes(`--${account.managerSlug}-`);
    if (!isOwn || !Object.values<string>(Sports).includes(sport)) {
      refuse(BasicError.NotFound, `There is no lineup "${lineupId}"`);
    }
    hiddenLineups(call).set(lineupId, hidden);
    return {};
  });

const serveLeagueHiding = (
  endpoint: 'POST_HIDE_LONG_TERM_LEAGUE' | 'POST_UNHIDE_LONG_TERM_LEAGUE',
  end: string,
  hidden: boolean,
) =>
  serve('POST', endpoint, `:league/${end}`, (call) => {
    const { id } = findLongLeague(call.params.league);
    hiddenLineups(call).set(`${id}--${call.account.managerSlug}`, hidden);
    return {};
  });

export default [
  serve('GET', 'GET_VX5_RESULTS_ENDPOINT', ':manager/:gameweek', (call) => {
    const { params, now } = call;
    const gameweek = findGameweek(params.gameweek);
    const manager = findManager(params.manager);
    const answer = footballResults(entriesOfManager(manager, gameweek, now), gameweek, now);
    return {
      ...answer,
      lineups: asHidden(call, answer.lineups ?? [], ({ lineup }) => lineup.LineupId),
      long_term_leagues: asHidden(call, longTermLeagues(manager, gameweek, now), ({ id }) => id),
    };
  }),
  serveUS('GET_VX5_BASKETBALL_RESULTS_ENDPOINT', Sports.VexaloBasketball),
  serveUS('GET_VX5_BASEBALL_RESULTS_ENDPOINT', Sports.VexaloBaseball),
  serveHiding('POST_VX5_HIDE_LINEUP', true),
  serveHiding('POST_VX5_UNHIDE_LINEUP', false),
  serveLeagueHiding('POST_HIDE_LONG_TERM_LEAGUE', 'hide', true),
  serveLeagueHiding('POST_UNHIDE_LONG_TERM_LEAGUE', 'unhide', false),
  serve('GET', 'GET_LINEUP_RESULTS_ENDPOINT', ':lineup', ({ params, now }) => {
    const id = params.lineup ?? '';
    const entries = entriesOf(gameweekIn(id), now);
    const entry = entries.find(({ lineup }) => lineup.id === id);
    return entry ? lineupResults(entry.lineup, now) : refuse(BasicError.NotFound, `There is no lineup "${id}"`);
  }),
];
