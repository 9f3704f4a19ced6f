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
  BaseballCandidatesAnswer,
  BasketballCandidatesAnswer,
  ExportBatchAnswer,
  ExportBatchRecord,
  FootballDraftLeagueRecord,
  FootballLineupBuilderLineupRecord,
  LineupBuilderFiltersRecord,
  LineupBuilderLineupRecord,
  LineupBuilderPreferencesRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { ASKED_AGAIN } from '@/store/operation';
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

const FIRST_POSITIONS = {
  positionSelected: LineupBuilderPlayerPositions.Goalkeeper as LineupBuilderPlayerPositions,
  baseballPositionSelected: LineupBaseballPositions.StartingPitcher as LineupBaseballPositions,
  /** Basketball counts its slots from 0. */
  basketballPositionSelected: 0,
};
const FIRST_TABS = {
  selectedTab: LineupBuilderTabs.Classic as LineupBuilderTabs,
  selectedSecondaryTab: LineupBuilderSecondaryTabs.L15 as LineupBuilderSecondaryTabs,
};

const initialState = {
  sport: Sports.VexaloFootball as Sports,
  /** Until the manager chooses one, null stands for the sport's next gameweek. */
  selectedGameweek: null as GameweekRecord | null,
  /** That one is shown for a lineup that was saved after its deadline: the manager has not chosen it. */
  isGameweekOfLateLineup: false,
  /** The football draft that was chosen; it may be of another gameweek. */
  selectedDraftUniqueId: '',
  /** By the request for it: the new draft that is to be shown once it is there. */
  awaitedDraft: '',
  selectedLineupId: '',
  /** Of basketball's and baseball's drafts one at most is open. */
  draftOpenedById: '',
  /** By gameweek: each of a sport takes only so many drafts. */
  canCreateDraft: {} as Record<string, boolean | undefined>,

  ...FIRST_POSITIONS,
  ...FIRST_TABS,
  basketballSelectedTab: LineupBuilderBasketballTabs.Classic as LineupBuilderBasketballTabs,
  cardsSortOrder: LineupBuilderSortOrders.Score_DESC as LineupBuilderSortOrders,
  basketballCardsSortOrder: LineupBuilderBasketballSortOrders.L10Desc as LineupBuilderBasketballSortOrders,
  baseballCardsSortOrder: LineupBuilderBaseballSortOrders.L15Desc as LineupBuilderBaseballSortOrders,

  playersFilters: DEFAULT_PLAYER_FILTERS,
  playersPreferences: LINEUP_BUILDER_PREFERENCES,
  playersDisplayed: LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH,
  playersLoading: false,
  /** What is held answers an older question. */
  playersFailed: false,
  /** The position that cards were last asked for. Null in basketball, whose cards are the same for all. */
  playersPosition: null as LineupBuilderPlayerPositions | LineupBaseballPositions | null,
  footballPlayers: [] as FootballCandidateRecord[],
  basketballPlayersData: null as BasketballCandidatesAnswer | null,
  baseballPlayersData: null as BaseballCandidatesAnswer | null,
  searchByNameEnabled: false,
  searchByNameInput: '',

  /** Drafts, or the lineups of one. */
  isLoading: true,
  /** They could not be loaded. */
  hasFailed: false,
  /** The last gameweek for which the server had no football draft. */
  gameweekWithoutDrafts: '',
  isRefreshing: false,
  /** The summary is to share its picture. */
  sharing: false,

  isExportingLineups: false,
  /** The server's code for why the last export was refused. */
  lineupsExportError: null as string | null,
  /** The last export got no answer, or a refusal without a code. */
  hasExportFailed: false,
  invalidLineupsByLeague: [] as FootballDraftLeagueRecord[],
  /** The last one heard of: it may belong to another draft or gameweek. */
  lastExportedBatch: null as ExportBatchRecord | null,
  /** The list of drafts is to show how the export goes. */
  navigateToExportLineups: false,
  /** It is to be asked again whether lineups can be exported. */
  refetchCanExport: false,
};
type State = typeof initialState;

const selectDraft = (state: State, draftUniqueId: string) => {
  // Chosen once more, it is not asked for again.
  if (draftUniqueId === state.selectedDraftUniqueId) return;
  state.selectedDraftUniqueId = draftUniqueId;
  state.isLoading = true;
  state.hasFailed = false;
};

const open = (state: State, { id, draftUniqueId }: Pick<AnyLineupRecord, 'id' | 'draftUniqueId'>) => {
  state.selectedLineupId = id;
  state.selectedDraftUniqueId = draftUniqueId;
};

