import { apiConfig } from '@/api/apiConfig';
import {
  GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT,
  GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT,
  POST_FILTERS_PLAYERS,
} from '@/api/endpoints';
import { QBApi, getData, getDataWithList, RestMethods } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type {
  BaseballCandidatesResponse,
  BasketballCandidatesResponse,
  FootballCandidatesResponse,
} from '@/records/lineupBuilder';
import { createOperation } from '@/store/createOperation';
import type { AppDispatch, AppThunk } from '@/store/store';
import { selectVexaloId, selectVexaloSlug } from '@/store/user/selectors';
import { debounce } from '@/utils/debounce';
import {
  getFilterBaseballPlayersQueryParameters,
  getFilterBasketballPlayersQueryParameters,
  getFilterFootballPlayersPostBody,
} from './candidateRequests';
import { normalizeAmericanCandidates, normalizeFootballCandidates } from './normalizeCandidates';
import * as types from './operationTypes';
import {
  selectAreCardsBeingFreed,
  selectCurrentFootballLineup,
  selectGameweekOfSelectedLineup,
  selectLineupBuilderDivisionId,
} from './selectedLineup';
import { selectAvailablePreferenceNames } from './selectionCounts';
import {
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderBaseballPositionSelected,
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderPlayersLoading,
  selectLineupBuilderSport,
} from './selectors';

const NO_RESPONSE_ERROR = 'No response';

/**
 * Fetches the cards that can be added to the lineup. If several requests follow each other quickly, only the response
 * to the last one is used.
 */
export const filterPlayers = createOperation(
  types.filterPlayers,
  async ({ competitionId }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekOfSelectedLineup(state);
    const vexaloId = selectVexaloId(state);
    if (!gameweek || !vexaloId) return rejectWithValue('No lineup, or no manager');
    const filters = selectLineupBuilderPlayersFilters(state);
    const commonParameters = {
      competitionId,
      filters,
      gameweekNumber: gameweek.GwNumber,
      vexaloSlug: selectVexaloSlug(state) ?? '',
    };

    switch (selectLineupBuilderSport(state)) {
      case Sports.VexaloFootball: {
        const footballPosition = selectLineupBuilderFootballPositionSelected(state);
        const lineup = selectCurrentFootballLineup(state);
        const preferences = selectLineupBuilderPlayersPreferences(state);
        // For a saved lineup, the server would calculate the budget from the saved cards, so the app filters by the
        // current cards instead.
        const isFilteredByServer =
          !lineup?.saved && selectAvailablePreferenceNames(state).includes('affordablePlayerOnly');
        const body = getFilterFootballPlayersPostBody({
          ...commonParameters,
          vexaloId,
          draftId: lineup?.draft_id ?? '',
          positionSelected: footballPosition,
          preferences: {
            ...preferences,
            affordablePlayerOnly: isFilteredByServer && preferences.affordablePlayerOnly,
            // The server doesn't know yet which cards a pending change frees, so the app filters them instead.
            showPickedPlayers: preferences.showPickedPlayers || selectAreCardsBeingFreed(state),
          },
          lineupId: lineup?.saved ? lineup.id : '',
        });
        const request = { api: apiConfig.decisionApi, endpoint: POST_FILTERS_PLAYERS, method: RestMethods.Post, body };
        const footballPlayers = getDataWithList('breakdown', await QBApi<FootballCandidatesResponse>(request));
        if (!footballPlayers) return rejectWithValue(NO_RESPONSE_ERROR);
        const breakdown = normalizeFootballCandidates(footballPlayers.breakdown);
        return { footballPlayers: { ...footballPlayers, breakdown }, footballPosition, gameweek };
      }
      case Sports.VexaloBasketball: {
        const query = getFilterBasketballPlayersQueryParameters(commonParameters);
        const endpoint = GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT + query;
        const request = { api: apiConfig.decisionApi, endpoint };
        const basketballPlayers = getData(await QBApi<BasketballCandidatesResponse>(request));
        if (!basketballPlayers) return rejectWithValue(NO_RESPONSE_ERROR);
        const results = normalizeAmericanCandidates(basketballPlayers.results);
        return { basketballPlayers: { ...basketballPlayers, results }, gameweek };
      }
      case Sports.VexaloBaseball: {
        const position = selectLineupBuilderBaseballPositionSelected(state);
        const query = getFilterBaseballPlayersQueryParameters({ ...commonParameters, position });
        const endpoint = GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT + query;
        const baseballPlayers = getData(await QBApi<BaseballCandidatesResponse>({ endpoint }));
        if (!baseballPlayers) return rejectWithValue(NO_RESPONSE_ERROR);
        const results = normalizeAmericanCandidates(baseballPlayers.results);
        return { baseballPlayers: { ...baseballPlayers, results }, gameweek };
      }
      default:
        return rejectWithValue('No such sport');
    }
  },
  {
    takeLatest: 'candidates',
    // Leaving the lineup clears its candidates, and a silent refresh must not bring them back.
    dependsOn: ({ silent }, { lineupBuilder: { footballPlayers, basketballPlayersData, baseballPlayersData } }) =>
      silent ? [footballPlayers, basketballPlayersData, baseballPlayersData] : [],
    condition: ({ silent }, { getState }) => !silent || !selectLineupBuilderPlayersLoading(getState()),
  },
);

const debouncedFilterPlayers = debounce((dispatch: AppDispatch, argument: { competitionId: string }) => {
  dispatch((_, getState) => {
    // If the user has opened another lineup in the meantime, its own candidates have already been fetched.
    if (selectLineupBuilderDivisionId(getState()) === argument.competitionId) void dispatch(filterPlayers(argument));
  });
}, DEBOUNCE_FILTER_TIME);
/** Fetches the candidates only once after several quick filter changes. */
export const debouncedGetFilterPlayers =
  (argument: { competitionId: string }): AppThunk<void> =>
  (dispatch) =>
    debouncedFilterPlayers(dispatch, argument);
