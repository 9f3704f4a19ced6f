import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import { FootballPositions } from '@/constants/positions';
import { memoize } from '../../core/memory';
import { sum, sumBy } from '../../core/numbers';
import { createRandom, type Random } from '../../core/random';
import { isOut } from '../availability';
import { nationalTeamIdOf, squadOf } from '../squads';
import { findTeam, type Team } from '../teams';
import type { Game, Player } from '../types';
import { getExpectedGoals } from './odds';
import { hasInternationalGames } from './schedule';

/**
 * An event in a game. `by` is the player who scores, gets a card, misses a penalty or comes on. `other` is the player
 * who assists, wins or saves the penalty, or goes off.
 */
export interface GameEvent {
  minute: number;
  /** The app has no event types for missed penalties and substitutions. */
  kind: GameEventTypes | 'missed penalty' | 'substitution';
  /** Id of the team that the event belongs to. An own goal belongs to the team that benefits from it. */
  team: string;
  by: Player;
  other?: Player;
  /** The player who conceded the penalty. */
  against?: Player;
  reason?: GameEventReasons;
}

const GOAL_EVENT_TYPES = new Set<string>([GameEventTypes.G, GameEventTypes.PG, GameEventTypes.OG]);
export const isGoal = ({ kind }: GameEvent) => GOAL_EVENT_TYPES.has(kind);

export interface Side {
  team: Team;
  formation: string;
  /** The starting eleven by line, from the goalkeeper to the forwards. */
  lines: Player[][];
  bench: Player[];
  out: Player[];
  /** Minutes in which each player entered and left the field. Only contains players who played. */
  timesOnField: Map<Player, { from: number; to: number }>;
}

export interface Script {
  home: Side;
  away: Side;
  events: GameEvent[];
}

export const GAME_MINUTES = 90;
const BENCH_SIZE = 9;
/** Minutes in which teams can make tactical substitutions. */
const SUBSTITUTION_MINUTES = [46, 58, 62, 66, 71, 75, 79, 84];
const FORMATIONS = ['4-3-3', '4-4-2', '4-2-3-1', '4-1-2-1-2', '5-3-2', '3-4-3'];
const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
/** How likely players of each position are to score or assist, relative to each other. */
const SCORING_WEIGHTS: Record<string, number> = { [Forward]: 6, [Midfielder]: 2.5, [Defender]: 0.7, [Goalkeeper]: 0 };

/** Returns the average talent of the starting eleven. */
const getStrength = ({ lines }: Side) => {
  const starters = lines.flat();
  return sumBy(starters, ({ talent }) => talent) / starters.length;
};

const createSide = (game: Game, team: Team, random: Random): Side => {
  const squad = squadOf(team, game.kickOff);
  const away = (player: Player) => !team.isNational && hasInternationalGames(game.gameweek) && nationalTeamIdOf(player);
  const canPlay = (player: Player) => !isOut(player, game.gameweek) && !away(player);
  const formByPlayer = new Map(squad.map((player) => [player, player.talent + random.deviation() * 4]));
  const availablePlayers = squad
    .filter(canPlay)
    .sort((a, b) => (formByPlayer.get(b) ?? 0) - (formByPlayer.get(a) ?? 0));

  const formation = random.pick(FORMATIONS);
  const lineSizes = formation.split('-').map(Number);
  /** Takes the best available players of a position, or other outfield players if there are too few. */
  const takePlayers = (position: string, count: number) =>
    Array.from({ length: count }).flatMap(() => {
      const index = availablePlayers.findIndex((player) => player.position === position);
      const bestOutfielderIndex = availablePlayers.findIndex((player) => player.position !== Goalkeeper);
      return availablePlayers.splice(index < 0 ? Math.max(bestOutfielderIndex, 0) : index, 1);
    });
  const getLinePosition = (line: number) =>
    line === 0 ? Defender : line === lineSizes.length - 1 ? Forward : Midfielder;
  const lines = [
    takePlayers(Goalkeeper, 1),
    ...lineSizes.map((count, line) => takePlayers(getLinePosition(line), count)),
  ];
  const bench = [...takePlayers(Goalkeeper, 1), ...availablePlayers.splice(0, BENCH_SIZE - 1)];
  const selectedPlayers = new Set([...lines.flat(), ...bench]);
  const timesOnField = new Map(lines.flat().map((player) => [player, { from: 0, to: GAME_MINUTES }]));
  return { team, formation, lines, bench, out: squad.filter((player) => !selectedPlayers.has(player)), timesOnField };
};

