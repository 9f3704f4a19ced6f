import {
  GET_FILTERS_PRESETS_LIST_ENDPOINT,
  POST_ADD_FILTERS_PRESET_ENDPOINT,
  POST_REMOVE_FILTERS_PRESET_ENDPOINT,
} from '@/api/endpoints';
import { hasError, getList, QBApi, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { TextKey } from '@/i18n/translate';
import type { FiltersPresetRecord, MarketFiltersRecord } from '@/records/market';
import { createOperation } from '@/store/createOperation';
import { createQueue } from '@/store/createQueue';
import { fetchUntilUnchanged, markAsChanged, watchForNewerRequest } from '@/store/latestRequest';
import type { ListHandle } from '@/store/lists/listHandle';
import type { AppThunk } from '@/store/store';
import { showMessage, hideSaveError } from '@/store/utils/messages';
import { withFields } from '@/utils/withFields';
import { liveAuctions } from './auctions';
import { liveOffers } from './offers';
import * as types from './operationTypes';
import { getFiltersFromPreset, getSavePresetBody, pickPresetFilters, toStorableFilters } from './presetForms';
import { selectCurrentPresetName, selectFiltersPresets } from './selectors';

// Auctions and offers share the user's filter presets, but a different preset can be applied to each.

/** Returns the list of auctions or offers, typed with the filters that they have in common. */
const getMarketList = (forAuctions: boolean) =>
  (forAuctions ? liveAuctions : liveOffers) as ListHandle<MarketFiltersRecord>;

const PRESETS_MAX_AGE_MS = 5 * ONE_MINUTE_AS_MS;
const PRESET_CHANGES_KEY = 'presets';

/** Fetches the user's filter presets. The previous ones are kept if the request fails. */
export const fetchPresets = createOperation(
  types.fetchPresets,
  async (_, { rejectWithValue }) => {
    const request = () => QBApi<FiltersPresetRecord[]>({ endpoint: GET_FILTERS_PRESETS_LIST_ENDPOINT });
    const presets = getList(await fetchUntilUnchanged(PRESET_CHANGES_KEY, request));
    if (!presets) return rejectWithValue('No presets');
    return {
      presets: withFields(presets, 'name').map((preset) => ({
        name: preset.name,
        filters: getFiltersFromPreset(preset),
      })),
      timestamp: new Date().toISOString(),
    };
  },
  { takeLatest: 'filtersPresets' },
);

/** Fetches the presets if they are outdated and no request is pending. `isForced` skips these checks. */
export const updatePresetsData =
  (isForced = false): AppThunk<void> =>
  (dispatch, getState) => {
    const { lastPresetUpdateTime, presetsStatus } = getState().marketPage;
    const isFresh =
      !!lastPresetUpdateTime && Math.abs(Date.now() - Date.parse(lastPresetUpdateTime)) <= PRESETS_MAX_AGE_MS;
    if (isForced || (!isFresh && presetsStatus !== 'pending')) void dispatch(fetchPresets());
  };

/** Fetches the presets if there are none. */
export const updatePresets = (): AppThunk<void> => (dispatch, getState) => {
  if (!selectFiltersPresets(getState()).length) dispatch(updatePresetsData(true));
};

const enqueueChange = createQueue();
/**
 * Sends a change to the presets and returns whether it succeeded. The server may also refuse with a successful response
 * such as `false`. An error with the status `alreadyDoneStatus` counts as success. Other failures show the message
 * `errorKey`, unless the user has signed out.
 */
const sendPresetChange =
  (endpoint: string, body: object, errorKey: TextKey, alreadyDoneStatus = 0): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    hideSaveError();
    const sessionId = getSessionId();
    const result = await enqueueChange(() => QBApi<unknown>({ endpoint, method: RestMethods.Post, body }));
    if (!result || sessionId !== getSessionId()) return false;
    const isDone = hasError(result) ? result.status === alreadyDoneStatus : !!result.data;
    if (isDone) markAsChanged(PRESET_CHANGES_KEY);
    else dispatch(showMessage(errorKey));
    return isDone;
  };

