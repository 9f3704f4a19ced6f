import { createSelector } from '@reduxjs/toolkit';
import { GET_GALLERY_INJURIES_ENDPOINT } from '@/api/endpoints';
import { PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import type { GalleryInjuryRecord, InjuriesFiltersRecord } from '@/records/gallery';
import { gameFilters } from '@/store/filters/gameFilters';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import { asList } from '@/utils/asList';
import { entriesWith } from '@/utils/entriesWith';
import { oncePerKey } from '@/utils/oncePerKey';
import * as types from './operationTypes';
import { selectorsById } from './selectorsById';

export const DEFAULT_INJURIES_FILTERS: InjuriesFiltersRecord = {
  sport: Sports.VexaloFootball,
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
};

/** The manager's players who are out. */
export const injuries: FilteredList<InjuriesFiltersRecord, GalleryInjuryRecord, types.Asked> = filteredList({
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
  answer: (players: GalleryInjuryRecord[]) => ({ injuries: entriesWith(asList(players), 'player') }),
  rows: (answer) => answer.injuries,
  idOf: ({ player }) => player.PlayerId,
});
export const { loadFirst: getGalleryInjuries, loadAgain: refetchGalleryInjuries } = injuries;

/** Each change counts at once. */
export const updateGalleryInjuriesFilters = (id: string, filters: Partial<InjuriesFiltersRecord>) =>
  injuries.of(id).change(filters);

const countFilters = ({ sport, gameweekFilterValue }: InjuriesFiltersRecord) =>
  Number(sport !== DEFAULT_INJURIES_FILTERS.sport) +
  Number(gameweekFilterValue !== DEFAULT_INJURIES_FILTERS.gameweekFilterValue);

export const injuriesSheet = oncePerKey((id) => {
  const list = injuries.of(id);
  return { ...gameFilters(list), list, selectActiveFilters: createSelector([list.selectInForce], countFilters) };
});
export const { selectRows: selectGalleryInjuries, selectActiveFilters: selectInjuriesActiveFilters } = selectorsById(
  injuries,
  injuriesSheet,
);
