import type { LongTermLeagueRecord } from '@/records/results';
import { upperFirst } from '@/utils/upperFirst';
import { rounded } from '../core/numbers';
import type { Gameweek } from '../world/gameweeks';
import { longLeagues, placesIn, type LongLeague, type Place } from '../world/longLeagues';
import type { Manager } from '../world/managers';
import { picture } from './picture';
import { amounts } from './price';

/** "Super rare" */
export const rarityName = ({ rarity }: LongLeague) => upperFirst(rarity.replace('_', ' '));
/** "Super rare 12/2026" */
export const leagueName = (league: LongLeague) => `${rarityName(league)} ${league.month}/${league.year}`;

const longTermLeagueRecord = (
  league: LongLeague,
  { manager, rank, total, prize, scores }: Place,
  better: Place | undefined,
): LongTermLeagueRecord => {
  const { id, rarity, gameweeks } = league;
  return {
    id: `${id}--${manager.slug}`,
    league: {
      id,
      name: leagueName(league),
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
  };
};

/** How a manager stands in the month-long leagues that a gameweek counts for. */
export const longTermLeagues = (manager: Manager, gameweek: Gameweek, now: number): LongTermLeagueRecord[] =>
  longLeagues(gameweek.start, 1).flatMap((league) => {
    const places = placesIn(league, now);
    const own = places.find((place) => place.manager === manager);
    // The last place with a better prize.
    const better = own && places.findLast(({ rank, prize }) => rank < own.rank && prize !== own.prize);
    return own ? [longTermLeagueRecord(league, own, better)] : [];
  });
