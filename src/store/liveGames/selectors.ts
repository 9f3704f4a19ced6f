import { createSelector } from '@reduxjs/toolkit';
import { GameTeams } from '@/constants/liveGames';
import { Sports } from '@/constants/sports';
import type { LiveBaseballGameRecord } from '@/records/baseballGames';
import type { LiveBasketballGameRecord } from '@/records/basketballGames';
import type { FootballCommentaryEntryRecord, LiveFootballGameRecord } from '@/records/liveGames';
import { addGameProgress } from '@/store/games/gameProgress';
import type { RootState } from '@/store/store';
import {
  CROWDED_LINE_THRESHOLD,
  CUSTOM_HEIGHTS,
  GAME_FIELD_HEIGHT,
  LARGE_GAME_FIELD_HEIGHT,
  NORMAL_FOOTBALL_FIELD_PLAYER_LINES,
  PLAYER_ON_FIELD_HEIGHT,
  PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE,
  SMALL_GAME_FIELD_HEIGHT,
  SUBSTITUTES_LINE_HEIGHT,
} from '@/theme/liveGameSizes';

export const selectLiveGamePage = (state: RootState, gameId: string) => state.liveGamePage.entities[gameId];
export const selectLiveGameSelectedTab = (state: RootState, gameId: string): GameTeams =>
  selectLiveGamePage(state, gameId)?.selectedTab ?? GameTeams.home;
export const selectLiveGameSelectedBoxScoreTeam = (state: RootState, gameId: string): GameTeams =>
  selectLiveGamePage(state, gameId)?.selectedBoxScoreTeam ?? GameTeams.home;

const selectStoredFootballGame = (state: RootState, gameId: string): LiveFootballGameRecord | undefined =>
  state.liveFootballGames.entities[gameId];
/** The game with its current score and status, which may be newer than the game's own response. */
export const selectLiveFootballGameById = (state: RootState, gameId: string) => {
  const game = selectStoredFootballGame(state, gameId);
  return game && addGameProgress(state, game);
};

export const selectLiveBasketballGameById = (state: RootState, gameId: string): LiveBasketballGameRecord | undefined =>
  state.liveBasketballGames.entities[gameId];
export const selectLiveBaseballGameById = (state: RootState, gameId: string): LiveBaseballGameRecord | undefined =>
  state.liveBaseballGames.entities[gameId];

/** The data fetched for a game of any sport. */
export const selectLiveGame = (state: RootState, gameId: string, sport: Sports) => {
  if (sport === Sports.VexaloFootball) return selectLiveFootballGameById(state, gameId);
  if (sport === Sports.VexaloBasketball) return selectLiveBasketballGameById(state, gameId);
  return sport === Sports.VexaloBaseball ? selectLiveBaseballGameById(state, gameId) : undefined;
};

const joinTeamNames = (home = '', away = '') => (home && away ? `${home} - ${away}` : '');
export const getGameName = ({ homeDisplayName, awayDisplayName }: LiveFootballGameRecord) =>
  joinTeamNames(homeDisplayName, awayDisplayName);
/** Both team names, such as "Arsenal - Chelsea". Empty until the game is loaded. */
export const selectLiveGameName = createSelector([selectLiveGame], (game) => {
  if (!game) return '';
  return 'game' in game ? joinTeamNames(game.home?.team?.ShortName, game.away?.team?.ShortName) : getGameName(game);
});

// Selectors for the selected team of a football game
const selectDisplayedTeam = (state: RootState, gameId: string) => {
  const game = selectStoredFootballGame(state, gameId);
  const isAway = selectLiveGameSelectedTab(state, gameId) === GameTeams.away;
  return isAway
    ? { formation: game?.awayFormation, players: game?.awayTeamIds }
    : { formation: game?.homeFormation, players: game?.homeTeamIds };
};
const NO_PLAYERS: readonly never[] = [];
export const selectLiveFootballGameFormation = (state: RootState, gameId: string) =>
  selectDisplayedTeam(state, gameId).formation;
/** The starting eleven by line, beginning with the goalkeeper. */
export const selectLiveFootballGameLineup = (state: RootState, gameId: string) =>
  selectDisplayedTeam(state, gameId).players?.lineup ?? NO_PLAYERS;
/** Players who came on as substitutes. */
export const selectLiveFootballGameSubstitutes = (state: RootState, gameId: string) =>
  selectDisplayedTeam(state, gameId).players?.substitutes ?? NO_PLAYERS;
export const selectLiveFootballGameHasSubstitutes = (state: RootState, gameId: string) =>
  selectLiveFootballGameSubstitutes(state, gameId).length > 0;

const getStandardFieldHeight = (lineCount: number) => {
  if (lineCount < NORMAL_FOOTBALL_FIELD_PLAYER_LINES) return SMALL_GAME_FIELD_HEIGHT;
  return lineCount > NORMAL_FOOTBALL_FIELD_PLAYER_LINES ? LARGE_GAME_FIELD_HEIGHT : GAME_FIELD_HEIGHT;
};
/** Calculates the height of the pitch, and of its container with the row of substitutes, before they are rendered. */
export const selectLiveGameFieldHeights = createSelector(
  [selectLiveFootballGameFormation, selectLiveFootballGameLineup, selectLiveFootballGameHasSubstitutes],
  (formation = '', lineup, hasSubstitutes) => {
    const isCrowded = lineup.some(({ length }) => length >= CROWDED_LINE_THRESHOLD);
    const gameFieldHeight =
      (CUSTOM_HEIGHTS[formation] ?? getStandardFieldHeight(lineup.length)) +
      (isCrowded ? PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE - PLAYER_ON_FIELD_HEIGHT : 0);
    return { gameFieldHeight, containerHeight: gameFieldHeight + (hasSubstitutes ? SUBSTITUTES_LINE_HEIGHT : 0) };
  },
);

const NO_COMMENTARY: readonly FootballCommentaryEntryRecord[] = [];
export const selectLiveFootballCommentaryByGameId = (state: RootState, gameId: string) =>
  state.liveFootballCommentary.entities[gameId]?.commentary ?? NO_COMMENTARY;
