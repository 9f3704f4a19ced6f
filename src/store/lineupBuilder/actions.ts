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
import type { PlainOperation } from '@/store/store';
import { devDebug } from '@/utils/devDebug';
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
  PREFERENCES_RESETS,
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
  selectGameweekOfLineup,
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

// What the lineup builder works on

/** Opens a sport at its next gameweek, unless that is shown. While its calendar is unknown it is asked for. */
export const changeLineupBuilderSport =
  (sport: Sports): PlainOperation =>
  async (dispatch, getState) => {
    const show = () => {
      const gameweekId = selectLineupBuilderSelectedGameweekId(getState());
      dispatch(setDraftSelectedId(getDraftUniqueId(DEFAULT_DRAFT_ID, gameweekId, sport)));
    };
    const shown = selectLineupBuilderSelectedGameweekId(getState());
    dispatch(lineupBuilderSportUpdated({ sport }));
    if (!shown || shown !== selectLineupBuilderSelectedGameweekId(getState())) show();
    if (selectAllGameweeksForLineupBuilder(getState()).length) return;
    await dispatch(getAllGameweeksForSport(sport));
    if (selectLineupBuilderSport(getState()) === sport) show();
  };

const show =
  (gameweek: GameweekRecord, sport: Sports): PlainOperation<void> =>
  (dispatch, getState) => {
    const isShown = selectLineupBuilderSelectedGameweekId(getState()) === gameweek.id;
    dispatch(lineupBuilderSelectedGameweekChanged({ ...gameweek, sport }));
    if (!isShown) dispatch(setDraftSelectedId(getDraftUniqueId(DEFAULT_DRAFT_ID, gameweek.id, sport)));
  };

export const changeLineupBuilderGameweekByNumber =
  (number: number): PlainOperation<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    const gameweek = selectGameweekByNumber(getState(), number, sport);
    if (gameweek) dispatch(show(gameweek, sport));
    else devDebug(`[changeLineupBuilderGameweekByNumber] No gameweek ${number} of ${sport}`);
  };

export const selectGameweekByOffset =
  (offset: -1 | 1): PlainOperation<void> =>
  (dispatch, getState) => {
    const selected = selectLineupBuilderSelectedGameweek(getState());
    if (!selected) return;
    const number = selected.GwNumber + offset;
    if (number < 1) devDebug('[selectGameweekByOffset] Gameweek number is too low');
    else dispatch(changeLineupBuilderGameweekByNumber(number));
  };

/**
 * Whoever saves a lineup after its deadline finds it where it stands, and reads there that it is late. Some hours later he
 * goes on with the next gameweek.
 */
export const showGameweekOfLineup = (): PlainOperation<void> => (dispatch, getState) => {
  const gameweek = selectGameweekOfLineup(getState());
  if (!gameweek || gameweek.id === selectLineupBuilderSelectedGameweekId(getState())) return;
  dispatch(lineupBuilderSelectedGameweekChanged(gameweek));
  dispatch(gameweekOfLateLineupShown());
};

// The filters of the candidates: each change asks anew, a second after the last one

export const updateLineupBuilderFilters =
  (changes: Partial<LineupBuilderFiltersRecord>): PlainOperation<void> =>
  (dispatch, getState) => {
    const competitionId = selectLineupBuilderDivisionId(getState());
    if (!competitionId) return console.error('[updateLineupBuilderFilters] No competition selected');
    dispatch(setLineupBuilderFilters({ ...selectLineupBuilderPlayersFilters(getState()), ...changes }));
    dispatch(debouncedGetFilterPlayers({ competitionId }));
  };

const changeFilter =
  <Value>(change: (filters: LineupBuilderFiltersRecord, pressed: Value) => Partial<LineupBuilderFiltersRecord>) =>
  (pressed: Value): PlainOperation<void> =>
  (dispatch, getState) =>
    dispatch(updateLineupBuilderFilters(change(selectLineupBuilderPlayersFilters(getState()), pressed)));

export const updateLineupBuilderPosition = changeFilter<string>(({ positions }, pressed) => ({
  positions: getNewValuesOnPressItem(positions, pressed),
}));
export const updateLineupBuilderScarcity = changeFilter<string>(({ scarcities }, pressed) => ({
  scarcities: getNewValuesOnPressItem(scarcities, pressed),
}));
export const updateLineupBuilderPlayerStatusFootball = changeFilter<LineupBuilderPlayerStatus>(
  ({ playerStatus }, pressed) => ({ playerStatus: getNewValuesOnPressItem(playerStatus, pressed) }),
);
export const updateLineupBuilderLeagues = changeFilter<string>(({ leagues }, pressed) => ({
  leagues: getNewValuesForListWithAll(leagues, pressed),
}));

// The position that is being filled, and what fills it

export const setPositionSelected =
  (position: string | number): PlainOperation<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    if (sport === Sports.VexaloFootball)
      dispatch(setFootballPositionSelected(position as LineupBuilderPlayerPositions));
    else if (sport === Sports.VexaloBasketball)
      dispatch(setLineupBuilderBasketballPositionSelected(position as number));
    else if (sport === Sports.VexaloBaseball)
      dispatch(setLineupBuilderBaseballPositionSelected(position as LineupBaseballPositions));
  };

/** Goes to the first position that a lineup has free. */
export const setPositionForLineup =
  (lineup: AnyLineupRecord): PlainOperation<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    if (isFootballLineup(lineup)) dispatch(setPositionForFootballLineup({ lineup }));
    else if (sport === Sports.VexaloBasketball) dispatch(setPositionForBasketballLineup({ lineup }));
    else if (sport === Sports.VexaloBaseball) dispatch(setPositionForBaseballLineup({ lineup }));
  };

