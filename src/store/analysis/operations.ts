import {
  GET_ALL_PERFORMERS_ENDPOINT,
  GET_GAMEWEEK_CENTER_IMPACT_PLAYERS,
  GET_GAMEWEEK_CENTER_MATCHUP,
  GET_GAMEWEEK_CENTER_PICK_SCORES,
  GET_VX5_PERFORMERS_ENDPOINT,
} from '@/api/endpoints';
import { listOf, QBApi, recordOf } from '@/api/QBApi';
import { IMPACT_PLAYERS_DISPLAYED_BATCH, ImpactPlayersSortOrder, PERFORMERS_BATCH } from '@/constants/analysis';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import type { GameweekPerformerRecord, ImpactPlayersAnswer, MatchupAnswer, PickScoresAnswer } from '@/records/analysis';
import { noteChange } from '@/store/askNewest';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { operation } from '@/store/operation';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { debounced } from '@/utils/debounced';
import { entriesWith } from '@/utils/entriesWith';
import { selectMatchupSelectedEligibleCompetitions } from './matchupsSelectors';
import * as types from './operationTypes';
import { getPickScoresQuery } from './pickScoresQuery';

const NO_GAMEWEEK = 'No selected gameweek';
const NO_ANSWER = 'No answer';

const PERFORMERS = 'gameweekPerformers';
// An answer to other filters than the chosen ones would mix with theirs.
const performersFilters = (state: RootState) => {
  const { userPlayersOnly, u23Only, league, position } = state.gameweekPerformers;
  return [selectGameweekCenterSelectedGameWeek(state), userPlayersOnly, u23Only, league, position];
};
const PERFORMER = ['player', 'stats', 'game'] as const;
const NO_ONE = `${NO_GAMEWEEK} or no vexalo slug`;

export const fetchGameweekPerformers = operation(
  types.fetchGameweekPerformers,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) return rejectWithValue(NO_ONE);
    const { userPlayersOnly, u23Only, league, position } = state.gameweekPerformers;
    const filters = `${position}/${u23Only}/${gameweek.GwNumber}`;
    const endpoint = userPlayersOnly
      ? `${GET_VX5_PERFORMERS_ENDPOINT}${filters}/${encodeURIComponent(slug)}/${encodeURIComponent(league)}`
      : `${GET_ALL_PERFORMERS_ENDPOINT}${filters}/${encodeURIComponent(league)}/${PERFORMERS_BATCH}/0`;
    const performers = listOf(await QBApi<GameweekPerformerRecord[]>({ endpoint }));
    return performers
      ? { performers: entriesWith(performers, ...PERFORMER) }
      : rejectWithValue('Error fetching performers');
  },
  {
    question: PERFORMERS,
    dependsOn: (refresh, state) => [...performersFilters(state), refresh?.mayReplace()],
  },
);

export const fetchMoreGameweekPerformers = operation(
  types.fetchMoreGameweekPerformers,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !selectVexaloSlug(state)) return rejectWithValue(NO_ONE);
    const { userPlayersOnly, u23Only, league, position, given } = state.gameweekPerformers;
    if (userPlayersOnly) return rejectWithValue('No more performers for user players');
    const filters = `${position}/${u23Only}/${gameweek.GwNumber}/${encodeURIComponent(league)}`;
    const endpoint = `${GET_ALL_PERFORMERS_ENDPOINT}${filters}/${given + PERFORMERS_BATCH}/${given}`;
    const answer = listOf(await QBApi<GameweekPerformerRecord[]>({ endpoint }));
    if (!answer) return rejectWithValue(NO_ANSWER);
    const performers = entriesWith(answer, ...PERFORMER);
    return { performers, endReached: !performers.length };
  },
  {
    follows: PERFORMERS,
    // After a list that a pull has made shorter meanwhile, players would be missing.
    dependsOn: (_, state) => [...performersFilters(state), state.gameweekPerformers.given],
  },
);

const IMPACT_ORDERS: Partial<Record<ImpactPlayersSortOrder, string>> = {
  [ImpactPlayersSortOrder.CARDS_ACS]: 'cardsUsed,asc',
  [ImpactPlayersSortOrder.CARDS_DESC]: 'cardsUsed,desc',
  [ImpactPlayersSortOrder.IMPACT_ASC]: 'impactScore,asc',
  [ImpactPlayersSortOrder.IMPACT_DESC]: 'impactScore,desc',
  [ImpactPlayersSortOrder.SCORE_ASC]: 'playerScore,asc',
  [ImpactPlayersSortOrder.SCORE_DESC]: 'playerScore,desc',
};

