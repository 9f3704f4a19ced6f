import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import {
  EXPORT_DEFINITIVE_STATUSES,
  LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH,
  LineupBuilderBaseballSortOrders,
  LineupBuilderBasketballSortOrders,
  LineupBuilderBasketballTabs,
  LineupBuilderPickScore,
  LineupBuilderSecondaryTabs,
  LineupBuilderSortOrders,
  LineupBuilderTabs,
} from '@/constants/lineupBuilder';
import { LineupBaseballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  AnyLineupRecord,
  BaseballCandidatesResponse,
  BasketballCandidatesResponse,
  ExportBatchResponse,
  ExportBatchRecord,
  FootballDraftLeagueRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderFiltersRecord,
  LineupBuilderLineupRecord,
  LineupBuilderPreferencesRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { SUPERSEDED } from '@/store/createOperation';
import { getLineupBuilderLineupId } from '@/utils/lineupBuilderIds';
import {
  getNewBasketballCards,
  getNextBaseballPosition,
  getNextBasketballPosition,
  getNextFootballPosition,
} from '@/utils/lineupCards';
import { DEFAULT_PLAYER_FILTERS, LINEUP_BUILDER_PREFERENCES } from './defaults';
import {
  addBasketballPlayerToSelectedLineup,
  canCreateDraft,
  createDraft,
  duplicateDraft,
  emptyLineupCreated,
  exportLineups,
  fetchAllLineupsForDraft,
  fetchDrafts,
  fetchFootballLiteDrafts,
  filterPlayers,
  getCanExportLineups,
  getExportStatus,
  lineupBuilderSelectedGameweekChanged,
  newEmptyLineupCreated,
  saveFootballLineup,
} from './operationTypes';

const INITIAL_POSITIONS = {
  positionSelected: LineupBuilderPlayerPositions.Goalkeeper as LineupBuilderPlayerPositions,
  baseballPositionSelected: LineupBaseballPositions.StartingPitcher as LineupBaseballPositions,
  /** Basketball slots are numbered from 0. */
  basketballPositionSelected: 0,
};
const INITIAL_TABS = {
  selectedTab: LineupBuilderTabs.Classic as LineupBuilderTabs,
  selectedSecondaryTab: LineupBuilderSecondaryTabs.L15 as LineupBuilderSecondaryTabs,
};

const initialState = {
  sport: Sports.VexaloFootball as Sports,
  /** `null` means the sport's next gameweek, which is shown until the user selects another one. */
  selectedGameweek: null as GameweekRecord | null,
  /** Whether `selectedGameweek` was set by a lineup that was saved after its deadline, not by the user. */
  isGameweekOfLateLineup: false,
  /** Unique id of the selected draft, which may belong to another gameweek or sport. */
  selectedDraftUniqueId: '',
  /** Request id of a new draft that will be selected once it is created. Empty if there is none. */
  newDraftRequestId: '',
  selectedLineupId: '',
  /** Server id of the expanded basketball or baseball draft. Only one can be expanded at a time. */
  draftOpenedById: '',
  /** Whether another draft can be created, by gameweek id. Each gameweek has its own limit. */
  canCreateDraft: {} as Record<string, boolean | undefined>,

  ...INITIAL_POSITIONS,
  ...INITIAL_TABS,
  basketballSelectedTab: LineupBuilderBasketballTabs.Classic as LineupBuilderBasketballTabs,
  cardsSortOrder: LineupBuilderSortOrders.Score_DESC as LineupBuilderSortOrders,
  basketballCardsSortOrder: LineupBuilderBasketballSortOrders.L10Desc as LineupBuilderBasketballSortOrders,
  baseballCardsSortOrder: LineupBuilderBaseballSortOrders.L15Desc as LineupBuilderBaseballSortOrders,

  playersFilters: DEFAULT_PLAYER_FILTERS,
  playersPreferences: LINEUP_BUILDER_PREFERENCES,
  playersDisplayed: LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH,
  playersLoading: false,
  /**
   * Whether the last request for candidates failed. If so, the stored candidates are from a request with older filters.
   */
  playersFailed: false,
  /**
   * The position for which cards were last requested. `null` in basketball, which has the same cards for all positions.
   */
  playersPosition: null as LineupBuilderPlayerPositions | LineupBaseballPositions | null,
  footballPlayers: [] as FootballCandidateRecord[],
  basketballPlayersData: null as BasketballCandidatesResponse | null,
  baseballPlayersData: null as BaseballCandidatesResponse | null,
  searchByNameEnabled: false,
  searchByNameInput: '',

  /** Whether the drafts or a draft's lineups are loading. */
  isLoading: true,
  /** Whether the drafts failed to load. */
  hasFailed: false,
  /** Id of the last gameweek for which the server had no football draft. */
  gameweekWithoutDrafts: '',
  isRefreshing: false,
  /** Set to `true` to share an image of the lineup summary. */
  sharing: false,

  isExportingLineups: false,
  /** The server's error code if it refused the last export. */
  lineupsExportError: null as string | null,
  /** Whether the last export failed and the user hasn't seen that yet. */
  hasExportFailed: false,
  invalidLineupsByLeague: [] as FootballDraftLeagueRecord[],
  /** The latest known export, which may belong to another draft or gameweek. */
  lastExportedBatch: null as ExportBatchRecord | null,
  /** Set to `true` to make the list of drafts open the bottom sheet with the export's status. */
  navigateToExportLineups: false,
  /** Set to `true` to check again whether lineups can be exported. */
  refetchCanExport: false,
};
type LineupBuilderState = typeof initialState;

const changeSelectedDraft = (state: LineupBuilderState, draftUniqueId: string) => {
  // Selecting the same draft again doesn't refetch it, so `isLoading` would stay `true`.
  if (draftUniqueId === state.selectedDraftUniqueId) return;
  state.selectedDraftUniqueId = draftUniqueId;
  state.isLoading = true;
  state.hasFailed = false;
};

const openLineup = (
  state: LineupBuilderState,
  { id, draftUniqueId }: Pick<AnyLineupRecord, 'id' | 'draftUniqueId'>,
) => {
  state.selectedLineupId = id;
  state.selectedDraftUniqueId = draftUniqueId;
};

const handleDraftsFailure =
  (isFootball: boolean) =>
  (state: LineupBuilderState, { payload }: PayloadAction<string | undefined>) => {
    // The user may have switched to another sport, whose own drafts are loading.
    if ((state.sport === Sports.VexaloFootball) !== isFootball) return;
    state.isLoading = false;
    state.isRefreshing = false;
    state.hasFailed = payload !== SUPERSEDED; // the user may have signed out
  };

const getRequestedPosition = ({ sport, positionSelected, baseballPositionSelected }: LineupBuilderState) => {
  if (sport === Sports.VexaloFootball) return positionSelected;
  return sport === Sports.VexaloBaseball ? baseballPositionSelected : null;
};

/** Stores an export. If it is in progress or newer than the last one, earlier errors are cleared. */
const storeExportBatch = (state: LineupBuilderState, batch: ExportBatchRecord) => {
  const previousBatch = state.lastExportedBatch;
  if (!EXPORT_DEFINITIVE_STATUSES.includes(batch.status) || (previousBatch && previousBatch.id !== batch.id))
    Object.assign(state, { lineupsExportError: null, hasExportFailed: false });
  state.lastExportedBatch = batch;
};

const storeExportBatchResponse = (
  state: LineupBuilderState,
  batch: ExportBatchResponse,
  draftId: string,
  gwNumber: number,
) => {
  storeExportBatch(state, {
    ...batch,
    date: batch.updatedAt,
    draft: draftId,
    draftName: '',
    isCurrent: true,
    gwNumber,
  });
};

/**
 * Preference values after a reset in any sport. All sports share one record of preferences, but each resets only some
 * of them.
 */
const COMMON_PREFERENCE_RESET_VALUES = {
  hidePlayerPicture: false,
  powerAdjusted: false,
  showPickedPlayers: false,
  showOngoingOfferPlayers: false,
};
const AMERICAN_PREFERENCE_RESET_VALUES = { ...COMMON_PREFERENCE_RESET_VALUES, hideDuplicates: false };
export const PREFERENCE_RESET_VALUES: Partial<Record<Sports, Partial<LineupBuilderPreferencesRecord>>> = {
  [Sports.VexaloFootball]: {
    ...COMMON_PREFERENCE_RESET_VALUES,
    affordablePlayerOnly: false,
    alwaysShowCost: false,
    competitionAdjusted: false,
    currentTeamOnly: false,
    homeAwayAdjusted: false,
    pickScore: LineupBuilderPickScore.Global,
  },
  [Sports.VexaloBasketball]: AMERICAN_PREFERENCE_RESET_VALUES,
  [Sports.VexaloBaseball]: AMERICAN_PREFERENCE_RESET_VALUES,
};

/** Selections, candidates and exports in the lineup builder. Drafts and lineups have their own slices. */
export const lineupBuilderSlice = createSlice({
  name: 'lineupBuilder',
  initialState,
  reducers: {
    lineupBuilderSportUpdated: (state, { payload }: PayloadAction<{ sport: Sports }>) => {
      // The pull-to-refresh only refetches the drafts of the previous sport.
      if (payload.sport !== state.sport) state.isRefreshing = false;
      state.sport = payload.sport;
      state.selectedGameweek = null;
      state.playersFilters = DEFAULT_PLAYER_FILTERS;
    },
    gameweekOfLateLineupShown: (state) => {
      state.isGameweekOfLateLineup = true;
    },
    gameweekOfLateLineupLeft: (state) => {
      if (state.isGameweekOfLateLineup) state.selectedGameweek = null;
      state.isGameweekOfLateLineup = false;
    },
    setDraftSelectedId: (state, { payload }: PayloadAction<string>) => changeSelectedDraft(state, payload),
    /** The user has selected a draft, so a draft that is still being created won't be selected afterwards. */
    draftSelectedByUser: (state, { payload }: PayloadAction<string>) => {
      state.newDraftRequestId = '';
      changeSelectedDraft(state, payload);
    },
    setLineupBuilderSelectedLineup: (state, { payload }: PayloadAction<{ lineup?: AnyLineupRecord }>) => {
      if (payload.lineup) openLineup(state, payload.lineup);
    },
    setLineupBuilderDraftOpenedById: (state, { payload }: PayloadAction<string>) => {
      state.draftOpenedById = payload;
    },
    /**
     * Clears the candidates and resets the selected position, the tabs and some filters. `selectedLineupId` is kept
     * until the next lineup is opened, because the summary may still be animating out.
     */
    resetSelectedLineup: (state) => {
      const noPlayers = { footballPlayers: [], basketballPlayersData: null, baseballPlayersData: null };
      Object.assign(
        state,
        noPlayers,
        { playersLoading: false, playersPosition: null },
        INITIAL_POSITIONS,
        INITIAL_TABS,
      );
      state.playersFilters.leagues = DEFAULT_PLAYER_FILTERS.leagues;
      state.playersFilters.scarcities = [];
      state.playersFilters.basketballScarcity = DEFAULT_PLAYER_FILTERS.basketballScarcity;
    },

    setFootballPositionSelected: (state, { payload }: PayloadAction<LineupBuilderPlayerPositions>) => {
      state.positionSelected = payload;
    },
    setLineupBuilderBaseballPositionSelected: (state, { payload }: PayloadAction<LineupBaseballPositions>) => {
      state.baseballPositionSelected = payload;
    },
    setLineupBuilderBasketballPositionSelected: (state, { payload }: PayloadAction<number>) => {
      state.basketballPositionSelected = payload;
    },
    setPositionForFootballLineup: (
      state,
      { payload }: PayloadAction<{ lineup: FootballLineupBuilderLineupRecord }>,
    ) => {
      state.positionSelected = getNextFootballPosition(INITIAL_POSITIONS.positionSelected, payload.lineup.cards);
    },
    setPositionForBaseballLineup: (state, { payload }: PayloadAction<{ lineup: LineupBuilderLineupRecord }>) => {
      state.baseballPositionSelected = getNextBaseballPosition(state.baseballPositionSelected, payload.lineup.cards);
    },
    setPositionForBasketballLineup: (state, { payload }: PayloadAction<{ lineup: LineupBuilderLineupRecord }>) => {
      state.basketballPositionSelected = getNextBasketballPosition(
        payload.lineup.cards,
        state.basketballPositionSelected,
      );
    },

    setSelectedTab: (state, { payload }: PayloadAction<LineupBuilderTabs>) => {
      state.selectedTab = payload;
    },
    setSelectedSecondaryTab: (state, { payload }: PayloadAction<LineupBuilderSecondaryTabs>) => {
      state.selectedSecondaryTab = payload;
    },
    setLineupBuilderBasketballSelectedTab: (state, { payload }: PayloadAction<LineupBuilderBasketballTabs>) => {
      state.basketballSelectedTab = payload;
    },
    /** Only for football. */
    setCardsSortOrder: (state, { payload }: PayloadAction<LineupBuilderSortOrders>) => {
      state.cardsSortOrder = payload;
    },
    setLineupBuilderBasketballCardsSortOrder: (
      state,
      { payload }: PayloadAction<LineupBuilderBasketballSortOrders>,
    ) => {
      state.basketballCardsSortOrder = payload;
    },
    setLineupBuilderBaseballCardsSortOrder: (state, { payload }: PayloadAction<LineupBuilderBaseballSortOrders>) => {
      state.baseballCardsSortOrder = payload;
    },

    setLineupBuilderFilters: (state, { payload }: PayloadAction<LineupBuilderFiltersRecord>) => {
      state.playersFilters = payload;
    },
    updateLineupBuilderPreferences: (state, { payload }: PayloadAction<Partial<LineupBuilderPreferencesRecord>>) => {
      Object.assign(state.playersPreferences, payload);
    },
    resetPlayersPreferences: (state, { payload }: PayloadAction<Sports>) => {
      Object.assign(state.playersPreferences, PREFERENCE_RESET_VALUES[payload]);
    },
    addPlayersDisplayedBatch: (state) => {
      state.playersDisplayed += LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH;
    },
    setSearchByNameEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.searchByNameEnabled = payload;
    },
    setSearchByNameInput: (state, { payload }: PayloadAction<string>) => {
      state.searchByNameInput = payload;
    },
    searchByNameDisabled: (state) => {
      state.searchByNameEnabled = false;
      state.searchByNameInput = '';
    },

    setIsRefreshing: (state, { payload }: PayloadAction<boolean>) => {
      state.isRefreshing = payload;
    },
    setSharingLineup: (state, { payload }: PayloadAction<boolean>) => {
      state.sharing = payload;
    },
    setRefetchCanExport: (state, { payload }: PayloadAction<boolean>) => {
      state.refetchCanExport = payload;
    },
    setNavigateToExportLineups: (state, { payload }: PayloadAction<boolean>) => {
      state.navigateToExportLineups = payload;
    },
    /** The user has seen that the export failed. */
    exportFailureRead: (state) => {
      state.hasExportFailed = false;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(lineupBuilderSelectedGameweekChanged, (state, { payload }) => {
        state.selectedGameweek = payload;
        state.isGameweekOfLateLineup = false;
        state.draftOpenedById = '';
      })
      .addCase(fetchDrafts.pending, (state) => {
        state.isLoading = true;
        state.hasFailed = false;
      })
      .addCase(fetchDrafts.fulfilled, (state, { payload: { drafts } }) => {
        const [firstDraft] = drafts;
        if (firstDraft && drafts.length === 1 && !state.isRefreshing) state.draftOpenedById = firstDraft.draft_id;
        state.isRefreshing = false;
        state.isLoading = false;
      })
      .addCase(fetchDrafts.rejected, handleDraftsFailure(false))
      .addCase(fetchFootballLiteDrafts.pending, (state) => {
        state.hasFailed = false;
      })
      .addCase(fetchFootballLiteDrafts.fulfilled, (state, { payload: { data, gameweekId } }) => {
        const canCreate = data.draft_limitations?.creationAuthorized;
        if (canCreate !== undefined) state.canCreateDraft[gameweekId] = canCreate;
        if (data.drafts?.length) return;
        Object.assign(state, { isLoading: false, isRefreshing: false, gameweekWithoutDrafts: gameweekId });
      })
      .addCase(fetchFootballLiteDrafts.rejected, handleDraftsFailure(true))
      // Only changes the flags while football is open, because a save may load a football draft while another sport
      // loads its own drafts.
      .addCase(fetchAllLineupsForDraft.pending, (state) => {
        if (state.sport === Sports.VexaloFootball) state.isLoading = true;
      })
      .addCase(fetchAllLineupsForDraft.fulfilled, (state) => {
        if (state.sport === Sports.VexaloFootball) Object.assign(state, { isLoading: false, isRefreshing: false });
      })

      .addCase(canCreateDraft.fulfilled, (state, { payload }) => {
        state.canCreateDraft[payload.gameweekId] = payload.canCreate;
      })
      .addCase(newEmptyLineupCreated, (state, { payload }) => openLineup(state, payload))
      .addCase(emptyLineupCreated, (state, { payload: { competition, draftId, draftUniqueId } }) =>
        openLineup(state, { id: getLineupBuilderLineupId(draftId, competition.division_id), draftUniqueId }),
      )
      .addCase(addBasketballPlayerToSelectedLineup, (state, { payload: { card, lineup, position } }) => {
        const cards = getNewBasketballCards(lineup.cards, card, position);
        state.basketballPositionSelected = getNextBasketballPosition(cards, position);
      })

      .addCase(filterPlayers.pending, (state, { meta }) => {
        if (meta.arg.silent) return;
        state.playersLoading = true;
        state.playersFailed = false;
        state.playersPosition = getRequestedPosition(state);
        state.playersDisplayed = LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH;
      })
      .addCase(filterPlayers.fulfilled, (state, { payload, meta }) => {
        const { footballPlayers, footballPosition, basketballPlayers, baseballPlayers } = payload;
        // If the user has left the lineup, its candidates are ignored. Otherwise, they would be shown for the next
        // lineup until its own candidates arrive.
        if (!state.playersLoading && !meta.arg.silent) return;
        Object.assign(state, { playersLoading: false, playersFailed: false });
        if (basketballPlayers) state.basketballPlayersData = basketballPlayers;
        else if (baseballPlayers) state.baseballPlayersData = baseballPlayers;
        else if (footballPlayers)
          state.footballPlayers = (footballPlayers.breakdown ?? []).map((player) => ({
            ...player,
            lineup_position: footballPosition || player.lineup_position,
          }));
      })
      .addCase(filterPlayers.rejected, (state, { meta }) => {
        if (meta.arg.silent) return;
        state.playersLoading = false;
        state.playersFailed = true;
      })

      // Shows the draft that contains the saved lineup, even if a copy of the draft is created in the meantime.
      .addCase(saveFootballLineup.pending, (state, { meta: { arg } }) => {
        if (state.selectedLineupId !== arg.lineup.id) return;
        state.selectedDraftUniqueId = arg.lineup.draftUniqueId;
        state.newDraftRequestId = '';
      })
      .addCase(saveFootballLineup.fulfilled, (state, { payload: { lineup }, meta }) => {
        // Keeps the selection if the user has opened another lineup in the meantime.
        if (state.selectedLineupId === meta.arg.lineup.id) state.selectedLineupId = lineup.id;
      })

      .addCase(exportLineups.pending, (state) => {
        state.isExportingLineups = true;
        state.lineupsExportError = null;
        state.hasExportFailed = false;
      })
      .addCase(exportLineups.fulfilled, (state, { payload: { data, draftId, gwNumber }, meta }) => {
        state.isExportingLineups = false;
        state.invalidLineupsByLeague = data.invalidLeagues ?? [];
        storeExportBatchResponse(state, data, draftId, gwNumber);
        // A confirmed export is started from the bottom sheet, which is already open.
        if (!meta.arg.force) state.navigateToExportLineups = true;
      })
      .addCase(exportLineups.rejected, (state, { payload }) => {
        state.isExportingLineups = false;
        // No error is shown if the user has signed out, or already knows that a lineup couldn't be saved.
        if (payload === SUPERSEDED) return;
        state.lineupsExportError = payload || null;
        state.hasExportFailed = true;
        state.navigateToExportLineups = true;
      })
      .addMatcher(isAnyOf(createDraft.pending, duplicateDraft.pending), (state, { meta }) => {
        state.newDraftRequestId = meta.requestId;
      })
      .addMatcher(isAnyOf(createDraft.fulfilled, duplicateDraft.fulfilled), (state, { payload, meta }) => {
        if (state.newDraftRequestId === meta.requestId) state.selectedDraftUniqueId = payload.draftUniqueId;
      })
      .addMatcher(
        isAnyOf(createDraft.fulfilled, createDraft.rejected, duplicateDraft.fulfilled, duplicateDraft.rejected),
        (state, { meta }) => {
          if (state.newDraftRequestId === meta.requestId) state.newDraftRequestId = '';
        },
      )
      .addMatcher(getExportStatus.fulfilled, (state, { payload, meta }) => {
        const { draftId, gameweekNumber } = meta.arg.originalArgs;
        storeExportBatchResponse(state, payload, draftId, gameweekNumber);
        state.navigateToExportLineups = true;
      })
      .addMatcher(getCanExportLineups.fulfilled, (state, { payload: { lastBatch }, meta }) => {
        if (!lastBatch) return;
        // If the response lacks the gameweek, uses the one stored for this export, or the requested one if the export
        // is new.
        const storedBatch = state.lastExportedBatch;
        const gameweekNumber =
          storedBatch?.id === lastBatch.id ? storedBatch.gwNumber : meta.arg.originalArgs.gameweekNumber;
        storeExportBatch(state, { ...lastBatch, gwNumber: lastBatch.gwNumber ?? gameweekNumber });
      });
  },
});

export const {
  addPlayersDisplayedBatch,
  draftSelectedByUser,
  exportFailureRead,
  gameweekOfLateLineupLeft,
  gameweekOfLateLineupShown,
  lineupBuilderSportUpdated,
  resetPlayersPreferences,
  resetSelectedLineup,
  searchByNameDisabled,
  setCardsSortOrder,
  setDraftSelectedId,
  setFootballPositionSelected,
  setIsRefreshing,
  setLineupBuilderBaseballCardsSortOrder,
  setLineupBuilderBaseballPositionSelected,
  setLineupBuilderBasketballCardsSortOrder,
  setLineupBuilderBasketballPositionSelected,
  setLineupBuilderBasketballSelectedTab,
  setLineupBuilderDraftOpenedById,
  setLineupBuilderFilters,
  setLineupBuilderSelectedLineup,
  setNavigateToExportLineups,
  setPositionForBaseballLineup,
  setPositionForBasketballLineup,
  setPositionForFootballLineup,
  setRefetchCanExport,
  setSearchByNameEnabled,
  setSearchByNameInput,
  setSelectedSecondaryTab,
  setSelectedTab,
  setSharingLineup,
  updateLineupBuilderPreferences,
} = lineupBuilderSlice.actions;
