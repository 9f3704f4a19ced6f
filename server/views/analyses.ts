import { POSITIONS_ORDER, type FootballPositions } from '@/constants/positions';
import type { GameweekPerformerRecord, ImpactPlayerRow, MatchupRow, PickScoreRow } from '@/records/analysis';
import { averagesOf } from '../world/averages';
import { lineupsOf } from '../world/chosenLineups';
import { getResultProbabilities } from '../world/football/odds';
import { getAverageScoreAgainst } from '../world/football/opponents';
import type { Performer } from '../world/football/performers';
import { gamesOfPlayer } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import type { Impact } from '../world/impact';
import type { Manager } from '../world/managers';
import { clubIdAt } from '../world/players';
import { getFloorPrice, getValuation, type PriceGroup } from '../world/prices';
import { getPlayerCost, rateMatchup, pickScoreOf } from '../world/prospects';
import type { CardScarcity } from '../world/scarcities';
import { getTeamIdInGame } from '../world/squads';
import { findTeam, opponentOf, type Team } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toFootballPlayerStats } from './footballPlayerStats';
import { toGameRow, toGameTeams, toGameWithTeams } from './game';
import { getLineupsWithPlayer } from './lineup';
import { toPlayerRecord, playerStatus } from './player';
import { toAveragePrice, marketPrice } from './price';
import { getMatchupIndicator, toProjectionRecord, toPickScoreFactors } from './prospects';
import { toClubRecord, teamLogo, toTeamRecord } from './team';

const NO_GAME = { game: { GameId: '' } } as const;

export const toPerformerRow = (
  { player, game }: Performer,
  manager: Manager | undefined,
  gameweek: Gameweek,
  now: number,
): GameweekPerformerRecord => {
  const { home_team_shortname, away_team_shortname, ...teams } = toGameTeams(game);
  return {
    player: toPlayerRecord(player, now),
    playerStatus: playerStatus(player, now),
    team: toClubRecord(player, game.kickOff),
    stats: toFootballPlayerStats(player, game, now),
    game: toGameRow(game, now),
    lineups: getLineupsWithPlayer(player, manager ? lineupsOf(manager, gameweek, now) : []),
    home_display_name: home_team_shortname,
    away_display_name: away_team_shortname,
    home_team_logo: teams.home_team_logo,
    away_team_logo: teams.away_team_logo,
  };
};

export const toImpactRow = ({ player, counts, impact }: Impact, gameweek: Gameweek, now: number): ImpactPlayerRow => {
  const [game] = gamesOfPlayer(player, gameweek.number, now);
  const club = clubIdAt(player, gameweek.start);
  return {
    player: toPlayerRecord(player, now),
    playerStatus: playerStatus(player, now),
    playerTeamLogo: club ? teamLogo(findTeam(club)) : '',
    game: game ? toGameWithTeams(game, now) : NO_GAME,
    game_stats: game && { stats: toFootballPlayerStats(player, game, now) },
    counts: [...counts].map(([scarcity, count]) => ({ scarcity, count })),
    impactScore: impact,
  };
};

export const toMatchupRow = (game: Game, team: Team, players: Player[], now: number): MatchupRow => {
  const opponent = opponentOf(game, team.id);
  const probabilities = getResultProbabilities(game, team.id);
  const [gkAverage = 0, defAverage = 0, midAverage = 0, fwdAverage = 0] = POSITIONS_ORDER.map((position) =>
    getAverageScoreAgainst(opponent, position, now),
  );
  const advantage = (team.strength - opponent.strength) / 30;
  return {
    game: toGameWithTeams(game, now),
    team: toTeamRecord(team),
    opp_team: toTeamRecord(opponent),
    win_prob: probabilities.win,
    cs_prob: probabilities.cleanSheet,
    three_gs_prob: probabilities.threeScored,
    three_gc_prob: probabilities.threeConceded,
    opp_score_against: { gkAverage, defAverage, midAverage, fwdAverage },
    matchup_scores: [gkAverage, defAverage, midAverage, fwdAverage].map((score) =>
      getMatchupIndicator(advantage, score),
    ),
    players: players.map((player) => toPlayerRecord(player, now)),
  };
};

export const toPickScoreRow = (player: Player, game: Game, scarcity: CardScarcity, now: number): PickScoreRow => {
  const priceGroup: PriceGroup = { player, scarcity, season: 'ALL' };
  const team = getTeamIdInGame(player, game);
  const opponent = opponentOf(game, team);
  const averageConceded = getAverageScoreAgainst(opponent, player.position, now);
  const probabilities = getResultProbabilities(game, team);
  const [lastFiveAverages, lastFifteenAverages] = [averagesOf(player, 5, now), averagesOf(player, 15, now)];
  return {
    player: toPlayerRecord(player, now),
    player_status: playerStatus(player, now),
    pickScore: {
      position: player.position as FootballPositions,
      score: pickScoreOf(player, game, now),
      Radar: toPickScoreFactors(player, game, now),
    },
    cost: getPlayerCost(player, now),
    oppA: averageConceded,
    matchupScore: getMatchupIndicator(rateMatchup(player, game), averageConceded),
    l5: lastFiveAverages.total,
    l15: lastFifteenAverages.total,
    gms5: lastFiveAverages.played,
    gms15: lastFifteenAverages.played,
    projection: toProjectionRecord(player, game, now),
    teamId: team,
    teamLogo: teamLogo(findTeam(team)),
    oddWin: probabilities.win,
    oddCS: probabilities.cleanSheet,
    odd3GS: probabilities.threeScored,
    rt: { Scarcity: scarcity, ...toAveragePrice(getValuation(priceGroup, now).eth) },
    bmp: marketPrice(getFloorPrice(priceGroup, now)),
  };
};
