import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import type { FeaturedGameRecord, StoredFeaturedGame } from '@/records/games';
import type { LandingPageRecord } from '@/records/gameweeks';
import { fetchImpactPlayersForCompetition } from '@/store/analysis/operationTypes';
import { pinGame } from '@/store/games/operationTypes';
import { fetchFullLandingPageData, fetchLandingPage, setPreviewViewed } from './operationTypes';

const landingPagesAdapter = createEntityAdapter<LandingPageRecord>();

/** Returns a gameweek's page, or `undefined` if it isn't loaded. */
const getLoadedPage = (state: EntityState<LandingPageRecord, string>, gameweekId: string) => {
  const page = state.entities[gameweekId];
  return page?.games && page;
};

const toStoredGame = (game: FeaturedGameRecord): StoredFeaturedGame => ({
  gameId: game.gameId,
  homeTeamLogo: game.homeTeamLogo,
  awayTeamLogo: game.awayTeamLogo,
  pinned: game.pinned,
  playersLinedUpIds: game.playersLinedUpIds,
  playersGalleryIds: game.playersGalleryIds,
});

/** Caches the landing page of each gameweek, so that it is shown immediately when the user returns. */
export const landingPagesSlice = createSlice({
  name: 'landingPages',
  initialState: landingPagesAdapter.getInitialState(),
  reducers: {
    /** Makes the app refetch the whole page on the next visit to the gameweek. */
    resetLandingPageFetchTimes: (state, { payload }: PayloadAction<string>) => {
      const page = getLoadedPage(state, payload);
      if (page) Object.assign(page, { dataLastFetchTime: '', tilesLastFetchTime: '' });
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchLandingPage.fulfilled, (state, { payload }) => {
        const { previews, rewards, tiles, timeline, sentRewardsStats, gameweekId, timestamp } = payload;
        const games = payload.games && {
          ...payload.games,
          featuredGames: payload.games.featuredGames?.map(toStoredGame),
        };
        const page = { games, previews, rewards, tiles, timeline, sentRewardsStats };
        landingPagesAdapter.upsertOne(state, { id: gameweekId, ...page, tilesLastFetchTime: timestamp });
      })
      .addCase(fetchFullLandingPageData.fulfilled, (state, { payload }) => {
        const page = getLoadedPage(state, payload.gameweekId);
        if (page) page.dataLastFetchTime = payload.timestamp;
      })
      .addCase(pinGame.fulfilled, (state, { payload: { gameweekId, gameId, pin } }) => {
        const game = getLoadedPage(state, gameweekId)?.games?.featuredGames?.find(
          (featuredGame) => featuredGame.gameId === gameId,
        );
        if (game) game.pinned = pin;
      })
      .addCase(setPreviewViewed.fulfilled, (state, { payload: { gameweekId, previewId } }) => {
        const preview = getLoadedPage(state, gameweekId)?.previews?.find(({ id }) => id === previewId);
        if (preview) preview.viewed = true;
      })
      .addCase(fetchImpactPlayersForCompetition.fulfilled, (state, { payload, meta }) => {
        const page = payload.isLandingPage && getLoadedPage(state, payload.gameweekId);
        if (!page) return;
        const impactPlayers = payload.data?.map((impactPlayer) => ({
          ...impactPlayer,
          id: impactPlayer.player.PlayerId + payload.divisionId,
        }));
        page.impactPlayers = impactPlayers ?? [];
        page.impactPlayersTournament = meta.arg.divisionId;
      });
  },
});

export const { resetLandingPageFetchTimes } = landingPagesSlice.actions;
