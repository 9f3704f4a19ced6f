import { createSelector } from '@reduxjs/toolkit';
import { GameTeams } from '@/constants/liveGames';
import { Sports } from '@/constants/sports';
import type { LiveBaseballGameRecord } from '@/records/baseballGames';
import type { LiveBasketballGameRecord } from '@/records/basketballGames';
import type { FootballCommentaryEntryRecord, LiveFootballGameRecord } from '@/records/liveGames';
import { withStanding } from '@/store/games/standing';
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

const selectOpenedFootballGame = (state: RootState, gameId: string): LiveFootballGameRecord | undefined =>
  state.liveFootballGames.entities[gameId];
/** The game as it was opened, with where it stands now. */
export const selectLiveFootballGameById = (state: RootState, gameId: string) => {
  const game = selectOpenedFootballGame(state, gameId);
  return game && withStanding(state, game);
};

export const selectLiveBasketballGameById = (state: RootState, gameId: string): LiveBasketballGameRecord | undefined =>
  state.liveBasketballGames.entities[gameId];
export const selectLiveBaseballGameById = (state: RootState, gameId: string): LiveBaseballGameRecord | undefined =>
  state.liveBaseballGames.entities[gameId];

/** The game as it was opened. */
export const selectLiveGame = (state: RootState, gameId: string, sport: Sports) => {
  if (sport === Sports.VexaloFootball) return selectLiveFootballGameById(state, gameId);
  if (sport === Sports.VexaloBasketball) return selectLiveBasketballGameById(state, gameId);
  return sport === Sports.VexaloBaseball ? selectLiveBaseballGameById(state, gameId) : undefined;
};

const joinNames = (home = '', away = '') => (home && away ? `${home} - ${away}` : '');
export const getGameName = ({ homeDisplayName, awayDisplayName }: LiveFootballGameRecord) =>
  joinNames(homeDisplayName, awayDisplayName);
/** Both teams; empty while the game is not known. */
export const selectLiveGameName = createSelector([selectLiveGame], (game) => {
  if (!game) return '';
  return 'game' in game ? joinNames(game.home?.team?.ShortName, game.away?.team?.ShortName) : getGameName(game);
});

// From here on, of the side that is shown of a football game.
const selectShownSide = (state: RootState, gameId: string) => {
  const game = selectOpenedFootballGame(state, gameId);
  const isAway = selectLiveGameSelectedTab(state, gameId) === GameTeams.away;
  return isAway
    ? { formation: game?.awayFormation, players: game?.awayTeamIds }
    : { formation: game?.homeFormation, players: game?.homeTeamIds };
};
const NOBODY: readonly never[] = [];
export const selectLiveFootballGameFormation = (state: RootState, gameId: string) =>
  selectShownSide(state, gameId).formation;
/** The starting eleven, line by line from the goalkeeper on. */
export const selectLiveFootballGameLineup = (state: RootState, gameId: string) =>
  selectShownSide(state, gameId).players?.lineup ?? NOBODY;
/** Who came on. */
export const selectLiveFootballGameSubstitutes = (state: RootState, gameId: string) =>
  selectShownSide(state, gameId).players?.substitutes ?? NOBODY;
export const selectLiveFootballGameHasSubstitutes = (state: RootState, gameId: string) =>
  selectLiveFootballGameSubstitutes(state, gameId).length > 0;

const getStandardHeight = (lines: number) => {
  if (lines < NORMAL_FOOTBALL_FIELD_PLAYER_LINES) return SMALL_GAME_FIELD_HEIGHT;
  return lines > NORMAL_FOOTBALL_FIELD_PLAYER_LINES ? LARGE_GAME_FIELD_HEIGHT : GAME_FIELD_HEIGHT;
};
/** Of the pitch, and of the pitch with the substitutes below it: known before anything is drawn. */
export const selectLiveGameFieldHeights = createSelector(
  [selectLiveFootballGameFormation, selectLiveFootballGameLineup, selectLiveFootballGameHasSubstitutes],
  (formation = '', lineup, hasSubstitutes) => {
    const isCrowded = lineup.some(({ length }) => length >= CROWDED_LINE_THRESHOLD);
    const gameFieldHeight =
      (CUSTOM_HEIGHTS[formation] ?? getStandardHeight(lineup.length)) +
      (isCrowded ? PLAYER_ON_FIELD_HEIGHT_ON_CROWDED_LINE - PLAYER_ON_FIELD_HEIGHT : 0);
    return { gameFieldHeight, containerHeight: gameFieldHeight + (hasSubstitutes ? SUBSTITUTES_LINE_HEIGHT : 0) };
  },
);

const NO_COMMENTARY: readonly FootballCommentaryEntryRecord[] = [];
export const selectLiveFootballCommentaryByGameId = (state: RootState, gameId: string) =>
  state.liveFootballCommentary.entities[gameId]?.commentary ?? NO_COMMENTARY;