const failed = (isFootball: boolean) => (state: State) => {
  // Another sport may await its own drafts by now.
  if ((state.sport === Sports.VexaloFootball) !== isFootball) return;
  state.isLoading = false;
  state.isRefreshing = false;
  state.hasFailed = true;
};

const getAskedPosition = ({ sport, positionSelected, baseballPositionSelected }: State) => {
  if (sport === Sports.VexaloFootball) return positionSelected;
  return sport === Sports.VexaloBaseball ? baseballPositionSelected : null;
};

/** One that is under way or newer than a failure stands for itself: what failed before it is out of date. */
const hearOfBatch = (state: State, batch: ExportBatchRecord) => {
  const before = state.lastExportedBatch;
  if (!EXPORT_DEFINITIVE_STATUSES.includes(batch.status) || (before && before.id !== batch.id))
    Object.assign(state, { lineupsExportError: null, hasExportFailed: false });
  state.lastExportedBatch = batch;
};

const followBatch = (state: State, batch: ExportBatchAnswer, draft: string, gwNumber: number) => {
  hearOfBatch(state, { ...batch, date: batch.updatedAt, draft, draftName: '', isCurrent: true, gwNumber });
};

/** Each sport resets what its own sheet shows, though all share one record. */
const RESET_EVERYWHERE = {
  hidePlayerPicture: false,
  powerAdjusted: false,
  showPickedPlayers: false,
  showOngoingOfferPlayers: false,
};
const RESET_AMERICAN = { ...RESET_EVERYWHERE, hideDuplicates: false };
export const PREFERENCES_RESETS: Partial<Record<Sports, Partial<LineupBuilderPreferencesRecord>>> = {
  [Sports.VexaloFootball]: {
    ...RESET_EVERYWHERE,
    affordablePlayerOnly: false,
    alwaysShowCost: false,
    competitionAdjusted: false,
    currentTeamOnly: false,
    homeAwayAdjusted: false,
    pickScore: LineupBuilderPickScore.Global,
  },
  [Sports.VexaloBasketball]: RESET_AMERICAN,
  [Sports.VexaloBaseball]: RESET_AMERICAN,
};

