import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { ScoringTimelineBarRecord } from '@/records/games';
import type {
  FootballFullGameRecord,
  FootballGameEventRecord,
  FootballTeamGameStatsRecord,
  PlayerStatsInFormationRecord,
} from '@/records/liveGames';
import { roundTo, sumBy } from '../core/numbers';
import { getFootballGameState } from '../world/football/clock';
import { countGoalsUntil } from '../world/football/outcome';
import {
  getStatCount,
  calculateScore,
  getPlayerGameStats,
  STARTER_BASE_SCORE,
  SUBSTITUTE_BASE_SCORE,
  type StatName,
  type PlayerGameStats,
} from '../world/football/playerStats';
import { GAME_MINUTES, isGoal, scriptOf, type GameEvent, type Side } from '../world/football/script';
import { isFavorite, type OwnedPlayer } from '../world/ownedPlayers';
import type { Game, Player } from '../world/types';
import { toFootballCommentary } from './footballCommentary';
import { toFootballPlayerStats } from './footballPlayerStats';
import { toGameRow, toGameTeams } from './game';
import { toPlayerLineup } from './lineup';
import { toPlayerRecord, playerStatus } from './player';
import { toClubRecord, toTeamRecord } from './team';

const MINUTES_PER_HALF = GAME_MINUTES / 2;
const playersOf = ({ lines, bench }: Side) => [...lines.flat(), ...bench];

const CARDS = new Set<string>([GameEventTypes.YC, GameEventTypes.Y2C, GameEventTypes.RC]);

const toEventRecord = (gameEvent: GameEvent): FootballGameEventRecord => {
  const { minute, kind, team, by, other, reason } = gameEvent;
  const event = { time: minute, period: minute <= MINUTES_PER_HALF ? 1 : 2, team_id: team };
  if (kind === 'missed penalty') return event;
  if (kind === 'substitution')
    return {
      ...event,
      reason,
      player_on_id: by.id,
      player_on_name: by.shortName,
      player_off_id: other?.id,
      player_off_name: other?.shortName,
    };
  if (isGoal(gameEvent))
    return {
      ...event,
      type: kind,
      scorer_id: by.id,
      scorer_name: by.shortName,
      assistant_id: other?.id,
      assistant_name: other?.shortName,
    };
  return { ...event, type: kind, player_id: by.id, player_name: by.shortName };
};

/** Returns a team's statistics, derived from those of both teams' players. */
const teamStats = (game: Game, side: Side, opponent: Side, moment: number): FootballTeamGameStatsRecord => {
  const count = (countedSide: Side, ...statNames: StatName[]) =>
    sumBy(playersOf(countedSide), (player) => {
      const playerStats = getPlayerGameStats(game, player, moment);
      return sumBy(statNames, (name) => getStatCount(playerStats, name));
    });
  const toPercent = (part: number, rest: number) => (part + rest ? Math.round((1000 * part) / (part + rest)) / 10 : 50);
  const [accuratePasses, missedPasses] = [count(side, 'AccuratePass'), count(side, 'MissedPass')];
  const shotsOnTarget = count(side, 'AdjustedOnTargetScoringAtt');
  return {
    team_id: side.team.id,
    possession: toPercent(accuratePasses + missedPasses, count(opponent, 'AccuratePass', 'MissedPass')),
    shots: shotsOnTarget + count(side, 'BigChanceMissed') + count(opponent, 'OutfielderBlock'),
    big_chances: count(side, 'BigChanceCreated'),
    shots_on_target: shotsOnTarget,
    pass_pct: toPercent(accuratePasses, missedPasses),
    touches: accuratePasses + missedPasses + count(side, 'DuelWon', 'DuelLost', 'PossWon', 'EffectiveClearance'),
    duel_won_pct: toPercent(count(side, 'DuelWon'), count(opponent, 'DuelWon')),
    fouls: count(side, 'Fouls'),
    corners: Math.round(count(opponent, 'EffectiveClearance') / 4),
    offsides: Math.round(count(side, 'PenAreaEntries') / 12),
  };
};

