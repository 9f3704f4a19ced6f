import { GameLocation, InGameStatuses, VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { PlayerDetailedStatsRecord } from '@/records/playerPage';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { GAME_COUNT_BY_PERIOD, getVX5ScoreGraphStartDate } from '@/utils/graphPeriods';
import { roundTo, sum, sumBy } from '../core/numbers';
import { lastGames } from '../world/averages';
import { calculateScore, getPlayerGameStats, type Score } from '../world/football/playerStats';
import { getGameweek, type Sport } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { getWorld } from '../world/sports';
import { getTeamIdInGame } from '../world/squads';
import { findTeam } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toIsoTime } from './date';
import { getFullPosition } from './footballPlayerStats';
import { toGameRow, toGameTeams } from './game';
import { getGameStats } from './playersInGame';

interface ScoreFilters {
  period: VX5ScorePeriods;
  /** The position that football scores are calculated for. */
  position: string;
  /** If `team`, `competition` or `place` is empty or "all", it matches every game. */
  team: string;
  competition: string;
  place: string;
  statuses: InGameStatuses[];
  locations: GameLocation[];
}

/** A minute after the end of any game, used to get a player's final statistics. */
const END_MINUTE = 1000;

interface Appearance {
  game: Game;
  status: InGameStatuses;
  /** `undefined` if the player didn't play. */
  score?: Score;
  minutes: number;
  /** The player's full position, such as "Right Defender". "Substitute" if they didn't start, and in other sports. */
  place: string;
}

const toAppearance = (player: Player, game: Game, position: string): Appearance => {
  const result = getWorld(game.sport).results(game).of(player);
  const isFootball = game.sport === Sports.VexaloFootball;
  const playerStats = isFootball ? getPlayerGameStats(game, player, END_MINUTE) : undefined;
  const absentStatus = playerStats?.onSheet ? InGameStatuses.Benched : InGameStatuses.NotInSquad;
  const playedStatus = result?.started ? InGameStatuses.Started : InGameStatuses.SubbedIn;
  return {
    game,
    status: result ? playedStatus : absentStatus,
    score: result && (playerStats ? calculateScore(playerStats, position) : result),
    minutes: result?.minutes ?? 0,
    place: getFullPosition(player, isFootball && !!result?.started),
  };
};

const matchesAllGames = (filter: string) => !filter || filter === 'all';
const mean = (values: number[]) => (values.length ? roundTo(sum(values) / values.length, 1) : -1);

/** Range of scores that each bar of the score chart covers, in points. */
const POINTS_PER_CHART_BAR: Record<Sport, number> = {
  [Sports.VexaloFootball]: 10,
  [Sports.VexaloBasketball]: 7,
  [Sports.VexaloBaseball]: 5,
};
const toScoreChart = (sport: Sport, appearances: Appearance[]) => {
  const width = POINTS_PER_CHART_BAR[sport];
  const bars = Array.from({ length: 10 }, (_, i) => ({ label: String(i * width), count: 0 }));
  for (const { score } of appearances) {
    const bar = score && bars[Math.min(Math.max(Math.floor(score.total / width), 0), bars.length - 1)];
    if (bar) bar.count++;
  }
  return [{ label: 'DNP', count: appearances.filter(({ score }) => !score).length }, ...bars];
};

type StatValues = Record<string, number>;
/** Returns a player's decisive actions: totals for football, averages for basketball and `null` for baseball. */
const decisiveActions = (sport: Sport, allGames: StatValues[]): StatValues | null => {
  const getTotal = (name: string) => sumBy(allGames, (stats) => stats[name] ?? 0);
  const getAverage = (name: string) => (allGames.length ? roundTo(getTotal(name) / allGames.length, 1) : 0);
  if (sport === Sports.VexaloBasketball)
    return {
      points: getAverage('points'),
      rebounds: getAverage('totalRebounds'),
      assists: getAverage('assists'),
      blocks: getAverage('blocks'),
      steals: getAverage('steals'),
      turnovers: getAverage('turnovers'),
      threePts: getAverage('threePtMade'),
      fantasyPointsPerMinutes: roundTo(getTotal('score') / Math.max(1, getTotal('minutes')), 1),
    };
  if (sport === Sports.VexaloBaseball) return null;
  return {
    goals: getTotal('Goals'),
    assists: getTotal('AdjustedGoalAssist'),
    penalties_won: getTotal('AssistPenaltyWon'),
    last_man_tackles: getTotal('LastManTackle'),
    clearances_off_line: getTotal('ClearanceOffLine'),
    clean_sheets: getTotal('CleanSheet'),
    penalty_saves: getTotal('PenaltySave'),
    red_cards: getTotal('RedCard'),
    own_goals: getTotal('OwnGoals'),
    errors_led_to_goal: getTotal('ErrorLeadToGoal'),
    penalties_conceded: getTotal('PenaltyConceded'),
  };
};

