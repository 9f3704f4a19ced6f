import { FINISHED_GAME_STATUSES, LeagueStatus } from '@/constants/games';
import type {
  LeagueLeaderboardEntryRecord,
  LeagueProgressRecord,
  LongTermLeaguesResponse,
  LongTermLeagueSummaryRecord,
} from '@/records/leaderboards';
import { zeroPad, sum } from '../core/numbers';
import { gamesOf, stateOf } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import type { LongTermLeague, LeagueStanding } from '../world/longTermLeagues';
import { countOpenCards } from './footballResults';
import { getLeagueName, getRarityName } from './longTermLeague';
import { toManagerSummary } from './manager';

const getLeagueStatus = ({ gameweeks }: LongTermLeague, now: number) => {
  if (gameweeks.every(({ start }) => start > now)) return LeagueStatus.ToStart;
  return gameweeks.every(({ end }) => end <= now) ? LeagueStatus.Ended : LeagueStatus.Started;
};
const toLeagueSummary = (league: LongTermLeague, now: number): LongTermLeagueSummaryRecord => ({
  id: league.id,
  name: getLeagueName(league),
  shortName: getRarityName(league),
  status: getLeagueStatus(league, now),
});

const getPeriodSlug = ({ year, month }: LongTermLeague) => `month-${year}-${zeroPad(month, 2)}`;
/** Returns all leagues by id, and their ids grouped by month. */
export const toLongTermLeaguesResponse = (leagues: LongTermLeague[], now: number): LongTermLeaguesResponse => ({
  leagues: Object.fromEntries(leagues.map((league) => [league.id, toLeagueSummary(league, now)])),
  periods: {
    monthLong: [...new Map(leagues.map((league) => [getPeriodSlug(league), league]))].map(
      ([slug, { month, year }]) => ({
        slug,
        leagueIds: leagues.filter((league) => getPeriodSlug(league) === slug).map(({ id }) => id),
        month,
        year,
      }),
    ),
  },
});

/** Returns the manager's entry in the current gameweek, if there is one. */
export const getCurrentEntry = ({ scores }: LeagueStanding, now: number) =>
  scores.find((gameweekScore) => gameweekScore && gameweekScore.entry.lineup.gameweek.end > now)?.entry;

export const toLeagueEntry = (
  league: LongTermLeague,
  standing: LeagueStanding,
  now: number,
): LeagueLeaderboardEntryRecord => {
  const currentEntry = getCurrentEntry(standing, now);
  const openCards = currentEntry && countOpenCards(currentEntry.lineup, now);
  return {
    id: league.id,
    user: standing.manager.slug,
    rank: standing.rank,
    totalScore: standing.total,
    vexaloUser: toManagerSummary(standing.manager),
    currentGwLineup: openCards && {
      Score: String(currentEntry.score),
      CardsLeft: openCards.left,
      CardsLive: openCards.live,
    },
    scores: league.gameweeks.map((_, i) => {
      const gameweekScore = standing.scores[i];
      return gameweekScore ? { score: gameweekScore.entry.score, best: gameweekScore.isCounted } : null;
    }),
  };
};

const getCompletionPercent = ({ sport, number, start, end }: Gameweek, now: number) => {
  if (start > now) return 0;
  const games = gamesOf(sport, number, now);
  const finishedGames = games.filter((game) => FINISHED_GAME_STATUSES.includes(stateOf(game, now).status));
  return end <= now || !games.length ? 100 : (100 * finishedGames.length) / games.length;
};
export const toLeagueProgress = ({ gameweeks }: LongTermLeague, now: number): LeagueProgressRecord => {
  const completionPercents = gameweeks.map((gameweek) => getCompletionPercent(gameweek, now));
  const startedGameweekCount = gameweeks.filter(({ start }) => start <= now).length;
  return {
    totalProgress: sum(completionPercents) / Math.max(gameweeks.length, 1),
    gwProgress: completionPercents[startedGameweekCount - 1] ?? 0,
    pastOrOngoingGw: startedGameweekCount,
    totalGw: gameweeks.length,
  };
};
