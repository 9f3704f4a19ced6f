import { GameLocation, InGameStatuses, VX5ScorePeriods } from '@/constants/playerPage';
import type { PlayerNextGamesRecord } from '@/records/playerPage';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { serve, type Call } from '../core/route';
import { foundPlayer } from '../views/foundPlayer';
import { nextGameRows } from '../views/nextGame';
import { playerInfo } from '../views/playerInfo';
import { playerNews } from '../views/playerNews';
import { playerScores } from '../views/playerScores';
import { averagesIn } from '../world/averages';
import { fitsFilters, isWithin } from '../world/filters';
import { findPlayer, playersOf } from '../world/players';
import { CARD_SCARCITIES } from '../world/scarcities';

const scoreFilters = ({ query }: Call) => {
  query.ignore('scoring');
  const on = <Value>(names: Record<string, Value>) =>
    Object.entries(names).flatMap(([name, value]) => (query.flag(name) ? [value] : []));
  return {
    period: query.choice('period', VX5ScorePeriods) ?? VX5ScorePeriods['1y'],
    position: query.text('position').replace('null', ''),
    team: query.text('teamId'),
    competition: query.text('comp'),
    place: query.text('fullPositions'),
    statuses: on({
      started: InGameStatuses.Started,
      subbed: InGameStatuses.SubbedIn,
      benched: InGameStatuses.Benched,
      notInSquad: InGameStatuses.NotInSquad,
    }),
    locations: on({ home: GameLocation.Home, away: GameLocation.Away }),
  };
};

/** No more are shown. */
const SIMILAR = 30;

const similarPlayers = (call: Call): PlayerFinderResultRecord[] => {
  const { body, now, account } = call;
  const player = findPlayer(body.text('player_id'));
  const windows = ([5, 15, 40] as const).map((count) => ({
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
  const scarcity = CARD_SCARCITIES.find((one) => one === account.scarcity) ?? CARD_SCARCITIES[0];
  return playersOf(player.sport)
    .filter((one) => one !== player && one.hasCards && fitsFilters(one, filters, now))
    .filter((one) =>
      windows.every(({ count, scores, games }) => {
        const { total, played } = averagesIn(one, count, now);
        return isWithin(total, scores) && isWithin(played, games);
      }),
    )
    .slice(0, SIMILAR)
    .map((one) => foundPlayer(one, scarcity, call));
};

export default [
  serve('GET', 'GET_PLAYER_INFO_ENDPOINT', ':player', (call) => playerInfo(findPlayer(call.params.player), call)),
  serve('GET', 'GET_PLAYER_DETAILED_STATS_ENDPOINT', ':player', (call) => {
    const player = findPlayer(call.params.player);
    const filters = scoreFilters(call);
    return playerScores(player, { ...filters, position: filters.position || player.position }, call.now);
  }),
  serve('GET', 'GET_PLAYER_NEXT_GAMES_ENDPOINT', ':player', ({ params, now }): PlayerNextGamesRecord => ({
    games: nextGameRows(findPlayer(params.player), now),
  })),
  serve('GET', 'GET_PLAYER_NEWS_ENDPOINT', '', ({ query, now }) => playerNews(findPlayer(query.text('playerId')), now)),
  serve('POST', 'POST_SIMILAR_PLAYERS', '', similarPlayers),
];
