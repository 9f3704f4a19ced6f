import { GameLocation, InGameStatuses, VX5ScorePeriods } from '@/constants/playerPage';
import type { PlayerNextGamesRecord } from '@/records/playerPage';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { serve, type HandlerContext } from '../core/route';
import { toNextGameRows } from '../views/nextGame';
import { playerInfo } from '../views/playerInfo';
import { getPlayerNews } from '../views/playerNews';
import { toPlayerScores } from '../views/playerScores';
import { toPlayerSearchResult } from '../views/playerSearchResult';
import { getWindowAverages } from '../world/averages';
import { matchesPlayerFilters, isWithin } from '../world/filters';
import { findPlayer, playersOf } from '../world/players';
import { CARD_SCARCITIES } from '../world/scarcities';

const readScoreFilters = ({ query }: HandlerContext) => {
  query.ignore('scoring');
  const getEnabledValues = <Value>(valuesByName: Record<string, Value>) =>
    Object.entries(valuesByName).flatMap(([name, value]) => (query.flag(name) ? [value] : []));
  return {
    period: query.choice('period', VX5ScorePeriods) ?? VX5ScorePeriods['1y'],
    position: query.text('position').replace('null', ''),
    team: query.text('teamId'),
    competition: query.text('comp'),
    place: query.text('fullPositions'),
    statuses: getEnabledValues({
      started: InGameStatuses.Started,
      subbed: InGameStatuses.SubbedIn,
      benched: InGameStatuses.Benched,
      notInSquad: InGameStatuses.NotInSquad,
    }),
    locations: getEnabledValues({ home: GameLocation.Home, away: GameLocation.Away }),
  };
};

const MAX_SIMILAR_PLAYERS = 30;

const similarPlayers = (context: HandlerContext): PlayerFinderResultRecord[] => {
  const { body, now, account } = context;
  const player = findPlayer(body.text('player_id'));
  const formFilters = ([5, 15, 40] as const).map((count) => ({
    count,
    scores: body.range(`qb_${count}_range`),
    games: body.range(`games_played_${count}`),
  }));
  body.ignore('withNextGame', 'withPriceSplit');
  const filters = {
    positions: body.list('position'),
    leagues: body.list('league'),
    ages: body.range('age'),
  };
  const scarcity = CARD_SCARCITIES.find((candidate) => candidate === account.scarcity) ?? CARD_SCARCITIES[0];
  return playersOf(player.sport)
    .filter((candidate) => candidate !== player && candidate.hasCards && matchesPlayerFilters(candidate, filters, now))
    .filter((candidate) =>
      formFilters.every(({ count, scores, games }) => {
        const { total, played } = getWindowAverages(candidate, count, now);
        return isWithin(total, scores) && isWithin(played, games);
      }),
    )
    .slice(0, MAX_SIMILAR_PLAYERS)
    .map((candidate) => toPlayerSearchResult(candidate, scarcity, context));
};

export default [
  serve('GET', 'GET_PLAYER_INFO_ENDPOINT', ':player', (context) =>
    playerInfo(findPlayer(context.params.player), context),
  ),
  serve('GET', 'GET_PLAYER_DETAILED_STATS_ENDPOINT', ':player', (context) => {
    const player = findPlayer(context.params.player);
    const filters = readScoreFilters(context);
    return toPlayerScores(player, { ...filters, position: filters.position || player.position }, context.now);
  }),
  serve('GET', 'GET_PLAYER_NEXT_GAMES_ENDPOINT', ':player', ({ params, now }): PlayerNextGamesRecord => ({
    games: toNextGameRows(findPlayer(params.player), now),
  })),
  serve('GET', 'GET_PLAYER_NEWS_ENDPOINT', '', ({ query, now }) =>
    getPlayerNews(findPlayer(query.text('playerId')), now),
  ),
  serve('POST', 'POST_SIMILAR_PLAYERS', '', similarPlayers),
];
