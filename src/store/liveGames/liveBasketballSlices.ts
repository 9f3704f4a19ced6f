import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type {
  BasketballGameAnswer,
  BasketballPlay,
  BasketballPlayRecord,
  LiveBasketballGameDetailsRecord,
  LiveBasketballGameRecord,
} from '@/records/basketballGames';
import { keepBrought } from '@/store/brings';
import { getBasketballGame, newBasketballPlayEventReceived } from './operationTypes';
import { getRefreshFields } from './refreshable';

const liveBasketballGamesAdapter = createEntityAdapter<LiveBasketballGameRecord, string>({
  selectId: ({ game }) => game.game.GameId,
});
const liveBasketballGameDetailsAdapter = createEntityAdapter<LiveBasketballGameDetailsRecord, string>({
  selectId: ({ GameId }) => GameId,
});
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
      .addCase(newBasketballPlayEventReceived, (state, { payload: { gameId, gameStatus } }) => {
        const changes = { lastFetchTime: new Date().toISOString(), refreshAllowed: true, status: gameStatus };
        liveBasketballGamesAdapter.updateOne(state, { id: gameId, changes });
      }),
});

const getLastSequence = (game: LiveBasketballGameDetailsRecord | undefined, unknown = 0) =>
  game?.LiveDetails?.lastPlay?.sequence ?? unknown;

/** Where basketball games stand, whoever told it last: a list, the game itself or a play. */
export const liveBasketballGameDetailsSlice = createSlice({
  name: 'liveBasketballGameDetails',
  initialState: liveBasketballGameDetailsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newBasketballPlayEventReceived, (state, { payload }) => {
      const { gameId, gameStatus, play, homeBonus, awayBonus, homeOnCourt, awayOnCourt } = payload;
      const game = state.entities[gameId];
      // One that is corrected comes once more, with the score that was.
      if (!game || play.sequence < getLastSequence(game)) return;
      const { homeScore = game.HomeScore, awayScore = game.AwayScore, clock, quarter, teamId } = play;
      const { HomeTeamId, AwayTeamId, LiveDetails } = game;
      // A play doesn't say who has the ball now: it is taken to be the team that made it.
      const isTeamKnown = !!teamId && [HomeTeamId, AwayTeamId].includes(teamId);
      const ball = (team?: string) => (isTeamKnown ? { hasPossession: team === teamId } : {});
      const home = { bonus: homeBonus, onCourt: homeOnCourt, points: homeScore, ...ball(HomeTeamId) };
      const away = { bonus: awayBonus, onCourt: awayOnCourt, points: awayScore, ...ball(AwayTeamId) };
      Object.assign(game, { HomeScore: homeScore, AwayScore: awayScore, Status: gameStatus });
      game.LiveDetails = {
        ...LiveDetails,
        lastPlay: play,
        clock,
        quarter,
        homeDetails: { ...LiveDetails?.homeDetails, ...home },
        awayDetails: { ...LiveDetails?.awayDetails, ...away },
      };
    });
    keepBrought(listen, 'basketballGames', (state, games) => {
      // A slow answer tells of an earlier moment than the plays that were heard meanwhile.
      const news = games.filter(
        (game) => getLastSequence(game, Infinity) >= getLastSequence(state.entities[game.GameId]),
      );
      liveBasketballGameDetailsAdapter.upsertMany(state, news);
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
