import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { createRandom } from '../core/random';
import { availabilityOf } from '../world/availability';
import { averagesOf, lastGames } from '../world/averages';
import { getCurrentGameweek } from '../world/gameweeks';
import { getWorld } from '../world/sports';
import type { Player } from '../world/types';
import { toIsoTime } from './date';

const NOT_INJURED = { Status: '', ReturnDate: '' };

const getInjuryNews = (player: Player, now: number) => {
  const { status, motive, since, until } = availabilityOf(player, getCurrentGameweek(player.sport, now).number);
  const { Injury, GameTimeDecision } = AvailabilityStatuses;
  if (status !== Injury && status !== GameTimeDecision) return [];
  const isLongTerm = createRandom('news', player.id).chance(0.3);
  const injuryStatus = status === GameTimeDecision ? 'GTD' : isLongTerm ? 'OFS' : 'OUT';
  return [
    {
      Headline: `${player.name} (${motive}) is ${injuryStatus === 'GTD' ? 'questionable' : 'out'}`,
      DateTime: toIsoTime(since),
      Notes: `${player.shortName} was seen leaving practice early.`,
      Analysis: 'Others will take over his minutes.',
      Injury: { Status: injuryStatus, ReturnDate: until && !isLongTerm ? toIsoTime(until) : '' },
    },
  ];
};

/** Returns news about a player: first an injury, if there is one, then the last games, latest first. */
export const getPlayerNews = (player: Player, now: number) => {
  const games = lastGames(player, 6, now).flatMap((game) => {
    const result = getWorld(game.sport).results(game).of(player);
    return result ? [{ game, result }] : [];
  });
  const average = averagesOf(player, 15, now).total;
  const gameNews = games.map(({ game, result }) => ({
    Headline: `${player.name} ${result.total > average ? 'shines' : 'stays quiet'} with ${result.total} points`,
    DateTime: toIsoTime(game.kickOff + ONE_DAY_AS_MS / 4),
    Notes: `${player.shortName} played ${result.minutes} minutes${result.started ? '' : ' off the bench'}.`,
    Analysis: `His average over the last 15 games is ${average}.`,
    Injury: NOT_INJURED,
  }));
  return [...getInjuryNews(player, now), ...gameNews].map((news) => ({ news }));
};
