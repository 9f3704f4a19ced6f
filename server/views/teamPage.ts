import { POSITIONS_ORDER } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { TeamRosterEntryRecord } from '@/records/players';
import type { StandingsEntryRecord, TeamGameRecord, TeamInfoRecord, UsedPlayerRecord } from '@/records/teamPage';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import type { Asker } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { averagesOf, recentAverages, type Averages } from '../world/averages';
import { deadBallAssistsOf, penaltyTakersOf } from '../world/football/setPieces';
import { pointsOf } from '../world/games';
import { findLeague } from '../world/leagues';
import { difficultyOf, matchupOfTeam } from '../world/prospects';
import { squadOf } from '../world/squads';
import { placeOf, standingsOf } from '../world/standings';
import { comingGamesOf, playedGamesOf } from '../world/teamGames';
import { opponentOf, type Team } from '../world/teams';
import type { Game, Player } from '../world/types';
import { gameRow } from './game';
import { picture } from './picture';
import { playerRecord, playerStatus } from './player';
import { teamLogo, teamRecord } from './team';

/** How many players of each line are shown as the usual ones, from the goalkeeper on. */
const USUAL_LINES = [1, 4, 3, 3];
const MOST_USED = 3;
const LAST_GAMES = 5;

export const teamGame = (team: Team, game: Game, now: number): TeamGameRecord => {
  const matchup = matchupOfTeam(team.id, game);
  const { home: HomeGoals, away: AwayGoals } = pointsOf(game, now);
  return {
    game: { ...gameRow(game, now), HomeGoals, AwayGoals },
    home: game.home === team.id,
    currentLogo: teamLogo(team),
    opponentLogo: teamLogo(opponentOf(game, team.id)),
    compCountryPictureUrl: picture('flags/flags-iso/round/64', findLeague(game.competition).country.toUpperCase()),
    vexaloGwNumber: getShownGameweekNumber(game.gameweek),
    matchupLabel: difficultyOf(matchup),
    matchupScore: Math.round((matchup + 1) * 50),
  };
};

const standings = ({ league, sport }: Team, now: number): StandingsEntryRecord[] =>
  sport !== Sports.VexaloFootball
    ? []
    : standingsOf(league, now).map(({ team, rank, played, won, drawn, lost, scored, conceded, points }) => ({
        team: { TeamId: team.id, Code: team.code, PictureUrl: teamLogo(team) },
        standing: {
          rank,
          played,
          win: won,
          draw: drawn,
          loss: lost,
          goals_for: scored,
          goals_against: conceded,
          points,
          status: placeOf(rank)?.name ?? '',
          statusColor: placeOf(rank)?.colour ?? '',
        },
      }));

/** `period` is the number of last games over which the figures are taken. */
export const teamInfo = (team: Team, period: number, now: number): TeamInfoRecord => {
  const league = findLeague(team.league);
  const played = playedGamesOf(team, now);
  const last = team.sport === Sports.VexaloFootball ? played.slice(0, period) : [];
  const figures = (player: Player) => averagesOf(player, period, now);
  const byUse = squadOf(team, now)
    .filter((player) => figures(player).played > 0)
    .sort((a, b) => figures(b).started - figures(a).started || figures(b).total - figures(a).total);
  const used = (player: Player): UsedPlayerRecord => ({
    player: playerRecord(player, now),
    player_average: figures(player).total,
  });
  const lines = POSITIONS_ORDER.map((position, i) =>
    byUse.filter((player) => player.position === position).slice(0, USUAL_LINES[i]),
  );
  return {
    team: teamRecord(team),
    comps: [
      { name: 'All competitions', value: 'all' },
      { name: league.name, value: league.slug, country: league.country },
    ],
    standings: standings(team, now),
    nextGames: comingGamesOf(team, now).map((game) => teamGame(team, game, now)),
    lastGames: played
      .slice(0, LAST_GAMES)
      .reverse()
      .map((game) => teamGame(team, game, now)),
    usual_lineup: lines.filter(({ length }) => length).map((line) => line.map(used)),
    top_used_players: byUse.slice(0, MOST_USED).map(used),
    top_penalty_takers: penaltyTakersOf(team.id, last).map(({ player, total, scored }) => ({
      player: playerRecord(player, now),
      value: scored,
      total,
    })),
    top_deadball_assists: deadBallAssistsOf(team.id, last).map(({ player, total }) => ({
      player: playerRecord(player, now),
      total,
    })),
  };
};

export const rosterEntry = (player: Player, call: Asker): TeamRosterEntryRecord => {
  const { five, fifteen, forty } = recentAverages(player, call.now);
  const share = ({ played }: Averages, count: number) => Math.round((100 * played) / count);
  return {
    player: playerRecord(player, call.now),
    availabilityStatus: playerStatus(player, call.now),
    qbScoresLite: {
      avg5: five.total,
      avg15: fifteen.total,
      avg40: forty.total,
      gamesPlayed5Pct: share(five, 5),
      gamesPlayed15Pct: share(fifteen, 15),
      gamesPlayed40Pct: share(forty, 40),
    },
    hasPriceAlerts: hasPriceAlerts(call, player.id),
    favorite: isFavorite(call, player.id),
  };
};
