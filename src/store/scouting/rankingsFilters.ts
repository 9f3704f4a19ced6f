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
import { gameFilters } from '@/store/filters/gameFilters';
import type { PlainOperation, RootState } from '@/store/store';
import { selectFavoriteScarcity, selectLocale, selectMainCurrency } from '@/store/user/selectors';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getRankingSortOrder } from '@/utils/playerRankings';
import { getConvertedPriceRange } from '@/utils/prices';
import {
  DEFAULT_PLAYERS_RANKINGS_FILTERS as DEFAULTS,
  playersRankings,
  setPlayersRankingsFilters,
} from './playersRankings';

/** For the filter sheet. */
export const playersRankingsSheet = gameFilters(playersRankings);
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
} = playersRankingsSheet.select;
const { selectFilters, selectInForce } = playersRankings;

/** Players are ranked by the average that is shown. */
export const updatePlayersRankingsLastGames = (lastGames: LastGames) =>
  playersRankings.change({ lastGames, sortOrder: getRankingSortOrder('score', lastGames, false) });

const getSportDefaults = (sport: Sports): Partial<PlayersRankingsFiltersRecord> => {
  const { position, lastGames, minimumGamesPlayed, sortOrder } = DEFAULTS;
  if (sport === Sports.VexaloBaseball)
    return { position: BaseballPositions.StartingPitcher, lastGames, minimumGamesPlayed, sortOrder };
  if (sport !== Sports.VexaloBasketball) return { position, lastGames, minimumGamesPlayed, sortOrder };
  return {
    position: PlayerPositionsOptions.All,
    lastGames: LastGames.L10,
    minimumGamesPlayed: PLAYER_RANKING_BASKETBALL_DEFAULT_MAX_POINT_AVERAGE,
    sortOrder: CardsSortOrders.AVG5_DESC,
  };
};
/** What is shown of the last one goes at once: it has other figures. */
export const updatePlayersRankingsSport =
  (sport: Sports): PlainOperation =>
  async (dispatch, getState) => {
    if (selectPlayersRankingsSport(getState()) === sport) return;
    dispatch(setPlayersRankingsFilters({ sport, ...getSportDefaults(sport) }));
    await dispatch(playersRankings.loadFirst());
  };

/** Switched on for the first time, the price filter offers what is usual in the currency. */
export const switchPlayersRankingsPrice =
  (floorPriceActivated: boolean): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const { currency, floorPrice } = selectFilters(getState());
    const isUntouched = currency !== DEFAULTS.currency && String(floorPrice) === String(DEFAULTS.floorPrice);
    const range = isUntouched ? getDefaultPrices(currency) : floorPrice;
    return dispatch(playersRankings.change({ floorPriceActivated, floorPrice: range }));
  };

/** A price filter that is on goes along; else it begins anew. Gives whether it could be converted. */
export const updatePlayersRankingsCurrency =
  (currency: Currencies): PlainOperation<boolean> =>
  (dispatch, getState) => {
    const { currency: before, floorPrice, floorPriceActivated } = selectFilters(getState());
    if (currency === before) return true;
    const range = floorPriceActivated
      ? getConvertedPriceRange(floorPrice, currency, before, selectPriceInfo(getState()))
      : DEFAULTS.floorPrice;
    if (range) dispatch(setPlayersRankingsFilters({ currency, floorPrice: range }));
    return !!range;
  };

/** For each visit: prices are the manager's own again, and the players that are on show are asked for once more. */
export const openPlayersRankings = (): PlainOperation => async (dispatch, getState) => {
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

/** Of the sheet alone. */
export const selectPlayersRankingsFiltersActiveCount = (state: RootState) => {
  const filters = selectInForce(state);
  return [
    filters.floorPriceActivated,
    filters.myPlayerOnly,
    filters.league !== ALL_LEAGUES,
    filters.u23Only,
    filters.gameweekFilterValue !== PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE,
    filters.competitionsEligible.length > 0,
  ].filter(Boolean).length;
};
