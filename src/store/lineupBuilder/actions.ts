import {
  DEFAULT_DRAFT_ID,
  type LineupBuilderBaseballSortOrders,
  type LineupBuilderBasketballSortOrders,
  type LineupBuilderSortOrders,
} from '@/constants/lineupBuilder';
import type { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import type { LineupBaseballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  AnyLineupRecord,
  LineupBuilderCardRecord,
  LineupBuilderFiltersRecord,
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  LineupBuilderPreferencesRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { selectGameweekByNumber } from '@/store/gameweeks/calendarSelectors';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import type { AppThunk } from '@/store/store';
import { getNewValuesForListWithAll, getNewValuesOnPressItem } from '@/utils/filters';
import { getDraftUniqueId } from '@/utils/lineupBuilderIds';
import {
  getNewBaseballCards,
  getNewFootballCards,
  getNextBaseballPosition,
  getNextFootballPosition,
  isFootballLineup,
} from '@/utils/lineupCards';
import { isFootballCandidate, isBasketballCandidate } from '@/utils/lineupCosts';
import { debouncedGetFilterPlayers, filterPlayers } from './candidateOperations';
import {
  gameweekOfLateLineupShown,
  lineupBuilderSportUpdated,
  PREFERENCE_RESET_VALUES,
  resetPlayersPreferences,
  searchByNameDisabled,
  setCardsSortOrder,
  setDraftSelectedId,
  setFootballPositionSelected,
  setLineupBuilderBaseballCardsSortOrder,
  setLineupBuilderBaseballPositionSelected,
  setLineupBuilderBasketballCardsSortOrder,
  setLineupBuilderBasketballPositionSelected,
  setLineupBuilderFilters,
  setPositionForBaseballLineup,
  setPositionForBasketballLineup,
  setPositionForFootballLineup,
  updateLineupBuilderPreferences,
} from './lineupBuilderSlice';
import { setIsSelectionHeaderReduced } from './lineupSelectionSlice';
import { setLineupCards } from './lineupsSlice';
import { addBasketballPlayerToSelectedLineup, lineupBuilderSelectedGameweekChanged } from './operationTypes';
import { setLineupBuilderPreferencesInAsyncStorage } from './savedPreferences';
import {
  selectCurrentFootballLineup,
  selectGameweekOfSelectedLineup,
  selectLineupBuilderDivisionId,
  selectLineupBuilderSelectedCompetitionId,
  selectSelectedAmericanLineup,
} from './selectedLineup';
import {
  selectAllGameweeksForLineupBuilder,
  selectLineupBuilderPlayersPreferences,
  selectIsLineupBuilderFootball,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderPositionSelected,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSelectedGameweekId,
  selectLineupBuilderSport,
} from './selectors';

// Sport and gameweek

/** Switches to a sport and its next gameweek. Fetches the sport's calendar if it is missing. */
export const changeLineupBuilderSport =
  (sport: Sports): AppThunk =>
  async (dispatch, getState) => {
    const showDefaultDraft = () => {
      const gameweekId = selectLineupBuilderSelectedGameweekId(getState());
      dispatch(setDraftSelectedId(getDraftUniqueId(DEFAULT_DRAFT_ID, gameweekId, sport)));
    };
    const previousGameweekId = selectLineupBuilderSelectedGameweekId(getState());
    dispatch(lineupBuilderSportUpdated({ sport }));
    if (!previousGameweekId || previousGameweekId !== selectLineupBuilderSelectedGameweekId(getState()))
      showDefaultDraft();
    if (selectAllGameweeksForLineupBuilder(getState()).length) return;
    await dispatch(getAllGameweeksForSport(sport));
    if (selectLineupBuilderSport(getState()) === sport) showDefaultDraft();
  };

const showGameweek =
  (gameweek: GameweekRecord, sport: Sports): AppThunk<void> =>
  (dispatch, getState) => {
    const isSelected = selectLineupBuilderSelectedGameweekId(getState()) === gameweek.id;
    dispatch(lineupBuilderSelectedGameweekChanged({ ...gameweek, sport }));
    if (!isSelected) dispatch(setDraftSelectedId(getDraftUniqueId(DEFAULT_DRAFT_ID, gameweek.id, sport)));
  };

export const changeLineupBuilderGameweekByNumber =
  (gameweekNumber: number): AppThunk<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    const gameweek = selectGameweekByNumber(getState(), gameweekNumber, sport);
    if (gameweek) dispatch(showGameweek(gameweek, sport));
  };

export const selectGameweekByOffset =
  (offset: -1 | 1): AppThunk<void> =>
  (dispatch, getState) => {
    const selectedGameweek = selectLineupBuilderSelectedGameweek(getState());
    if (selectedGameweek) dispatch(changeLineupBuilderGameweekByNumber(selectedGameweek.GwNumber + offset));
  };

/**
 * Selects the gameweek of a lineup that was saved after its deadline, so that the user finds the lineup there. When
 * they return hours later, the next gameweek is selected again.
 */
export const showGameweekOfSelectedLineup = (): AppThunk<void> => (dispatch, getState) => {
  const gameweek = selectGameweekOfSelectedLineup(getState());
  if (!gameweek || gameweek.id === selectLineupBuilderSelectedGameweekId(getState())) return;
  dispatch(lineupBuilderSelectedGameweekChanged(gameweek));
  dispatch(gameweekOfLateLineupShown());
};

// Candidate filters. Candidates are refetched one second after the last change.

export const updateLineupBuilderFilters =
  (changes: Partial<LineupBuilderFiltersRecord>): AppThunk<void> =>
  (dispatch, getState) => {
    const competitionId = selectLineupBuilderDivisionId(getState());
    if (!competitionId) return console.error('[updateLineupBuilderFilters] No competition selected');
    dispatch(setLineupBuilderFilters({ ...selectLineupBuilderPlayersFilters(getState()), ...changes }));
    dispatch(debouncedGetFilterPlayers({ competitionId }));
  };

const createFilterAction =
  <Value>(getChanges: (filters: LineupBuilderFiltersRecord, value: Value) => Partial<LineupBuilderFiltersRecord>) =>
  (value: Value): AppThunk<void> =>
  (dispatch, getState) =>
    dispatch(updateLineupBuilderFilters(getChanges(selectLineupBuilderPlayersFilters(getState()), value)));

export const updateLineupBuilderPosition = createFilterAction<string>(({ positions }, value) => ({
  positions: getNewValuesOnPressItem(positions, value),
}));
export const updateLineupBuilderScarcity = createFilterAction<string>(({ scarcities }, value) => ({
  scarcities: getNewValuesOnPressItem(scarcities, value),
}));
export const updateLineupBuilderPlayerStatusFootball = createFilterAction<LineupBuilderPlayerStatus>(
  ({ playerStatus }, value) => ({ playerStatus: getNewValuesOnPressItem(playerStatus, value) }),
);
export const updateLineupBuilderLeagues = createFilterAction<string>(({ leagues }, value) => ({
  leagues: getNewValuesForListWithAll(leagues, value),
}));

// The selected position and the card that fills it

export const setPositionSelected =
  (position: string | number): AppThunk<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    if (sport === Sports.VexaloFootball)
      dispatch(setFootballPositionSelected(position as LineupBuilderPlayerPositions));
    else if (sport === Sports.VexaloBasketball)
      dispatch(setLineupBuilderBasketballPositionSelected(position as number));
    else if (sport === Sports.VexaloBaseball)
      dispatch(setLineupBuilderBaseballPositionSelected(position as LineupBaseballPositions));
  };

