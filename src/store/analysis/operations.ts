import {
  GET_ALL_PERFORMERS_ENDPOINT,
  GET_GAMEWEEK_CENTER_IMPACT_PLAYERS,
  GET_GAMEWEEK_CENTER_MATCHUP,
  GET_GAMEWEEK_CENTER_PICK_SCORES,
  GET_VX5_PERFORMERS_ENDPOINT,
} from '@/api/endpoints';
import { getList, QBApi, getData } from '@/api/QBApi';
import { IMPACT_PLAYERS_DISPLAYED_BATCH, ImpactPlayersSortOrder, PERFORMERS_BATCH_SIZE } from '@/constants/analysis';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import type {
  GameweekPerformerRecord,
  ImpactPlayersResponse,
  MatchupRow,
  PickScoresResponse,
} from '@/records/analysis';
import { createOperation } from '@/store/createOperation';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { markAsChanged } from '@/store/latestRequest';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { debounce } from '@/utils/debounce';
import { withFields } from '@/utils/withFields';
import { selectMatchupSelectedEligibleCompetitions } from './matchupsSelectors';
import * as types from './operationTypes';
import { getPickScoresQuery } from './pickScoresQuery';

const NO_GAMEWEEK_ERROR = 'No selected gameweek';
const NO_RESPONSE_ERROR = 'No response';

const PERFORMERS_REQUEST_KEY = 'gameweekPerformers';
// Returns the gameweek and the filters that a request for performers depends on. If one of them changes during the
// request, the response is discarded, so that rows for different filters don't get mixed.
const selectPerformersDependencies = (state: RootState) => {
  const { userPlayersOnly, u23Only, league, position } = state.gameweekPerformers;
  return [selectGameweekCenterSelectedGameWeek(state), userPlayersOnly, u23Only, league, position];
};
const REQUIRED_PERFORMER_FIELDS = ['player', 'stats', 'game'] as const;
const NO_GAMEWEEK_OR_USER_ERROR = `${NO_GAMEWEEK_ERROR} or no vexalo slug`;

export const fetchGameweekPerformers = createOperation(
  types.fetchGameweekPerformers,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) return rejectWithValue(NO_GAMEWEEK_OR_USER_ERROR);
    const { userPlayersOnly, u23Only, league, position } = state.gameweekPerformers;
    const filters = `${position}/${u23Only}/${gameweek.GwNumber}`;
    const endpoint = userPlayersOnly
      ? `${GET_VX5_PERFORMERS_ENDPOINT}${filters}/${encodeURIComponent(slug)}/${encodeURIComponent(league)}`
      : `${GET_ALL_PERFORMERS_ENDPOINT}${filters}/${encodeURIComponent(league)}/${PERFORMERS_BATCH_SIZE}/0`;
    const performers = getList(await QBApi<GameweekPerformerRecord[]>({ endpoint }));
    return performers
      ? { performers: withFields(performers, ...REQUIRED_PERFORMER_FIELDS) }
      : rejectWithValue('Error fetching performers');
  },
  {
    takeLatest: PERFORMERS_REQUEST_KEY,
    dependsOn: (refresh, state) => [...selectPerformersDependencies(state), refresh?.canReplaceList()],
  },
);

export const fetchMoreGameweekPerformers = createOperation(
  types.fetchMoreGameweekPerformers,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !selectVexaloSlug(state)) return rejectWithValue(NO_GAMEWEEK_OR_USER_ERROR);
    const { userPlayersOnly, u23Only, league, position, receivedCount } = state.gameweekPerformers;
    if (userPlayersOnly) return rejectWithValue('No more performers for user players');
    const filters = `${position}/${u23Only}/${gameweek.GwNumber}/${encodeURIComponent(league)}`;
    const endpoint = `${GET_ALL_PERFORMERS_ENDPOINT}${filters}/${receivedCount + PERFORMERS_BATCH_SIZE}/${receivedCount}`;
    const response = getList(await QBApi<GameweekPerformerRecord[]>({ endpoint }));
    if (!response) return rejectWithValue(NO_RESPONSE_ERROR);
    const performers = withFields(response, ...REQUIRED_PERFORMER_FIELDS);
    return { performers, endReached: !performers.length };
  },
  {
    cancelledBy: PERFORMERS_REQUEST_KEY,
    // If pull-to-refresh shortens the list during the request, discard the response, because there would be a gap
    // before the new page.
    dependsOn: (_, state) => [...selectPerformersDependencies(state), state.gameweekPerformers.receivedCount],
  },
);

const IMPACT_PLAYER_SORT_PARAMETERS: Partial<Record<ImpactPlayersSortOrder, string>> = {
  [ImpactPlayersSortOrder.CARDS_ACS]: 'cardsUsed,asc',
  [ImpactPlayersSortOrder.CARDS_DESC]: 'cardsUsed,desc',
  [ImpactPlayersSortOrder.IMPACT_ASC]: 'impactScore,asc',
  [ImpactPlayersSortOrder.IMPACT_DESC]: 'impactScore,desc',
  [ImpactPlayersSortOrder.SCORE_ASC]: 'playerScore,asc',
  [ImpactPlayersSortOrder.SCORE_DESC]: 'playerScore,desc',
};

