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
import { gameFilters } from '@/store/filters/gameFilters';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import { selectLocale } from '@/store/user/selectors';
import { asList } from '@/utils/asList';
import { entriesWith } from '@/utils/entriesWith';
import { oncePerKey } from '@/utils/oncePerKey';
import { getSportFields } from '@/utils/sportFields';
import * as types from './operationTypes';
import { selectorsById } from './selectorsById';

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

/** The filter of the playing status: every sport but basketball has football's. */
export const getPlayingStatusField = (sport: Sports) =>
  sport === Sports.VexaloBasketball ? 'basketballPlayingStatus' : 'footballPlayingStatus';

const getGalleryCardsBody = (filters: GalleryCardsFiltersRecord, managerSlug: string) => {
  const { sport } = filters;
  const { positions, teams } = getSportFields(sport);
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

/** Each gallery has its own. */
export const galleryCards: FilteredList<GalleryCardsFiltersRecord, GalleryCardRecord, types.Asked> = filteredList({
  name: 'galleryCards',
  kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.cards },
  filters: DEFAULT_GALLERY_CARDS_FILTERS,
  shownFor: { basketballTeams: [], baseballTeams: [] },
  first: types.getGalleryCards,
  next: types.loadMoreGalleryCards,
  again: types.refetchGalleryCards,
  pageSize: GALLERY_CARDS_BATCH_SIZE,
  emptiedByFailure: true,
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
  answer: (cards: GalleryCardRecord[]) => ({ cards: entriesWith(asList(cards), 'card', 'player') }),
  rows: ({ cards }) => cards,
  idOf: ({ card }) => card.TokenId,
});
export const {
  loadFirst: getGalleryCards,
  loadNext: loadMoreGalleryCards,
  loadAgain: refetchGalleryCards,
} = galleryCards;

/** How many filters are on; the sport is one unless it is all. Clubs don't count. */
const countFilters = (filters: GalleryCardsFiltersRecord) => {
  const asked = getGalleryCardsBody(filters, '');
  return [
    asked.sport !== Sports.All,
    asked.playing_status !== PlayingStatusOptions.All,
    asked.gwNumber,
    asked.season,
    asked.u23,
    asked.positions.length,
    asked.leagues.length,
    asked.competitionsEligible.length,
    asked.scarcity.length,
    asked.watchlists.length,
  ].filter(Boolean).length;
};

/** What the filter sheet of a gallery's cards shows and changes. */
export const galleryCardsSheet = oncePerKey((id) => {
  const list = galleryCards.of(id);
  return {
    ...gameFilters(list),
    list,
    selectActiveFilters: createSelector([list.selectInForce], countFilters),
    // The function takes the language from the app.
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
} = selectorsById(galleryCards, galleryCardsSheet);
