import { LineupBuilderSecondaryTabs } from '@/constants/lineupBuilder';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { getPlayerVx5Odd } from '@/utils/odds';
import { getPlayerVx5Score } from '@/utils/vx5Scores';
import { selectLineupBuilderSelectedSecondaryTab } from './selectors';
import { selectVx5Odds } from './teamStatsSelectors';

// Scores and odds of football candidates

export const selectVx5ScoresDetailed = (state: RootState) => state.lineupSelection.vx5ScoresDetailed;
export const selectOppScoresDetailed = (state: RootState) => state.lineupSelection.oppScoresDetailed;

/** Stats over the candidate's last games. The selected tab determines the number of games. */
export const selectPlayerVx5Score = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), selectLineupBuilderSelectedSecondaryTab(state), candidate);
export const selectPlayerVx5ScoreL5 = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), LineupBuilderSecondaryTabs.L5, candidate);
export const selectPlayerVx5ScoreL15 = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), LineupBuilderSecondaryTabs.L15, candidate);
export const selectPlayerVx5ScoreL40 = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), LineupBuilderSecondaryTabs.L40, candidate);

/**
 * Average scores against the candidate's next opponent, by position. If the candidate plays at home, only the
 * opponent's away games count, otherwise only its home games.
 */
export const selectPlayerOppScore = (state: RootState, candidate?: FootballCandidateRecord) => {
  if (!candidate) return undefined;
  const { next_game: game, opposing_team: opponent } = candidate;
  const scoresByVenue = selectOppScoresDetailed(state)?.[opponent.TeamId]?.[game.CompSlug ?? ''];
  return scoresByVenue?.[isCandidateAtHome(candidate) ? 'away' : 'home']?.oppScore;
};

export const selectPlayerVx5Odd = (state: RootState, gameId: string, position: string | undefined, isHome: boolean) =>
  getPlayerVx5Odd(selectVx5Odds(state, gameId), position, isHome);
