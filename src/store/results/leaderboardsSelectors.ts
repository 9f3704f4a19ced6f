import { selectGameweekTournaments, selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import type { RootState } from '@/store/store';

/** The tournament in effect: the chosen one where the gameweek has it, else its first one; empty without any. */
export const selectLeaderboardsSelectedTournament = (state: RootState): string => {
  const chosen = state.leaderboards.selectedTournamentShortId;
  const options = selectGroupedGameweekTournaments(state);
  return options.some(({ value }) => value === chosen) ? chosen : (options[0]?.value ?? '');
};
export const selectLeaderboardsSelectedTournamentFullObject = (state: RootState) => {
  const selected = selectLeaderboardsSelectedTournament(state);
  return selectGameweekTournaments(state).find(({ shortId }) => shortId === selected);
};