/** Returns a player's statistics in past games, latest first. `stat_chart` starts with the oldest game. */
export const toPlayerScores = (player: Player, filters: ScoreFilters, now: number): PlayerDetailedStatsRecord => {
  const { sport } = player;
  const isFootball = sport === Sports.VexaloFootball;
  const gameCount = GAME_COUNT_BY_PERIOD[filters.period];
  const startDate = gameCount ? 0 : Date.parse(getVX5ScoreGraphStartDate(filters.period));
  const allGames = lastGames(player, gameCount ?? Infinity, now)
    .filter(({ kickOff }) => kickOff >= startDate)
    .map((game) => toAppearance(player, game, filters.position));
  const matchingGames = allGames.filter(
    ({ game, status, place }) =>
      (matchesAllGames(filters.team) || getTeamIdInGame(player, game) === filters.team) &&
      (matchesAllGames(filters.competition) || game.competition === filters.competition) &&
      (matchesAllGames(filters.place) || place === filters.place) &&
      filters.statuses.includes(status) &&
      filters.locations.includes(game.away === getTeamIdInGame(player, game) ? GameLocation.Away : GameLocation.Home),
  );
  const entries = matchingGames.map(({ game, place, ...rest }) => {
    const { number, start: gwStart, end: gwEnd } = getGameweek(sport, game.gameweek);
    const vexaloGwNumber = isFootball ? getDisplayedGameweekNumber(number) : undefined;
    const { home_team_logo, away_team_logo } = toGameTeams(game);
    const stats = { ...getGameStats(game, player, now), ...(isFootball && { FullPosition: place }) };
    return {
      ...rest,
      vexaloGwNumber,
      entry: {
        game: toGameRow(game, now),
        stats,
        gw_number: number,
        vexaloGwNumber,
        gwStart: toIsoTime(gwStart),
        gwEnd: toIsoTime(gwEnd),
        home_team_logo,
        away_team_logo,
      },
    };
  });
  const scores = matchingGames.flatMap(({ score }) => score ?? []);
  const countGames = (...statuses: InGameStatuses[]) =>
    matchingGames.filter(({ status }) => statuses.includes(status)).length;
  const { Started, SubbedIn, Benched, NotInSquad } = InGameStatuses;
  const toOptions = (values: string[], getName: (value: string) => string) =>
    [...new Set(values)].filter(Boolean).map((value) => ({ name: getName(value), value }));
  return {
    stats: entries.map(({ entry }) => entry),
    stat_chart: entries
      .map(({ entry, score, vexaloGwNumber }) => ({
        x: entry.gw_number,
        y: score?.total ?? 0,
        GwNumber: entry.gw_number,
        vexaloGwNumber,
        Played: !!score,
        game: { GameTime: entry.game.GameTime },
      }))
      .reverse(),
    competitions: toOptions(
      allGames.map(({ game }) => game.competition),
      (slug) => findLeague(slug).name,
    ),
    teams: toOptions(
      allGames.map(({ game }) => getTeamIdInGame(player, game)),
      (id) => findTeam(id).shortName,
    ),
    all_positions: toOptions(
      allGames.map(({ place }) => place),
      (place) => place,
    ),
    score_chart: toScoreChart(sport, matchingGames),
    decisive_actions: decisiveActions(
      sport,
      entries.filter(({ score }) => score).map(({ entry }) => entry.stats as StatValues),
    ),
    games_played: countGames(Started, SubbedIn),
    games_started: countGames(Started),
    games_on_bench: countGames(Benched),
    not_on_game_sheets: countGames(NotInSquad),
    average_no_dnp: mean(scores.map(({ total }) => total)),
    decisive_average: mean(scores.map(({ decisive }) => decisive)),
    all_around_average: mean(scores.map(({ allAround }) => allAround)),
    minutes_per_game: mean(matchingGames.flatMap(({ score, minutes }) => (score ? minutes : []))),
  };
};