const REFUSED_ERROR = 'The server has refused it';
const getAppliedPresetKey = (forAuctions: boolean) => `preset applied to ${forAuctions ? 'auctions' : 'offers'}`;

/** Saves a list's filters as a preset, and replaces any preset with the same name. */
export const createPreset = createOperation(
  types.createPreset,
  async ({ forAuctions, presetName }, { dispatch, getState, rejectWithValue }) => {
    const list = getMarketList(forAuctions);
    const filters = list.selectFilters(getState());
    const hasAppliedAnother = watchForNewerRequest(getAppliedPresetKey(forAuctions));
    const body = getSavePresetBody(filters, presetName);
    const isSaved = await dispatch(sendPresetChange(POST_ADD_FILTERS_PRESET_ENDPOINT, body, 'errors.saveFailed'));
    if (!isSaved) return rejectWithValue(REFUSED_ERROR);
    if (!hasAppliedAnother()) dispatch(list.setSavedPreset(presetName, toStorableFilters(filters)));
    return { name: presetName, filters: pickPresetFilters(filters) };
  },
);

export const deleteCurrentFilterPresets = createOperation(
  types.deleteCurrentFilterPresets,
  async ({ forAuctions }, { dispatch, getState, rejectWithValue }) => {
    const presetName = selectCurrentPresetName(getState(), forAuctions);
    const body = { name: presetName };
    const isDeleted = await dispatch(sendPresetChange(POST_REMOVE_FILTERS_PRESET_ENDPOINT, body, 'filters.error', 404));
    return isDeleted ? { presetName } : rejectWithValue(REFUSED_ERROR);
  },
);

/** Creates an action creator that applies a preset to a list. An empty preset name resets all filters. */
const createApplyPresetAction =
  (forAuctions: boolean, errorMessage: string) =>
  (presetName: string): AppThunk<void> =>
  (dispatch, getState) => {
    const list = getMarketList(forAuctions);
    markAsChanged(getAppliedPresetKey(forAuctions));
    if (!presetName) return void dispatch(list.reset());
    const preset = selectFiltersPresets(getState()).find(({ name }) => name === presetName);
    if (!preset) return console.error(errorMessage);
    void dispatch(list.applyPreset(presetName, preset.filters));
  };
export const setAuctionsFiltersFromPreset = createApplyPresetAction(true, '[setAuctionsFilters] preset not found');
export const setOffersFiltersFromPreset = createApplyPresetAction(false, '[setOffersFilters] preset not found');

/** Resets the filters to the applied preset, or to the defaults if there is none. */
export const resetFiltersToPreset =
  (forAuctions: boolean): AppThunk<void> =>
  (dispatch) =>
    void dispatch(getMarketList(forAuctions).restore());

const enqueueDeletion = createQueue();
/**
 * Deletes the preset that is applied to a list, and resets every list that uses it, except for filters that the user has
 * changed in the meantime. Returns whether the preset was deleted. If the user taps twice, the second call does nothing.
 */
export const deleteCurrentFilter =
  (forAuctions: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const presetName = selectCurrentPresetName(getState(), forAuctions);
    const isDeleted = await enqueueDeletion(async () => {
      const previousState = getState();
      if (!presetName || selectCurrentPresetName(previousState, forAuctions) !== presetName) return false;
      const result = await dispatch(deleteCurrentFilterPresets({ forAuctions }));
      if (!deleteCurrentFilterPresets.fulfilled.match(result)) return false;
      for (const list of [true, false].map(getMarketList)) {
        if (list.select(getState()).presetName !== presetName) continue;
        if (list.selectFilters(getState()) === list.selectFilters(previousState)) void dispatch(list.reset());
        else dispatch(list.setSavedPreset('', list.defaults));
      }
      return true;
    });
    return isDeleted ?? false;
  };
