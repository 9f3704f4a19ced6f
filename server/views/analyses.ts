import { FootballFullPosition, FootballPositions, POSITIONS_ORDER } from '@/constants/positions';
import type { GameweekPerformerRecord, ImpactPlayerAnswer, MatchupAnswer, PickScoreAnswer } from '@/records/analysis';
import type { PickScoreRadar } from '@/records/lineupBuilder';
import { averagesOf, type Averages } from '../world/averages';
import { lineupsOf } from '../world/chosenLineups';
import { chancesToPlay } from '../world/football/chancesToPlay';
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
import { findTeam, type Team } from '../world/teams';
import type { Game, Player } from '../world/types';
import { footballStats } from './footballStats';
import { gameRow, gameTeams } from './game';
import { lineupOfPlayer } from './lineup';
import { playerRecord, playerStatus } from './player';
import { averagePrice, marketPrice } from './price';
import { clubRecord, teamLogo, teamRecord } from './team';

const NO_GAME = { game: { GameId: '' } } as const;
const gameOf = (game: Game, now: number) => ({ game: gameRow(game, now), ...gameTeams(game) });

export const performerRow = (
  { player, game }: Performer,
  manager: Manager | undefined,
  gameweek: Gameweek,
  now: number,
): GameweekPerformerRecord => {
  const { home_team_shortname, away_team_shortname, ...teams } = gameTeams(game);
  const lineups = manager ? lineupsOf(manager, gameweek, now) : [];
  return {
    player: playerRecord(player, now),
    playerStatus: playerStatus(player, now),
    team: clubRecord(player, game.kickOff),
    stats: footballStats(player, game, now),
    game: gameRow(game, now),
    lineups: lineups.flatMap((lineup) =>
      lineup.cards.filter((card) => card.player === player).map((card) => lineupOfPlayer(lineup, card)),
    ),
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
    game: game ? gameOf(game, now) : NO_GAME,
    game_stats: game && { stats: footballStats(player, game, now) },
    counts: [...counts].map(([scarcity, count]) => ({ scarcity, count })),
    impactScore: impact,
  };
};

/** An average score. */
const USUAL = 45;

/** What the community expects. */
export const projectionRecord = (player: Player, game: Game, now: number) => {
  const { pick, miss, out, reliability } = chancesToPlay(player, game, now);
  return {
    pickPctAdjusted: pick,
    missPctAdjusted: miss,
    outPctAdjusted: out,
    guesses: Math.round(40 * pick) + 5,
    reliabilityLevel: reliability,
  };
};

/** From about -20 to 20: how much a club's game promises to players of a position. */
export const indicatorOf = (advantage: number, scoredAgainst: number) =>
  Math.round(15 * advantage + (scoredAgainst - USUAL) / 3);

export const opponentOf = ({ home, away }: Game, team: string) => findTeam(home === team ? away : home);

const positionOf = (place: string) => {
  if (place.endsWith('Fwd')) return FootballPositions.Forward;
  if (place.endsWith('Mid')) return FootballPositions.Midfielder;
  return place.endsWith('Def') ? FootballPositions.Defender : FootballPositions.Goalkeeper;
};
/** What players of each place score against a team, wherever it plays. */
export const opponentScores = (team: Team, now: number) => {
  const places = Object.values(FootballFullPosition);
  const oppScore = Object.fromEntries(
    places.map((place) => [place, { Average: averageAgainst(team, positionOf(place), now) }]),
  );
  return { home: { oppScore }, away: { oppScore } };
};

export const matchupRow = (game: Game, team: Team, players: Player[], now: number): MatchupAnswer => {
  const opponent = opponentOf(game, team.id);
  const chances = chancesOf(game, team.id);
  const [gkAverage = 0, defAverage = 0, midAverage = 0, fwdAverage = 0] = POSITIONS_ORDER.map((position) =>
    averageAgainst(opponent, position, now),
  );
  const advantage = (team.strength - opponent.strength) / 30;
  return {
    game: gameOf(game, now),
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

/** What a grade is made of: above 0 it speaks for the player. */
export const radarOf = (player: Player, game: Game, now: number): PickScoreRadar => {
  const [five, fifteen, forty] = [5, 15, 40].map((games) => averagesOf(player, games, now)) as [
    Averages,
    Averages,
    Averages,
  ];
  return {
    form: five.total < 0 ? undefined : five.total - fifteen.total,
    scoringHistory: forty.games ? fifteen.total - forty.total : undefined,
    odds: chancesOf(game, clubAt(player, game.kickOff) ?? game.home).cleanSheet - 30,
    matchup: matchupOf(player, game, now),
    lineupProjection: projectionRecord(player, game, now).pickPctAdjusted - 0.5,
  };
};

export const pickScoreRow = (player: Player, game: Game, scarcity: CardScarcity, now: number): PickScoreAnswer => {
  const lot: Lot = { player, scarcity, season: 'ALL' };
  const club = clubAt(player, game.kickOff) ?? game.home;
  const opponent = opponentOf(game, club);
  const scoredAgainst = averageAgainst(opponent, player.position, now);
  const chances = chancesOf(game, club);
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
    matchupScore: indicatorOf(matchupOf(player, game, now), scoredAgainst),
    l5: five.total,
    l15: fifteen.total,
    gms5: five.played,
    gms15: fifteen.played,
    projection: projectionRecord(player, game, now),
    teamId: club,
    teamLogo: teamLogo(findTeam(club)),
    oddWin: chances.win,
    oddCS: chances.cleanSheet,
    odd3GS: chances.threeScored,
    rt: { Scarcity: scarcity, ...averagePrice(valuationOf(lot, now).eth) },
    bmp: marketPrice(floorOf(lot, now)),
  };
};
