import { POSITIONS_ORDER } from '@/constants/positions';
import type {
  RankedBasketballLineup,
  RankedFootballLineup,
  LeaderboardEntryRecord,
  LeaderboardLineupPlayerRecord,
  LeaguePeriodRecord,
} from '@/records/leaderboards';
import type { getLocalizedDate } from './dates';
import { sortBy } from './sorting';

type LeaderboardEntry = LeaderboardEntryRecord | null | undefined;
const hasAnyLineupField = (entry: LeaderboardEntry, ...fields: string[]) =>
  fields.some((field) => (entry?.lineup as Record<string, unknown> | undefined)?.[field] != null);

// Leaderboard entries don't include their sport, so these functions recognize the sport by the fields of the lineup.
export const isFootballTournamentRankings = (
  entry: LeaderboardEntry,
): entry is LeaderboardEntryRecord & { lineup: RankedFootballLineup } => hasAnyLineupField(entry, 'Rank', 'DivisionId');
export const isBasketballTournamentRankings = (
  entry: LeaderboardEntry,
): entry is LeaderboardEntryRecord & { lineup: RankedBasketballLineup } =>
  hasAnyLineupField(entry, 'rank', 'projScore');

const ORDERED_POSITIONS: readonly string[] = POSITIONS_ORDER;
const getPositionRank = ({ position = '' }: LeaderboardLineupPlayerRecord) =>
  ORDERED_POSITIONS.indexOf(position) + 1 || ORDERED_POSITIONS.length + 1;

/** Sorts players by position, starting with the goalkeeper. Players without a position come last. */
export const sortLeaderboardsFootballAvatars = (players: readonly LeaderboardLineupPlayerRecord[]) =>
  [...players].sort((a, b) => getPositionRank(a) - getPositionRank(b));

const DISPLAYED_LINEUPS_IN_LONG_TERM_LEAGUES = 4;
/**
 * Returns a manager's best lineups in a month-long league, highest score first. Gameweeks without a lineup come last.
 */
export const getBestLineups = <Result extends { score: number }>(results: readonly (Result | null)[]) =>
  sortBy(results, (result) => result?.score, true).slice(0, DISPLAYED_LINEUPS_IN_LONG_TERM_LEAGUES);

/** Formats a league's month and year with `pattern`. If one of them is missing, returns only the other. */
export const formatLeaguePeriod = (
  formatDate: ReturnType<typeof getLocalizedDate>,
  { year, month }: Partial<LeaguePeriodRecord>,
  pattern: string,
) => (month ? formatDate(new Date(year ?? 2000, month - 1), year ? pattern : 'LLLL') : String(year ?? '-'));
