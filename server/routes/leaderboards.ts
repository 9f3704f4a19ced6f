import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { feature, serve, todo, type Call } from '../core/feature';
import type { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import { openCards } from '../views/footballResults';
import { rankings } from '../views/rankings';
import { findDivision } from '../world/divisions';
import { findGameweek, type Gameweek } from '../world/gameweeks';
import { leaderboardOf, type Entry } from '../world/leaderboards';

/** The ranks that a request asks for: the first and the last, from 1. */
const between = (fields: Fields, entries: Entry[]) => {
  const [from = 0, to = 0] = [fields.number('from'), fields.number('to')];
  if (from < 1 || to < from) refuse(BasicError.RequestBodyInvalid, `There are no ranks from ${from} to ${to}`);
  return entries.slice(from - 1, to);
};

const isUnfinished = ({ lineup }: Entry, now: number) => {
  const { live, left } = openCards(lineup, now);
  return live + left > 0;
};
/** Who stands behind the manager's best lineup and can still bring a hundred points with each open card. */
const canBeat = ({ lineup, score }: Entry, own: Entry | undefined, now: number) => {
  const { live, left } = openCards(lineup, now);
  return !own || (lineup.manager !== own.lineup.manager && score + 100 * (live + left) > own.score);
};

const footballRankings = ({ body, account, now }: Call) => {
  const gameweek = findGameweek(body.text('gw_number'));
  const division = findDivision(body.text('division_full_id'));
  const table = leaderboardOf(division, gameweek, now);
  const own = table.find(({ lineup }) => lineup.manager.slug === account.managerSlug);
  const [canBeatMe, unfinished] = [body.flag('can_beat_me'), body.flag('unfinished')];
  const shown = table.filter(
    (entry) => (!canBeatMe || canBeat(entry, own, now)) && (!unfinished || isUnfinished(entry, now)),
  );
  return rankings(between(body, shown), division, gameweek, now);
};

const basketballRankings = ({ query, now }: Call) => {
  const id = query.text('divisionId');
  const division = findDivision(id);
  const gameweek: Gameweek = findGameweek(id.replace(division.shortId, ''), Sports.VexaloBasketball);
  query.flag('unfinished'); // every lineup counts
  return rankings(between(query, leaderboardOf(division, gameweek, now)), division, gameweek, now);
};

export default feature('leaderboards', [
  serve('POST', 'POST_VX5_RANKINGS_ENDPOINT', '', footballRankings),
  serve('GET', 'GET_BASKETBALL_RANKINGS_ENDPOINT', '', basketballRankings),
  todo(
    'GET_ALL_LONG_TERM_LEAGUES_ENDPOINT',
    'GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT',
    'GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT',
  ),
]);
