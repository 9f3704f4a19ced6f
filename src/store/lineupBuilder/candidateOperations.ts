import { apiConfig } from '@/api/apiConfig';
import {
  GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT,
  GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT,
  POST_FILTERS_PLAYERS,
} from '@/api/endpoints';
import { QBApi, recordOf, recordWith, RestMethods } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type {
  BaseballCandidatesAnswer,
  BasketballCandidatesAnswer,
  FootballCandidatesAnswer,
} from '@/records/lineupBuilder';
import { operation } from '@/store/operation';
import type { AppDispatch, PlainOperation } from '@/store/store';
import { selectVexaloId, selectVexaloSlug } from '@/store/user/selectors';
import { debounced } from '@/utils/debounced';
import {
  getFilterBaseballPlayersQueryParameters,
  getFilterBasketballPlayersQueryParameters,
  getFilterFootballPlayersPostBody,
} from './candidateRequests';
import * as types from './operationTypes';
import { selectCurrentFootballLineup, selectGameweekOfLineup, selectLineupBuilderDivisionId } from './selectedLineup';
import { selectOfferedPreferences } from './selectionCounts';
import {
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderBaseballPositionSelected,
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderPlayersFilters,
  selectLineupBuilderPlayersLoading,
  selectLineupBuilderSport,
} from './selectors';
import { wholeAmericanCandidates, wholeCandidates } from './wholeCandidates';

const NO_ANSWER = 'No answer';

/** Of quick questions, such as one for each position, the last one is answered. */
export const filterPlayers = operation(
  types.filterPlayers,
  async ({ competitionId }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekOfLineup(state);
    const vexaloId = selectVexaloId(state);
    if (!gameweek || !vexaloId) return rejectWithValue('No lineup, or no manager');
    const filters = selectLineupBuilderPlayersFilters(state);
    const question = {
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
        // Of a saved lineup the server counts the cards that were saved; the list itself goes by those that are in it now.
        const isAsked = !lineup?.saved && selectOfferedPreferences(state).includes('affordablePlayerOnly');
        const body = getFilterFootballPlayersPostBody({
          ...question,
          vexaloId,
          draftId: lineup?.draft_id ?? '',
          positionSelected: footballPosition,
          preferences: { ...preferences, affordablePlayerOnly: isAsked && preferences.affordablePlayerOnly },
          lineupId: lineup?.saved ? lineup.id : '',
        });
        const request = { api: apiConfig.decisionApi, endpoint: POST_FILTERS_PLAYERS, method: RestMethods.Post, body };
        const footballPlayers = recordWith('breakdown', await QBApi<FootballCandidatesAnswer>(request));
        if (!footballPlayers) return rejectWithValue(NO_ANSWER);
        const breakdown = wholeCandidates(footballPlayers.breakdown);
        return { footballPlayers: { ...footballPlayers, breakdown }, footballPosition, gameweek };
      }
      case Sports.VexaloBasketball: {
        const query = getFilterBasketballPlayersQueryParameters(question);
        const endpoint = GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT + query;
        const request = { api: apiConfig.decisionApi, endpoint };
        const basketballPlayers = recordOf(await QBApi<BasketballCandidatesAnswer>(request));
        if (!basketballPlayers) return rejectWithValue(NO_ANSWER);
        const results = wholeAmericanCandidates(basketballPlayers.results);
        return { basketballPlayers: { ...basketballPlayers, results }, gameweek };
      }
      case Sports.VexaloBaseball: {
        const position = selectLineupBuilderBaseballPositionSelected(state);
        const query = getFilterBaseballPlayersQueryParameters({ ...question, position });
        const endpoint = GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT + query;
        const baseballPlayers = recordOf(await QBApi<BaseballCandidatesAnswer>({ endpoint }));
        if (!baseballPlayers) return rejectWithValue(NO_ANSWER);
        const results = wholeAmericanCandidates(baseballPlayers.results);
        return { baseballPlayers: { ...baseballPlayers, results }, gameweek };
      }
      default:
        return rejectWithValue('No such sport');
    }
  },
  {
    question: 'candidates',
    // Whoever has left the lineup meanwhile has left its candidates, too.
    dependsOn: ({ quietly }, { lineupBuilder: { footballPlayers, basketballPlayersData, baseballPlayersData } }) =>
      quietly ? [footballPlayers, basketballPlayersData, baseballPlayersData] : [],
    condition: ({ quietly }, { getState }) => !quietly || !selectLineupBuilderPlayersLoading(getState()),
  },
);

const filterPlayersLater = debounced((dispatch: AppDispatch, argument: { competitionId: string }) => {
  dispatch((_, getState) => {
    // Another lineup that was opened meanwhile has asked for its own.
    if (selectLineupBuilderDivisionId(getState()) === argument.competitionId) void dispatch(filterPlayers(argument));
  });
}, DEBOUNCE_FILTER_TIME);
/** For changes of filters that follow one another: the last one asks. */
export const debouncedGetFilterPlayers =
  (argument: { competitionId: string }): PlainOperation<void> =>
  (dispatch) =>
    filterPlayersLater(dispatch, argument);