const pickByWeight = (random: Random, players: Player[]) => {
  const weights = players.map(({ position }) => SCORING_WEIGHTS[position] ?? 1);
  let remaining = random.next() * sum(weights);
  return players.find((_, i) => (remaining -= weights[i] ?? 0) < 0) ?? (players.at(-1) as Player);
};

const simulateEvents = (home: Side, away: Side, random: Random): GameEvent[] => {
  const events: GameEvent[] = [];
  const bookedPlayers = new Set<Player>();
  const expectedGoals = getExpectedGoals(getStrength(home) - getStrength(away));
  const sides = [
    { side: home, other: away, goals: expectedGoals.home, changes: random.sample(SUBSTITUTION_MINUTES, 4) },
    { side: away, other: home, goals: expectedGoals.away, changes: random.sample(SUBSTITUTION_MINUTES, 4) },
  ];
  const playersBySide = new Map([home, away].map((side) => [side, side.lines.flat()]));
  const onField = (side: Side) => playersBySide.get(side) ?? [];
  const removeFromField = (side: Side, player: Player, minute: number) => {
    const timeOnField = side.timesOnField.get(player);
    if (timeOnField) timeOnField.to = minute;
    onField(side).splice(onField(side).indexOf(player), 1);
  };

  const attack = (minute: number, side: Side, other: Side) => {
    const players = onField(side);
    const scorer = pickByWeight(random, players);
    const assister = random.chance(0.75) ? pickByWeight(random, players) : undefined;
    const team = side.team.id;
    const roll = random.next();
    if (roll < 0.03) events.push({ minute, kind: GameEventTypes.OG, team, by: random.pick(onField(other)) });
    else if (roll < 0.06) {
      const keeper = onField(other).find(({ position }) => position === Goalkeeper);
      events.push({
        minute,
        kind: 'missed penalty',
        team,
        by: scorer,
        other: keeper,
        against: random.pick(onField(other)),
      });
    } else if (roll < 0.14)
      events.push({
        minute,
        kind: GameEventTypes.PG,
        team,
        by: scorer,
        other: assister,
        against: random.pick(onField(other)),
      });
    else
      events.push({
        minute,
        kind: GameEventTypes.G,
        team,
        by: scorer,
        other: assister === scorer ? undefined : assister,
      });
  };

  const bookPlayer = (minute: number, side: Side) => {
    const player = random.pick(onField(side));
    const reason = random.chance(0.85) ? GameEventReasons.Foul : GameEventReasons.Dissent;
    const isStraightRed = random.chance(0.03);
    const kind = isStraightRed ? GameEventTypes.RC : bookedPlayers.has(player) ? GameEventTypes.Y2C : GameEventTypes.YC;
    events.push({ minute, kind, team: side.team.id, by: player, reason });
    bookedPlayers.add(player);
    if (kind !== GameEventTypes.YC) removeFromField(side, player, minute);
  };

  const makeSubstitution = (minute: number, side: Side, reason: GameEventReasons) => {
    const playerOff = random.pick(onField(side).filter(({ position }) => position !== Goalkeeper));
    const remaining = side.bench.filter((player) => !side.timesOnField.has(player) && player.position !== Goalkeeper);
    const playerOn = remaining.find(({ position }) => position === playerOff.position) ?? remaining[0];
    if (!playerOn) return;
    removeFromField(side, playerOff, minute);
    side.timesOnField.set(playerOn, { from: minute, to: GAME_MINUTES });
    onField(side).push(playerOn);
    events.push({ minute, kind: 'substitution', team: side.team.id, by: playerOn, other: playerOff, reason });
  };

  for (let minute = 1; minute < GAME_MINUTES; minute++)
    for (const { side, other, goals, changes } of sides) {
      if (random.chance(goals / GAME_MINUTES)) attack(minute, side, other);
      if (random.chance(0.022)) bookPlayer(minute, side);
      if (changes.includes(minute)) makeSubstitution(minute, side, GameEventReasons.Tactical);
      else if (minute < 46 && random.chance(0.002)) makeSubstitution(minute, side, GameEventReasons.Injury);
    }
  return events;
};

/** Simulates a whole game, including its lineups. */
export const writeScript = (game: Game): Script => {
  const random = createRandom('script', game.id);
  const home = createSide(game, findTeam(game.home), random);
  const away = createSide(game, findTeam(game.away), random);
  return { home, away, events: simulateEvents(home, away, random) };
};

/** Returns a game's script. Only a few are cached, enough for the games that are being watched. */
export const scriptOf = memoize(60, writeScript, ({ id }: Game) => id);
