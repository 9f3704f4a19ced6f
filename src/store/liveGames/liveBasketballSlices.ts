import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type {
  BasketballGameResponse,
  BasketballPlay,
  BasketballPlayRecord,
  LiveBasketballGameDetailsRecord,
  LiveBasketballGameRecord,
} from '@/records/basketballGames';
import type { GameRow } from '@/records/games';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';
import { omitUndefined } from '@/utils/omitUndefined';
import { isStaleStatus } from './americanGameDetails';
import { getBasketballGame, newBasketballPlayEventReceived } from './operationTypes';
import { getRefreshFields } from './refreshable';

const liveBasketballGamesAdapter = createEntityAdapter<LiveBasketballGameRecord, string>({
  selectId: ({ game }) => game.game.GameId,
});
export const basketballGameDetailsAdapter = createRecordCacheAdapter<LiveBasketballGameDetailsRecord>(
  ({ GameId }) => GameId,
);
export const basketballPlaysAdapter = createEntityAdapter<BasketballPlayRecord>();

/** The last response of `getBasketballGame` for each game. */
export const liveBasketballGamesSlice = createSlice({
  name: 'liveBasketballGames',
  initialState: liveBasketballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getBasketballGame.fulfilled, (state, { payload }) => {
        liveBasketballGamesAdapter.setOne(state, { ...payload, ...getRefreshFields(payload.game.game) });
      })
      .addCase(newBasketballPlayEventReceived, (state, { payload: { gameId } }) => {
        const changes = { lastFetchTime: new Date().toISOString(), refreshAllowed: true };
        liveBasketballGamesAdapter.updateOne(state, { id: gameId, changes });
      }),
});

/**
 * Whether a response is older than the event that ended the game. Such a response must not reopen the game, because no
 * further event would end it again.
 */
const isOlderThanGameEnd = (received: GameRow, stored: GameRow) =>
  isStaleStatus(stored, received.Status) &&
  (received.LiveDetails?.lastPlay?.sequence ?? Infinity) < (stored.LiveDetails?.lastPlay?.sequence ?? 0);

/** The current state of basketball games, merged from responses and live events. */
export const liveBasketballGameDetailsSlice = createSlice({
  name: 'liveBasketballGameDetails',
  initialState: basketballGameDetailsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(newBasketballPlayEventReceived, (state, action) => {
      const { gameId, gameStatus, play, homeBonus, awayBonus, homeOnCourt, awayOnCourt } = action.payload;
      const game = basketballGameDetailsAdapter.selectById(state, gameId);
      // A late event has a lower sequence number. A corrected play is sent again with the same number.
      const playsAhead = play.sequence - (game?.LiveDetails?.lastPlay?.sequence ?? 0);
      if (!game || playsAhead < 0 || (playsAhead === 0 && isStaleStatus(game, gameStatus))) return;
      const { homeScore = game.HomeScore, awayScore = game.AwayScore, clock, quarter } = play;
      const { LiveDetails } = game;
      // Plays don't say which team has the ball, so neither has it until the next response.
      const hasPossession = false;
      const homeChanges = { bonus: homeBonus, onCourt: homeOnCourt, points: homeScore, hasPossession };
      const awayChanges = { bonus: awayBonus, onCourt: awayOnCourt, points: awayScore, hasPossession };
      const details = {
        ...LiveDetails,
        lastPlay: play,
        clock,
        quarter,
        homeDetails: { ...LiveDetails?.homeDetails, ...homeChanges },
        awayDetails: { ...LiveDetails?.awayDetails, ...awayChanges },
      };
      const changes = { HomeScore: homeScore, AwayScore: awayScore, Status: gameStatus, LiveDetails: details };
      basketballGameDetailsAdapter.upsertMany(state, [{ ...game, ...changes }], getSequenceNumber(action));
    });
    collectRecords(builder, 'basketballGames', (state, games, sequence) => {
      const currentGames = games.filter((game) => {
        const stored = basketballGameDetailsAdapter.selectById(state, game.GameId);
        return !stored || !isOlderThanGameEnd(game, stored);
      });
      basketballGameDetailsAdapter.upsertMany(state, currentGames.map(omitUndefined), sequence);
    });
  },
});

const toPlayRecord = (play: BasketballPlay, gameId: string): BasketballPlayRecord => ({
  ...play,
  id: `${gameId}-play-${play.sequence}`,
  gameId,
});
const getPlaysFromResponse = ({ game, playByPlay = {} }: BasketballGameResponse) => {
  const { ot, quarter1, quarter2, quarter3, quarter4 } = playByPlay;
  return [ot, quarter1, quarter2, quarter3, quarter4]
    .flatMap((plays) => plays ?? [])
    .map((play) => toPlayRecord(play, game.game.GameId));
};

/** Plays of all fetched games, not sorted by time. */
export const basketballPlaysSlice = createSlice({
  name: 'basketballPlays',
  initialState: basketballPlaysAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getBasketballGame.fulfilled, (state, { payload }) => {
        basketballPlaysAdapter.upsertMany(state, getPlaysFromResponse(payload));
      })
      .addCase(newBasketballPlayEventReceived, (state, { payload: { play, gameId } }) => {
        basketballPlaysAdapter.upsertOne(state, toPlayRecord(play, gameId));
      }),
});
