import { GET_GAMEWEEK_CENTER_REWARDS, GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type { GameweekRewardsAnswer, RewardCompetitionRecord, RewardStatisticsRecord } from '@/records/gameweekRewards';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { operation } from '@/store/operation';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { debounced } from '@/utils/debounced';
import * as types from './operationTypes';
import { selectRewardsTournamentIdOfTab } from './selectors';

const { CARDS } = GameweekCenterRewardsTabs;
interface Question {
  tab: GameweekCenterRewardsTabs;
}
const segmentOf = (tab: GameweekCenterRewardsTabs) => (tab === CARDS ? 'cards' : 'boxes');
const gameweekIdIn = (state: RootState) => selectGameweekCenterSelectedGameWeek(state)?.Id ?? '';

export const fetchCompetitionsAvailable = operation(
  types.fetchCompetitionsAvailable,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = gameweekIdIn(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${segmentOf(tab)}/competitions`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const answer = recordOf(await QBApi<{ competitions?: RewardCompetitionRecord[] }>({ endpoint }));
    return answer ? { competitions: answer.competitions ?? [], gameweekId, tab } : rejectWithValue('No competitions');
  },
);

export const fetchLandingPageRewardsBreakdownForGameweek = operation(
  types.fetchLandingPageRewardsBreakdownForGameweek,
  async ({ tab }, { getState, rejectWithValue }) => {
    const gameweekId = gameweekIdIn(getState());
    if (!gameweekId) return rejectWithValue('No gameweek');
    const path = `${encodeURIComponent(gameweekId)}/all/${segmentOf(tab)}/stats`;
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS_BREAKDOWN}/${path}?sport=${selectGameweekCenterSport(getState())}`;
    const data = recordOf(await QBApi<RewardStatisticsRecord>({ endpoint }));
    return data ? { data, gameweekId, tab } : rejectWithValue('No statistics');
  },
);

const getQuery = (state: RootState, tab: GameweekCenterRewardsTabs) => {
  const { sortOrder, searchByNameInput, filters, boxesFilters } = state.gameweekCenterRewardsPref;
  const { watchlists, tiers } = tab === CARDS ? { ...filters, tiers: [] } : boxesFilters;
  return new URLSearchParams([
    ['sport', selectGameweekCenterSport(state)],
    ['sort', sortOrder],
    ...(searchByNameInput ? [['query', searchByNameInput]] : []),
    ...watchlists.map((id) => ['watchlists', id]),
    ...tiers.map((tier) => ['tiers', tier]),
  ]).toString();
};

export const fetchLandingPageRewardsForGameweek = operation(
  types.fetchLandingPageRewardsForGameweek,
  async ({ tab }, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweekId = gameweekIdIn(state);
    const tournament = selectRewardsTournamentIdOfTab(state, tab);
    if (!gameweekId || !tournament) return rejectWithValue('No tournament');
    const path = [gameweekId, tournament, segmentOf(tab)].map(encodeURIComponent).join('/');
    const endpoint = `${GET_GAMEWEEK_CENTER_REWARDS}/${path}?${getQuery(state, tab)}`;
    const answer = recordOf(await QBApi<GameweekRewardsAnswer>({ endpoint }));
    return answer
      ? { cards: answer.rewards ?? [], boxes: answer.rewardsBoxes ?? [], gameweekId, tab }
      : rejectWithValue('No rewards');
  },
  { question: ({ tab }: Question) => `rewards ${tab}` },
);

const getRewardsLater = debounced((dispatch: AppDispatch, tab: GameweekCenterRewardsTabs) => {
  void dispatch(fetchLandingPageRewardsForGameweek({ tab }));
}, DEBOUNCE_FILTER_TIME);
/** For filters: asks once they have rested. */
export const debouncedGetCardsRewards =
  (tab: GameweekCenterRewardsTabs): PlainOperation<void> =>
  (dispatch) =>
    getRewardsLater(dispatch, tab);

/** After another order was chosen. */
export const reloadGameweekCenterRewards =
  (tab: GameweekCenterRewardsTabs): PlainOperation =>
  async (dispatch) => {
    await dispatch(fetchLandingPageRewardsForGameweek({ tab }));
  };
