import { FootballPositions } from '@/constants/positions';
import type {
  BasketballTournamentRanking,
  FootballTournamentRanking,
  LeaderboardEntryRecord,
  LeaderboardLineupPlayerRecord,
} from '@/records/leaderboards';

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

const ORDER: readonly string[] = [
  FootballPositions.Goalkeeper,
  FootballPositions.Defender,
  FootballPositions.Midfielder,
  FootballPositions.Forward,
];
const placeOf = ({ position = '' }: LeaderboardLineupPlayerRecord) => ORDER.indexOf(position) + 1 || ORDER.length + 1;

/** The goalkeeper first; whose position is unknown comes last. */
export const sortLeaderboardsFootballAvatars = (players: readonly LeaderboardLineupPlayerRecord[]) =>
  [...players].sort((a, b) => placeOf(a) - placeOf(b));