type Candidate = Pick<LineupBuilderCardRecord, 'card' | 'player' | 'cost' | 'mnp'> & { lineup?: object };

/** The next free position is selected, and its candidates are asked for. */
export const addFootballPlayerToSelectedLineup =
  (candidate: Candidate, position: LineupBuilderPlayerPositions): PlainOperation<void> =>
  (dispatch, getState) => {
    const lineup = selectCurrentFootballLineup(getState());
    if (!lineup) return;
    // The lineup that he stood in before is not to be held with him.
    const { lineup: _, ...picked } = candidate;
    const cards = getNewFootballCards(picked, lineup, position);
    const next = getNextFootballPosition(getState().lineupBuilder.positionSelected, cards);
    dispatch(setFootballPositionSelected(next));
    dispatch(setLineupCards({ lineupId: lineup.id, cards }));
    void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  };

export const addBaseballPlayerToSelectedLineup =
  (candidate: Candidate, position: LineupBaseballPositions): PlainOperation<void> =>
  (dispatch, getState) => {
    const lineup = selectSelectedAmericanLineup(getState());
    if (!lineup) return;
    const cards = getNewBaseballCards(candidate, lineup, position);
    const next = getNextBaseballPosition(getState().lineupBuilder.baseballPositionSelected, cards);
    dispatch(setLineupBuilderBaseballPositionSelected(next));
    dispatch(setLineupCards({ lineupId: lineup.id, cards }));
    void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  };

// Preferences are kept on the device

export const setLineupBuilderPreferencesEverywhere =
  (changes: Partial<LineupBuilderPreferencesRecord>): PlainOperation<void> =>
  (dispatch) => {
    dispatch(updateLineupBuilderPreferences(changes));
    void setLineupBuilderPreferencesInAsyncStorage(changes);
  };

/** What football cards are looked for by. To all else, and to other sports, the list itself sees. */
const ASKED_WITH: readonly (keyof LineupBuilderPreferencesRecord)[] = [
  'affordablePlayerOnly',
  'competitionAdjusted',
  'currentTeamOnly',
  'homeAwayAdjusted',
  'powerAdjusted',
  'showOngoingOfferPlayers',
  'showPickedPlayers',
];
const askForFootballCards = (): PlainOperation<void> => (dispatch, getState) => {
  if (selectIsLineupBuilderFootball(getState()))
    void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
};

export type LineupBuilderSwitch = Exclude<keyof LineupBuilderPreferencesRecord, 'pickScore'>;
export const toggleLineupBuilderPreference =
  (preference: LineupBuilderSwitch): PlainOperation<void> =>
  (dispatch, getState) => {
    const isOn = selectLineupBuilderPlayersPreferences(getState())[preference];
    dispatch(setLineupBuilderPreferencesEverywhere({ [preference]: !isOn }));
    if (ASKED_WITH.includes(preference)) dispatch(askForFootballCards());
  };

/** Only those that the sport lets the manager switch. */
export const resetLineupBuilderPreferencesEverywhere = (): PlainOperation<void> => (dispatch, getState) => {
  const sport = selectLineupBuilderSport(getState());
  dispatch(resetPlayersPreferences(sport));
  void setLineupBuilderPreferencesInAsyncStorage(PREFERENCES_RESETS[sport] ?? {});
  dispatch(askForFootballCards());
};

type AnyCandidate = FootballCandidateRecord | BasketballCandidateRecord | BaseballCandidateRecord;

/** Puts a candidate of the list where the manager is filling his lineup. */
export const pickCandidate =
  (candidate: AnyCandidate): PlainOperation<void> =>
  (dispatch, getState) => {
    const {
      positionSelected,
      baseballPositionSelected,
      basketballPositionSelected: position,
    } = getState().lineupBuilder;
    dispatch(setIsSelectionHeaderReduced(false));
    // Who was searched for is found: the next position would seem to have no cards.
    dispatch(searchByNameDisabled());
    if (isFootballCandidate(candidate)) return dispatch(addFootballPlayerToSelectedLineup(candidate, positionSelected));
    if (!isBasketballCandidate(candidate))
      return dispatch(addBaseballPlayerToSelectedLineup(candidate, baseballPositionSelected));
    const lineup = selectSelectedAmericanLineup(getState());
    if (!lineup) return;
    const { card, player, average } = candidate;
    const entry = { card, player, cost: average.AverageNoDnp ?? -1, is_captain: false, lineup_position: '', mnp: 0 };
    dispatch(addBasketballPlayerToSelectedLineup({ card: entry, lineup, position }));
  };

/** Each sport has one order, whatever its tab. */
export const sortCandidates =
  (
    order: LineupBuilderSortOrders | LineupBuilderBasketballSortOrders | LineupBuilderBaseballSortOrders,
  ): PlainOperation<void> =>
  (dispatch, getState) => {
    const sport = selectLineupBuilderSport(getState());
    if (sport === Sports.VexaloBasketball)
      dispatch(setLineupBuilderBasketballCardsSortOrder(order as LineupBuilderBasketballSortOrders));
    else if (sport === Sports.VexaloBaseball)
      dispatch(setLineupBuilderBaseballCardsSortOrder(order as LineupBuilderBaseballSortOrders));
    else dispatch(setCardsSortOrder(order as LineupBuilderSortOrders));
  };

/** From now on the list offers cards for another position. Basketball's are the same for all. */
export const fillPosition =
  (position: string | number): PlainOperation<void> =>
  (dispatch, getState) => {
    if (selectLineupBuilderPositionSelected(getState()) === position) return;
    dispatch(setPositionSelected(position));
    if (selectLineupBuilderSport(getState()) !== Sports.VexaloBasketball)
      void dispatch(filterPlayers({ competitionId: selectLineupBuilderSelectedCompetitionId(getState()) }));
  };
