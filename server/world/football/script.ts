import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import { FootballPositions } from '@/constants/positions';
import { remembered } from '../../core/memory';
import { sum, sumOf } from '../../core/numbers';
import { chanceFor, type Chance } from '../../core/random';
import { isOut } from '../availability';
import { nationalTeamOf, squadOf } from '../squads';
import { findTeam, type Team } from '../teams';
import type { Game, Player } from '../types';
import { expectedGoals } from './odds';
import { playsInternationals } from './schedule';

/**
 * What happens in a game. `by` scores, is booked, misses or comes on; `other` assists, saves, goes off or was fouled for
 * the penalty.
 */
export interface GameEvent {
  minute: number;
  /** Besides the app's kinds: a missed penalty, and a substitution. */
  kind: GameEventTypes | 'missed penalty' | 'substitution';
  /** The team that it counts for: with an own goal, the one that gets it. */
  team: string;
  by: Player;
  other?: Player;
  /** Who gave the penalty away. */
  against?: Player;
  reason?: GameEventReasons;
}

const GOALS = new Set<string>([GameEventTypes.G, GameEventTypes.PG, GameEventTypes.OG]);
export const isGoal = ({ kind }: GameEvent) => GOALS.has(kind);

export interface Side {
  team: Team;
  formation: string;
  /** The starting eleven, from the goalkeeper to the forwards. */
  lines: Player[][];
  bench: Player[];
  out: Player[];
  /** When each player who played was on the field. */
  stays: Map<Player, { from: number; to: number }>;
}

export interface Script {
  home: Side;
  away: Side;
  events: GameEvent[];
}

export const GAME_LENGTH = 90;
const BENCH = 9;
/** When a team may change players. */
const CHANGES = [46, 58, 62, 66, 71, 75, 79, 84];
const FORMATIONS = ['4-3-3', '4-4-2', '4-2-3-1', '4-1-2-1-2', '5-3-2', '3-4-3'];
const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
/** How likely players of a position are to score. */
const SCORERS: Record<string, number> = { [Forward]: 6, [Midfielder]: 2.5, [Defender]: 0.7, [Goalkeeper]: 0 };

/** How good those are who start. */
const strengthOf = ({ lines }: Side) => {
  const eleven = lines.flat();
  return sumOf(eleven, ({ talent }) => talent) / eleven.length;
};

const pickSide = (game: Game, team: Team, chance: Chance): Side => {
  const squad = squadOf(team, game.kickOff);
  const away = (player: Player) => !team.isNational && playsInternationals(game.gameweek) && nationalTeamOf(player);
  const canPlay = (player: Player) => !isOut(player, game.gameweek) && !away(player);
  const form = new Map(squad.map((player) => [player, player.talent + chance.swing() * 4]));
  const ready = squad.filter(canPlay).sort((a, b) => (form.get(b) ?? 0) - (form.get(a) ?? 0));

  const formation = chance.pick(FORMATIONS);
  const counts = formation.split('-').map(Number);
  /** The best ones of a position; whoever is left fills the gap when it runs short. */
  const take = (position: string, count: number) =>
    Array.from({ length: count }).flatMap(() => {
      const place = ready.findIndex((player) => player.position === position);
      const substitute = ready.findIndex((player) => player.position !== Goalkeeper);
      return ready.splice(place < 0 ? Math.max(substitute, 0) : place, 1);
    });
  const positionOf = (line: number) => (line === 0 ? Defender : line === counts.length - 1 ? Forward : Midfielder);
  const lines = [take(Goalkeeper, 1), ...counts.map((count, line) => take(positionOf(line), count))];
  const bench = [...take(Goalkeeper, 1), ...ready.splice(0, BENCH - 1)];
  const chosen = new Set([...lines.flat(), ...bench]);
  const stays = new Map(lines.flat().map((player) => [player, { from: 0, to: GAME_LENGTH }]));
  return { team, formation, lines, bench, out: squad.filter((player) => !chosen.has(player)), stays };
};

