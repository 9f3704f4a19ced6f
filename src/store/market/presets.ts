import {
  GET_FILTERS_PRESETS_LIST_ENDPOINT,
  POST_ADD_FILTERS_PRESET_ENDPOINT,
  POST_REMOVE_FILTERS_PRESET_ENDPOINT,
} from '@/api/endpoints';
import { hasError, getList, QBApi, RestMethods } from '@/api/QBApi';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { TextKey } from '@/i18n/translate';
import type { FiltersPresetRecord, MarketFiltersRecord } from '@/records/market';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import { fetchUntilUnchanged, markAsChanged } from '@/store/latestRequest';
import type { ListHandle } from '@/store/lists/listHandle';
import type { AppThunk } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { showMessage, hideSaveError } from '@/store/utils/messages';
import { liveAuctions } from './auctions';
import { liveOffers } from './offers';
import * as types from './operationTypes';
import { getFiltersFromPreset, toStoredFilters, getSavePresetBody } from './presetForms';
import { selectCurrentPresetName, selectFiltersPresets } from './selectors';

// Auctions and offers share the manager's presets, but each list has its own preset applied.

/** Returns the list of auctions or offers, typed with the filters that both have. */
const getMarketList = (forAuctions: boolean) =>
  (forAuctions ? liveAuctions : liveOffers) as ListHandle<MarketFiltersRecord>;

const PRESETS_MAX_AGE_MS = 5 * ONE_MINUTE_AS_MS;
const PRESETS_KEY = 'presets';

/** Keeps the previous presets if the request fails. */
export const fetchPresets = createOperation(
  types.fetchPresets,
  async (_, { rejectWithValue }) => {
    const request = () => QBApi<FiltersPresetRecord[]>({ endpoint: GET_FILTERS_PRESETS_LIST_ENDPOINT });
    const presets = getList(await fetchUntilUnchanged(PRESETS_KEY, request));
    return presets ? { presets, timestamp: new Date().toISOString() } : rejectWithValue('No presets');
  },
  { takeLatest: 'filtersPresets' },
);

/** Fetches the presets if they are outdated and aren't being fetched already. `isForced` fetches them in any case. */
export const updatePresetsData =
  (isForced = false): AppThunk<void> =>
  (dispatch, getState) => {
    const { lastPresetUpdateTime, presetsStatus } = getState().marketPage;
    const isFresh =
      !!lastPresetUpdateTime && Math.abs(Date.now() - Date.parse(lastPresetUpdateTime)) <= PRESETS_MAX_AGE_MS;
    if (isForced || (!isFresh && presetsStatus !== 'pending')) void dispatch(fetchPresets());
  };

export const updatePresets = (): AppThunk<void> => (dispatch, getState) => {
  if (!selectFiltersPresets(getState()).length) dispatch(updatePresetsData(true));
};

/**
 * Sends a change and returns whether the server accepted it. The server may also refuse with a successful response such
 * as `false`. A refusal shows the message `errorKey`, unless the status is `alreadyDoneStatus`.
 */
const changePresets =
  (endpoint: string, body: object, errorKey: TextKey, alreadyDoneStatus = 0): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    hideSaveError();
    const result = await QBApi<unknown>({ endpoint, method: RestMethods.Post, body });
    const isDone = hasError(result) ? result.status === alreadyDoneStatus : !!result.data;
    if (isDone) markAsChanged(PRESETS_KEY);
    else if (selectIsConnected(getState())) dispatch(showMessage(errorKey));
    return isDone;
  };

const REFUSED = 'The server has refused it';

/** Saves the filters of a list as a preset. This replaces a preset with the same name. */
export const createPreset = createOperation(
  types.createPreset,
  async ({ forAuctions, presetName }, { dispatch, getState, rejectWithValue }) => {
    const filters = getMarketList(forAuctions).selectFilters(getState());
    const body = getSavePresetBody(filters, presetName);
    const isSaved = await dispatch(changePresets(POST_ADD_FILTERS_PRESET_ENDPOINT, body, 'errors.saveFailed'));
    if (!isSaved) return rejectWithValue(REFUSED);
    dispatch(getMarketList(forAuctions).setSavedPreset(presetName, toStoredFilters(filters)));
  },
);

export const deleteCurrentFilterPresets = createOperation(
  types.deleteCurrentFilterPresets,
  async ({ forAuctions }, { dispatch, getState, rejectWithValue }) => {
    const presetName = selectCurrentPresetName(getState(), forAuctions);
    const body = { name: presetName };
    const isDeleted = await dispatch(changePresets(POST_REMOVE_FILTERS_PRESET_ENDPOINT, body, 'filters.error', 404));
    return isDeleted ? { presetName } : rejectWithValue(REFUSED);
  },
);

/** Creates an action creator that applies a preset to a list. An empty preset name resets all filters. */
const createPresetSetter =
  (forAuctions: boolean, errorMessage: string) =>
  (presetName: string): AppThunk<void> =>
  (dispatch, getState) => {
    const list = getMarketList(forAuctions);
    if (!presetName) return void dispatch(list.reset());
    const preset = selectFiltersPresets(getState()).find(({ name }) => name === presetName);
    if (!preset) return console.error(errorMessage);
    void dispatch(list.applyPreset(presetName, getFiltersFromPreset(preset)));
  };
export const setAuctionsFiltersFromPreset = createPresetSetter(true, '[setAuctionsFilters] preset not found');
export const setOffersFiltersFromPreset = createPresetSetter(false, '[setOffersFilters] preset not found');

/** Resets the filters to the applied preset, or to the defaults if there is none. */
export const restoreFilters =
  (forAuctions: boolean): AppThunk<void> =>
  (dispatch) =>
    void dispatch(getMarketList(forAuctions).restore());

const enqueue = createQueue();
/**
 * Deletes the preset that is applied to a list, and resets every list that uses it. Returns whether the preset was
 * deleted. If the user taps twice, the second call finds nothing to delete.
 */
export const deleteCurrentFilter =
  (forAuctions: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isDeleted = await enqueue(async () => {
      if (!selectCurrentPresetName(getState(), forAuctions)) return false;
      const result = await dispatch(deleteCurrentFilterPresets({ forAuctions }));
      if (!deleteCurrentFilterPresets.fulfilled.match(result)) return false;
      for (const list of [liveAuctions, liveOffers])
        if (list.select(getState()).presetName === result.payload.presetName) void dispatch(list.reset());
      return true;
    });
    return isDeleted ?? false;
  };
