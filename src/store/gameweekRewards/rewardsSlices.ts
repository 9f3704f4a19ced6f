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

// For each gameweek: the tournaments with rewards, what was won in the chosen one, and the figures of all.

type Entry = GameweekCardRewardsRecord | GameweekBoxesRewardsRecord;
interface Rewards {
  cards: WonCardRecord[];
  boxes: WonBoxRecord[];
}

/** Each answer replaces its own part of the gameweek's entry. */
const listenFor =
  <Own extends Entry>(
    adapter: EntityAdapter<Own, string>,
    tab: GameweekCenterRewardsTabs,
    getList: (rewards: Rewards) => Partial<Own>,
  ) =>
  (listen: ActionReducerMapBuilder<EntityState<Own, string>>) => {
    const merge = (state: EntityState<Own, string>, id: string, changes: Partial<Entry>) => {
      adapter.upsertOne(state, { ...changes, id } as Own);
    };
    listen
      .addCase(fetchCompetitionsAvailable.fulfilled, (state, { payload: { competitions, gameweekId, ...of } }) => {
        if (of.tab === tab) merge(state as EntityState<Own, string>, gameweekId, { competitions });
      })
      .addCase(fetchLandingPageRewardsBreakdownForGameweek.fulfilled, (state, { payload: { data, ...of } }) => {
        if (of.tab === tab) merge(state as EntityState<Own, string>, of.gameweekId, { stats: data });
      })
      .addCase(fetchLandingPageRewardsForGameweek.fulfilled, (state, { payload }) => {
        if (payload.tab !== tab) return;
        const { question, sent, askedAt, watched } = payload;
        const changes = { ...getList(payload), question, sent, askedAt, watched };
        merge(state as EntityState<Own, string>, payload.gameweekId, changes);
      });
  };

/** Neighbours with one winner stand together; whoever comes again farther down has a group of his own there. */
const groupByWinner = (cards: readonly WonCardRecord[]) => {
  const groups: WinnerCardsRecord[] = [];
  for (const card of cards) {
    const last = groups.at(-1);
    if (last && last.winnerSlug === card.winnerSlug) last.cards.push(card);
    else groups.push({ winnerSlug: card.winnerSlug, winner: card.winner, cards: [card] });
  }
  return groups;
};

const cardRewardsAdapter = createEntityAdapter<GameweekCardRewardsRecord>();
export const gameweekCenterCardRewardsSlice = createSlice({
  name: 'gameweekCenterCardRewards',
  initialState: cardRewardsAdapter.getInitialState(),
  reducers: {},
  extraReducers: listenFor(cardRewardsAdapter, GameweekCenterRewardsTabs.CARDS, ({ cards }) => ({
    cards: groupByWinner(cards),
  })),
});

const boxesRewardsAdapter = createEntityAdapter<GameweekBoxesRewardsRecord>();
export const gameweekCenterBoxesRewardsSlice = createSlice({
  name: 'gameweekCenterBoxesRewards',
  initialState: boxesRewardsAdapter.getInitialState(),
  reducers: {},
  extraReducers: listenFor(boxesRewardsAdapter, GameweekCenterRewardsTabs.BOXES, ({ boxes }) => ({
    rewardsBoxes: boxes,
  })),
});
