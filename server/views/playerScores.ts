import { GameLocation, InGameStatuses, VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { PlayerDetailedStatsRecord } from '@/records/playerPage';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { GAMES_SHOWN, getVX5ScoreGraphStartDate } from '@/utils/graphPeriods';
import { rounded, sum, sumOf } from '../core/numbers';
import { lastGames } from '../world/averages';
import { scoreOf, sheetOf, type Score } from '../world/football/sheet';
import { gameweekOf, type Sport } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { worldOf } from '../world/sports';
import { teamIn } from '../world/squads';
import { findTeam } from '../world/teams';
import type { Game, Player } from '../world/types';
import { isoTime } from './date';
import { fullPositionOf } from './footballStats';
import { gameRow, gameTeams } from './game';
import { statsIn } from './playersInGame';

interface ScoreFilters {
  period: VX5ScorePeriods;
  /** The position that football scores are worked out for. */
  position: string;
  /** Empty or "all" for any. */
  team: string;
  competition: string;
  place: string;
  statuses: InGameStatuses[];
  locations: GameLocation[];
}

/** After the game, whatever the clock says. */
const END = 1000;

interface Appearance {
  game: Game;
  status: InGameStatuses;
  /** Nothing for a game in which he didn't play. */
  score?: Score;
  minutes: number;
  /** Where he stood. */
  place: string;
}

const appearanceIn = (player: Player, game: Game, position: string): Appearance => {
  const result = worldOf(game.sport).results(game).of(player);
  const isFootball = game.sport === Sports.VexaloFootball;
  const sheet = isFootball ? sheetOf(game, player, END) : undefined;
  const unused = sheet?.onSheet ? InGameStatuses.Benched : InGameStatuses.NotInSquad;
  const used = result?.started ? InGameStatuses.Started : InGameStatuses.SubbedIn;
  return {
    game,
    status: result ? used : unused,
    score: result && (sheet ? scoreOf(sheet, position) : result),
    minutes: result?.minutes ?? 0,
    place: fullPositionOf(player, isFootball && !!result?.started),
  };
};

const isAny = (asked: string) => !asked || asked === 'all';
const mean = (values: number[]) => (values.length ? rounded(sum(values) / values.length, 1) : -1);

/** Eleven bars, the first for games in which he didn't play. */
const BANDS: Record<Sport, number> = {
  [Sports.VexaloFootball]: 10,
  [Sports.VexaloBasketball]: 7,
  [Sports.VexaloBaseball]: 5,
};
const bandsOf = (sport: Sport, appearances: Appearance[]) => {
  const width = BANDS[sport];
  const bars = Array.from({ length: 10 }, (_, i) => ({ label: String(i * width), count: 0 }));
  for (const { score } of appearances) {
    const bar = score && bars[Math.min(Math.max(Math.floor(score.total / width), 0), bars.length - 1)];
    if (bar) bar.count++;
  }
  return [{ label: 'DNP', count: appearances.filter(({ score }) => !score).length }, ...bars];
};

type Counts = Record<string, number>;
/** Football counts, basketball has averages, baseball neither. */
const decisiveActions = (sport: Sport, all: Counts[]): Counts | null => {
  const total = (name: string) => sumOf(all, (stats) => stats[name] ?? 0);
  const average = (name: string) => (all.length ? rounded(total(name) / all.length, 1) : 0);
  if (sport === Sports.VexaloBasketball)
    return {
      points: average('points'),
      rebounds: average('totalRebounds'),
      assists: average('assists'),
      blocks: average('blocks'),
      steals: average('steals'),
      turnovers: average('turnovers'),
      threePts: average('threePtMade'),
      fantasyPointsPerMinutes: rounded(total('score') / Math.max(1, total('minutes')), 1),
    };
  if (sport === Sports.VexaloBaseball) return null;
  return {
    goals: total('Goals'),
    assists: total('AdjustedGoalAssist'),
    penalties_won: total('AssistPenaltyWon'),
    last_man_tackles: total('LastManTackle'),
    clearances_off_line: total('ClearanceOffLine'),
    clean_sheets: total('CleanSheet'),
    penalty_saves: total('PenaltySave'),
    red_cards: total('RedCard'),
    own_goals: total('OwnGoals'),
    errors_led_to_goal: total('ErrorLeadToGoal'),
    penalties_conceded: total('PenaltyConceded'),
  };
};

/** How a player did in his past games, the latest first; the graph begins with the oldest. */
export const playerScores = (player: Player, filters: ScoreFilters, now: number): PlayerDetailedStatsRecord => {
  const { sport } = player;
  const isFootball = sport === Sports.VexaloFootball;
  const count = GAMES_SHOWN[filters.period];
  const start = count ? 0 : Date.parse(getVX5ScoreGraphStartDate(filters.period));
  const all = lastGames(player, count ?? Infinity, now)
    .filter(({ kickOff }) => kickOff >= start)
    .map((game) => appearanceIn(player, game, filters.position));
  const shown = all.filter(
    ({ game, status, place }) =>
      (isAny(filters.team) || teamIn(player, game) === filters.team) &&
      (isAny(filters.competition) || game.competition === filters.competition) &&
      (isAny(filters.place) || place === filters.place) &&
      filters.statuses.includes(status) &&
      filters.locations.includes(game.away === teamIn(player, game) ? GameLocation.Away : GameLocation.Home),
  );
  const entries = shown.map(({ game, place, ...rest }) => {
    const { number, start: gwStart, end: gwEnd } = gameweekOf(sport, game.gameweek);
    const vexaloGwNumber = isFootball ? getShownGameweekNumber(number) : undefined;
    const { home_team_logo, away_team_logo } = gameTeams(game);
    const stats = { ...statsIn(game, player, now), ...(isFootball && { FullPosition: place }) };
    return {
      ...rest,
      vexaloGwNumber,
      entry: {
        game: gameRow(game, now),
        stats,
        gw_number: number,
        vexaloGwNumber,
        gwStart: isoTime(gwStart),
        gwEnd: isoTime(gwEnd),
        home_team_logo,
        away_team_logo,
      },
    };
  });
  const played = shown.flatMap(({ score }) => score ?? []);
  const countOf = (...statuses: InGameStatuses[]) => shown.filter(({ status }) => statuses.includes(status)).length;
  const { Started, SubbedIn, Benched, NotInSquad } = InGameStatuses;
  const options = (values: string[], nameOf: (value: string) => string) =>
    [...new Set(values)].filter(Boolean).map((value) => ({ name: nameOf(value), value }));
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
    competitions: options(
      all.map(({ game }) => game.competition),
      (slug) => findLeague(slug).name,
    ),
    teams: options(
      all.map(({ game }) => teamIn(player, game)),
      (id) => findTeam(id).shortName,
    ),
    all_positions: options(
      all.map(({ place }) => place),
      (place) => place,
    ),
    score_chart: bandsOf(sport, shown),
    decisive_actions: decisiveActions(
      sport,
      entries.filter(({ score }) => score).map(({ entry }) => entry.stats as Counts),
    ),
    games_played: countOf(Started, SubbedIn),
    games_started: countOf(Started),
    games_on_bench: countOf(Benched),
    not_on_game_sheets: countOf(NotInSquad),
    average_no_dnp: mean(played.map(({ total }) => total)),
    decisive_average: mean(played.map(({ decisive }) => decisive)),
    all_around_average: mean(played.map(({ allAround }) => allAround)),
    minutes_per_game: mean(shown.flatMap(({ score, minutes }) => (score ? minutes : []))),
  };
};
