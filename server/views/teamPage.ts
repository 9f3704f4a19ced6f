import { POSITIONS_ORDER } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type { TeamRosterEntryRecord } from '@/records/players';
import type { StandingsEntryRecord, TeamGameRecord, TeamInfoRecord, UsedPlayerRecord } from '@/records/teamPage';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import type { RequestContext } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { averagesOf, getRecentAverages, type Averages } from '../world/averages';
import { setPieceAssistersOf, penaltyTakersOf } from '../world/football/setPieces';
import { getGameScore } from '../world/games';
import { findLeague } from '../world/leagues';
import { toMatchupDifficulty, rateTeamMatchup } from '../world/prospects';
import { squadOf } from '../world/squads';
import { getTableZone, standingsOf } from '../world/standings';
import { upcomingGamesOf, playedGamesOf } from '../world/teamGames';
import { opponentOf, type Team } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toGameRow } from './game';
import { getPictureUrl } from './pictureUrl';
import { toPlayerRecord, playerStatus } from './player';
import { teamLogo, toTeamRecord } from './team';

/** Number of players per position in the usual lineup, from goalkeepers to forwards. */
const USUAL_LINEUP_COUNTS = [1, 4, 3, 3];
const MOST_USED_PLAYER_COUNT = 3;
const LAST_GAME_COUNT = 5;

export const toTeamGame = (team: Team, game: Game, now: number): TeamGameRecord => {
  const matchup = rateTeamMatchup(team.id, game);
  const { home: HomeGoals, away: AwayGoals } = getGameScore(game, now);
  return {
    game: { ...toGameRow(game, now), HomeGoals, AwayGoals },
    home: game.home === team.id,
    currentLogo: teamLogo(team),
    opponentLogo: teamLogo(opponentOf(game, team.id)),
    compCountryPictureUrl: getPictureUrl(
      'flags/flags-iso/round/64',
      findLeague(game.competition).country.toUpperCase(),
    ),
    vexaloGwNumber: getDisplayedGameweekNumber(game.gameweek),
    matchupLabel: toMatchupDifficulty(matchup),
    matchupScore: Math.round((matchup + 1) * 50),
  };
};

const getStandings = ({ league, sport }: Team, now: number): StandingsEntryRecord[] =>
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
          status: getTableZone(rank)?.name ?? '',
          statusColor: getTableZone(rank)?.colour ?? '',
        },
      }));

/**
 * Returns a team with its standings, games and most used players. `period` is the number of past games that the
 * players' statistics cover.
 */
export const teamInfo = (team: Team, period: number, now: number): TeamInfoRecord => {
  const league = findLeague(team.league);
  const pastGames = playedGamesOf(team, now);
  const gamesInPeriod = team.sport === Sports.VexaloFootball ? pastGames.slice(0, period) : [];
  const getAverages = (player: Player) => averagesOf(player, period, now);
  const playersByUsage = squadOf(team, now)
    .filter((player) => getAverages(player).played > 0)
    .sort((a, b) => getAverages(b).started - getAverages(a).started || getAverages(b).total - getAverages(a).total);
  const toUsedPlayer = (player: Player): UsedPlayerRecord => ({
    player: toPlayerRecord(player, now),
    player_average: getAverages(player).total,
  });
  const usualLineup = POSITIONS_ORDER.map((position, i) =>
    playersByUsage.filter((player) => player.position === position).slice(0, USUAL_LINEUP_COUNTS[i]),
  );
  return {
    team: toTeamRecord(team),
    comps: [
      { name: 'All competitions', value: 'all' },
      { name: league.name, value: league.slug, country: league.country },
    ],
    standings: getStandings(team, now),
    nextGames: upcomingGamesOf(team, now).map((game) => toTeamGame(team, game, now)),
    lastGames: pastGames
      .slice(0, LAST_GAME_COUNT)
      .reverse()
      .map((game) => toTeamGame(team, game, now)),
    usual_lineup: usualLineup.filter(({ length }) => length).map((line) => line.map(toUsedPlayer)),
    top_used_players: playersByUsage.slice(0, MOST_USED_PLAYER_COUNT).map(toUsedPlayer),
    top_penalty_takers: penaltyTakersOf(team.id, gamesInPeriod).map(({ player, total, scored }) => ({
      player: toPlayerRecord(player, now),
      value: scored,
      total,
    })),
    top_deadball_assists: setPieceAssistersOf(team.id, gamesInPeriod).map(({ player, total }) => ({
      player: toPlayerRecord(player, now),
      total,
    })),
  };
};

export const toTeamRosterEntry = (player: Player, context: RequestContext): TeamRosterEntryRecord => {
  const { five, fifteen, forty } = getRecentAverages(player, context.now);
  const toPercent = ({ played }: Averages, gameCount: number) => Math.round((100 * played) / gameCount);
  return {
    player: toPlayerRecord(player, context.now),
    availabilityStatus: playerStatus(player, context.now),
    qbScoresLite: {
      avg5: five.total,
      avg15: fifteen.total,
      avg40: forty.total,
      gamesPlayed5Pct: toPercent(five, 5),
      gamesPlayed15Pct: toPercent(fifteen, 15),
      gamesPlayed40Pct: toPercent(forty, 40),
    },
    hasPriceAlerts: hasPriceAlerts(context, player.id),
    favorite: isFavorite(context, player.id),
  };
};
