import { LineupBuilderSecondaryTabs } from '@/constants/lineupBuilder';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { RootState } from '@/store/store';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { getPlayerVx5Odd } from '@/utils/odds';
import { getPlayerVx5Score } from '@/utils/vx5Scores';
import { selectLineupBuilderSelectedSecondaryTab } from './selectors';
import { selectVx5Odds } from './teamsStatsSelectors';

// What the last answer says of one football candidate

export const selectVx5ScoresDetailed = (state: RootState) => state.lineupSelection.vx5ScoresDetailed;
export const selectOppScoresDetailed = (state: RootState) => state.lineupSelection.oppScoresDetailed;

/** Over the number of games that the manager has chosen. */
export const selectPlayerVx5Score = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), selectLineupBuilderSelectedSecondaryTab(state), candidate);
export const selectPlayerVx5ScoreL5 = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), LineupBuilderSecondaryTabs.L5, candidate);
export const selectPlayerVx5ScoreL15 = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), LineupBuilderSecondaryTabs.L15, candidate);
export const selectPlayerVx5ScoreL40 = (state: RootState, candidate: FootballCandidateRecord) =>
  getPlayerVx5Score(selectVx5ScoresDetailed(state), LineupBuilderSecondaryTabs.L40, candidate);

/** What the next opponent gives away where he plays: away, if the player is at home. */
export const selectPlayerOppScore = (state: RootState, candidate?: FootballCandidateRecord) => {
  if (!candidate) return undefined;
  const { next_game: game, opposing_team: opponent } = candidate;
  const sides = selectOppScoresDetailed(state)?.[opponent.TeamId]?.[game.CompSlug ?? ''];
  return sides?.[isCandidateAtHome(candidate) ? 'away' : 'home']?.oppScore;
};

export const selectPlayerVx5Odd = (state: RootState, gameId: string, position: string | undefined, isHome: boolean) =>
  getPlayerVx5Odd(selectVx5Odds(state, gameId), position, isHome);
