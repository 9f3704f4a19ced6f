import { PickScoreGroups } from '@/constants/games';
import type { PickScoreExtraDataRecord, PickScoreRecord } from '@/records/analysis';
import type { CardRecord } from '@/records/cards';
import type { NextGameRecord } from '@/records/games';
import type {
  OpponentScoresByPosition,
  FootballCandidateRecord,
  PlayerFormRecord,
  ProjectedLineupRecord,
} from '@/records/lineupBuilder';
import type { PlayerAvailabilityRecord } from '@/records/players';
import type { PickScoreDetailRecord } from '@/records/scoreSheets';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';

/**
 * Data for the bottom sheet with a football player's stats, which opens from the lineup builder and from the pick
 * scores.
 */
export interface MoreStatsRecord {
  player: { PlayerId: string; DisplayName?: string; Position?: string; Country?: string; SquaredPictureUrl?: string };
  /** Only set for players in the lineup builder. */
  card?: CardRecord;
  playerStatus?: PlayerAvailabilityRecord | null;
  playerTeamLogo?: string;
  /** `GameId` is empty if there is no next game or if it hasn't been loaded yet. */
  nextGame: { GameId: string };
  isNextGameHome: boolean;
  // `l5Score` is the average score over the last 5 games, or -1 if there is no average. `l5Played` is how many of them
  // the player played in. The other fields are for the last 15 and 40 games.
  l5Score?: number;
  l5Played?: number;
  l15Score?: number;
  l15Played?: number;
  l40Score?: number;
  l40Played?: number;
  oppScoreAdjusted?: number;
  oppScores?: OpponentScoresByPosition;
  pickScoreProps: PickScoreDetailRecord;
  /** Positions in which the player usually plays. */
  positions: string[];
  projectedLineup?: ProjectedLineupRecord;
}

const extractPositionNames = (positions?: { Position: string }[] | null) =>
  (positions ?? []).map(({ Position }) => Position);

export const formatCandidateForMoreStats = (
  candidate: FootballCandidateRecord,
  { average, gamesPlayed }: PlayerFormRecord,
  oppScores?: OpponentScoresByPosition,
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
    positions: extractPositionNames(candidate.positions_adjusted),
    projectedLineup: candidate.projected_lineup,
  };
};

/**
 * Converts a player's pick score to the data for the bottom sheet. `opponentScores` and `formScores` are keyed by the
 * opponent's venue, so `away` contains the scores for a player at home.
 */
export const formatPickScoreForMoreStatsModal = (
  pickScoreRecord: PickScoreRecord,
  nextGame?: NextGameRecord,
  { opp_score_detailed_map: opponentScores, vx5_score_detailed_map: formScores }: PickScoreExtraDataRecord = {},
): MoreStatsRecord => {
  const isNextGameHome = !!nextGame && pickScoreRecord.teamId === nextGame.home_team_id;
  const opponentVenue = isNextGameHome ? 'away' : 'home';
  const competition = nextGame?.game.CompSlug ?? '';
  return {
    player: pickScoreRecord.player,
    playerStatus: pickScoreRecord.player_status,
    playerTeamLogo: nextGame
      ? isNextGameHome
        ? nextGame.home_team_logo
        : nextGame.away_team_logo
      : pickScoreRecord.teamLogo,
    nextGame: nextGame?.game ?? { GameId: '' },
    isNextGameHome,
    l5Score: pickScoreRecord.l5,
    l5Played: pickScoreRecord.gms5,
    l15Score: pickScoreRecord.l15,
    l15Played: pickScoreRecord.gms15,
    oppScores: opponentScores?.[competition]?.[opponentVenue]?.oppScore,
    pickScoreProps: {
      score: pickScoreRecord.pickScore.score,
      radar: pickScoreRecord.pickScore.Radar,
      oppScore: 0,
      matchupScore: pickScoreRecord.matchupScore,
    },
    positions: extractPositionNames(formScores?.all?.[competition]?.[opponentVenue]?.l15?.positions),
    projectedLineup: pickScoreRecord.projection,
  };
};
