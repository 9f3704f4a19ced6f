import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { MAX_AGE_SELECTABLE, MIN_FOOTBALL_AGE_SELECTABLE } from '@/constants/filters';
import { AverageFilter, DEFAULT_VX5_SCORE_PERIOD, GameLocation, TradesSelected } from '@/constants/playerPage';
import { PlayerPositionsOptions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { PlayerStatsPageRecord, SimilarPlayersFiltersRecord, VX5ScoreFiltersRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import { getPlayerInfo } from '@/store/players/operationTypes';
import { getAveragesRanges } from '@/utils/playerPage';
import { getLiveMarketData, getPlayerNextGames, getPlayerStatsScores, getSimilarPlayers } from './operationTypes';

export const playersStatsPageAdapter = createEntityAdapter<PlayerStatsPageRecord>();
const { updateOne } = playersStatsPageAdapter;
type State = EntityState<PlayerStatsPageRecord, string>;

/** Nothing is chosen on a page that opens. Similar players are at first of his position, about as old and as good. */
const openPage = (id: string, { player, averages }: PlayerInfoRecord): PlayerStatsPageRecord => ({
  id,
  playerId: player.PlayerId,
  sport: player.Sport || Sports.VexaloFootball,
  overviewCardScarcity: null,
  priceCurrency: null,
  priceScarcity: null,
  marketCurrency: null,
  marketScarcity: null,
  liveTransactions: [],
  liveTransactionsDisplayed: TradesSelected.All,
  nextGames: null,
  similarPlayers: [],
  similarPlayersFilters: {
    ...getAveragesRanges(averages),
    age: [
      Math.max((player.Age ?? 0) - 2, MIN_FOOTBALL_AGE_SELECTABLE),
      Math.min((player.Age ?? MAX_AGE_SELECTABLE) + 2, MAX_AGE_SELECTABLE),
    ],
    averageFilter: AverageFilter.L15,
    league: 'all',
    position: player.Position ?? PlayerPositionsOptions.All,
  },
  similarPlayersLoading: true,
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
  vx5ScoreGraphSelectedTimeFrameBox: DEFAULT_VX5_SCORE_PERIOD,
  vx5ScoreLoading: true,
  vx5ScoreRefreshing: false,
});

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
      playersStatsPageAdapter.addOne(state, { ...openPage(id, info), isEarly: true });
    },
    removePlayerStatsPage: playersStatsPageAdapter.removeOne,
    setOverviewCardScarcity: set<'overviewCardScarcity'>,
    setPlayerMarketLiveTransactionsDisplayed: set<'liveTransactionsDisplayed'>,
    setPlayerMarketCurrency: set<'marketCurrency'>,
    setPlayerMarketScarcity: set<'marketScarcity'>,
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
    setSimilarPlayersFilters: (
      state,
      { payload: { id, newFilters } }: PayloadAction<{ id: string; newFilters: Partial<SimilarPlayersFiltersRecord> }>,
    ) => {
      const page = state.entities[id];
      if (page) Object.assign(page.similarPlayersFilters, newFilters);
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(getPlayerStatsScores.pending, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { vx5ScoreLoading: true } });
      })
      .addCase(getPlayerStatsScores.fulfilled, (state, { payload: { data, routeId } }) => {
        const changes = { vx5Scores: data, vx5ScoreLoading: false, vx5ScoreRefreshing: false };
        updateOne(state, { id: routeId, changes });
      })
      // The last answer stays.
      .addCase(getPlayerStatsScores.rejected, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { vx5ScoreLoading: false, vx5ScoreRefreshing: false } });
      })
      .addCase(getPlayerNextGames.fulfilled, (state, { payload: { nextGames, routeId } }) => {
        updateOne(state, { id: routeId, changes: { nextGames } });
      })
      .addCase(getSimilarPlayers.pending, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { similarPlayers: [], similarPlayersLoading: true } });
      })
      .addCase(getSimilarPlayers.fulfilled, (state, { payload: { players, routeId } }) => {
        updateOne(state, { id: routeId, changes: { similarPlayers: players ?? [], similarPlayersLoading: false } });
      })
      .addCase(getSimilarPlayers.rejected, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { similarPlayers: [], similarPlayersLoading: false } });
      })
      .addCase(getLiveMarketData.fulfilled, (state, { payload: { liveTransactions, routeId } }) => {
        updateOne(state, { id: routeId, changes: { liveTransactions } });
      })
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload, meta }) => {
        const { routeId } = meta.arg.originalArgs;
        if (!routeId) return;
        // What was chosen since the page opened early stays.
        if (state.entities[routeId]?.isEarly) updateOne(state, { id: routeId, changes: { isEarly: false } });
        else playersStatsPageAdapter.setOne(state, openPage(routeId, payload));
      });
  },
});

export const {
  openPlayerStatsPage,
  removePlayerStatsPage,
  setOverviewCardScarcity,
  setPlayerMarketLiveTransactionsDisplayed,
  setPlayerMarketCurrency,
  setPlayerMarketScarcity,
  setPriceTabCurrency,
  setPriceTabScarcity,
  setVX5ScoreRefreshing,
  setVX5ScoreSelectedTimeFrameBox,
  setVX5ScoresFilters,
  setSimilarPlayersFilters,
} = playerStatsPageSlice.actions;
