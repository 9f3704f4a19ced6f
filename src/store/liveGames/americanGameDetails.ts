import { FINISHED_GAME_STATUSES, type GameStatus } from '@/constants/games';
import type { BaseballGameResponse, LiveBaseballGameDetailsRecord } from '@/records/baseballGames';
import type { BasketballGameResponse, LiveBasketballGameDetailsRecord } from '@/records/basketballGames';
import type { GameRow, GameTeamFields } from '@/records/games';
import type { AmericanLineup } from '@/records/results';
import { getGamesFromLineups } from '@/utils/gamesOfLineups';

/** Whether a status is outdated because the game has already finished. Events can arrive late. */
export const isStaleStatus = (game: GameRow, status: GameStatus) =>
  FINISHED_GAME_STATUSES.includes(game.Status) && !FINISHED_GAME_STATUSES.includes(status);

type Lineups = readonly AmericanLineup[] | null | undefined;

// The functions below create a game's details from the different responses that contain the game.

/**
 * Returns the details of a basketball game. `clock` defaults to the time of the last play, if there is one. Lists of
 * games pass the game's own clock.
 */
export const getBasketballGameDetails = (
  game: GameRow,
  { home_team_logo, away_team_logo }: GameTeamFields,
  clock = game.LiveDetails?.lastPlay?.clock ?? game.LiveDetails?.clock ?? game.Clock,
): LiveBasketballGameDetailsRecord => ({
  ...game,
  LiveDetails: game.LiveDetails && {
    ...game.LiveDetails,
    clock,
    quarter: game.LiveDetails.lastPlay?.quarter ?? game.LiveDetails.quarter,
  },
  home_team_logo,
  away_team_logo,
});

export const getBasketballGameDetailsFromResponse = ({ game, home, away }: BasketballGameResponse) =>
  getBasketballGameDetails(game.game, {
    home_team_logo: home?.team?.PictureUrl,
    away_team_logo: away?.team?.PictureUrl,
  });

export const getBasketballGameDetailsFromLineups = (lineups: Lineups) =>
  getGamesFromLineups(lineups).map(({ row, ...teams }) => getBasketballGameDetails(row, teams));

export const getBaseballGameDetails = (
  game: GameRow,
  { home_team_logo, away_team_logo, home_team_shortname, away_team_shortname }: GameTeamFields,
): LiveBaseballGameDetailsRecord => ({
  ...game,
  home_team_logo,
  away_team_logo,
  home_team_name: home_team_shortname,
  away_team_name: away_team_shortname,
});

export const getBaseballGameDetailsFromResponse = ({
  game,
  home,
  away,
}: BaseballGameResponse): LiveBaseballGameDetailsRecord => ({
  ...game.game,
  home_team_logo: game.home_team_logo,
  away_team_logo: game.away_team_logo,
  home_team_name: home?.team?.ShortName,
  away_team_name: away?.team?.ShortName,
});

export const getBaseballGameDetailsFromLineups = (lineups: Lineups): LiveBaseballGameDetailsRecord[] =>
  getGamesFromLineups(lineups).map(({ row, home_team, away_team, ...logos }) => ({
    ...row,
    ...logos,
    home_team_name: home_team,
    away_team_name: away_team,
  }));
