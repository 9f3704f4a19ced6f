import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { ScoringTimelineBarRecord } from '@/records/games';
import type {
  FootballFullGameRecord,
  FootballGameEventRecord,
  FootballTeamGameStatsRecord,
  PlayerStatsInFormationRecord,
} from '@/records/liveGames';
import { rounded, sumOf } from '../core/numbers';
import { footballState } from '../world/football/clock';
import { goalsUntil } from '../world/football/outcome';
import { GAME_LENGTH, scriptOf, type GameEvent, type Side, isGoal } from '../world/football/script';
import { countOf, scoreOf, sheetOf, STARTER, SUBSTITUTE, type CountName, type Sheet } from '../world/football/sheet';
import { isFavourite, type OwnPlayer } from '../world/ownPlayers';
import type { Game, Player } from '../world/types';
import { footballCommentary } from './footballCommentary';
import { footballStats } from './footballStats';
import { gameRow, gameTeams } from './game';
import { lineupOfPlayer } from './lineup';
import { playerRecord, playerStatus } from './player';
import { clubRecord, teamRecord } from './team';

const HALF = GAME_LENGTH / 2;
const playersOf = ({ lines, bench }: Side) => [...lines.flat(), ...bench];

const CARDS = new Set<string>([GameEventTypes.YC, GameEventTypes.Y2C, GameEventTypes.RC]);

