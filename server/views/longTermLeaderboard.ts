import { FINISHED_GAME_STATUSES, LeagueStatus } from '@/constants/games';
import type {
  LeagueLeaderboardEntryRecord,
  LeagueProgressRecord,
  LongTermLeaguesAnswer,
  LongTermLeagueSummaryRecord,
} from '@/records/leaderboards';
import { padded, sum } from '../core/numbers';
import { gamesOf, stateOf } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import type { LongLeague, Place } from '../world/longLeagues';
import { openCards } from './footballResults';
import { leagueName, rarityName } from './longTermLeague';
import { listedManager } from './manager';

const statusOf = ({ gameweeks }: LongLeague, now: number) => {
  if (gameweeks.every(({ start }) => start > now)) return LeagueStatus.ToStart;
  return gameweeks.every(({ end }) => end <= now) ? LeagueStatus.Ended : LeagueStatus.Started;
};
const summary = (league: LongLeague, now: number): LongTermLeagueSummaryRecord => ({
  id: league.id,
  name: leagueName(league),
  shortName: rarityName(league),
  status: statusOf(league, now),
});

const periodOf = ({ year, month }: LongLeague) => `month-${year}-${padded(month, 2)}`;
/** All leagues, and the months that they belong to. */
export const longTermLeaguesAnswer = (leagues: LongLeague[], now: number): LongTermLeaguesAnswer => ({
  leagues: Object.fromEntries(leagues.map((league) => [league.id, summary(league, now)])),
  periods: {
    monthLong: [...new Map(leagues.map((league) => [periodOf(league), league]))].map(([slug, { month, year }]) => ({
      slug,
      leagueIds: leagues.filter((league) => periodOf(league) === slug).map(({ id }) => id),
      month,
      year,
    })),
  },
});

/** His lineup in the gameweek that is on. */
export const currentLineupOf = ({ scores }: Place, now: number) =>
  scores.find((one) => one && one.entry.lineup.gameweek.end > now)?.entry;

export const leagueEntry = (league: LongLeague, place: Place, now: number): LeagueLeaderboardEntryRecord => {
  const current = currentLineupOf(place, now);
  const open = current && openCards(current.lineup, now);
  return {
    id: league.id,
    user: place.manager.slug,
    rank: place.rank,
    totalScore: place.total,
    vexaloUser: listedManager(place.manager),
    currentGwLineup: open && { Score: String(current.score), CardsLeft: open.left, CardsLive: open.live },
    scores: league.gameweeks.map((_, i) => {
      const one = place.scores[i];
      return one ? { score: one.entry.score, best: one.isCounted } : null;
    }),
  };
};

const completionOf = ({ sport, number, start, end }: Gameweek, now: number) => {
  if (start > now) return 0;
  const games = gamesOf(sport, number, now);
  const over = games.filter((game) => FINISHED_GAME_STATUSES.includes(stateOf(game, now).status));
  return end <= now || !games.length ? 100 : (100 * over.length) / games.length;
};
export const leagueProgress = ({ gameweeks }: LongLeague, now: number): LeagueProgressRecord => {
  const completions = gameweeks.map((gameweek) => completionOf(gameweek, now));
  const begun = gameweeks.filter(({ start }) => start <= now).length;
  return {
    totalProgress: sum(completions) / Math.max(gameweeks.length, 1),
    gwProgress: completions[begun - 1] ?? 0,
    pastOrOngoingGw: begun,
    totalGw: gameweeks.length,
  };
};
