import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { PlayerPositionsOptions } from '@/constants/positions';
import { DEFAULT_PAST_GAMES_FILTERS, RosterPlayersDisplayed } from '@/constants/teamPage';
import type { PastGamesFiltersRecord, TeamPageRecord } from '@/records/teamPage';
import {
  ignorePendingRequest,
  setLatestRequest,
  isLatestRequest,
  type LatestRequestState,
} from '@/store/requestStatus';
import { flattenRows } from '@/utils/playerRows';
import { withFields } from '@/utils/withFields';
import { getTeamInfo, getTeamOpponents, getTeamPastGames, getTeamRoster } from './operationTypes';

type TeamPage = TeamPageRecord & LatestRequestState;
export const teamPageAdapter = createEntityAdapter<TeamPage, string>({ selectId: ({ teamId }) => teamId });
type TeamPageState = EntityState<TeamPage, string>;

const EMPTY_PAST_GAMES = { pastGames: [], pastGamesOffset: 0, pastGamesHasNext: false, pastGamesFailed: false };
const INITIAL_PAGE = {
  ...EMPTY_PAST_GAMES,
  pastGamesFilters: DEFAULT_PAST_GAMES_FILTERS,
  pastGamesLoading: true,
  requestId: '',
  rosterPlayersDisplayed: RosterPlayersDisplayed.Starters,
  rosterPosition: PlayerPositionsOptions.All,
};
const findPage = (state: TeamPageState, teamId: string): TeamPage | undefined => state.entities[teamId];

/**
 * State of the team pages. The team's data is kept between visits, while past games and the user's choices are reset.
 */
export const teamPageSlice = createSlice({
  name: 'teamPage',
  initialState: teamPageAdapter.getInitialState(),
  reducers: {
    resetTeamPage: (state, { payload: { teamId: id } }: PayloadAction<{ teamId: string }>) =>
      teamPageAdapter.updateOne(state, { id, changes: INITIAL_PAGE }),
    setPastGamesFilters: (state, { payload }: PayloadAction<{ teamId: string; filters: PastGamesFiltersRecord }>) => {
      const page = findPage(state, payload.teamId);
      if (!page) return;
      Object.assign(page, EMPTY_PAST_GAMES, { pastGamesFilters: payload.filters });
      ignorePendingRequest(page);
    },
    setRosterPlayersDisplayed: (
      state,
      {
        payload: { teamId: id, rosterPlayersDisplayed },
      }: PayloadAction<Pick<TeamPage, 'teamId' | 'rosterPlayersDisplayed'>>,
    ) => teamPageAdapter.updateOne(state, { id, changes: { rosterPlayersDisplayed } }),
    setRosterPosition: (
      state,
      { payload: { teamId: id, position } }: PayloadAction<{ teamId: string; position: PlayerPositionsOptions }>,
    ) => teamPageAdapter.updateOne(state, { id, changes: { rosterPosition: position } }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(getTeamPastGames.pending, (state, { meta }) => {
        const page = findPage(state, meta.arg.teamId);
        // A silent request doesn't change the loading state or block the next page.
        if (!page || meta.arg.silent) return;
        setLatestRequest(page, { meta });
        Object.assign(page, { pastGamesLoading: true, pastGamesFailed: false });
      })
      .addCase(getTeamPastGames.fulfilled, (state, { payload, meta }) => {
        const page = findPage(state, meta.arg.teamId);
        const { silent } = meta.arg;
        if (!page || !(silent || isLatestRequest(page, { meta }))) return;
        const seenIds = new Set(page.pastGames.map(({ game }) => game.GameId));
        // When a new game finishes, older games shift to later pages, so the next page may repeat some.
        const games = withFields(payload.games, 'game').filter(
          ({ game }) => seenIds.size < seenIds.add(game.GameId).size,
        );
        // The offset stays the same, because the next page may already be loading. It will repeat some games.
        if (silent) return void page.pastGames.unshift(...games);
        page.pastGames.push(...games);
        page.pastGamesOffset += payload.games.length;
        page.pastGamesHasNext = payload.hasNext;
        page.pastGamesLoading = false;
        ignorePendingRequest(page);
      })
      .addCase(getTeamPastGames.rejected, (state, { meta }) => {
        const page = findPage(state, meta.arg.teamId);
        if (!page || !isLatestRequest(page, { meta })) return;
        Object.assign(page, { pastGamesLoading: false, pastGamesFailed: true });
        ignorePendingRequest(page);
      })
      .addMatcher(getTeamInfo.fulfilled, (state, { payload: teamInfo, meta }) => {
        const { teamId } = meta.arg.originalArgs;
        const page = findPage(state, teamId);
        if (page) page.teamInfo = teamInfo;
        else teamPageAdapter.addOne(state, { ...INITIAL_PAGE, teamId, teamInfo, opponents: [], roster: [] });
      })
      .addMatcher(getTeamRoster.fulfilled, (state, { payload, meta }) => {
        const page = findPage(state, meta.arg.originalArgs.teamId);
        if (page) page.roster = withFields(flattenRows(payload.roster), 'player');
      })
      .addMatcher(getTeamOpponents.fulfilled, (state, { payload, meta }) => {
        const page = findPage(state, meta.arg.originalArgs.teamId);
        if (page) page.opponents = payload.pastOpponents ?? [];
      }),
});

export const { resetTeamPage, setPastGamesFilters, setRosterPlayersDisplayed, setRosterPosition } =
  teamPageSlice.actions;
