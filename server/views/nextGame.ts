import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import type { PlayerNextGameRow } from '@/records/playerPage';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { gamesOfPlayer, stateOf } from '../world/games';
import { getCurrentGameweek } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { toMatchupDifficulty, rateMatchup } from '../world/prospects';
import { getTeamIdInGame } from '../world/squads';
import { findTeam, opponentOf } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toGameRow } from './game';
import { getPictureUrl } from './pictureUrl';
import { teamLogo } from './team';

/** Number of gameweeks in which to look for games, including the current one. */
const MAX_UPCOMING_GAMEWEEKS = 9;

/** Returns a player's upcoming games, earliest first. */
export const getNextGames = (player: Player, now: number) => {
  const { number } = getCurrentGameweek(player.sport, now);
  const games: Game[] = Array.from({ length: MAX_UPCOMING_GAMEWEEKS }, (_, i) =>
    gamesOfPlayer(player, number + i, now),
  ).flat();
  return games
    .filter((game) => NOT_STARTED_GAME_STATUSES.includes(stateOf(game, now).status))
    .map((game) => {
      const team = findTeam(getTeamIdInGame(player, game));
      return { game, team, isHome: team.id === game.home, opponent: opponentOf(game, team.id) };
    });
};

export const toNextGameRows = (player: Player, now: number): PlayerNextGameRow[] =>
  getNextGames(player, now).map(({ game, isHome, team, opponent }) => {
    const matchup = rateMatchup(player, game);
    return {
      game: toGameRow(game, now),
      home: isHome,
      gw_number: getDisplayedGameweekNumber(game.gameweek),
      matchup_label: toMatchupDifficulty(matchup),
      matchup_score: Math.round((matchup + 1) * 50),
      current_id: team.id,
      current_name: team.shortName,
      current_logo: teamLogo(team),
      opponent_id: opponent.id,
      opponent_name: opponent.shortName,
      opponent_logo: teamLogo(opponent),
      compCountryPictureUrl: getPictureUrl(
        'flags/flags-iso/round/64',
        findLeague(game.competition).country.toUpperCase(),
      ),
    };
  });