/** What the manager works on in the lineup builder, and how. */
export const lineupBuilderSlice = createSlice({
  name: 'lineupBuilder',
  initialState,
  reducers: {
    lineupBuilderSportUpdated: (state, { payload }: PayloadAction<{ sport: Sports }>) => {
      // A pull asks for the drafts of one sport.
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
    setDraftSelectedId: (state, { payload }: PayloadAction<string>) => selectDraft(state, payload),
    /** By the manager himself: a new one that is still on its way no longer takes its place. */
    draftChosen: (state, { payload }: PayloadAction<string>) => {
      state.awaitedDraft = '';
      selectDraft(state, payload);
    },
    setLineupBuilderSelectedLineup: (state, { payload }: PayloadAction<{ lineup?: AnyLineupRecord }>) => {
      if (payload.lineup) open(state, payload.lineup);
    },
    setLineupBuilderDraftOpenedById: (state, { payload }: PayloadAction<string>) => {
      state.draftOpenedById = payload;
    },
    /** The lineup itself stays selected until the next one is: its summary may still be sliding away. */
    resetSelectedLineup: (state) => {
      const noPlayers = { footballPlayers: [], basketballPlayersData: null, baseballPlayersData: null };
      Object.assign(state, noPlayers, { playersLoading: false, playersPosition: null }, FIRST_POSITIONS, FIRST_TABS);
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
      state.positionSelected = getNextFootballPosition(FIRST_POSITIONS.positionSelected, payload.lineup.cards);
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
      Object.assign(state.playersPreferences, PREFERENCES_RESETS[payload]);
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
    /** The manager has read that the export failed. */
    exportFailureRead: (state) => {
      state.hasExportFailed = false;
    },
  },
  extraReducers: (listen) => {
    listen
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
        const [first] = drafts;
        if (first && drafts.length === 1 && !state.isRefreshing) state.draftOpenedById = first.draft_id;
        state.isRefreshing = false;
        state.isLoading = false;
      })
      .addCase(fetchDrafts.rejected, failed(false))
      .addCase(fetchFootballLiteDrafts.pending, (state) => {
        state.hasFailed = false;
      })
      .addCase(fetchFootballLiteDrafts.fulfilled, (state, { payload: { data, gameweekId } }) => {
        const canCreate = data.draft_limitations?.creationAuthorized;
        if (canCreate !== undefined) state.canCreateDraft[gameweekId] = canCreate;
        if (data.drafts?.length) return;
        Object.assign(state, { isLoading: false, isRefreshing: false, gameweekWithoutDrafts: gameweekId });
      })
      .addCase(fetchFootballLiteDrafts.rejected, failed(true))
      // A save may still load a football draft when another sport is shown, whose own drafts are awaited.
      .addCase(fetchAllLineupsForDraft.pending, (state) => {
        if (state.sport === Sports.VexaloFootball) state.isLoading = true;
      })
      .addCase(fetchAllLineupsForDraft.fulfilled, (state) => {
        if (state.sport === Sports.VexaloFootball) Object.assign(state, { isLoading: false, isRefreshing: false });
      })

      .addCase(canCreateDraft.fulfilled, (state, { payload }) => {
        state.canCreateDraft[payload.gameweekId] = payload.canCreate;
      })
      .addCase(newEmptyLineupCreated, (state, { payload }) => open(state, payload))
      .addCase(emptyLineupCreated, (state, { payload: { competition, draftId, draftUniqueId } }) =>
        open(state, { id: getLineupBuilderLineupId(draftId, competition.division_id), draftUniqueId }),
      )
      .addCase(addBasketballPlayerToSelectedLineup, (state, { payload: { card, lineup, position } }) => {
        const cards = getNewBasketballCards(lineup.cards, card, position);
        state.basketballPositionSelected = getNextBasketballPosition(cards, position);
      })

      .addCase(filterPlayers.pending, (state, { meta }) => {
        if (meta.arg.quietly) return;
        state.playersLoading = true;
        state.playersFailed = false;
        state.playersPosition = getAskedPosition(state);
        state.playersDisplayed = LINEUP_BUILDER_PLAYERS_DISPLAYED_BATCH;
      })
      .addCase(filterPlayers.fulfilled, (state, { payload, meta }) => {
        const { footballPlayers, footballPosition, basketballPlayers, baseballPlayers } = payload;
        // The lineup was left: they would pass for those of the next one until its own come.
        if (!state.playersLoading && !meta.arg.quietly) return;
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
        if (meta.arg.quietly) return;
        state.playersLoading = false;
        state.playersFailed = true;
      })

      // The manager looks for it where it stands, though a copy of that draft may have come meanwhile, or still comes.
      .addCase(saveFootballLineup.pending, (state, { meta: { arg } }) => {
        if (state.selectedLineupId !== arg.lineup.id) return;
        state.selectedDraftUniqueId = arg.lineup.draftUniqueId;
        state.awaitedDraft = '';
      })
      .addCase(saveFootballLineup.fulfilled, (state, { payload: { lineup }, meta }) => {
        // The manager may be filling another one by now, or the next position of this one.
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
        followBatch(state, data, draftId, gwNumber);
        // Whoever insists has the sheet open.
        if (!meta.arg.force) state.navigateToExportLineups = true;
      })
      .addCase(exportLineups.rejected, (state, { payload }) => {
        state.isExportingLineups = false;
        // Somebody else has signed in since.
        if (payload === ASKED_AGAIN) return;
        state.lineupsExportError = payload || null;
        state.hasExportFailed = true;
        state.navigateToExportLineups = true;
      })
      .addMatcher(isAnyOf(createDraft.pending, duplicateDraft.pending), (state, { meta }) => {
        state.awaitedDraft = meta.requestId;
      })
      .addMatcher(isAnyOf(createDraft.fulfilled, duplicateDraft.fulfilled), (state, { payload, meta }) => {
        if (state.awaitedDraft === meta.requestId) state.selectedDraftUniqueId = payload.draftUniqueId;
      })
      .addMatcher(getExportStatus.fulfilled, (state, { payload, meta }) => {
        const { draftId, gameweekNumber } = meta.arg.originalArgs;
        followBatch(state, payload, draftId, gameweekNumber);
        state.navigateToExportLineups = true;
      })
      .addMatcher(getCanExportLineups.fulfilled, (state, { payload: { lastBatch }, meta }) => {
        if (!lastBatch) return;
        // Its gameweek may not be told: then it is the one that is known, or at first the one that was asked about.
        const held = state.lastExportedBatch;
        const known = held?.id === lastBatch.id ? held.gwNumber : meta.arg.originalArgs.gameweekNumber;
        hearOfBatch(state, { ...lastBatch, gwNumber: lastBatch.gwNumber ?? known });
      });
  },
});

export const {
  addPlayersDisplayedBatch,
  draftChosen,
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