interface FullGameOptions {
  game: Game;
  now: number;
  /** The requesting manager's players in this game. */
  own: OwnedPlayer[];
  isNotified: boolean;
  isFrench: boolean;
}

/**
 * Returns a game with its lineups, events, statistics and commentary. The lineups are left out until they are
 * announced.
 */
export const toFullFootballGame = ({
  game,
  now,
  own,
  isNotified,
  isFrench,
}: FullGameOptions): FootballFullGameRecord => {
  const script = scriptOf(game);
  const { home, away, events } = script;
  const { moment, hasLineups } = getFootballGameState(game, now);

  const toFormationPlayer = (player: Player): PlayerStatsInFormationRecord => {
    const ownedPlayer = own.find((candidate) => candidate.player === player);
    return {
      ...toFootballPlayerStats(player, game, now),
      ...toPlayerRecord(player, now),
      team: toClubRecord(player, now),
      playerStatus: playerStatus(player, now),
      manager_details: ownedPlayer
        ? { in_gallery: true, lineups: ownedPlayer.lineups.map(({ lineup, card }) => toPlayerLineup(lineup, card)) }
        : null,
    };
  };
  const toSideRecord = ({ team, lines, bench, out, timesOnField }: Side) => {
    const hasComeOn = (player: Player) => (timesOnField.get(player)?.from ?? Infinity) <= moment;
    const positions = {
      lineup: lines.map((line) => line.map(toFormationPlayer)),
      substitutes: bench.filter(hasComeOn).map(toFormationPlayer),
      bench: bench.filter((player) => !hasComeOn(player)).map(toFormationPlayer),
      out: out.map(toFormationPlayer),
    };
    return { team: toTeamRecord(team), positions: hasLineups ? positions : { lineup: null } };
  };
  const pastEvents = events.filter(({ minute }) => minute <= moment);
  const getEventRecords = (matches: (event: GameEvent) => boolean) => {
    const eventRecords = pastEvents.filter(matches).map(toEventRecord);
    return eventRecords.length ? eventRecords : null;
  };
  const formatScoreAt = (minute: number) => {
    const goals = countGoalsUntil(script, game, minute);
    return `${goals.home} - ${goals.away}`;
  };
  const teams = toGameTeams(game);
  return {
    game: {
      game: {
        ...toGameRow(game, now),
        ...(hasLineups && { FormationHome: home.formation, FormationAway: away.formation }),
      },
      home_team: teams.home_team_shortname,
      away_team: teams.away_team_shortname,
      home_team_logo: teams.home_team_logo,
      away_team_logo: teams.away_team_logo,
      favorite: isFavorite(own),
      notified: isNotified,
    },
    home: toSideRecord(home),
    away: toSideRecord(away),
    events: {
      goals: getEventRecords(isGoal),
      cards: getEventRecords(({ kind }) => CARDS.has(kind)),
      substitutions: getEventRecords(({ kind }) => kind === 'substitution'),
      halftime: moment >= MINUTES_PER_HALF ? formatScoreAt(MINUTES_PER_HALF) : '',
      fulltime: moment >= GAME_MINUTES ? formatScoreAt(GAME_MINUTES) : '',
    },
    game_team_stats: moment > 0 ? [teamStats(game, home, away, moment), teamStats(game, away, home, moment)] : [],
    commentary: toFootballCommentary(script, moment, isFrench),
  };
};

/** The statistic that each field of a timeline bar counts. */
const TIMELINE_BAR_STATS = {
  goal: 'Goals',
  assist: 'AdjustedGoalAssist',
  redCard: 'RedCard',
  yellowCard: 'YellowCard',
  clearanceOffLine: 'ClearanceOffLine',
  lastManTackle: 'LastManTackle',
  ownGoal: 'OwnGoals',
  errorLedToGoal: 'ErrorLeadToGoal',
  pkWon: 'AssistPenaltyWon',
  pkSave: 'PenaltySave',
  pkConceded: 'PenaltyConceded',
} satisfies Partial<Record<keyof ScoringTimelineBarRecord, StatName>>;

/**
 * Time spans of the timeline's bars. Each bar covers up to five minutes. The last minute of each half has its own bar,
 * which stands for the added time.
 */
