import { BasicError } from '@/constants/apiErrors';
import type { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import { serve, type HandlerContext } from '../core/route';
import { countOpenCards } from '../views/footballResults';
import { toRankingsResponse } from '../views/leaderboard';
import {
  getCurrentEntry,
  toLeagueEntry,
  toLeagueProgress,
  toLongTermLeaguesResponse,
} from '../views/longTermLeaderboard';
import { findDivision } from '../world/divisions';
import { findGameweek, parseGameweek } from '../world/gameweeks';
import { leaderboardOf, type LeaderboardEntry } from '../world/leaderboards';
import { findLongTermLeague, getLongTermLeagues, getLeagueStandings } from '../world/longTermLeagues';
import { findManager } from '../world/managers';

/** Returns the entries from the first to the last requested position. Positions start at 1. */
const getRequestedEntries = (fields: Fields, entries: LeaderboardEntry[]) => {
  const [from = 0, to = 0] = [fields.number('from'), fields.number('to')];
  if (from < 1 || to < from)
    refuse(BasicError.RequestBodyInvalid, `Invalid ranks: from ${from} to ${to}. The first rank is 1`);
  return entries.slice(from - 1, to);
};

const hasOpenCards = ({ lineup }: LeaderboardEntry, now: number) => {
  const { live, left } = countOpenCards(lineup, now);
  return live + left > 0;
};
/**
 * Whether a lineup can finish ahead of the user's own if each of its cards with an unfinished game scores another 100
 * points. Always true if the user has no lineup.
 */
const canBeat = ({ lineup, score }: LeaderboardEntry, ownEntry: LeaderboardEntry | undefined, now: number) => {
  const { live, left } = countOpenCards(lineup, now);
  return !ownEntry || (lineup.manager !== ownEntry.lineup.manager && score + 100 * (live + left) > ownEntry.score);
};

const footballRankings = ({ body, account, now }: HandlerContext) => {
  const gameweek = findGameweek(body.text('gw_number'));
  const division = findDivision(body.text('division_full_id'));
  const leaderboard = leaderboardOf(division, gameweek, now);
  const ownEntry = leaderboard.find(({ lineup }) => lineup.manager.slug === account.managerSlug);
  const [canBeatMe, unfinished] = [body.flag('can_beat_me'), body.flag('unfinished')];
  const filtered = leaderboard.filter(
    (entry) => (!canBeatMe || canBeat(entry, ownEntry, now)) && (!unfinished || hasOpenCards(entry, now)),
  );
  return toRankingsResponse(getRequestedEntries(body, filtered), division, gameweek, now);
};

const basketballRankings = ({ query, now }: HandlerContext) => {
  const id = query.text('divisionId');
  const division = findDivision(id);
  const gameweek = parseGameweek(id);
  query.ignore('unfinished'); // not supported here, so finished lineups are also returned
  return toRankingsResponse(
    getRequestedEntries(query, leaderboardOf(division, gameweek, now)),
    division,
    gameweek,
    now,
  );
};

/** Returns the long-term leagues of recent months. The query is only a manager's slug, without a parameter name. */
const getRecentLeagues = ({ query, now }: HandlerContext) => {
  const [slug = ''] = query.names();
  findManager(slug);
  query.text(slug);
  return toLongTermLeaguesResponse(getLongTermLeagues(now), now);
};

const leagueLeaderboard = ({ params, query, account, now, page }: HandlerContext) => {
  const league = findLongTermLeague(params.league);
  const standings = getLeagueStandings(league, now);
  const findStanding = (slug = '') => standings.find(({ manager }) => manager.slug === slug);
  const ownEntry = findStanding(account.managerSlug);
  const [viewedStanding, canBeatMe, unfinished] = [
    findStanding(query.text('userVexaloSlug')),
    query.flag('canBeatMe'),
    query.flag('unfinishedOnly'),
  ];
  const filtered = standings.filter((standing) => {
    const currentEntry = getCurrentEntry(standing, now);
    const isPlaying = !!currentEntry && hasOpenCards(currentEntry, now);
    // Rivals still have open cards and aren't far behind.
    const isRival = !ownEntry || (standing !== ownEntry && isPlaying && standing.total + 300 > ownEntry.total);
    return (!unfinished || isPlaying) && (!canBeatMe || isRival);
  });
  return {
    authenticatedUserLeaderboard: ownEntry && toLeagueEntry(league, ownEntry, now),
    userLeaderboard: viewedStanding && toLeagueEntry(league, viewedStanding, now),
    leaderboard: page(filtered).map((standing) => toLeagueEntry(league, standing, now)),
  };
};

export default [
  serve('POST', 'POST_VX5_RANKINGS_ENDPOINT', '', footballRankings),
  serve('GET', 'GET_BASKETBALL_RANKINGS_ENDPOINT', '', basketballRankings),
  serve('GET', 'GET_ALL_LONG_TERM_LEAGUES_ENDPOINT', '', getRecentLeagues),
  serve('GET', 'GET_LONG_TERM_LEAGUE_LEADERBOARD_ENDPOINT', ':league/leaderboard', leagueLeaderboard),
  serve('GET', 'GET_LONG_TERM_LEAGUE_PROGRESS_ENDPOINT', ':league/progress', ({ params, now }) =>
    toLeagueProgress(findLongTermLeague(params.league), now),
  ),
];
