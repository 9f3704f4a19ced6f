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
import { getSimilarPlayersFilters, similarPlayers } from './similarPlayers';

type Page = PlayerStatsPageRecord & {
  similarPlayers: ListState<SimilarPlayersFiltersRecord, PlayerFinderResultRecord>;
};
export const playersStatsPageAdapter = createEntityAdapter<Page>();
const { updateOne } = playersStatsPageAdapter;
type State = EntityState<Page, string>;

/** Returns the initial state of a page, on which nothing is selected yet. */
const createPage = (id: string, info: PlayerInfoRecord): Page => ({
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
  similarPlayers: createListState(getSimilarPlayersFilters(info)),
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

const mergeOptions = <Option extends { value: string }>(options: Option[], newOptions?: Option[] | null) => [
  ...options,
  ...withFields(newOptions, 'value').filter(({ value }) => !options.some((option) => option.value === value)),
];

/** Sets a field of a page if the page is still open. */
const setField = <Field extends Exclude<keyof PlayerStatsPageRecord, 'id'>>(
  state: State,
  { payload: { id, ...changes } }: PayloadAction<{ id: string } & Pick<PlayerStatsPageRecord, Field>>,
) => {
  updateOne(state, { id, changes: changes as Partial<PlayerStatsPageRecord> });
};

/** State of the open player pages, by route key. Each page has its own selections and data. */
export const playerStatsPageSlice = createSlice({
  name: 'playerStatsPage',
  initialState: playersStatsPageAdapter.getInitialState(),
  reducers: {
    /** Opens the page of a cached player without waiting for the response. */
    openPlayerStatsPage: (state, { payload: { id, info } }: PayloadAction<{ id: string; info: PlayerInfoRecord }>) => {
      playersStatsPageAdapter.addOne(state, createPage(id, info));
    },
    removePlayerStatsPage: playersStatsPageAdapter.removeOne,
    removeVX5Scores: (state, { payload: id }: PayloadAction<string>) => {
      updateOne(state, { id, changes: { vx5Scores: null } });
    },
    setOverviewCardScarcity: setField<'overviewCardScarcity'>,
    setPlayerMarketLiveTransactionsDisplayed: setField<'liveTransactionsDisplayed'>,
    setPlayerMarketCurrency: setField<'marketCurrency'>,
    /** Also clears the cards for sale, because they are of the previous scarcity. The caller fetches the new ones. */
    setPlayerMarketScarcity: (
      state,
      { payload }: PayloadAction<Pick<PlayerStatsPageRecord, 'id' | 'marketScarcity'>>,
    ) => {
      const changes = { ...payload, liveTransactions: [], liveMarketState: LoadingStates.Pending };
      updateOne(state, { id: payload.id, changes });
    },
    setPriceTabCurrency: setField<'priceCurrency'>,
    setPriceTabScarcity: setField<'priceScarcity'>,
    setVX5ScoreRefreshing: setField<'vx5ScoreRefreshing'>,
    setVX5ScoreSelectedTimeFrameBox: setField<'vx5ScoreGraphSelectedTimeFrameBox'>,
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
        Object.assign(page, { vx5Scores: data, vx5ScoreLoading: false, vx5ScoreRefreshing: false });
        const { all_positions, competitions, teams } = page.vx5ScoreChoices;
        page.vx5ScoreChoices = {
          all_positions: mergeOptions(all_positions, data.all_positions),
          competitions: mergeOptions(competitions, data.competitions),
          teams: mergeOptions(teams, data.teams),
        };
      })
      // Keeps the scores from the last response.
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
        // Cards that are already loaded stay visible, so the request counts as failed only if there are none.
        if (page?.liveMarketState === LoadingStates.Pending) page.liveMarketState = LoadingStates.Rejected;
      })
      .addMatcher(getPlayerInfo.fulfilled, (state, { payload, meta }) => {
        const { routeId } = meta.arg.originalArgs;
        if (!routeId) return;
        const [currentPage, newPage] = [state.entities[routeId], createPage(routeId, payload)];
        // An open page keeps its selections and data, because its tabs wouldn't fetch them again.
        if (currentPage?.playerId === newPage.playerId) currentPage.sport = newPage.sport;
        else playersStatsPageAdapter.setOne(state, newPage);
      });
    similarPlayers.addReducers(builder, (state: State, routeId) => state.entities[routeId]?.similarPlayers);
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
