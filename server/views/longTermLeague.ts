import type { LongTermLeagueRecord } from '@/records/results';
import { rounded } from '../core/numbers';
import type { Gameweek } from '../world/gameweeks';
import { longLeagues, placesIn, type LongLeague, type Place } from '../world/longLeagues';
import type { Manager } from '../world/managers';
import { picture } from './picture';
import { amounts } from './price';

const longTermLeagueRecord = (
  { id, rarity, month, year, gameweeks }: LongLeague,
  { manager, rank, total, prize, scores }: Place,
  better: Place | undefined,
): LongTermLeagueRecord => ({
  id: `${id}--${manager.slug}`,
  league: {
    id,
    name: `${rarity.replace('_', ' ')} ${month}/${year}`.replace(/^./, (letter) => letter.toUpperCase()),
    pictureUrl: picture('divisions', `special_global_cup_${rarity}`),
    startGw: gameweeks[0]?.number ?? 0,
    endGw: gameweeks.at(-1)?.number ?? 0,
  },
  currentRanking: {
    leaderboard: {
      user: manager.slug,
      rank,
      totalScore: total,
      scores: scores.map((one) =>
        one?.isCounted
          ? { lineupId: one.entry.lineup.id, gwNumber: one.entry.lineup.gameweek.number, score: one.entry.score }
          : null,
      ),
    },
    rewards: { cards: prize?.cards ?? null, money: amounts(prize?.eth ?? 0), coins: 0 },
  },
  nextRanking: better ? { gap: rounded(better.total - total, 2) } : null,
});

/** How a manager stands in the month-long leagues that a gameweek counts for. */
export const longTermLeagues = (manager: Manager, gameweek: Gameweek, now: number): LongTermLeagueRecord[] =>
  longLeagues(gameweek.start, 1).flatMap((league) => {
    const places = placesIn({ league, now });
    const own = places.find((place) => place.manager === manager);
    // The last place with a better prize.
    const better = own && places.findLast(({ rank, prize }) => rank < own.rank && prize !== own.prize);
    return own ? [longTermLeagueRecord(league, own, better)] : [];
  });
