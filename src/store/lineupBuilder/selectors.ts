import { weakMapMemoize } from '@reduxjs/toolkit';
import { LineupBuilderBasketballTabs } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { CompetitionRulesRecord, PlayerBreakdownRecord } from '@/records/lineupBuilder';
import { selectCurrentGameweekForSport, selectGameweeksForSport } from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { getNextGameweek } from '@/utils/gameweeks';
import { getPlayerVx5Score } from '@/utils/vx5Scores';
import { footballDraftsAdapter } from './footballDraftsSlice';
import { footballLineupBuilderLineupsAdapter } from './footballLineupBuilderLineupsSlice';

const drafts = footballDraftsAdapter.getSelectors((state: RootState) => state.footballDrafts);
const lineups = footballLineupBuilderLineupsAdapter.getSelectors(
  (state: RootState) => state.footballLineupBuilderLineups,
);

export const selectLineupBuilderSport = (state: RootState) => state.lineupBuilder.sport;
export const selectLineupBuilderFootballPositionSelected = (state: RootState) => state.lineupBuilder.positionSelected;

const getNext = weakMapMemoize(getNextGameweek);
/** The one that the manager has chosen, else the sport's next one. */
export const selectLineupBuilderSelectedGameweek = (state: RootState) => {
  const { selectedGameweek, sport } = state.lineupBuilder;
  return (
    selectedGameweek ?? getNext(selectCurrentGameweekForSport(state, sport), selectGameweeksForSport(state, sport))
  );
};
export const selectLineupBuilderSelectedGameweekId = (state: RootState) =>
  selectLineupBuilderSelectedGameweek(state)?.id ?? '';

export const selectLineBuilderPlayersPreferences = (state: RootState) => state.lineupBuilder.playersPreferences;
export const selectHidePlayerPicture = (state: RootState) => state.lineupBuilder.playersPreferences.hidePlayerPicture;
export const selectPowerAdjustedEnabled = (state: RootState) => state.lineupBuilder.playersPreferences.powerAdjusted;
/** Whether rows mark the power of a card, since it is in the scores beside it. */
export const selectHighlighPowerAdjusted = (state: RootState) =>
  selectLineupBuilderSport(state) !== Sports.VexaloFootball &&
  state.lineupBuilder.basketballSelectedTab !== LineupBuilderBasketballTabs.Minutes &&
  selectPowerAdjustedEnabled(state);

/** The football lineup that is being filled. */
export const selectCurrentFootballLineup = (state: RootState) =>
  lineups.selectById(state, state.lineupBuilder.selectedLineupId);
export const selectFootballSelectedCompetition = (state: RootState) => {
  const competitionId = selectCurrentFootballLineup(state)?.parentCompetitionId;
  const draft = drafts.selectById(state, state.lineupBuilder.selectedDraftUniqueId);
  return draft?.allCompetitions.find(({ id }) => id === competitionId);
};
export const selectLineupBuilderSelectedCompetitionRules = (state: RootState): CompetitionRulesRecord | undefined =>
  selectFootballSelectedCompetition(state)?.rules;

/** Whether football averages are multiplied by the power of the card. */
export const selectLineBuilderPowerAdjusted = (state: RootState) =>
  selectPowerAdjustedEnabled(state) && !!selectLineupBuilderSelectedCompetitionRules(state)?.withCardPower;

export const selectPlayerVx5ScoreL5 = (state: RootState, breakdown: PlayerBreakdownRecord) =>
  getPlayerVx5Score(state.lineupSelection.vx5ScoresDetailed, 'l5', breakdown);
export const selectPlayerVx5ScoreL15 = (state: RootState, breakdown: PlayerBreakdownRecord) =>
  getPlayerVx5Score(state.lineupSelection.vx5ScoresDetailed, 'l15', breakdown);
