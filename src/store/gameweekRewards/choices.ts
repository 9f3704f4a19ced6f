import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { gameFilters, type FilterHandle } from '@/store/filters/gameFilters';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import type { ListHandle } from '@/store/lists/listHandle';
import type { PlainOperation } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { debouncedGetCardsRewards, fetchLandingPageRewardsForGameweek } from './operations';
import {
  setGameweekCenterBoxesRewardsFilters,
  setGameweekCenterBoxesRewardsSelectedTournamentShortId,
  setGameweekCenterRewardsFilters,
  setGameweekCenterRewardsSelectedTournamentShortId,
} from './rewardsPrefSlice';
import { boxesFilters, cardsFilters } from './selectors';

// What the manager chooses on the page of the rewards.

const { CARDS, BOXES } = GameweekCenterRewardsTabs;

/** That of the cards is also the next start's. */
export const updateGameweekCenterRewardsTournament =
  (id: string, tab: GameweekCenterRewardsTabs): PlainOperation<void> =>
  (dispatch, getState) => {
    const shortId = id.replace(selectGameweekCenterSelectedGameWeek(getState())?.Id ?? '', '');
    if (tab === CARDS) {
      void setAsyncStorageKey(AsyncStorageKeys.GameweekCenterRewardsDefaultTournament, shortId);
      dispatch(setGameweekCenterRewardsSelectedTournamentShortId(shortId));
    } else dispatch(setGameweekCenterBoxesRewardsSelectedTournamentShortId(shortId));
    void dispatch(fetchLandingPageRewardsForGameweek({ tab }));
  };

type Handle<Own> = FilterHandle<Own> & Pick<ListHandle<Own>, 'reset'>;
const handle = <Own extends object>(
  tab: GameweekCenterRewardsTabs,
  filters: Pick<Handle<Own>, 'defaults' | 'selectFilters' | 'selectSport' | 'selectInForce'>,
  set: Handle<Own>['set'],
): Handle<Own> => {
  const change: Handle<Own>['change'] = (changes) => (dispatch) => {
    dispatch(set(changes));
    dispatch(debouncedGetCardsRewards(tab));
  };
  const choose =
    (field: keyof Own, getValues: (chosen: string[]) => readonly string[]): PlainOperation<unknown> =>
    (dispatch, getState) =>
      dispatch(change({ [field]: getValues(filters.selectFilters(getState())[field] as string[]) } as Partial<Own>));
  return {
    ...filters,
    set,
    change,
    toggle: (field, value) => choose(field, (chosen) => getNewValuesOnPressItem(chosen, value)),
    toggleAll: (field, all) => choose(field, (chosen) => (chosen.length ? [] : all)),
    reset: () => change(filters.defaults),
  };
};

const cards = handle(CARDS, cardsFilters, setGameweekCenterRewardsFilters);
const boxes = handle(BOXES, boxesFilters, setGameweekCenterBoxesRewardsFilters);
/** For the filter sheets, see `useFilterLists`. */
export const cardsRewardsFilters = gameFilters(cards);
export const boxesRewardsFilters = gameFilters(boxes);
export const { watchlistsLabel: selectBoxesWatchlistsLabel } = boxesRewardsFilters.select;

export const updateSelectedTiers = (tier: string) => boxes.toggle('tiers', tier);
export const resetFilters = (tab: GameweekCenterRewardsTabs) => (tab === CARDS ? cards : boxes).reset();
