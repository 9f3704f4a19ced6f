import {
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  GameweekCenterRewardsTabs,
} from '@/constants/gameweekRewards';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { gameFilters } from '@/store/filters/gameFilters';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import type { ListHandle } from '@/store/lists/listHandle';
import type { PlainOperation, RootState } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { debouncedGetCardsRewards, fetchLandingPageRewardsForGameweek } from './operations';
import {
  setGameweekCenterBoxesRewardsFilters,
  setGameweekCenterBoxesRewardsSelectedTournamentShortId,
  setGameweekCenterRewardsFilters,
  setGameweekCenterRewardsSelectedTournamentShortId,
} from './rewardsPrefSlice';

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

type Handle<Own> = Pick<
  ListHandle<Own>,
  'defaults' | 'selectFilters' | 'set' | 'change' | 'toggle' | 'toggleAll' | 'reset'
>;
const handle = <Own extends object>(
  tab: GameweekCenterRewardsTabs,
  defaults: Own,
  selectFilters: (state: RootState) => Own,
  set: Handle<Own>['set'],
): Handle<Own> => {
  const change: Handle<Own>['change'] = (filters) => (dispatch) => {
    dispatch(set(filters));
    dispatch(debouncedGetCardsRewards(tab));
  };
  const choose =
    (field: keyof Own, getValues: (chosen: string[]) => readonly string[]): PlainOperation<unknown> =>
    (dispatch, getState) =>
      dispatch(change({ [field]: getValues(selectFilters(getState())[field] as string[]) } as Partial<Own>));
  return {
    defaults,
    selectFilters,
    set,
    change,
    toggle: (field, value) => choose(field, (chosen) => getNewValuesOnPressItem(chosen, value)),
    toggleAll: (field, all) => choose(field, (chosen) => (chosen.length ? [] : all)),
    reset: () => change(defaults),
  };
};

const cards = handle(
  CARDS,
  DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS,
  (state) => state.gameweekCenterRewardsPref.filters,
  setGameweekCenterRewardsFilters,
);
const boxes = handle(
  BOXES,
  DEFAULT_GAMEWEEK_CENTER_BOXES_REWARDS_FILTERS,
  (state) => state.gameweekCenterRewardsPref.boxesFilters,
  setGameweekCenterBoxesRewardsFilters,
);
/** For the filter sheets, see `useFilterLists`. */
export const cardsRewardsFilters = gameFilters(cards, { selectSport: selectGameweekCenterSport });
export const boxesRewardsFilters = gameFilters(boxes, { selectSport: selectGameweekCenterSport });
export const { watchlistsLabel: selectBoxesWatchlistsLabel } = boxesRewardsFilters.select;

export const updateSelectedTiers = (tier: string) => boxes.toggle('tiers', tier);
export const resetFilters = (tab: GameweekCenterRewardsTabs) => (tab === CARDS ? cards : boxes).reset();
