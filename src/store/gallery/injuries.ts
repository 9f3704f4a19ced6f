import { createSelector } from '@reduxjs/toolkit';
import { GET_GALLERY_INJURIES_ENDPOINT } from '@/api/endpoints';
import { PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type { GalleryInjuryRecord, InjuriesFiltersRecord } from '@/records/gallery';
import { createListFilters } from '@/store/filters/listFilters';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { memoizeByKey } from '@/utils/memoizeByKey';
import { toArray } from '@/utils/toArray';
import { withFields } from '@/utils/withFields';
import { createGalleryListSelectors } from './createGalleryListSelectors';
import * as types from './operationTypes';

export const DEFAULT_INJURIES_FILTERS: InjuriesFiltersRecord = {
  sport: Sports.VexaloFootball,
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
};

/** Players in a manager's gallery who can't play. Each gallery has its own list. */
export const injuries: FilteredList<InjuriesFiltersRecord, GalleryInjuryRecord, types.GalleryListRequest> =
  createFilteredList({
    name: 'injuries',
    kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.injuries },
    filters: DEFAULT_INJURIES_FILTERS,
    first: types.getGalleryInjuries,
    again: types.refetchGalleryInjuries,
    onChange: 'load',
    request: ({ sport, gameweekFilterValue }, state, { id }) => {
      const managerSlug = state.gallery.entities[id]?.managerSlug;
      const path = GET_GALLERY_INJURIES_ENDPOINT + encodeURIComponent(managerSlug ?? '');
      return managerSlug ? { endpoint: `${path}?gw=${encodeURIComponent(gameweekFilterValue)}&sport=${sport}` } : null;
    },
    isList: true,
    parseResponse: (players: GalleryInjuryRecord[]) => ({ injuries: withFields(toArray(players), 'player') }),
    getRows: (response) => response.injuries,
    getRowId: ({ player }) => player.PlayerId,
  });
export const { loadFirst: getGalleryInjuries, loadAgain: refetchGalleryInjuries } = injuries;

/** Changes filters and refetches the list immediately. */
export const updateGalleryInjuriesFilters = (id: string, filters: Partial<InjuriesFiltersRecord>) =>
  injuries.of(id).change(filters);

const countActiveInjuryFilters = ({ sport, gameweekFilterValue }: InjuriesFiltersRecord) =>
  Number(sport !== DEFAULT_INJURIES_FILTERS.sport) +
  Number(gameweekFilterValue !== DEFAULT_INJURIES_FILTERS.gameweekFilterValue);

export const getInjuriesFilterSheet = memoizeByKey((id) => {
  const list = injuries.of(id);
  return {
    ...createListFilters(list),
    list,
    selectActiveFilters: createSelector([list.selectEffectiveFilters], countActiveInjuryFilters),
  };
});
export const { selectRows: selectGalleryInjuries, selectActiveFilters: selectInjuriesActiveFilters } =
  createGalleryListSelectors(injuries, getInjuriesFilterSheet);
