import {
  GET_FILTERS_PRESETS_LIST_ENDPOINT,
  POST_ADD_FILTERS_PRESET_ENDPOINT,
  POST_REMOVE_FILTERS_PRESET_ENDPOINT,
} from '@/api/endpoints';
import { hasError, listOf, QBApi, RestMethods } from '@/api/QBApi';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { TextKey } from '@/i18n/translate';
import type { FiltersPresetRecord, MarketFiltersRecord } from '@/records/market';
import { askUnchanged, noteChange } from '@/store/askNewest';
import { createQueue } from '@/store/createQueue';
import type { ListHandle } from '@/store/lists/listHandle';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { tell, withdrawRefusal } from '@/store/utils/tell';
import { liveAuctions } from './auctions';
import { liveOffers } from './offers';
import * as types from './operationTypes';
import { getFiltersFromPreset, getHeldFilters, getSavePresetBody } from './presetForms';
import { selectCurrentPresetName, selectFiltersPresets } from './selectors';

// A manager's presets serve both the auctions and the offers; each of the two lists has its own one applied.

/** As far as both have the same filters. */
const marketList = (forAuctions: boolean) =>
  (forAuctions ? liveAuctions : liveOffers) as ListHandle<MarketFiltersRecord>;

const PRESETS_LIFE = 5 * ONE_MINUTE_AS_MS;
const PRESETS = 'presets';

/** What cannot be had leaves the presets as they were. */
export const fetchPresets = operation(
  types.fetchPresets,
  async (_, { rejectWithValue }) => {
    const ask = () => QBApi<FiltersPresetRecord[]>({ endpoint: GET_FILTERS_PRESETS_LIST_ENDPOINT });
    const presets = listOf(await askUnchanged(PRESETS, ask));
    return presets ? { presets, timestamp: new Date().toISOString() } : rejectWithValue('No presets');
  },
  { question: 'filtersPresets' },
);

/** Asks for the presets when those that are held are old enough, unless they are on their way. */
export const updatePresetsData =
  (forced = false): PlainOperation<void> =>
  (dispatch, getState) => {
    const { lastPresetUpdateTime, presetsAnswer } = getState().marketPage;
    const isFresh = !!lastPresetUpdateTime && Math.abs(Date.now() - Date.parse(lastPresetUpdateTime)) <= PRESETS_LIFE;
    if (forced || (!isFresh && presetsAnswer !== 'awaited')) void dispatch(fetchPresets());
  };

export const updatePresets = (): PlainOperation<void> => (dispatch, getState) => {
  if (!selectFiltersPresets(getState()).length) dispatch(updatePresetsData(true));
};

/**
 * Gives whether the server has agreed: it also refuses with answers such as `false`. A refusal is told, but for the
 * status that says that nothing is left to do.
 */
const changePresets =
  (endpoint: string, body: object, refusal: TextKey, isDoneBy = 0): PlainOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    withdrawRefusal();
    const result = await QBApi<unknown>({ endpoint, method: RestMethods.Post, body });
    const isDone = hasError(result) ? result.status === isDoneBy : !!result.data;
    if (isDone) noteChange(PRESETS);
    else if (selectIsConnected(getState())) dispatch(tell(refusal));
    return isDone;
  };

const REFUSED = 'The server has refused it';

/** Saves the filters of a list under a name. Another preset of this name gives way. */
export const createPreset = operation(
  types.createPreset,
  async ({ forAuctions, presetName }, { dispatch, getState, rejectWithValue }) => {
    const filters = marketList(forAuctions).selectFilters(getState());
    const body = getSavePresetBody(filters, presetName);
    const isSaved = await dispatch(changePresets(POST_ADD_FILTERS_PRESET_ENDPOINT, body, 'errors.saveFailed'));
    if (!isSaved) return rejectWithValue(REFUSED);
    dispatch(marketList(forAuctions).keepPreset(presetName, getHeldFilters(filters)));
  },
);

export const deleteCurrentFilterPresets = operation(
  types.deleteCurrentFilterPresets,
  async ({ forAuctions }, { dispatch, getState, rejectWithValue }) => {
    const presetName = selectCurrentPresetName(getState(), forAuctions);
    const body = { name: presetName };
    const isGone = await dispatch(changePresets(POST_REMOVE_FILTERS_PRESET_ENDPOINT, body, 'filters.error', 404));
    return isGone ? { presetName } : rejectWithValue(REFUSED);
  },
);

/** An empty name takes the applied preset away, and with it all filters. */
const apply =
  (forAuctions: boolean, complaint: string) =>
  (presetName: string): PlainOperation<void> =>
  (dispatch, getState) => {
    const list = marketList(forAuctions);
    if (!presetName) return void dispatch(list.reset());
    const preset = selectFiltersPresets(getState()).find(({ name }) => name === presetName);
    if (!preset) return console.error(complaint);
    void dispatch(list.applyPreset(presetName, getFiltersFromPreset(preset)));
  };
export const setAuctionsFiltersFromPreset = apply(true, '[setAuctionsFilters] preset not found');
export const setOffersFiltersFromPreset = apply(false, '[setOffersFilters] preset not found');

/** Takes back what has changed since the preset was applied; without one, all filters. */
export const restoreFilters =
  (forAuctions: boolean): PlainOperation<void> =>
  (dispatch) =>
    void dispatch(marketList(forAuctions).restore());

const inTurn = createQueue();
/**
 * Deletes the preset that a list has applied, and gives whether the server agreed. Each list that has it applied loses
 * its filters with it. A second press finds nothing left to delete.
 */
export const deleteCurrentFilter =
  (forAuctions: boolean): PlainOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isDeleted = await inTurn(async () => {
      if (!selectCurrentPresetName(getState(), forAuctions)) return false;
      const end = await dispatch(deleteCurrentFilterPresets({ forAuctions }));
      if (!deleteCurrentFilterPresets.fulfilled.match(end)) return false;
      for (const list of [liveAuctions, liveOffers])
        if (list.select(getState()).presetName === end.payload.presetName) void dispatch(list.reset());
      return true;
    });
    return isDeleted ?? false;
  };