/** Fetches a page of impact players, by default the next one. For the landing page, only the first rows are fetched. */
export const fetchImpactPlayersForCompetition = createOperation(
  types.fetchImpactPlayersForCompetition,
  async (
    { divisionId, fromStart = false, isLandingPage = false, maxPlayers, refresh },
    { getState, rejectWithValue },
  ) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek || !divisionId) return rejectWithValue(`${NO_GAMEWEEK_ERROR} or tournament`);
    const { filters, sortOrder } = state.impactPlayersPref;
    const { inGallery, position, sort } = isLandingPage
      ? { inGallery: false, position: 'all', sort: IMPACT_PLAYER_SORT_PARAMETERS[ImpactPlayersSortOrder.IMPACT_DESC] }
      : {
          inGallery: filters.myPlayerOnly,
          position: filters.footballPositions ?? 'all',
          sort: IMPACT_PLAYER_SORT_PARAMETERS[sortOrder] ?? '',
        };
    const fullDivisionId = gameweek.Id + divisionId;
    const nextOffset = isLandingPage || fromStart ? 0 : (state.impactPlayers.receivedCounts[fullDivisionId] ?? 0);
    const offset = refresh?.start ?? nextOffset;
    const result = await QBApi<ImpactPlayersResponse>({
      endpoint: `${GET_GAMEWEEK_CENTER_IMPACT_PLAYERS}/${fullDivisionId}/${position}/${gameweek.GwNumber}?inGallery=${inGallery}&sort=${sort}`,
      offset,
      limit: maxPlayers ?? IMPACT_PLAYERS_DISPLAYED_BATCH,
    });
    const response = getData(result);
    if (!response) return rejectWithValue(NO_RESPONSE_ERROR);
    const data = withFields(response.impact_players, 'player', 'game').filter(({ game }) => !!game.game);
    // Count invalid rows too, otherwise a full page that contains one would look like the last page.
    const endReached = (response.impact_players ?? []).length < IMPACT_PLAYERS_DISPLAYED_BATCH;
    return { data, endReached, divisionId: fullDivisionId, gameweekId: gameweek.Id, isLandingPage, offset };
  },
  {
    takeLatest: ({ isLandingPage }) => (isLandingPage ? 'impactPlayersOfTile' : 'impactPlayers'),
    dependsOn: ({ isLandingPage, refresh }, state) => {
      const { filters, sortOrder, selectedTournamentShortId } = state.impactPlayersPref;
      const gameweek = selectGameweekCenterSelectedGameWeek(state)?.id;
      return isLandingPage
        ? [gameweek, selectedTournamentShortId]
        : [gameweek, filters, sortOrder, selectedTournamentShortId, refresh?.canReplaceList()];
    },
  },
);

export const fetchMatchupsForLeague = createOperation(
  types.fetchMatchupsForLeague,
  async ({ isLandingPage, maxPlayers }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK_ERROR);
    const competitionsQuery = selectMatchupSelectedEligibleCompetitions(state).join('&competitionsEligible=');
    const result = await QBApi<MatchupRow[]>({
      endpoint: `${GET_GAMEWEEK_CENTER_MATCHUP}/${gameweek.GwNumber}?competitionsEligible=${competitionsQuery}`,
      ...(isLandingPage && { offset: 0, limit: maxPlayers }),
    });
    const data = getList(result);
    if (!data) return rejectWithValue(NO_RESPONSE_ERROR);
    const matchups = withFields(data, 'game', 'team', 'opp_team').filter(({ game }) => !!game.game);
    return { data: matchups, gameweekNumber: gameweek.GwNumber };
  },
  {
    takeLatest: ({ isLandingPage }) => (isLandingPage ? 'matchupsOfTile' : 'matchups'),
    dependsOn: (_, state) => [
      selectGameweekCenterSelectedGameWeek(state)?.id,
      selectMatchupSelectedEligibleCompetitions(state),
    ],
  },
);

const PICK_SCORES = { ofList: 'pickScores', ofTile: 'pickScores of the tile' };
export const fetchPickScores = createOperation(
  types.fetchPickScores,
  async ({ maxPlayers }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    if (!gameweek) return rejectWithValue(NO_GAMEWEEK_ERROR);
    const { filters, preferences, selectedEligibleCompetition } = state.pickScorePref;
    const query = getPickScoresQuery(filters, preferences, selectedEligibleCompetition);
    const result = await QBApi<PickScoresResponse>({
      endpoint: `${GET_GAMEWEEK_CENTER_PICK_SCORES}?gw=${gameweek.GwNumber}${query}`,
      ...(maxPlayers && { offset: 0, limit: maxPlayers }),
    });
    const response = getData(result);
    if (!response) return rejectWithValue(NO_RESPONSE_ERROR);
    return { data: withFields(response.pickScores, 'player', 'pickScore'), gameweekId: gameweek.Id };
  },
  {
    takeLatest: ({ maxPlayers }) => (maxPlayers ? PICK_SCORES.ofTile : PICK_SCORES.ofList),
    // Filter changes aren't listed here because `debouncedGetPickScores` already discards pending responses.
    dependsOn: (_, state) => [
      selectGameweekCenterSelectedGameWeek(state)?.id,
      state.pickScorePref.preferences.scarcities,
    ],
  },
);

const debouncedFetchPickScores = debounce((dispatch: AppDispatch) => {
  void dispatch(fetchPickScores({}));
}, DEBOUNCE_FILTER_TIME);
/** Fetches pick scores once the filters stop changing, and discards pending responses. */
export const debouncedGetPickScores = (): AppThunk<void> => (dispatch) => {
  Object.values(PICK_SCORES).forEach(markAsChanged);
  debouncedFetchPickScores(dispatch);
};
