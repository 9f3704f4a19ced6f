import { PickScoreGroups } from '@/constants/games';
import type { PickScoreExtraDataRecord, PickScoreRecord } from '@/records/analysis';
import type { CardRecord } from '@/records/cards';
import type { NextGameRecord } from '@/records/games';
import type {
  OpponentScoreRecord,
  FootballCandidateRecord,
  PlayerScoreRecord,
  ProjectedLineupRecord,
} from '@/records/lineupBuilder';
import type { Availability } from '@/records/players';
import type { PickScoreDetailRecord } from '@/records/scoreSheets';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';

/** What the sheet about a football player shows, wherever it was opened. */
export interface MoreStatsRecord {
  player: { PlayerId: string; DisplayName?: string; Position?: string; Country?: string; SquaredPictureUrl?: string };
  /** Only of a candidate for a lineup. */
  card?: CardRecord;
  playerStatus?: Availability | null;
  playerTeamLogo?: string;
  /** Its `GameId` is empty when there is none. */
  nextGame: { GameId: string };
  isNextGameHome: boolean;
  // Averages over the last games, -1 for none, and in how many of them he played.
  l5Score?: number;
  l5Played?: number;
  l15Score?: number;
  l15Played?: number;
  l40Score?: number;
  l40Played?: number;
  oppScoreAdjusted?: number;
  oppScores?: OpponentScoreRecord;
  pickScoreProps: PickScoreDetailRecord;
  /** Where on the field he is expected. */
  positions: string[];
  projectedLineup?: ProjectedLineupRecord;
}

const placesOf = (positions?: { Position: string }[] | null) => (positions ?? []).map(({ Position }) => Position);

export const formatCandidateForMoreStats = (
  candidate: FootballCandidateRecord,
  { average, gamesPlayed }: PlayerScoreRecord,
  oppScores?: OpponentScoreRecord,
): MoreStatsRecord => {
  const { next_game: nextGame, player_team: team } = candidate;
  const oppScoreAdjusted = nextGame.GameId ? candidate.opp_score_adjusted : undefined;
  return {
    player: candidate.player,
    card: candidate.card,
    playerStatus: getAvailabilityFromStatus(candidate.availability_status),
    playerTeamLogo: team.PictureUrl,
    nextGame,
    isNextGameHome: isCandidateAtHome(candidate),
    l5Score: candidate.last_5,
    l5Played: candidate.l5 ?? candidate.s5Apps,
    l15Score: candidate.last_15,
    l15Played: candidate.last_15_played,
    l40Score: average,
    l40Played: gamesPlayed,
    oppScoreAdjusted,
    oppScores,
    pickScoreProps: {
      score: (candidate.pick_score_group ?? PickScoreGroups.Undefined) as PickScoreGroups,
      radar: candidate.pick_score_details ?? undefined,
      oppScore: oppScoreAdjusted ?? 0,
      matchupScore: candidate.matchup_score,
    },
    positions: placesOf(candidate.positions_adjusted),
    projectedLineup: candidate.projected_lineup,
  };
};

/** What counts against an opponent is how he does where he plays: away, if the player is at home. */
export const formatPickScoreForMoreStatsModal = (
  item: PickScoreRecord,
  nextGame?: NextGameRecord,
  { opp_score_detailed_map: opponents, vx5_score_detailed_map: scores }: PickScoreExtraDataRecord = {},
): MoreStatsRecord => {
  const isNextGameHome = !!nextGame && item.teamId === nextGame.home_team_id;
  const side = isNextGameHome ? 'away' : 'home';
  const competition = nextGame?.game.CompSlug ?? '';
  return {
    player: item.player,
    playerStatus: item.player_status,
    playerTeamLogo: nextGame ? (isNextGameHome ? nextGame.home_team_logo : nextGame.away_team_logo) : item.teamLogo,
    nextGame: nextGame?.game ?? { GameId: '' },
    isNextGameHome,
    l5Score: item.l5,
    l5Played: item.gms5,
    l15Score: item.l15,
    l15Played: item.gms15,
    oppScores: opponents?.[competition]?.[side]?.oppScore,
    pickScoreProps: {
      score: item.pickScore.score,
      radar: item.pickScore.Radar,
      oppScore: 0,
      matchupScore: item.matchupScore,
    },
    positions: placesOf(scores?.all?.[competition]?.[side]?.l15?.positions),
    projectedLineup: item.projection,
  };
};