const weighted = (chance: Chance, players: Player[]) => {
  const weights = players.map(({ position }) => SCORERS[position] ?? 1);
  let rest = chance.next() * sum(weights);
  return players.find((_, i) => (rest -= weights[i] ?? 0) < 0) ?? (players.at(-1) as Player);
};

const play = (home: Side, away: Side, chance: Chance): GameEvent[] => {
  const events: GameEvent[] = [];
  const booked = new Set<Player>();
  const goals = expectedGoals(strengthOf(home) - strengthOf(away));
  const sides = [
    { side: home, other: away, goals: goals.home, changes: chance.some(CHANGES, 4) },
    { side: away, other: home, goals: goals.away, changes: chance.some(CHANGES, 4) },
  ];
  const fields = new Map([home, away].map((side) => [side, side.lines.flat()]));
  const onField = (side: Side) => fields.get(side) ?? [];
  const leave = (side: Side, player: Player, minute: number) => {
    const stay = side.stays.get(player);
    if (stay) stay.to = minute;
    onField(side).splice(onField(side).indexOf(player), 1);
  };

  const attack = (minute: number, side: Side, other: Side) => {
    const players = onField(side);
    const scorer = weighted(chance, players);
    const assistant = chance.happens(0.75) ? weighted(chance, players) : undefined;
    const team = side.team.id;
    const draw = chance.next();
    if (draw < 0.03) events.push({ minute, kind: GameEventTypes.OG, team, by: chance.pick(onField(other)) });
    else if (draw < 0.06) {
      const keeper = onField(other).find(({ position }) => position === Goalkeeper);
      events.push({
        minute,
        kind: 'missed penalty',
        team,
        by: scorer,
        other: keeper,
        against: chance.pick(onField(other)),
      });
    } else if (draw < 0.14)
      events.push({
        minute,
        kind: GameEventTypes.PG,
        team,
        by: scorer,
        other: assistant,
        against: chance.pick(onField(other)),
      });
    else
      events.push({
        minute,
        kind: GameEventTypes.G,
        team,
        by: scorer,
        other: assistant === scorer ? undefined : assistant,
      });
  };

  const book = (minute: number, side: Side) => {
    const player = chance.pick(onField(side));
    const reason = chance.happens(0.85) ? GameEventReasons.Foul : GameEventReasons.Dissent;
    const straight = chance.happens(0.03);
    const kind = straight ? GameEventTypes.RC : booked.has(player) ? GameEventTypes.Y2C : GameEventTypes.YC;
    events.push({ minute, kind, team: side.team.id, by: player, reason });
    booked.add(player);
    if (kind !== GameEventTypes.YC) leave(side, player, minute);
  };

  const change = (minute: number, side: Side, reason: GameEventReasons) => {
    const off = chance.pick(onField(side).filter(({ position }) => position !== Goalkeeper));
    const rest = side.bench.filter((player) => !side.stays.has(player) && player.position !== Goalkeeper);
    const on = rest.find(({ position }) => position === off.position) ?? rest[0];
    if (!on) return;
    leave(side, off, minute);
    side.stays.set(on, { from: minute, to: GAME_LENGTH });
    onField(side).push(on);
    events.push({ minute, kind: 'substitution', team: side.team.id, by: on, other: off, reason });
  };

  for (let minute = 1; minute < GAME_LENGTH; minute++)
    for (const { side, other, goals, changes } of sides) {
      if (chance.happens(goals / GAME_LENGTH)) attack(minute, side, other);
      if (chance.happens(0.022)) book(minute, side);
      if (changes.includes(minute)) change(minute, side, GameEventReasons.Tactical);
      else if (minute < 46 && chance.happens(0.002)) change(minute, side, GameEventReasons.Injury);
    }
  return events;
};

/** All that happens in a game, from its line-ups to the last minute. */
export const writeScript = (game: Game): Script => {
  const chance = chanceFor('script', game.id);
  const home = pickSide(game, findTeam(game.home), chance);
  const away = pickSide(game, findTeam(game.away), chance);
  return { home, away, events: play(home, away, chance) };
};

/** The scripts of the games that are watched. Of all others, only the outcome is kept. */
export const scriptOf = remembered(60, writeScript, ({ id }: Game) => id);