const TIMELINE_BAR_SPANS = [0, MINUTES_PER_HALF].flatMap((halfStart) => [
  ...Array.from({ length: MINUTES_PER_HALF / 5 }, (_, i) => halfStart + 5 * i).map((startMin) => {
    return { startMin, from: Math.max(halfStart, startMin - 1), to: startMin + 4, isOvertime: false };
  }),
  {
    startMin: halfStart + MINUTES_PER_HALF,
    from: halfStart + MINUTES_PER_HALF - 1,
    to: halfStart + MINUTES_PER_HALF,
    isOvertime: true,
  },
]);

/** Returns the difference between players' statistics at two moments, with the field names of a timeline bar. */
const getStatChanges = (
  statsBefore: readonly PlayerGameStats[],
  statsAfter: readonly PlayerGameStats[],
): Partial<ScoringTimelineBarRecord> => {
  const count = (allPlayerStats: readonly PlayerGameStats[], name: StatName) =>
    sumBy(allPlayerStats, (playerStats) => getStatCount(playerStats, name));
  return Object.fromEntries(
    Object.entries(TIMELINE_BAR_STATS).map(([field, name]) => [
      field,
      count(statsAfter, name) - count(statsBefore, name),
    ]),
  );
};

/** Returns a bar for each time span so far, with the total points that the team's players earned in it. */
export const toTeamTimeline = (game: Game, team: string, now: number): ScoringTimelineBarRecord[] => {
  const { moment } = getFootballGameState(game, now);
  const { home, away } = scriptOf(game);
  const players = [...(home.team.id === team ? home : away).timesOnField.keys()];
  const getStatsAt = (minute: number) =>
    players.map((player) => getPlayerGameStats(game, player, Math.min(minute, moment)));
  const sumEarnedPoints = (allPlayerStats: readonly PlayerGameStats[]) =>
    allPlayerStats.reduce((sum, playerStats, i) => {
      const { decisive, allAround } = calculateScore(playerStats, players[i]?.position ?? '');
      return (
        sum +
        (playerStats.played
          ? decisive + allAround - (playerStats.started ? STARTER_BASE_SCORE : SUBSTITUTE_BASE_SCORE)
          : 0)
      );
    }, 0);
  return TIMELINE_BAR_SPANS.filter(({ from }) => from < moment).map(({ startMin, from, to, isOvertime }) => {
    const [statsBefore, statsAfter] = [getStatsAt(from), getStatsAt(to)];
    const score = roundTo(sumEarnedPoints(statsAfter) - sumEarnedPoints(statsBefore), 1);
    return { startMin, isOvertime, score, ...getStatChanges(statsBefore, statsAfter) };
  });
};

/** Returns a player's score at the end of each time span in which they were on the field. */
export const toPlayerTimeline = (game: Game, player: Player, now: number): ScoringTimelineBarRecord[] => {
  const { moment } = getFootballGameState(game, now);
  const { home, away, events } = scriptOf(game);
  const timeOnField = home.timesOnField.get(player) ?? away.timesOnField.get(player);
  if (!timeOnField) return [];
  const substitution = events.find(({ kind, other }) => kind === 'substitution' && other === player);
  return TIMELINE_BAR_SPANS.filter(
    ({ from, to }) => from < moment && from < timeOnField.to && to > timeOnField.from,
  ).map(({ startMin, from, to, isOvertime }) => {
    const [statsBefore, statsAfter] = [from, to].map((minute) =>
      getPlayerGameStats(game, player, Math.min(minute, moment)),
    ) as [PlayerGameStats, PlayerGameStats];
    const isInSpan = (minute = 0) => minute > from && minute <= Math.min(to, moment);
    const isInjured = substitution?.reason === GameEventReasons.Injury;
    return {
      startMin,
      isOvertime,
      score: calculateScore(statsAfter, player.position).total,
      ...getStatChanges([statsBefore], [statsAfter]),
      subbedOn: isInSpan(timeOnField.from),
      subbedOff: isInSpan(substitution?.minute) && !isInjured,
      subbedOffInjured: isInSpan(substitution?.minute) && isInjured,
    };
  });
};
