import { weakMapMemoize } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { getOddsForGame } from '@/utils/odds';
import { gamesFullOddsAdapter } from './gamesFullOddsSlice';
import { gamesOddsAdapter } from './gamesOddsSlice';
import { getStandingId, teamStandingsAdapter } from './teamStandingsSlice';

const oddsSelectors = gamesOddsAdapter.getSelectors((state: RootState) => state.gamesOdds);
const fullOddsSelectors = gamesFullOddsAdapter.getSelectors((state: RootState) => state.gamesFullOdds);
const standingSelectors = teamStandingsAdapter.getSelectors((state: RootState) => state.teamsStandings);

/** A team's rank in the standings of a competition, or 0 if unknown. */
export const selectTeamRank = (state: RootState, gameweekId: string, teamId: string, competitionSlug?: string) =>
  standingSelectors.selectById(state, getStandingId(gameweekId, teamId, competitionSlug))?.rank ?? 0;

export const selectHasOddsForGameweek = (state: RootState, gameweekId: string) =>
  oddsSelectors.selectAll(state).some((odds) => odds.gameweekId === gameweekId);
const getResultProbabilities = weakMapMemoize(getOddsForGame);
/** The probability of each possible result of a game, in percent. */
export const selectGameOdds = (state: RootState, gameId: string) => {
  const odds = oddsSelectors.selectById(state, gameId);
  return odds && getResultProbabilities(odds);
};

/** Betting odds on how many goals each team scores in a game. */
export const selectVx5Odds = fullOddsSelectors.selectById;

export const selectTeamStatsLastUpdateTimeForGameweek = (state: RootState, gameweekId: string): string | undefined =>
  state.teamStatsLastUpdateTime[gameweekId];
