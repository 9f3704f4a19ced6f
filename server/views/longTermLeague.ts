import type { LongTermLeagueRecord } from '@/records/results';
import { upperFirst } from '@/utils/upperFirst';
import { roundTo } from '../core/numbers';
import type { Gameweek } from '../world/gameweeks';
import {
  getLongTermLeagues,
  getLeagueStandings,
  type LongTermLeague,
  type LeagueStanding,
} from '../world/longTermLeagues';
import type { Manager } from '../world/managers';
import { getPictureUrl } from './pictureUrl';
import { toCurrencyValues } from './price';

/** Returns the league's rarity for display, such as "Super rare". */
export const getRarityName = ({ rarity }: LongTermLeague) => upperFirst(rarity.replace('_', ' '));
/** Returns a name such as "Super rare 12/2026". */
export const getLeagueName = (league: LongTermLeague) => `${getRarityName(league)} ${league.month}/${league.year}`;

const toLongTermLeagueRecord = (
  league: LongTermLeague,
  { manager, rank, total, prize, scores }: LeagueStanding,
  nextBetterStanding: LeagueStanding | undefined,
): LongTermLeagueRecord => {
  const { id, rarity, gameweeks } = league;
  return {
    id: `${id}--${manager.slug}`,
    league: {
      id,
      name: getLeagueName(league),
      pictureUrl: getPictureUrl('divisions', `special_global_cup_${rarity}`),
      startGw: gameweeks[0]?.number ?? 0,
      endGw: gameweeks.at(-1)?.number ?? 0,
    },
    currentRanking: {
      leaderboard: {
        user: manager.slug,
        rank,
        totalScore: total,
        scores: scores.map((gameweekScore) =>
          gameweekScore?.isCounted
            ? {
                lineupId: gameweekScore.entry.lineup.id,
                gwNumber: gameweekScore.entry.lineup.gameweek.number,
                score: gameweekScore.entry.score,
              }
            : null,
        ),
      },
      rewards: { cards: prize?.cards ?? null, money: toCurrencyValues(prize?.eth ?? 0), coins: 0 },
    },
    nextRanking: nextBetterStanding ? { gap: roundTo(nextBetterStanding.total - total, 2) } : null,
  };
};

/** Returns a manager's standings in the month-long leagues that a gameweek counts toward. */
export const longTermLeagues = (manager: Manager, gameweek: Gameweek, now: number): LongTermLeagueRecord[] =>
  getLongTermLeagues(gameweek.start, 1).flatMap((league) => {
    const standings = getLeagueStandings(league, now);
    const ownStanding = standings.find((standing) => standing.manager === manager);
    // Finds the closest standing above the manager's that wins a better prize.
    const nextBetterStanding =
      ownStanding && standings.findLast(({ rank, prize }) => rank < ownStanding.rank && prize !== ownStanding.prize);
    return ownStanding ? [toLongTermLeagueRecord(league, ownStanding, nextBetterStanding)] : [];
  });
