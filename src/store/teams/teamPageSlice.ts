import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { PlayerPositionsOptions } from '@/constants/positions';
import { DEFAULT_PAST_GAMES_FILTERS, RosterPlayersDisplayed } from '@/constants/teamPage';
import type { PastGamesFiltersRecord, TeamPageRecord } from '@/records/teamPage';
import { awaitNothing, begin, isAwaited, type Awaiting } from '@/store/awaited';
import { entriesWith } from '@/utils/entriesWith';
import { rowsOf } from '@/utils/playerRows';
import { getTeamInfo, getTeamOpponents, getTeamPastGames, getTeamRoster } from './operationTypes';

type Page = TeamPageRecord & Awaiting;
export const teamPageAdapter = createEntityAdapter<Page, string>({ selectId: ({ teamId }) => teamId });
type State = EntityState<Page, string>;

const NO_PAST_GAMES = { pastGames: [], pastGamesOffset: 0, pastGamesHasNext: false, pastGamesFailed: false };
/** Nothing is chosen on a page that opens. */
const UNTOUCHED = {
  ...NO_PAST_GAMES,
  pastGamesFilters: DEFAULT_PAST_GAMES_FILTERS,
  pastGamesLoading: true,
  requestId: '',
  rosterPlayersDisplayed: RosterPlayersDisplayed.Starters,
  rosterPosition: PlayerPositionsOptions.All,
};
const find = (state: State, teamId: string): Page | undefined => state.entities[teamId];

/** The pages of teams. What their answers hold outlives a visit; what is chosen on them does not. */
export const teamPageSlice = createSlice({
  name: 'teamPage',
  initialState: teamPageAdapter.getInitialState(),
  reducers: {
    resetTeamPage: (state, { payload: { teamId: id } }: PayloadAction<{ teamId: string }>) =>
      teamPageAdapter.updateOne(state, { id, changes: UNTOUCHED }),
    setPastGamesFilters: (state, { payload }: PayloadAction<{ teamId: string; filters: PastGamesFiltersRecord }>) => {
      const page = find(state, payload.teamId);
      if (!page) return;
      Object.assign(page, NO_PAST_GAMES, { pastGamesFilters: payload.filters });
      awaitNothing(page);
    },
    setRosterPlayersDisplayed: (
      state,
      {
        payload: { teamId: id, rosterPlayersDisplayed },
      }: PayloadAction<Pick<Page, 'teamId' | 'rosterPlayersDisplayed'>>,
    ) => teamPageAdapter.updateOne(state, { id, changes: { rosterPlayersDisplayed } }),
    setRosterPosition: (
      state,
      { payload: { teamId: id, position } }: PayloadAction<{ teamId: string; position: PlayerPositionsOptions }>,
    ) => teamPageAdapter.updateOne(state, { id, changes: { rosterPosition: position } }),
  },
  extraReducers: (listen) =>
    listen
      .addCase(getTeamPastGames.pending, (state, { meta }) => {
        const page = find(state, meta.arg.teamId);
        // Nobody waits for a quiet question, the next page neither.
        if (!page || meta.arg.quietly) return;
        begin(page, { meta });
        Object.assign(page, { pastGamesLoading: true, pastGamesFailed: false });
      })
      .addCase(getTeamPastGames.fulfilled, (state, { payload, meta }) => {
        const page = find(state, meta.arg.teamId);
        const { quietly } = meta.arg;
        if (!page || !(quietly || isAwaited(page, { meta }))) return;
        const known = new Set(page.pastGames.map(({ game }) => game.GameId));
        // A game that ends while one reads moves the others into the next page.
        const games = entriesWith(payload.games, 'game').filter(({ game }) => known.size < known.add(game.GameId).size);
        // The offset stays: the next page may be on its way, and begins with some that are known.
        if (quietly) return void page.pastGames.unshift(...games);
        page.pastGames.push(...games);
        page.pastGamesOffset += payload.games.length;
        page.pastGamesHasNext = payload.hasNext;
        page.pastGamesLoading = false;
        awaitNothing(page);
      })
      .addCase(getTeamPastGames.rejected, (state, { meta }) => {
        const page = find(state, meta.arg.teamId);
        if (!page || !isAwaited(page, { meta })) return;
        Object.assign(page, { pastGamesLoading: false, pastGamesFailed: true });
        awaitNothing(page);
      })
      .addMatcher(getTeamInfo.fulfilled, (state, { payload: teamInfo, meta }) => {
        const { teamId } = meta.arg.originalArgs;
        const page = find(state, teamId);
        if (page) page.teamInfo = teamInfo;
        else teamPageAdapter.addOne(state, { ...UNTOUCHED, teamId, teamInfo, opponents: [], roster: [] });
      })
      .addMatcher(getTeamRoster.fulfilled, (state, { payload, meta }) => {
        const page = find(state, meta.arg.originalArgs.teamId);
        if (page) page.roster = entriesWith(rowsOf(payload.roster), 'player');
      })
      .addMatcher(getTeamOpponents.fulfilled, (state, { payload, meta }) => {
        const page = find(state, meta.arg.originalArgs.teamId);
        if (page) page.opponents = payload.pastOpponents ?? [];
      }),
});

export const { resetTeamPage, setPastGamesFilters, setRosterPlayersDisplayed, setRosterPosition } =
  teamPageSlice.actions;
