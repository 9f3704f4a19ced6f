import {
  createEntityAdapter,
  createSlice,
  type ActionReducerMapBuilder,
  type EntityAdapter,
  type EntityState,
} from '@reduxjs/toolkit';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type {
  GameweekBoxesRewardsRecord,
  GameweekCardRewardsRecord,
  WinnerCardsRecord,
  WonBoxRecord,
  WonCardRecord,
} from '@/records/gameweekRewards';
import {
  fetchCompetitionsAvailable,
  fetchLandingPageRewardsBreakdownForGameweek,
  fetchLandingPageRewardsForGameweek,
} from './operationTypes';

// Each gameweek's record contains the tournaments that have rewards, the rewards of the selected tournament, and the
// stats of all tournaments.

type RewardsRecord = GameweekCardRewardsRecord | GameweekBoxesRewardsRecord;
interface Rewards {
  cards: WonCardRecord[];
  boxes: WonBoxRecord[];
}

/** Creates the reducers of a tab. Each response only replaces its own fields in the gameweek's record. */
const createTabReducers =
  <TabRecord extends RewardsRecord>(
    adapter: EntityAdapter<TabRecord, string>,
    tab: GameweekCenterRewardsTabs,
    getTabRewards: (rewards: Rewards) => Partial<TabRecord>,
  ) =>
  (builder: ActionReducerMapBuilder<EntityState<TabRecord, string>>) => {
    const mergeChanges = (state: EntityState<TabRecord, string>, id: string, changes: Partial<RewardsRecord>) => {
      adapter.upsertOne(state, { ...changes, id } as TabRecord);
    };
    builder
      .addCase(fetchCompetitionsAvailable.fulfilled, (state, { payload: { competitions, gameweekId, ...result } }) => {
        if (result.tab === tab) mergeChanges(state as EntityState<TabRecord, string>, gameweekId, { competitions });
      })
      .addCase(fetchLandingPageRewardsBreakdownForGameweek.fulfilled, (state, { payload: { data, ...result } }) => {
        if (result.tab === tab)
          mergeChanges(state as EntityState<TabRecord, string>, result.gameweekId, { stats: data });
      })
      .addCase(fetchLandingPageRewardsForGameweek.fulfilled, (state, { payload }) => {
        if (payload.tab !== tab) return;
        const { endpoint, sentCount, requestedAt, watchlistsVersion } = payload;
        const changes = { ...getTabRewards(payload), endpoint, sentCount, requestedAt, watchlistsVersion };
        mergeChanges(state as EntityState<TabRecord, string>, payload.gameweekId, changes);
      });
  };

/** Groups adjacent cards of the same winner. A winner whose cards aren't all adjacent gets several groups. */
const groupByWinner = (cards: readonly WonCardRecord[]) => {
  const groups: WinnerCardsRecord[] = [];
  for (const card of cards) {
    const lastGroup = groups.at(-1);
    if (lastGroup && lastGroup.winnerSlug === card.winnerSlug) lastGroup.cards.push(card);
    else groups.push({ winnerSlug: card.winnerSlug, winner: card.winner, cards: [card] });
  }
  return groups;
};

const cardRewardsAdapter = createEntityAdapter<GameweekCardRewardsRecord>();
export const gameweekCenterCardRewardsSlice = createSlice({
  name: 'gameweekCenterCardRewards',
  initialState: cardRewardsAdapter.getInitialState(),
  reducers: {},
  extraReducers: createTabReducers(cardRewardsAdapter, GameweekCenterRewardsTabs.CARDS, ({ cards }) => ({
    cards: groupByWinner(cards),
  })),
});

const boxRewardsAdapter = createEntityAdapter<GameweekBoxesRewardsRecord>();
export const gameweekCenterBoxesRewardsSlice = createSlice({
  name: 'gameweekCenterBoxesRewards',
  initialState: boxRewardsAdapter.getInitialState(),
  reducers: {},
  extraReducers: createTabReducers(boxRewardsAdapter, GameweekCenterRewardsTabs.BOXES, ({ boxes }) => ({
    rewardsBoxes: boxes,
  })),
});