/** Selects a free position in a lineup, if there is one. */
export const setPositionForLineup =
  (lineup: AnyLineupRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    if (isFootballLineup(lineup)) dispatch(setPositionForFootballLineup({ lineup }));
    else if (sport === Sports.VexaloBasketball) dispatch(setPositionForBasketballLineup({ lineup }));
    else if (sport === Sports.VexaloBaseball) dispatch(setPositionForBaseballLineup({ lineup }));
  };

type Candidate = Pick<LineupBuilderCardRecord, 'card' | 'player' | 'cost' | 'mnp'> & { lineup?: object };

/** Adds a player, selects the next free position and fetches its candidates. */
export const addFootballPlayerToSelectedLineup =
  (candidate: Candidate, position: LineupBuilderPlayerPositions): AppThunk<void> =>
  (dispatch, getState) => {
    const lineup = selectCurrentFootballLineup(getState());
    if (!lineup) return;
    // A candidate's `lineup` is the one that already contains the card. It must not be stored with the card.
    const { lineup: _, ...candidateWithoutLineup } = candidate;
    const cards = getNewFootballCards(candidateWithoutLineup, lineup, position);
    const nextPosition = getNextFootballPosition(getState().lineupBuilder.positionSelected, cards);
    dispatch(setFootballPositionSelected(nextPosition));
    dispatch(setLineupCards({ lineupId: lineup.id, cards }));
    void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  };

export const addBaseballPlayerToSelectedLineup =
  (candidate: Candidate, position: LineupBaseballPositions): AppThunk<void> =>
  (dispatch, getState) => {
    const lineup = selectSelectedAmericanLineup(getState());
    if (!lineup) return;
    const cards = getNewBaseballCards(candidate, lineup, position);
    const nextPosition = getNextBaseballPosition(getState().lineupBuilder.baseballPositionSelected, cards);
    dispatch(setLineupBuilderBaseballPositionSelected(nextPosition));
    dispatch(setLineupCards({ lineupId: lineup.id, cards }));
    void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  };

