import { createSelector } from '@reduxjs/toolkit';
import { POST_MANAGER_FILTER_CARDS_ENDPOINT } from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { ALL_SEASONS_DEFAULT_VALUE, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { ManagerCardsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { getGalleryCardsSortOrders } from '@/i18n/galleryOptions';
import type { GalleryCardRecord, GalleryCardsFiltersRecord } from '@/records/gallery';
import { createListFilters } from '@/store/filters/listFilters';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import { selectLocale } from '@/store/user/selectors';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { memoizeByKey } from '@/utils/memoizeByKey';
import { toArray } from '@/utils/toArray';
import { withFields } from '@/utils/withFields';
import { createGalleryListSelectors } from './createGalleryListSelectors';
import * as types from './operationTypes';

const ALL = 'all';

export const DEFAULT_GALLERY_CARDS_FILTERS: GalleryCardsFiltersRecord = {
  sport: Sports.VexaloFootball,
  order: ManagerCardsSortOrders.creationDateD,
  footballPositions: [],
  basketballPositions: [],
  baseballPositions: [],
  footballTeams: [ALL],
  basketballTeams: [ALL],
  baseballTeams: [ALL],
  footballPlayingStatus: PlayingStatusOptions.All,
  basketballPlayingStatus: PlayingStatusOptions.All,
  competitionsEligible: [],
  gameweekFilterValue: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
  leagues: [],
  seasons: [ALL_SEASONS_DEFAULT_VALUE],
  watchlistsIds: [],
  scarcities: [],
  u23Only: false,
};

/** Returns the name of the playing status filter for a sport. All sports except basketball share football's. */
export const getPlayingStatusField = (sport: Sports) =>
  sport === Sports.VexaloBasketball ? 'basketballPlayingStatus' : 'footballPlayingStatus';

const getGalleryCardsBody = (filters: GalleryCardsFiltersRecord, managerSlug: string) => {
  const { sport } = filters;
  const { positions, teams } = getSportFilterFields(sport);
  const [team = ALL] = filters[teams];
  return {
    card_team_id: team === ALL ? '' : team,
    competitionsEligible: filters.competitionsEligible,
    gwNumber: Number(filters.gameweekFilterValue),
    positions: filters[positions],
    u23: filters.u23Only,
    username: managerSlug,
    leagues: filters.leagues,
    order: filters.order,
    playing_status: filters[getPlayingStatusField(sport)],
    scarcity: filters.scarcities,
    season: Number(filters.seasons[0]),
    sport,
    watchlists: filters.watchlistsIds,
  };
};

/** Cards in a manager's gallery. Each gallery has its own list. */
export const galleryCards: FilteredList<GalleryCardsFiltersRecord, GalleryCardRecord, types.GalleryListRequest> =
  createFilteredList({
    name: 'galleryCards',
    kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.cards },
    filters: DEFAULT_GALLERY_CARDS_FILTERS,
    shownFor: { basketballTeams: [], baseballTeams: [] },
    first: types.getGalleryCards,
    next: types.loadMoreGalleryCards,
    again: types.refetchGalleryCards,
    pageSize: GALLERY_CARDS_BATCH_SIZE,
    clearsOnFailure: true,
    request: (filters, state, { id }) => {
      const managerSlug = state.gallery.entities[id]?.managerSlug;
      return managerSlug
        ? {
            endpoint: POST_MANAGER_FILTER_CARDS_ENDPOINT,
            method: RestMethods.Post,
            body: getGalleryCardsBody(filters, managerSlug),
          }
        : null;
    },
    isList: true,
    parseResponse: (cards: GalleryCardRecord[]) => ({ cards: withFields(toArray(cards), 'card', 'player') }),
    getRows: ({ cards }) => cards,
    getRowId: ({ card }) => card.TokenId,
  });
export const {
  loadFirst: getGalleryCards,
  loadNext: loadMoreGalleryCards,
  loadAgain: refetchGalleryCards,
} = galleryCards;

/** Returns the number of active filters, including the sport unless it is "all". Teams don't count. */
const countActiveCardFilters = (filters: GalleryCardsFiltersRecord) => {
  const body = getGalleryCardsBody(filters, '');
  return [
    body.sport !== Sports.All,
    body.playing_status !== PlayingStatusOptions.All,
    body.gwNumber,
    body.season,
    body.u23,
    body.positions.length,
    body.leagues.length,
    body.competitionsEligible.length,
    body.scarcity.length,
    body.watchlists.length,
  ].filter(Boolean).length;
};

/** Selectors and actions of the filter sheet for a gallery's cards. */
export const getGalleryCardsFilterSheet = memoizeByKey((id) => {
  const list = galleryCards.of(id);
  return {
    ...createListFilters(list),
    list,
    selectActiveFilters: createSelector([list.selectEffectiveFilters], countActiveCardFilters),
    // `selectLocale` makes the label update when the language changes.
    selectOrderLabel: createSelector(
      [list.selectFilters, selectLocale],
      ({ order }) => getGalleryCardsSortOrders().find(({ value }) => value === order)?.name ?? '',
    ),
  };
});

export const {
  selectLength: selectGalleryCardsLength,
  selectLoading: selectGalleryCardsLoading,
  selectActiveFilters: selectGalleryCardsActiveFilters,
} = createGalleryListSelectors(galleryCards, getGalleryCardsFilterSheet);
