import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import { DEFAULT_VX5_SCORE_PERIOD, GameLocation, TradesSelected } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { PlayerStatsPageRecord, SimilarPlayersFiltersRecord, VX5ScoreFiltersRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { newList, type ListState } from '@/store/lists/listState';
import { getPlayerInfo } from '@/store/players/operationTypes';
import { entriesWith } from '@/utils/entriesWith';
import { getLiveMarketData, getPlayerNextGames, getPlayerStatsScores } from './operationTypes';
import { getSimilarPlayersFilters, similarPlayers } from './similarPlayers';

type Page = PlayerStatsPageRecord & {
  similarPlayers: ListState<SimilarPlayersFiltersRecord, PlayerFinderResultRecord>;
};
export const playersStatsPageAdapter = createEntityAdapter<Page>();
const { updateOne } = playersStatsPageAdapter;
type State = EntityState<Page, string>;

/** Nothing is chosen on a page that opens. */
const openPage = (id: string, info: PlayerInfoRecord): Page => ({
  id,
  playerId: info.player.PlayerId,
  sport: info.player.Sport || Sports.VexaloFootball,
  overviewCardScarcity: null,
  priceCurrency: null,
  priceScarcity: null,
  marketCurrency: null,
  marketScarcity: null,
  liveTransactions: [],
  liveTransactionsDisplayed: TradesSelected.All,
  liveMarketState: LoadingStates.Pending,
  nextGames: null,
  similarPlayers: newList(getSimilarPlayersFilters(info)),
  vx5Scores: null,
  vx5ScoreFilters: {
    gameLocation: GameLocation.All,
    inGameStatuses: [],
    period: DEFAULT_VX5_SCORE_PERIOD,
    position: null,
    selectedCompetition: 'all',
    selectedFieldPosition: '',
    selectedTeam: 'all',
  },
  vx5ScoreChoices: { all_positions: [], competitions: [], teams: [] },
  vx5ScoreGraphSelectedTimeFrameBox: DEFAULT_VX5_SCORE_PERIOD,
  vx5ScoreLoading: true,
  vx5ScoreRefreshing: false,
});

const joined = <Choice extends { value: string }>(known: Choice[], named?: Choice[] | null) => [
  ...known,
  ...entriesWith(named, 'value').filter(({ value }) => !known.some((one) => one.value === value)),
];

/** Sets the named field of a page, as long as it is open. */
const set = <Field extends Exclude<keyof PlayerStatsPageRecord, 'id'>>(
  state: State,
  { payload: { id, ...changes } }: PayloadAction<{ id: string } & Pick<PlayerStatsPageRecord, Field>>,
) => {
  updateOne(state, { id, changes: changes as Partial<PlayerStatsPageRecord> });
};

/** The player pages that are open, by the keys of their routes: each has its own choices and answers. */
export const playerStatsPageSlice = createSlice({
  name: 'playerStatsPage',
  initialState: playersStatsPageAdapter.getInitialState(),
  reducers: {
    /** For a player who is known already: his page need not wait for the answer. */
    openPlayerStatsPage: (state, { payload: { id, info } }: PayloadAction<{ id: string; info: PlayerInfoRecord }>) => {
      playersStatsPageAdapter.addOne(state, openPage(id, info));
    },
    removePlayerStatsPage: playersStatsPageAdapter.removeOne,
    removeVX5Scores: (state, { payload: id }: PayloadAction<string>) => {
      updateOne(state, { id, changes: { vx5Scores: null } });
    },
    setOverviewCardScarcity: set<'overviewCardScarcity'>,
    setPlayerMarketLiveTransactionsDisplayed: set<'liveTransactionsDisplayed'>,
    setPlayerMarketCurrency: set<'marketCurrency'>,
    /** The cards on show are of another scarcity: ask for the new ones too. */
    setPlayerMarketScarcity: (
      state,
      { payload }: PayloadAction<Pick<PlayerStatsPageRecord, 'id' | 'marketScarcity'>>,
    ) => {
      const changes = { ...payload, liveTransactions: [], liveMarketState: LoadingStates.Pending };
      updateOne(state, { id: payload.id, changes });
    },
    setPriceTabCurrency: set<'priceCurrency'>,
    setPriceTabScarcity: set<'priceScarcity'>,
    setVX5ScoreRefreshing: set<'vx5ScoreRefreshing'>,
    setVX5ScoreSelectedTimeFrameBox: set<'vx5ScoreGraphSelectedTimeFrameBox'>,
    setVX5ScoresFilters: (
      state,
      { payload: { id, filters } }: PayloadAction<{ id: string; filters: Partial<VX5ScoreFiltersRecord> }>,
    ) => {
      const page = state.entities[id];
      if (page) Object.assign(page.vx5ScoreFilters, filters);
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(getPlayerStatsScores.pending, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { vx5ScoreLoading: true } });
      })
      .addCase(getPlayerStatsScores.fulfilled, (state, { payload: { data, routeId } }) => {
        const page = state.entities[routeId];
        if (!page) return;
        Object.assign(page, { vx5Scores: data, vx5ScoreLoading: false, vx5ScoreRefreshing: false });
        const { all_positions, competitions, teams } = page.vx5ScoreChoices;
        page.vx5ScoreChoices = {
          all_positions: joined(all_positions, data.all_positions),
          competitions: joined(competitions, data.competitions),
          teams: joined(teams, data.teams),
        };
      })
      // The last answer stays.
      .addCase(getPlayerStatsScores.rejected, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { vx5ScoreLoading: false, vx5ScoreRefreshing: false } });
      })
      .addCase(getPlayerNextGames.fulfilled, (state, { payload: { nextGames, routeId } }) => {
        updateOne(state, { id: routeId, changes: { nextGames } });
      })
      .addCase(getLiveMarketData.pending, (state, { meta }) => {
        const page = state.entities[meta.arg.routeId];
        if (page?.liveMarketState === LoadingStates.Rejected) page.liveMarketState = LoadingStates.Pending;
      })
      .addCase(getLiveMarketData.fulfilled, (state, { payload: { liveTransactions, routeId } }) => {
        updateOne(state, { id: routeId, changes: { liveTransactions, liveMarketState: LoadingStates.Fulfilled } });
      })
      .addCase(getLiveMarketData.rejected, (state, { meta }) => {
        const page = state.entities[meta.arg.routeId];
        // What is known is still the best there is.
        if (page?.liveMarketState === LoadingStates.Pending) page.liveMarketState = LoadingStates.Rejected;
      })
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload, meta }) => {
        const { routeId } = meta.arg.originalArgs;
        if (!routeId) return;
        const [open, anew] = [state.entities[routeId], openPage(routeId, payload)];
        // What an open page has chosen and loaded stays: its tabs would not ask for it again.
        if (open?.playerId === anew.playerId) open.sport = anew.sport;
        else playersStatsPageAdapter.setOne(state, anew);
      });
    similarPlayers.listen(listen, (state: State, routeId) => state.entities[routeId]?.similarPlayers);
  },
});

export const {
  openPlayerStatsPage,
  removePlayerStatsPage,
  removeVX5Scores,
  setOverviewCardScarcity,
  setPlayerMarketLiveTransactionsDisplayed,
  setPlayerMarketCurrency,
  setPlayerMarketScarcity,
  setPriceTabCurrency,
  setPriceTabScarcity,
  setVX5ScoreRefreshing,
  setVX5ScoreSelectedTimeFrameBox,
  setVX5ScoresFilters,
} = playerStatsPageSlice.actions;
