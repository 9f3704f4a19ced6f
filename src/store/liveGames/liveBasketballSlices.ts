import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type {
  BasketballGameAnswer,
  BasketballPlay,
  BasketballPlayRecord,
  LiveBasketballGameDetailsRecord,
  LiveBasketballGameRecord,
} from '@/records/basketballGames';
import type { GameRow, TeamsOfGame } from '@/records/games';
import { fetchGames } from '@/store/games/operationTypes';
import { getBasketballLineupsResults, getManagerBasketballLineupsResults } from '@/store/results/operationTypes';
import { getGamesFromLineups } from '@/utils/gamesOfLineups';
import { getBasketballGame, newBasketballPlayEventReceived } from './operationTypes';
import { getRefreshFields } from './refreshable';

export const liveBasketballGamesAdapter = createEntityAdapter<LiveBasketballGameRecord, string>({
  selectId: ({ game }) => game.game.GameId,
});
export const liveBasketballGameDetailsAdapter = createEntityAdapter<LiveBasketballGameDetailsRecord, string>({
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

const getDetails = (
  game: GameRow,
  { home_team_logo, away_team_logo }: TeamsOfGame,
  clock = game.LiveDetails?.lastPlay?.clock,
): LiveBasketballGameDetailsRecord => ({
  ...game,
  LiveDetails: game.LiveDetails && { ...game.LiveDetails, clock, quarter: game.LiveDetails.lastPlay?.quarter },
  home_team_logo,
  away_team_logo,
});

/** Where basketball games stand, whoever told it last: a list, the game itself or a play. */
export const liveBasketballGameDetailsSlice = createSlice({
  name: 'liveBasketballGameDetails',
  initialState: liveBasketballGameDetailsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen
      .addCase(getBasketballGame.fulfilled, (state, { payload: { game, home, away } }) => {
        const logos = { home_team_logo: home?.team?.PictureUrl, away_team_logo: away?.team?.PictureUrl };
        liveBasketballGameDetailsAdapter.upsertOne(state, getDetails(game.game, logos));
      })
      .addCase(fetchGames.fulfilled, (state, { payload: { games, sport } }) => {
        if (sport !== Sports.VexaloBasketball) return;
        liveBasketballGameDetailsAdapter.upsertMany(
          state,
          games.map((item) => getDetails(item.game, item, item.game.Clock)),
        );
      })
      .addCase(getBasketballLineupsResults.fulfilled, (state, { payload: { lineups } }) => {
        const games = getGamesFromLineups(lineups.lineups).map(({ row, ...teams }) => getDetails(row, teams));
        liveBasketballGameDetailsAdapter.upsertMany(state, games);
      })
      .addCase(newBasketballPlayEventReceived, (state, { payload }) => {
        const { gameId, gameStatus, play, homeBonus, awayBonus, homeOnCourt, awayOnCourt } = payload;
        const game = state.entities[gameId];
        if (!game) return;
        const { homeScore, awayScore, clock, quarter, teamId } = play;
        const { HomeTeamId, AwayTeamId, LiveDetails } = game;
        // A play doesn't say who has the ball now: it is taken to be the team that made it.
        const isTeamKnown = !!teamId && [HomeTeamId, AwayTeamId].includes(teamId);
        const ball = (team?: string) => (isTeamKnown ? { hasPossession: team === teamId } : {});
        const home = { bonus: homeBonus, onCourt: homeOnCourt, points: homeScore, ...ball(HomeTeamId) };
        const away = { bonus: awayBonus, onCourt: awayOnCourt, points: awayScore, ...ball(AwayTeamId) };
        Object.assign(game, { HomeScore: homeScore, AwayScore: awayScore, Status: gameStatus });
        game.LiveDetails = {
          ...LiveDetails,
          clock,
          quarter,
          homeDetails: { ...LiveDetails?.homeDetails, ...home },
          awayDetails: { ...LiveDetails?.awayDetails, ...away },
        };
      })
      .addMatcher(getManagerBasketballLineupsResults.fulfilled, (state, { payload: { lineups } }) => {
        const games = getGamesFromLineups(lineups).map(({ row, ...teams }) => getDetails(row, teams));
        liveBasketballGameDetailsAdapter.upsertMany(state, games);
      }),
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
