import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { chanceFor } from '../core/random';
import { availabilityOf } from '../world/availability';
import { averagesOf, lastGames } from '../world/averages';
import { currentGameweek } from '../world/gameweeks';
import { worldOf } from '../world/sports';
import type { Player } from '../world/types';
import { isoTime } from './date';

const NOT_INJURED = { Status: '', ReturnDate: '' };

const injuryNews = (player: Player, now: number) => {
  const { status, motive, since, until } = availabilityOf(player, currentGameweek(player.sport, now).number);
  const { Injury, GameTimeDecision } = AvailabilityStatuses;
  if (status !== Injury && status !== GameTimeDecision) return [];
  const isLong = chanceFor('news', player.id).happens(0.3);
  const code = status === GameTimeDecision ? 'GTD' : isLong ? 'OFS' : 'OUT';
  return [
    {
      Headline: `${player.name} (${motive}) is ${code === 'GTD' ? 'questionable' : 'out'}`,
      DateTime: isoTime(since),
      Notes: `${player.shortName} was seen leaving practice early.`,
      Analysis: 'Others will take over his minutes.',
      Injury: { Status: code, ReturnDate: until && !isLong ? isoTime(until) : '' },
    },
  ];
};

/** What is written about a player, the latest first. */
export const playerNews = (player: Player, now: number) => {
  const games = lastGames(player, 6, now).flatMap((game) => {
    const result = worldOf(game.sport).results(game).of(player);
    return result ? [{ game, result }] : [];
  });
  const average = averagesOf(player, 15, now).total;
  const items = games.map(({ game, result }) => ({
    Headline: `${player.name} ${result.total > average ? 'shines' : 'stays quiet'} with ${result.total} points`,
    DateTime: isoTime(game.kickOff + ONE_DAY_AS_MS / 4),
    Notes: `${player.shortName} played ${result.minutes} minutes${result.started ? '' : ' off the bench'}.`,
    Analysis: `His average over the last 15 games is ${average}.`,
    Injury: NOT_INJURED,
  }));
  return [...injuryNews(player, now), ...items].map((news) => ({ news }));
};