/** The next page of the list, or the first rows for the landing page. */
export const fetchImpactPlayersForCompetition = operation(
  types.fetchImpactPlayersForCompetition,
  async (
    { divisionId, fromStart = false, isLandingPage = false, maxPlayers, refresh },
    { getState, rejectWithValue },
  ) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !divisionId) return rejectWithValue(`${NO_GAMEWEEK} or tournament`);
    const { filters, sortOrder } = state.impactPlayersPref;
    const { inGallery, position, sort } = isLandingPage
      ? { inGallery: false, position: 'all', sort: IMPACT_ORDERS[ImpactPlayersSortOrder.IMPACT_DESC] }
      : {
          inGallery: filters.myPlayerOnly,
          position: filters.footballPositions ?? 'all',
          sort: IMPACT_ORDERS[sortOrder] ?? '',
        };
    const id = gameweek.Id + divisionId;
    const next = isLandingPage || fromStart ? 0 : (state.impactPlayers.given[id] ?? 0);
    const offset = refresh?.start ?? next;
    const result = await QBApi<ImpactPlayersAnswer>({
      endpoint: `${GET_GAMEWEEK_CENTER_IMPACT_PLAYERS}/${id}/${position}/${gameweek.GwNumber}?inGallery=${inGallery}&sort=${sort}`,
      offset,
      limit: maxPlayers ?? IMPACT_PLAYERS_DISPLAYED_BATCH,
    });
    const answer = recordOf(result);
    if (!answer) return rejectWithValue(NO_ANSWER);
    const data = entriesWith(answer.impact_players, 'player', 'game').filter(({ game }) => !!game.game);
    // A page counts as full with its odd rows.
    const endReached = (answer.impact_players ?? []).length < IMPACT_PLAYERS_DISPLAYED_BATCH;
    return { data, endReached, divisionId: id, gameweekId: gameweek.Id, isLandingPage, offset };
  },
  {
    question: ({ isLandingPage }) => (isLandingPage ? 'impactPlayersOfTile' : 'impactPlayers'),
    dependsOn: ({ isLandingPage, refresh }, state) => {
      const { filters, sortOrder, selectedTournamentShortId } = state.impactPlayersPref;
      const gameweek = selectGameweekCenterSelectedGameWeek(state)?.id;
      return isLandingPage
        ? [gameweek, selectedTournamentShortId]
        : [gameweek, filters, sortOrder, selectedTournamentShortId, refresh?.mayReplace()];
    },
  },
);

export const fetchMatchupsForLeague = operation(
  types.fetchMatchupsForLeague,
  async ({ isLandingPage, maxPlayers }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const competitions = selectMatchupSelectedEligibleCompetitions(state).join('&competitionsEligible=');
    const result = await QBApi<MatchupAnswer[]>({
      endpoint: `${GET_GAMEWEEK_CENTER_MATCHUP}/${gameweek.GwNumber}?competitionsEligible=${competitions}`,
      ...(isLandingPage && { offset: 0, limit: maxPlayers }),
    });
    const data = listOf(result);
    if (!data) return rejectWithValue(NO_ANSWER);
    const matchups = entriesWith(data, 'game', 'team', 'opp_team').filter(({ game }) => !!game.game);
    return { data: matchups, gameweekNumber: gameweek.GwNumber };
  },
  {
    question: ({ isLandingPage }) => (isLandingPage ? 'matchupsOfTile' : 'matchups'),
    dependsOn: (_, state) => [
      selectGameweekCenterSelectedGameWeek(state)?.id,
      selectMatchupSelectedEligibleCompetitions(state),
    ],
  },
);

const PICK_SCORES = { ofList: 'pickScores', ofTile: 'pickScores of the tile' };
export const fetchPickScores = operation(
  types.fetchPickScores,
  async ({ maxPlayers }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK);
    const { filters, preferences, selectedEligibleCompetition } = state.pickScorePref;
    const query = getPickScoresQuery(filters, preferences, selectedEligibleCompetition);
    const result = await QBApi<PickScoresAnswer>({
      endpoint: `${GET_GAMEWEEK_CENTER_PICK_SCORES}?gw=${gameweek.GwNumber}${query}`,
      ...(maxPlayers && { offset: 0, limit: maxPlayers }),
    });
    const answer = recordOf(result);
    if (!answer) return rejectWithValue(NO_ANSWER);
    return { data: entriesWith(answer.pickScores, 'player', 'pickScore'), gameweekId: gameweek.Id };
  },
  {
    question: ({ maxPlayers }) => (maxPlayers ? PICK_SCORES.ofTile : PICK_SCORES.ofList),
    // What the manager changes is followed by `debouncedGetPickScores`.
    dependsOn: (_, state) => [
      selectGameweekCenterSelectedGameWeek(state)?.id,
      state.pickScorePref.preferences.scarcities,
    ],
  },
);

const getPickScoresLater = debounced((dispatch: AppDispatch) => {
  void dispatch(fetchPickScores({}));
}, DEBOUNCE_FILTER_TIME);
/** For changes of filters that follow one another: the last one asks, and what is on its way is not heard. */
export const debouncedGetPickScores = (): PlainOperation<void> => (dispatch) => {
  Object.values(PICK_SCORES).forEach(noteChange);
  getPickScoresLater(dispatch);
};
