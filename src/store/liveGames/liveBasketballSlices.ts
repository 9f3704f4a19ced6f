import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type {
  BasketballGameAnswer,
  BasketballPlay,
  BasketballPlayRecord,
  LiveBasketballGameDetailsRecord,
  LiveBasketballGameRecord,
} from '@/records/basketballGames';
import type { GameRow } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { isBackOn } from './americanGameDetails';
import { getBasketballGame, newBasketballPlayEventReceived } from './operationTypes';
import { getRefreshFields } from './refreshable';

const liveBasketballGamesAdapter = createEntityAdapter<LiveBasketballGameRecord, string>({
  selectId: ({ game }) => game.game.GameId,
});
export const basketballDetailsAdapter = recordCache<LiveBasketballGameDetailsRecord>(({ GameId }) => GameId);
export const basketballPlaysAdapter = createEntityAdapter<BasketballPlayRecord>();

/** The basketball games that were opened. */
export const liveBasketballGamesSlice = createSlice({
  name: 'liveBasketballGames',
  initialState: liveBasketballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen
      .addCase(getBasketballGame.fulfilled, (state, { payload }) => {
        liveBasketballGamesAdapter.setOne(state, { ...payload, ...getRefreshFields(payload.game.game) });
      })
      .addCase(newBasketballPlayEventReceived, (state, { payload: { gameId } }) => {
        const changes = { lastFetchTime: new Date().toISOString(), refreshAllowed: true };
        liveBasketballGamesAdapter.updateOne(state, { id: gameId, changes });
      }),
});

/** Events may be ahead of the answers. No further one would end the game again. */
const isBeforeItsEnd = (told: GameRow, held: GameRow) =>
  isBackOn(held, told.Status) &&
  (told.LiveDetails?.lastPlay?.sequence ?? Infinity) < (held.LiveDetails?.lastPlay?.sequence ?? 0);

/** Where basketball games stand: the one record that every screen reads, whoever told it. */
export const liveBasketballGameDetailsSlice = createSlice({
  name: 'liveBasketballGameDetails',
  initialState: basketballDetailsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newBasketballPlayEventReceived, (state, action) => {
      const { gameId, gameStatus, play, homeBonus, awayBonus, homeOnCourt, awayOnCourt } = action.payload;
      const game = basketballDetailsAdapter.selectById(state, gameId);
      // One that comes late tells of an earlier moment. One that is corrected comes once more, with its number.
      const ahead = play.sequence - (game?.LiveDetails?.lastPlay?.sequence ?? 0);
      if (!game || ahead < 0 || (ahead === 0 && isBackOn(game, gameStatus))) return;
      const { homeScore = game.HomeScore, awayScore = game.AwayScore, clock, quarter } = play;
      const { LiveDetails } = game;
      // A play doesn't say who has the ball after it: nobody, until an answer tells.
      const hasPossession = false;
      const home = { bonus: homeBonus, onCourt: homeOnCourt, points: homeScore, hasPossession };
      const away = { bonus: awayBonus, onCourt: awayOnCourt, points: awayScore, hasPossession };
      const details = {
        ...LiveDetails,
        lastPlay: play,
        clock,
        quarter,
        homeDetails: { ...LiveDetails?.homeDetails, ...home },
        awayDetails: { ...LiveDetails?.awayDetails, ...away },
      };
      const standing = { HomeScore: homeScore, AwayScore: awayScore, Status: gameStatus, LiveDetails: details };
      basketballDetailsAdapter.upsertMany(state, [{ ...game, ...standing }], momentOf(action));
    });
    keepBrought(listen, 'basketballGames', (state, games, moment) => {
      const current = games.filter((game) => {
        const held = basketballDetailsAdapter.selectById(state, game.GameId);
        return !held || !isBeforeItsEnd(game, held);
      });
      basketballDetailsAdapter.upsertMany(state, current.map(withoutAbsent), moment);
    });
  },
});

const toRecord = (play: BasketballPlay, gameId: string): BasketballPlayRecord => ({
  ...play,
  id: `${gameId}-play-${play.sequence}`,
  gameId,
});
const playsIn = ({ game, playByPlay = {} }: BasketballGameAnswer) => {
  const { ot, quarter1, quarter2, quarter3, quarter4 } = playByPlay;
  return [ot, quarter1, quarter2, quarter3, quarter4]
    .flatMap((plays) => plays ?? [])
    .map((play) => toRecord(play, game.game.GameId));
};

/** In no order of time. */
export const basketballPlaysSlice = createSlice({
  name: 'basketballPlays',
  initialState: basketballPlaysAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen
      .addCase(getBasketballGame.fulfilled, (state, { payload }) => {
        basketballPlaysAdapter.upsertMany(state, playsIn(payload));
      })
      .addCase(newBasketballPlayEventReceived, (state, { payload: { play, gameId } }) => {
        basketballPlaysAdapter.upsertOne(state, toRecord(play, gameId));
      }),
});
