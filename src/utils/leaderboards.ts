import { POSITIONS_ORDER } from '@/constants/positions';
import type {
  BasketballTournamentRanking,
  FootballTournamentRanking,
  LeaderboardEntryRecord,
  LeaderboardLineupPlayerRecord,
  LeaguePeriodRecord,
} from '@/records/leaderboards';
import type { getLocalizedDate } from './dates';
import { sortedBy } from './sorting';

type Entry = LeaderboardEntryRecord | null | undefined;
const hasOneOf = (entry: Entry, ...fields: string[]) =>
  fields.some((field) => (entry?.lineup as Record<string, unknown> | undefined)?.[field] != null);

// A line doesn't name its sport.
export const isFootballTournamentRankings = (
  entry: Entry,
): entry is LeaderboardEntryRecord & { lineup: FootballTournamentRanking } => hasOneOf(entry, 'Rank', 'DivisionId');
export const isBasketballTournamentRankings = (
  entry: Entry,
): entry is LeaderboardEntryRecord & { lineup: BasketballTournamentRanking } => hasOneOf(entry, 'rank', 'projScore');

const ORDER: readonly string[] = POSITIONS_ORDER;
const placeOf = ({ position = '' }: LeaderboardLineupPlayerRecord) => ORDER.indexOf(position) + 1 || ORDER.length + 1;

/** The goalkeeper first; whose position is unknown comes last. */
export const sortLeaderboardsFootballAvatars = (players: readonly LeaderboardLineupPlayerRecord[]) =>
  [...players].sort((a, b) => placeOf(a) - placeOf(b));

const DISPLAYED_LINEUPS_IN_LONG_TERM_LEAGUES = 4;
/** Of a manager's gameweeks in a month-long league, the ones with the highest scores; those without a lineup last. */
export const getBestLineups = <Result extends { score: number }>(results: readonly (Result | null)[]) =>
  sortedBy(results, (result) => result?.score, true).slice(0, DISPLAYED_LINEUPS_IN_LONG_TERM_LEAGUES);

/** As a pattern with month and year writes it, or as much of it as is told. */
export const getPeriodName = (
  getDate: ReturnType<typeof getLocalizedDate>,
  { year, month }: Partial<LeaguePeriodRecord>,
  pattern: string,
) => (month ? getDate(new Date(year ?? 2000, month - 1), year ? pattern : 'LLLL') : String(year ?? '-'));
