import { weakMapMemoize } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { getOddsForGame } from '@/utils/odds';
import { gamesFullOddsAdapter } from './gamesFullOddsSlice';
import { gamesOddsAdapter } from './gamesOddsSlice';
import { getStandingId, teamsStandingsAdapter } from './teamsStandingsSlice';

const oddsSelectors = gamesOddsAdapter.getSelectors((state: RootState) => state.gamesOdds);
const fullOddsSelectors = gamesFullOddsAdapter.getSelectors((state: RootState) => state.gamesFullOdds);
const standingsSelectors = teamsStandingsAdapter.getSelectors((state: RootState) => state.teamsStandings);

/** A team's rank in the standings of a competition before a gameweek, or 0 if unknown. */
export const selectTeamRank = (state: RootState, gameweekId: string, teamId: string, competitionSlug?: string) =>
  standingsSelectors.selectById(state, getStandingId(gameweekId, teamId, competitionSlug))?.rank ?? 0;

const getProbabilities = weakMapMemoize(getOddsForGame);
/** The probability of each result of a game, in percent. */
export const selectGameOdds = (state: RootState, gameId: string) => {
  const game = oddsSelectors.selectById(state, gameId);
  return game && getProbabilities(game);
};

/** Betting odds on the number of goals in a game. */
export const selectVx5Odds = fullOddsSelectors.selectById;

export const selectTeamStatsLastUpdateTimeForGameweek = (state: RootState, gameweekId: string): string | undefined =>
  state.teamStatsLastUpdateTime[gameweekId];