// Preferences, which are stored on the device

export const setLineupBuilderPreferencesEverywhere =
  (changes: Partial<LineupBuilderPreferencesRecord>): AppThunk<void> =>
  (dispatch) => {
    dispatch(updateLineupBuilderPreferences(changes));
    void setLineupBuilderPreferencesInAsyncStorage(changes);
  };

/**
 * Toggles that are sent with requests for football cards, so changing one requires a refetch. All others, including
 * those of other sports, are applied in the app.
 */
const SERVER_SIDE_PREFERENCES: readonly (keyof LineupBuilderPreferencesRecord)[] = [
  'affordablePlayerOnly',
  'competitionAdjusted',
  'currentTeamOnly',
  'homeAwayAdjusted',
  'powerAdjusted',
  'showOngoingOfferPlayers',
  'showPickedPlayers',
];
const refetchFootballCards = (): AppThunk<void> => (dispatch, getState) => {
  if (selectIsLineupBuilderFootball(getState()))
    void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
};

export type ToggleablePreference = Exclude<keyof LineupBuilderPreferencesRecord, 'pickScore'>;
export const toggleLineupBuilderPreference =
  (preference: ToggleablePreference): AppThunk<void> =>
  (dispatch, getState) => {
    const isOn = selectLineupBuilderPlayersPreferences(getState())[preference];
    dispatch(setLineupBuilderPreferencesEverywhere({ [preference]: !isOn }));
    if (SERVER_SIDE_PREFERENCES.includes(preference)) dispatch(refetchFootballCards());
  };

/** Resets the preferences that `PREFERENCE_RESET_VALUES` lists for the selected sport. */
export const resetLineupBuilderPreferencesEverywhere = (): AppThunk<void> => (dispatch, getState) => {
  const sport = selectLineupBuilderSport(getState());
  dispatch(resetPlayersPreferences(sport));
  void setLineupBuilderPreferencesInAsyncStorage(PREFERENCE_RESET_VALUES[sport] ?? {});
  dispatch(refetchFootballCards());
};

type AnyCandidate = FootballCandidateRecord | BasketballCandidateRecord | BaseballCandidateRecord;

/** Adds a candidate from the list to the selected position. */
export const pickCandidate =
  (candidate: AnyCandidate): AppThunk<void> =>
  (dispatch, getState) => {
    const {
      positionSelected,
      baseballPositionSelected,
      basketballPositionSelected: position,
    } = getState().lineupBuilder;
    dispatch(setIsSelectionHeaderReduced(false));
    // Clears the search. Otherwise, the next position would seem to have no cards.
    dispatch(searchByNameDisabled());
    if (isFootballCandidate(candidate)) return dispatch(addFootballPlayerToSelectedLineup(candidate, positionSelected));
    if (!isBasketballCandidate(candidate))
      return dispatch(addBaseballPlayerToSelectedLineup(candidate, baseballPositionSelected));
    const lineup = selectSelectedAmericanLineup(getState());
    if (!lineup) return;
    const { card, player, average } = candidate;
    const lineupCard = {
      card,
      player,
      cost: average.AverageNoDnp ?? -1,
      is_captain: false,
      lineup_position: '',
      mnp: 0,
    };
    dispatch(addBasketballPlayerToSelectedLineup({ card: lineupCard, lineup, position }));
  };

/** Sets the sort order of the selected sport's candidates. All tabs of a sport share one order. */
export const setCandidateSortOrder =
  (
    order: LineupBuilderSortOrders | LineupBuilderBasketballSortOrders | LineupBuilderBaseballSortOrders,
  ): AppThunk<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    if (sport === Sports.VexaloBasketball)
      dispatch(setLineupBuilderBasketballCardsSortOrder(order as LineupBuilderBasketballSortOrders));
    else if (sport === Sports.VexaloBaseball)
      dispatch(setLineupBuilderBaseballCardsSortOrder(order as LineupBuilderBaseballSortOrders));
    else dispatch(setCardsSortOrder(order as LineupBuilderSortOrders));
  };

/**
 * Selects another position and fetches its candidates. Basketball needs no request, because all positions have the same
 * candidates.
 */
export const changePosition =
  (position: string | number): AppThunk<void> =>
  (dispatch, getState) => {
    if (selectLineupBuilderPositionSelected(getState()) === position) return;
    dispatch(setPositionSelected(position));
    if (selectLineupBuilderSport(getState()) !== Sports.VexaloBasketball)
      void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  };
