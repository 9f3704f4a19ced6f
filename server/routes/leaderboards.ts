import { BasicError } from '@/constants/apiErrors';
import type { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import { serve, type Call } from '../core/route';
import { openCards } from '../views/footballResults';
import { leaderboard } from '../views/leaderboard';
import { currentLineupOf, leagueEntry, leagueProgress, longTermLeaguesAnswer } from '../views/longTermLeaderboard';
import { findDivision } from '../world/divisions';
import { findGameweek, gameweekIn } from '../world/gameweeks';
import { leaderboardOf, type Entry } from '../world/leaderboards';
import { findLongLeague, longLeagues, placesIn } from '../world/longLeagues';
import { findManager } from '../world/managers';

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
  return leaderboard(between(body, shown), division, gameweek, now);
};

const basketballRankings = ({ query, now }: Call) => {
  const id = query.text('divisionId');
  const division = findDivision(id);
  const gameweek = gameweekIn(id);
  query.ignore('unfinished'); // every lineup counts
  return leaderboard(between(query, leaderboardOf(division, gameweek, now)), division, gameweek, now);
};

/** The query is the slug of a manager, without a name. */
const allLeagues = ({ query, now }: Call) => {
  const [slug = ''] = query.names();
  findManager(slug);
  query.text(slug);
  return longTermLeaguesAnswer(longLeagues(now), now);
};

const leagueLeaderboard = ({ params, query, account, now, page }: Call) => {
  const league = findLongLeague(params.league);
  const places = placesIn(league, now);
  const placeOf = (slug = '') => places.find(({ manager }) => manager.slug === slug);
  const own = placeOf(account.managerSlug);
  const [viewed, canBeatMe, unfinished] = [
    placeOf(query.text('userVexaloSlug')),
    query.flag('canBeatMe'),
    query.flag('unfinishedOnly'),
  ];
  const shown = places.filter((place) => {
    const current = currentLineupOf(place, now);
    const isOpen = !!current && isUnfinished(current, now);
    // Who is not far behind and still plays.
    const isRival = !own || (place !== own && isOpen && place.total + 300 > own.total);
    return (!unfinished || isOpen) && (!canBeatMe || isRival);
  });
  return {
    authenticatedUserLeaderboard: own && leagueEntry(league, own, now),
    userLeaderboard: viewed && leagueEntry(league, viewed, now),
    leaderboard: page(shown).map((place) => leagueEntry(league, place, now)),
  };
};

export default [
  serve('POST', 'POST_VX5_RANKINGS_ENDPOINT', '', footballRankings),
  serve('GET', 'GET_BASKETBALL_RANKINGS_ENDPOINT', '', basketballRankings),
  serve('GET', 'GET_ALL_LONG_TERM_LEAGUES_ENDPOINT', '', allLeagues),
  serve('GET', 'GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT', ':league/leaderboard', leagueLeaderboard),
  serve('GET', 'GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT', ':league/progress', ({ params, now }) =>
    leagueProgress(findLongLeague(params.league), now),
  ),
];
