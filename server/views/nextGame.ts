import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import type { PlayerNextGameRow } from '@/records/playerPage';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { gamesOfPlayer, stateOf } from '../world/games';
import { currentGameweek } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { difficultyOf, matchupOf } from '../world/prospects';
import { teamIn } from '../world/squads';
import { findTeam, opponentOf } from '../world/teams';
import type { Game, Player } from '../world/types';
import { gameRow } from './game';
import { picture } from './picture';
import { teamLogo } from './team';

/** How far the list of coming games reaches. */
const AHEAD = 9;

/** The games that a player still has, the next one first. */
export const nextGamesOf = (player: Player, now: number) => {
  const { number } = currentGameweek(player.sport, now);
  const games: Game[] = Array.from({ length: AHEAD }, (_, i) => gamesOfPlayer(player, number + i, now)).flat();
  return games
    .filter((game) => NOT_STARTED_GAME_STATUSES.includes(stateOf(game, now).status))
    .map((game) => {
      const team = findTeam(teamIn(player, game));
      return { game, team, isHome: team.id === game.home, opponent: opponentOf(game, team.id) };
    });
};

export const nextGameRows = (player: Player, now: number): PlayerNextGameRow[] =>
  nextGamesOf(player, now).map(({ game, isHome, team, opponent }) => {
    const matchup = matchupOf(player, game);
    return {
      game: gameRow(game, now),
      home: isHome,
      gw_number: getShownGameweekNumber(game.gameweek),
      matchup_label: difficultyOf(matchup),
      matchup_score: Math.round((matchup + 1) * 50),
      current_id: team.id,
      current_name: team.shortName,
      current_logo: teamLogo(team),
      opponent_id: opponent.id,
      opponent_name: opponent.shortName,
      opponent_logo: teamLogo(opponent),
      compCountryPictureUrl: picture('flags/flags-iso/round/64', findLeague(game.competition).country.toUpperCase()),
    };
  });
