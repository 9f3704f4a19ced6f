import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { createListFilters, type FilterHandle } from '@/store/filters/listFilters';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import type { ListHandle } from '@/store/lists/listHandle';
import type { AppThunk } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { debouncedGetCardsRewards, fetchLandingPageRewardsForGameweek } from './operations';
import {
  setGameweekCenterBoxesRewardsFilters,
  setGameweekCenterBoxesRewardsSelectedTournamentShortId,
  setGameweekCenterRewardsFilters,
  setGameweekCenterRewardsSelectedTournamentShortId,
} from './rewardsPrefSlice';
import { boxesFilters, cardsFilters } from './selectors';

// User actions on the rewards page.

const { CARDS, BOXES } = GameweekCenterRewardsTabs;

/** Selects the tournament of a tab and fetches its rewards. For cards, the selection is also persisted. */
export const updateGameweekCenterRewardsTournament =
  (tournamentId: string, tab: GameweekCenterRewardsTabs): AppThunk<void> =>
  (dispatch, getState) => {
    const shortId = tournamentId.replace(selectGameweekCenterSelectedGameWeek(getState())?.Id ?? '', '');
    if (tab === CARDS) {
      void setAsyncStorageKey(AsyncStorageKeys.GameweekCenterRewardsDefaultTournament, shortId);
      dispatch(setGameweekCenterRewardsSelectedTournamentShortId(shortId));
    } else dispatch(setGameweekCenterBoxesRewardsSelectedTournamentShortId(shortId));
    void dispatch(fetchLandingPageRewardsForGameweek({ tab }));
  };

type ResettableFilterHandle<Filters> = FilterHandle<Filters> & Pick<ListHandle<Filters>, 'reset'>;
const createFilterHandle = <Filters extends object>(
  tab: GameweekCenterRewardsTabs,
  filters: Pick<
    ResettableFilterHandle<Filters>,
    'defaults' | 'selectFilters' | 'selectSport' | 'selectEffectiveFilters'
  >,
  setFilters: ResettableFilterHandle<Filters>['set'],
): ResettableFilterHandle<Filters> => {
  const changeFilters: ResettableFilterHandle<Filters>['change'] = (changes) => (dispatch) => {
    dispatch(setFilters(changes));
    dispatch(debouncedGetCardsRewards(tab));
  };
  const changeField =
    (field: keyof Filters, getNewValues: (selectedValues: string[]) => readonly string[]): AppThunk<unknown> =>
    (dispatch, getState) =>
      dispatch(
        changeFilters({
          [field]: getNewValues(filters.selectFilters(getState())[field] as string[]),
        } as Partial<Filters>),
      );
  return {
    ...filters,
    set: setFilters,
    change: changeFilters,
    toggle: (field, value) => changeField(field, (selectedValues) => getNewValuesOnPressItem(selectedValues, value)),
    toggleAll: (field, allValues) => changeField(field, (selectedValues) => (selectedValues.length ? [] : allValues)),
    reset: () => changeFilters(filters.defaults),
  };
};

const cardFilterHandle = createFilterHandle(CARDS, cardsFilters, setGameweekCenterRewardsFilters);
const boxFilterHandle = createFilterHandle(BOXES, boxesFilters, setGameweekCenterBoxesRewardsFilters);
/** Selectors and actions for the filter sheets of the cards and boxes tabs. See `useFilterLists`. */
export const cardRewardFilters = createListFilters(cardFilterHandle);
export const boxRewardFilters = createListFilters(boxFilterHandle);
export const { watchlistsLabel: selectBoxesWatchlistsLabel } = boxRewardFilters.select;

export const updateSelectedTiers = (tier: string) => boxFilterHandle.toggle('tiers', tier);
export const resetFilters = (tab: GameweekCenterRewardsTabs) =>
  (tab === CARDS ? cardFilterHandle : boxFilterHandle).reset();
