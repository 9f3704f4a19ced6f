import { POSITIONS_ORDER, type FootballPositions } from '@/constants/positions';
import type { GameweekPerformerRecord, ImpactPlayerAnswer, MatchupAnswer, PickScoreAnswer } from '@/records/analysis';
import { averagesOf } from '../world/averages';
import { lineupsOf } from '../world/chosenLineups';
import { chancesOf } from '../world/football/odds';
import { averageAgainst } from '../world/football/opponents';
import type { Performer } from '../world/football/performers';
import { gamesOfPlayer } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import type { Impact } from '../world/impact';
import type { Manager } from '../world/managers';
import { clubAt } from '../world/players';
import { floorOf, valuationOf, type Lot } from '../world/prices';
import { costOf, matchupOf, pickScoreOf } from '../world/prospects';
import type { CardScarcity } from '../world/scarcities';
import { teamIn } from '../world/squads';
import { findTeam, opponentOf, type Team } from '../world/teams';
import type { Game, Player } from '../world/types';
import { footballStats } from './footballStats';
import { gameRow, gameTeams, gameWithTeams } from './game';
import { lineupsWith } from './lineup';
import { playerRecord, playerStatus } from './player';
import { averagePrice, marketPrice } from './price';
import { indicatorOf, projectionRecord, radarOf } from './prospects';
import { clubRecord, teamLogo, teamRecord } from './team';

const NO_GAME = { game: { GameId: '' } } as const;

export const performerRow = (
  { player, game }: Performer,
  manager: Manager | undefined,
  gameweek: Gameweek,
  now: number,
): GameweekPerformerRecord => {
  const { home_team_shortname, away_team_shortname, ...teams } = gameTeams(game);
  return {
    player: playerRecord(player, now),
    playerStatus: playerStatus(player, now),
    team: clubRecord(player, game.kickOff),
    stats: footballStats(player, game, now),
    game: gameRow(game, now),
    lineups: lineupsWith(player, manager ? lineupsOf(manager, gameweek, now) : []),
    home_display_name: home_team_shortname,
    away_display_name: away_team_shortname,
    home_team_logo: teams.home_team_logo,
    away_team_logo: teams.away_team_logo,
  };
};

export const impactRow = ({ player, counts, impact }: Impact, gameweek: Gameweek, now: number): ImpactPlayerAnswer => {
  const [game] = gamesOfPlayer(player, gameweek.number, now);
  const club = clubAt(player, gameweek.start);
  return {
    player: playerRecord(player, now),
    playerStatus: playerStatus(player, now),
    playerTeamLogo: club ? teamLogo(findTeam(club)) : '',
    game: game ? gameWithTeams(game, now) : NO_GAME,
    game_stats: game && { stats: footballStats(player, game, now) },
    counts: [...counts].map(([scarcity, count]) => ({ scarcity, count })),
    impactScore: impact,
  };
};

export const matchupRow = (game: Game, team: Team, players: Player[], now: number): MatchupAnswer => {
  const opponent = opponentOf(game, team.id);
  const chances = chancesOf(game, team.id);
  const [gkAverage = 0, defAverage = 0, midAverage = 0, fwdAverage = 0] = POSITIONS_ORDER.map((position) =>
    averageAgainst(opponent, position, now),
  );
  const advantage = (team.strength - opponent.strength) / 30;
  return {
    game: gameWithTeams(game, now),
    team: teamRecord(team),
    opp_team: teamRecord(opponent),
    win_prob: chances.win,
    cs_prob: chances.cleanSheet,
    three_gs_prob: chances.threeScored,
    three_gc_prob: chances.threeConceded,
    opp_score_against: { gkAverage, defAverage, midAverage, fwdAverage },
    matchup_scores: [gkAverage, defAverage, midAverage, fwdAverage].map((score) => indicatorOf(advantage, score)),
    players: players.map((player) => playerRecord(player, now)),
  };
};

export const pickScoreRow = (player: Player, game: Game, scarcity: CardScarcity, now: number): PickScoreAnswer => {
  const lot: Lot = { player, scarcity, season: 'ALL' };
  const team = teamIn(player, game);
  const opponent = opponentOf(game, team);
  const scoredAgainst = averageAgainst(opponent, player.position, now);
  const chances = chancesOf(game, team);
  const [five, fifteen] = [averagesOf(player, 5, now), averagesOf(player, 15, now)];
  return {
    player: playerRecord(player, now),
    player_status: playerStatus(player, now),
    pickScore: {
      position: player.position as FootballPositions,
      score: pickScoreOf(player, game, now),
      Radar: radarOf(player, game, now),
    },
    cost: costOf(player, now),
    oppA: scoredAgainst,
    matchupScore: indicatorOf(matchupOf(player, game), scoredAgainst),
    l5: five.total,
    l15: fifteen.total,
    gms5: five.played,
    gms15: fifteen.played,
    projection: projectionRecord(player, game, now),
    teamId: team,
    teamLogo: teamLogo(findTeam(team)),
    oddWin: chances.win,
    oddCS: chances.cleanSheet,
    odd3GS: chances.threeScored,
    rt: { Scarcity: scarcity, ...averagePrice(valuationOf(lot, now).eth) },
    bmp: marketPrice(floorOf(lot, now)),
  };
};
