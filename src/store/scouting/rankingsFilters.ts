import { createSelector } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import { DisplayFloorPrice, LastGames, PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import { CardsSortOrders } from '@/constants/playerRankings';
import { BaseballPositions, PlayerPositionsOptions } from '@/constants/positions';
import { PLAYER_RANKING_BASKETBALL_DEFAULT_MAX_POINT_AVERAGE } from '@/constants/scouting';
import { Sports } from '@/constants/sports';
import { getSelectedLeaguesLabel } from '@/i18n/filterLabels';
import { getLastGamesOptionsShortAll } from '@/i18n/lastGamesOptions';
import { ALL_LEAGUES } from '@/i18n/leagueOptions';
import { getAllSportsPositionsShort } from '@/i18n/positionOptions';
import type { PlayersRankingsFiltersRecord } from '@/records/scouting';
import { getDefaultPrices } from '@/store/filters/defaults';
import { createListFilters } from '@/store/filters/listFilters';
import type { AppThunk, RootState } from '@/store/store';
import { selectFavoriteScarcity, selectLocale, selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getRankingSortOrder } from '@/utils/playerRankings';
import { getConvertedPriceRange } from '@/utils/prices';
import {
  DEFAULT_PLAYERS_RANKINGS_FILTERS as DEFAULT_FILTERS,
  playersRankings,
  setPlayersRankingsFilters,
} from './playersRankings';

/** Selectors and actions for the filter sheet. */
export const playersRankingsFilters = createListFilters(playersRankings);
export const {
  sport: selectPlayersRankingsSport,
  lastGames: selectPlayersRankingsLastGames,
  sortOrder: selectPlayersRankingsSortOrder,
  position: selectPlayersRankingsPosition,
  league: selectPlayersRankingsLeague,
  minimumGamesPlayed: selectPlayersRankingsMinimumGamesPlayed,
  scarcity: selectPlayersRankingsScarcity,
  currency: selectPlayersRankingsCurrency,
  floorPriceActivated: selectPlayersRankingsFloorPriceFilterActivated,
  hidePlayerPictures: selectPlayerRankingsHidePlayerPictures,
  myPlayerOnly: selectPlayerRankingsMyPlayersOnly,
  u23Only: selectPlayerRankingsU23Only,
  competitionsLabel: selectPlayersRankingsEligibleCompetitionSubtitle,
  gameweekLabel: selectPlayersRankingsGameweekFilterLabel,
} = playersRankingsFilters.select;
const { selectFilters, selectEffectiveFilters } = playersRankings;

/** Changes the period and ranks the players by their average score in it. */
export const updatePlayersRankingsLastGames = (lastGames: LastGames) =>
  playersRankings.change({ lastGames, sortOrder: getRankingSortOrder('score', lastGames, false) });

const getDefaultFiltersForSport = (sport: Sports): Partial<PlayersRankingsFiltersRecord> => {
  const { position, lastGames, minimumGamesPlayed, sortOrder } = DEFAULT_FILTERS;
  if (sport === Sports.VexaloBaseball)
    return { position: BaseballPositions.StartingPitcher, lastGames, minimumGamesPlayed, sortOrder };
  if (sport !== Sports.VexaloBasketball) return { position, lastGames, minimumGamesPlayed, sortOrder };
  return {
    position: PlayerPositionsOptions.All,
    lastGames: LastGames.L10,
    // For basketball, this filter contains the maximum average score.
    minimumGamesPlayed: PLAYER_RANKING_BASKETBALL_DEFAULT_MAX_POINT_AVERAGE,
    sortOrder: CardsSortOrders.AVG5_DESC,
  };
};
/** Switches the sport and loads its ranking immediately, because the visible rows show stats of the previous sport. */
export const updatePlayersRankingsSport =
  (sport: Sports): AppThunk =>
  async (dispatch, getState) => {
    if (selectPlayersRankingsSport(getState()) === sport) return;
    dispatch(setPlayersRankingsFilters({ sport, ...getDefaultFiltersForSport(sport) }));
    await dispatch(playersRankings.loadFirst());
  };

/**
 * Turns the price filter on or off. If the user hasn't changed the price range, the currency's default range is used.
 */
export const setPlayersRankingsPriceFilterEnabled =
  (floorPriceActivated: boolean): AppThunk<unknown> =>
  (dispatch, getState) => {
    const { currency, floorPrice } = selectFilters(getState());
    const needsDefaultRange =
      currency !== DEFAULT_FILTERS.currency && String(floorPrice) === String(DEFAULT_FILTERS.floorPrice);
    const range = needsDefaultRange ? getDefaultPrices(currency) : floorPrice;
    return dispatch(playersRankings.change({ floorPriceActivated, floorPrice: range }));
  };

/**
 * Changes the currency. Converts the price range if its filter is on, otherwise resets it. Returns `false` and changes
 * nothing if the conversion isn't possible.
 */
export const updatePlayersRankingsCurrency =
  (currency: Currencies): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { currency: oldCurrency, floorPrice, floorPriceActivated } = selectFilters(getState());
    if (currency === oldCurrency) return true;
    const range = floorPriceActivated
      ? getConvertedPriceRange(floorPrice, currency, oldCurrency, selectPriceInfo(getState()))
      : DEFAULT_FILTERS.floorPrice;
    if (range) dispatch(setPlayersRankingsFilters({ currency, floorPrice: range }));
    return !!range;
  };

/**
 * Switches the rankings to the user's main currency and favorite scarcity, and loads or refreshes them. Called on each
 * visit.
 */
export const openPlayersRankings = (): AppThunk => async (dispatch, getState) => {
  const state = getState();
  dispatch(updatePlayersRankingsCurrency(selectMainCurrency(state)));
  dispatch(setPlayersRankingsFilters({ scarcity: selectFavoriteScarcity(state) }));
  const { rows } = playersRankings.select(state);
  await dispatch(rows.length ? playersRankings.loadAgain() : playersRankings.loadFirst());
};

export const selectPlayersRankingsLastGamesLabel = createSelector(
  [selectPlayersRankingsLastGames, selectLocale],
  (lastGames) => getLastGamesOptionsShortAll().find(({ value }) => value === lastGames)?.name ?? '',
);
export const selectPlayersRankingsPositionLabel = createSelector(
  [selectPlayersRankingsPosition, selectLocale],
  (position) => getAllSportsPositionsShort().find(({ value }) => value === position)?.name ?? '',
);
export const selectPlayersRankingsLeagueLabel = createSelector([selectPlayersRankingsLeague, selectLocale], (league) =>
  getSelectedLeaguesLabel([league]),
);
export const selectPlayersRankingsPriceType = (state: RootState) =>
  selectFilters(state).displayFloorPrice ? DisplayFloorPrice.floorPrice : DisplayFloorPrice.latestValuation;

export const selectPlayersRankingsFiltersActiveCount = (state: RootState) => {
  const filters = selectEffectiveFilters(state);
  return [
    filters.floorPriceActivated,
    filters.myPlayerOnly,
    filters.league !== ALL_LEAGUES,
    filters.u23Only,
    filters.gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    filters.competitionsEligible.length > 0,
  ].filter(Boolean).length;
};
