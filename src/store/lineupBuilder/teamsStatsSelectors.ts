import { weakMapMemoize } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { getOddsForGame } from '@/utils/odds';
import { gamesFullOddsAdapter } from './gamesFullOddsSlice';
import { gamesOddsAdapter } from './gamesOddsSlice';
import { getStandingId, teamsStandingsAdapter } from './teamsStandingsSlice';

const odds = gamesOddsAdapter.getSelectors((state: RootState) => state.gamesOdds);
const fullOdds = gamesFullOddsAdapter.getSelectors((state: RootState) => state.gamesFullOdds);
const standings = teamsStandingsAdapter.getSelectors((state: RootState) => state.teamsStandings);

/** The place of a team in the table of a competition before a gameweek; 0 when it is not known. */
export const selectTeamRank = (state: RootState, gameweekId: string, teamId: string, competition?: string) =>
  standings.selectById(state, getStandingId(gameweekId, teamId, competition))?.rank ?? 0;

const getChances = weakMapMemoize(getOddsForGame);
/** How likely each result of a game is. */
export const selectGameOdds = (state: RootState, gameId: string) => {
  const game = odds.selectById(state, gameId);
  return game && getChances(game);
};

/** The odds on the goals of a game. */
export const selectVx5Odds = fullOdds.selectById;

export const selectTeamStatsLastUpdateTimeForGameweek = (state: RootState, gameweekId: string): string | undefined =>
  state.teamStatsLastUpdateTime[gameweekId];
