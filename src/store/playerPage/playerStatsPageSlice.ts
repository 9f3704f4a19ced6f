import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import { DEFAULT_VX5_SCORE_PERIOD, GameLocation, TradesSelected } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { PlayerStatsPageRecord, SimilarPlayersFiltersRecord, VX5ScoreFiltersRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { createListState, type ListState } from '@/store/lists/listState';
import { getPlayerInfo } from '@/store/players/operationTypes';
import { withFields } from '@/utils/withFields';
import { getLiveMarketData, getPlayerNextGames, getPlayerStatsScores } from './operationTypes';
import { getInitialSimilarPlayersFilters, similarPlayers } from './similarPlayers';

type PlayerPage = PlayerStatsPageRecord & {
  similarPlayers: ListState<SimilarPlayersFiltersRecord, PlayerFinderResultRecord>;
};
export const playersStatsPageAdapter = createEntityAdapter<PlayerPage>();
const { updateOne } = playersStatsPageAdapter;
type PlayerPageState = EntityState<PlayerPage, string>;

/** Returns the initial state of a page, with default selections. */
const createInitialPage = (id: string, info: PlayerInfoRecord): PlayerPage => ({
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
  similarPlayers: createListState(getInitialSimilarPlayersFilters(info)),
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
  areVX5ScoresOutdated: false,
});

const mergeOptions = <Option extends { value: string }>(options: Option[], newOptions?: Option[] | null) => [
  ...options,
  ...withFields(newOptions, 'value').filter(({ value }) => !options.some((option) => option.value === value)),
];

/** Sets a field of a page if the page is still open. */
const setPageField = <Field extends Exclude<keyof PlayerStatsPageRecord, 'id'>>(
  state: PlayerPageState,
  { payload: { id, ...changes } }: PayloadAction<{ id: string } & Pick<PlayerStatsPageRecord, Field>>,
) => {
  updateOne(state, { id, changes: changes as Partial<PlayerStatsPageRecord> });
};

/** State of the open player pages and of `MoreStatsModal`, by `routeId`. Each has its own selections and data. */
export const playerStatsPageSlice = createSlice({
  name: 'playerStatsPage',
  initialState: playersStatsPageAdapter.getInitialState(),
  reducers: {
    /** Opens the page of a cached player without waiting for the response. */
    openPlayerStatsPage: (state, { payload: { id, info } }: PayloadAction<{ id: string; info: PlayerInfoRecord }>) => {
      playersStatsPageAdapter.addOne(state, createInitialPage(id, info));
    },
    removePlayerStatsPage: playersStatsPageAdapter.removeOne,
    markVX5ScoresAsOutdated: (state, { payload: id }: PayloadAction<string>) => {
      updateOne(state, { id, changes: { areVX5ScoresOutdated: true } });
    },
    setOverviewCardScarcity: setPageField<'overviewCardScarcity'>,
    setPlayerMarketLiveTransactionsDisplayed: setPageField<'liveTransactionsDisplayed'>,
    setPlayerMarketCurrency: setPageField<'marketCurrency'>,
    /**
     * Selects a scarcity for the live market, and clears the cards for sale in the previous scarcity. The caller
     * fetches the new ones.
     */
    setPlayerMarketScarcity: (
      state,
      { payload }: PayloadAction<Pick<PlayerStatsPageRecord, 'id' | 'marketScarcity'>>,
    ) => {
      const changes = { ...payload, liveTransactions: [], liveMarketState: LoadingStates.Pending };
      updateOne(state, { id: payload.id, changes });
    },
    setPriceTabCurrency: setPageField<'priceCurrency'>,
    setPriceTabScarcity: setPageField<'priceScarcity'>,
    setVX5ScoreRefreshing: setPageField<'vx5ScoreRefreshing'>,
    setVX5ScoreSelectedTimeFrameBox: setPageField<'vx5ScoreGraphSelectedTimeFrameBox'>,
    setVX5ScoresFilters: (
      state,
      { payload: { id, filters } }: PayloadAction<{ id: string; filters: Partial<VX5ScoreFiltersRecord> }>,
    ) => {
      const page = state.entities[id];
      if (page) Object.assign(page.vx5ScoreFilters, filters);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getPlayerStatsScores.pending, (state, { meta }) => {
        updateOne(state, { id: meta.arg.routeId, changes: { vx5ScoreLoading: true } });
      })
      .addCase(getPlayerStatsScores.fulfilled, (state, { payload: { data, routeId } }) => {
        const page = state.entities[routeId];
        if (!page) return;
        Object.assign(page, {
          vx5Scores: data,
          vx5ScoreLoading: false,
          vx5ScoreRefreshing: false,
          areVX5ScoresOutdated: false,
        });
        const { all_positions, competitions, teams } = page.vx5ScoreChoices;
        page.vx5ScoreChoices = {
          all_positions: mergeOptions(all_positions, data.all_positions),
          competitions: mergeOptions(competitions, data.competitions),
          teams: mergeOptions(teams, data.teams),
        };
      })
      // Keeps the scores from the last response if they match the filters.
      .addCase(getPlayerStatsScores.rejected, (state, { meta }) => {
        const page = state.entities[meta.arg.routeId];
        if (!page) return;
        Object.assign(page, { vx5ScoreLoading: false, vx5ScoreRefreshing: false });
        if (page.areVX5ScoresOutdated) page.vx5Scores = null;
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
        // Cards that are already loaded stay visible after a failed refetch.
        if (page?.liveMarketState === LoadingStates.Pending) page.liveMarketState = LoadingStates.Rejected;
      })
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload, meta }) => {
        const { routeId } = meta.arg.originalArgs;
        if (!routeId) return;
        const [currentPage, newPage] = [state.entities[routeId], createInitialPage(routeId, payload)];
        // An open page keeps its selections and data, because its tabs wouldn't fetch them again.
        if (currentPage?.playerId === newPage.playerId) currentPage.sport = newPage.sport;
        else playersStatsPageAdapter.setOne(state, newPage);
      });
    similarPlayers.addReducers(builder, (state: PlayerPageState, routeId) => state.entities[routeId]?.similarPlayers);
  },
});

export const {
  markVX5ScoresAsOutdated,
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
} = playerStatsPageSlice.actions;