const eventRecord = (gameEvent: GameEvent): FootballGameEventRecord => {
  const { minute, kind, team, by, other, reason } = gameEvent;
  const event = { time: minute, period: minute <= HALF ? 1 : 2, team_id: team };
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

/** What one side did together, in figures that grow with what its players did. */
const teamStats = (game: Game, side: Side, other: Side, moment: number): FootballTeamGameStatsRecord => {
  const count = (of: Side, ...names: CountName[]) =>
    sumOf(playersOf(of), (player) => {
      const sheet = sheetOf(game, player, moment);
      return sumOf(names, (name) => countOf(sheet, name));
    });
  const share = (own: number, rest: number) => (own + rest ? Math.round((1000 * own) / (own + rest)) / 10 : 50);
  const [passes, missed] = [count(side, 'AccuratePass'), count(side, 'MissedPass')];
  const onTarget = count(side, 'AdjustedOnTargetScoringAtt');
  return {
    team_id: side.team.id,
    possession: share(passes + missed, count(other, 'AccuratePass', 'MissedPass')),
    shots: onTarget + count(side, 'BigChanceMissed') + count(other, 'OutfielderBlock'),
    big_chances: count(side, 'BigChanceCreated'),
    shots_on_target: onTarget,
    pass_pct: share(passes, missed),
    touches: passes + missed + count(side, 'DuelWon', 'DuelLost', 'PossWon', 'EffectiveClearance'),
    duel_won_pct: share(count(side, 'DuelWon'), count(other, 'DuelWon')),
    fouls: count(side, 'Fouls'),
    corners: Math.round(count(other, 'EffectiveClearance') / 4),
    offsides: Math.round(count(side, 'PenAreaEntries') / 12),
  };
};

interface Asked {
  game: Game;
  now: number;
  /** The players of the manager who asks, in this game. */
  own: OwnPlayer[];
  isNotified: boolean;
  isFrench: boolean;
}

/** All about a game: before its line-ups little more than who plays. */
export const fullFootballGame = ({ game, now, own, isNotified, isFrench }: Asked): FootballFullGameRecord => {
  const script = scriptOf(game);
  const { home, away, events } = script;
  const { moment, hasLineups } = footballState(game, now);

  const inFormation = (player: Player): PlayerStatsInFormationRecord => {
    const owned = own.find((one) => one.player === player);
    return {
      ...footballStats(player, game, now),
      ...playerRecord(player, now),
      team: clubRecord(player, now),
      playerStatus: playerStatus(player, now),
      manager_details: owned
        ? { in_gallery: true, lineups: owned.lineups.map(({ lineup, card }) => lineupOfPlayer(lineup, card)) }
        : null,
    };
  };
  const sideRecord = ({ team, lines, bench, out, stays }: Side) => {
    const hasComeOn = (player: Player) => (stays.get(player)?.from ?? Infinity) <= moment;
    const positions = {
      lineup: lines.map((line) => line.map(inFormation)),
      substitutes: bench.filter(hasComeOn).map(inFormation),
      bench: bench.filter((player) => !hasComeOn(player)).map(inFormation),
      out: out.map(inFormation),
    };
    return { team: teamRecord(team), positions: hasLineups ? positions : { lineup: null } };
  };
  const seen = events.filter(({ minute }) => minute <= moment);
  const listOf = (isMeant: (event: GameEvent) => boolean) => {
    const list = seen.filter(isMeant).map(eventRecord);
    return list.length ? list : null;
  };
  const scoreAt = (minute: number) => {
    const goals = goalsUntil(script, game, minute);
    return `${goals.home} - ${goals.away}`;
  };
  const teams = gameTeams(game);
  return {
    game: {
      game: {
        ...gameRow(game, now),
        ...(hasLineups && { FormationHome: home.formation, FormationAway: away.formation }),
      },
      home_team: teams.home_team_shortname,
      away_team: teams.away_team_shortname,
      home_team_logo: teams.home_team_logo,
      away_team_logo: teams.away_team_logo,
      favorite: isFavourite(own),
      notified: isNotified,
    },
    home: sideRecord(home),
    away: sideRecord(away),
    events: {
      goals: listOf(isGoal),
      cards: listOf(({ kind }) => CARDS.has(kind)),
      substitutions: listOf(({ kind }) => kind === 'substitution'),
      halftime: moment >= HALF ? scoreAt(HALF) : '',
      fulltime: moment >= GAME_LENGTH ? scoreAt(GAME_LENGTH) : '',
    },
    game_team_stats: moment > 0 ? [teamStats(game, home, away, moment), teamStats(game, away, home, moment)] : [],
    commentary: footballCommentary(script, moment, isFrench),
  };
};

/** What a bar counts, by what score sheets call it. */
const COUNTS = {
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
} satisfies Partial<Record<keyof ScoringTimelineBarRecord, CountName>>;

/** Five minutes each; the last minute of a half stands for its added time. */
const SPANS = [0, HALF].flatMap((start) => [
  ...Array.from({ length: HALF / 5 }, (_, i) => start + 5 * i).map((startMin) => {
    return { startMin, from: Math.max(start, startMin - 1), to: startMin + 4, isOvertime: false };
  }),
  { startMin: start + HALF, from: start + HALF - 1, to: start + HALF, isOvertime: true },
]);

/** What players did in a span, by the names that bars have. */
const countsBetween = (before: readonly Sheet[], after: readonly Sheet[]): Partial<ScoringTimelineBarRecord> => {
  const count = (sheets: readonly Sheet[], name: CountName) => sumOf(sheets, (sheet) => countOf(sheet, name));
  return Object.fromEntries(
    Object.entries(COUNTS).map(([field, name]) => [field, count(after, name) - count(before, name)]),
  );
};

/** What a team's players earned together, span by span, up to the present. */
export const teamTimeline = (game: Game, team: string, now: number): ScoringTimelineBarRecord[] => {
  const { moment } = footballState(game, now);
  const { home, away } = scriptOf(game);
  const players = [...(home.team.id === team ? home : away).stays.keys()];
  const sheetsAt = (minute: number) => players.map((player) => sheetOf(game, player, Math.min(minute, moment)));
  const earned = (sheets: readonly Sheet[]) =>
    sheets.reduce((sum, sheet, i) => {
      const { decisive, allAround } = scoreOf(sheet, players[i]?.position ?? '');
      return sum + (sheet.played ? decisive + allAround - (sheet.started ? STARTER : SUBSTITUTE) : 0);
    }, 0);
  return SPANS.filter(({ from }) => from < moment).map(({ startMin, from, to, isOvertime }) => {
    const [before, after] = [sheetsAt(from), sheetsAt(to)];
    const score = rounded(earned(after) - earned(before), 1);
    return { startMin, isOvertime, score, ...countsBetween(before, after) };
  });
};

/** How a player's score stood after each span in which he was on the field. */
export const playerTimeline = (game: Game, player: Player, now: number): ScoringTimelineBarRecord[] => {
  const { moment } = footballState(game, now);
  const { home, away, events } = scriptOf(game);
  const stay = home.stays.get(player) ?? away.stays.get(player);
  if (!stay) return [];
  const change = events.find(({ kind, other }) => kind === 'substitution' && other === player);
  return SPANS.filter(({ from, to }) => from < moment && from < stay.to && to > stay.from).map(
    ({ startMin, from, to, isOvertime }) => {
      const [before, after] = [from, to].map((minute) => sheetOf(game, player, Math.min(minute, moment))) as [
        Sheet,
        Sheet,
      ];
      const holds = (minute = 0) => minute > from && minute <= Math.min(to, moment);
      const isHurt = change?.reason === GameEventReasons.Injury;
      return {
        startMin,
        isOvertime,
        score: scoreOf(after, player.position).total,
        ...countsBetween([before], [after]),
        subbedOn: holds(stay.from),
        subbedOff: holds(change?.minute) && !isHurt,
        subbedOffInjured: holds(change?.minute) && isHurt,
      };
    },
  );
};
