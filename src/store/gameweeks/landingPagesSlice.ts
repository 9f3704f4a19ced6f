import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import type { FeaturedGameRecord, KeptFeaturedGame } from '@/records/games';
import type { LandingPageRecord } from '@/records/gameweeks';
import { fetchImpactPlayersForCompetition } from '@/store/analysis/operationTypes';
import { pinGame } from '@/store/games/operationTypes';
import { fetchFullLandingPageData, fetchLandingPage, setPreviewViewed } from './operationTypes';

const landingPagesAdapter = createEntityAdapter<LandingPageRecord>();

/** Only a page that is there can change. */
const pageOf = (state: EntityState<LandingPageRecord, string>, gameweekId: string) => {
  const page = state.entities[gameweekId];
  return page?.games && page;
};

const toKept = (game: FeaturedGameRecord): KeptFeaturedGame => ({
  gameId: game.gameId,
  homeTeamLogo: game.homeTeamLogo,
  awayTeamLogo: game.awayTeamLogo,
  pinned: game.pinned,
  playersLinedUpIds: game.playersLinedUpIds,
  playersGalleryIds: game.playersGalleryIds,
});

/** The last known page of each gameweek: coming back to one shows it at once. */
export const landingPagesSlice = createSlice({
  name: 'landingPages',
  initialState: landingPagesAdapter.getInitialState(),
  reducers: {
    /** The next visit to the gameweek asks for everything again. */
    resetLandingPageFetchTimes: (state, { payload }: PayloadAction<string>) => {
      const page = pageOf(state, payload);
      if (page) Object.assign(page, { dataLastFetchTime: '', tilesLastFetchTime: '' });
    },
  },
  extraReducers: (listen) => {
    listen
      .addCase(fetchLandingPage.fulfilled, (state, { payload }) => {
        const { previews, rewards, tiles, timeline, sentRewardsStats, gameweekId, timestamp } = payload;
        const games = payload.games && {
          ...payload.games,
          featuredGames: payload.games.featuredGames?.map(toKept),
        };
        const answer = { games, previews, rewards, tiles, timeline, sentRewardsStats };
        landingPagesAdapter.upsertOne(state, { id: gameweekId, ...answer, tilesLastFetchTime: timestamp });
      })
      .addCase(fetchFullLandingPageData.fulfilled, (state, { payload }) => {
        const page = pageOf(state, payload.gameweekId);
        if (page) page.dataLastFetchTime = payload.timestamp;
      })
      .addCase(pinGame.fulfilled, (state, { payload: { gameweekId, gameId, pin } }) => {
        const game = pageOf(state, gameweekId)?.games?.featuredGames?.find((one) => one.gameId === gameId);
        if (game) game.pinned = pin;
      })
      .addCase(setPreviewViewed.fulfilled, (state, { payload: { gameweekId, previewId } }) => {
        const preview = pageOf(state, gameweekId)?.previews?.find(({ id }) => id === previewId);
        if (preview) preview.viewed = true;
      })
      .addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload, meta }) => {
        const page = payload.isLandingPage && pageOf(state, payload.gameweekId);
        if (!page) return;
        const rows = payload.data?.map((row) => ({ ...row, id: row.player.PlayerId + payload.divisionId }));
        page.impactPlayers = rows ?? [];
        page.impactPlayersTournament = meta.arg.divisionId;
      });
  },
});

export const { resetLandingPageFetchTimes } = landingPagesSlice.actions;
