import { BaseballHalf, BaseballPitchOutcome as Outcome } from '@/constants/liveEvents';
import type { BaseballPitchRecord } from '@/records/baseballGames';
import { createEmptyStats, calculateScores, getStatsByPlayer } from '../world/baseball/playerStats';
import {
  findAtBat,
  countPitches,
  pitchesOf,
  scriptOf,
  type AtBat,
  type PitchingChange,
} from '../world/baseball/script';
import type { Game, GameState, Player } from '../world/types';

const HIT_OUTCOMES: Outcome[] = [Outcome.aS, Outcome.aD, Outcome.aT, Outcome.aHR];

/** Returns the runs, hits and errors of each inning up to the current one. */
const getInningDetails = (atBats: AtBat[], inning: number) => {
  const innings = Array.from({ length: inning }, () => ({
    home: { runs: 0, hits: 0, errors: 0 },
    away: { runs: 0, hits: 0, errors: 0 },
  }));
  for (const { inning: number, half, runs, outcome } of atBats) {
    const inningTotals = innings[number - 1];
    if (!inningTotals) continue;
    const [batting, fielding] =
      half === BaseballHalf.B ? [inningTotals.home, inningTotals.away] : [inningTotals.away, inningTotals.home];
    batting.runs += runs.length;
    if (HIT_OUTCOMES.includes(outcome)) batting.hits++;
    if (outcome === Outcome.aROE) fielding.errors++;
  }
  return innings;
};

/** Converts a pitch's position to the app's scale, where the edges of the strike zone are at -100 and 100. */
const toLivePitch = ({ outcome, x, y }: ReturnType<typeof pitchesOf>[0]) => ({
  outcome,
  pitchX: Math.round(100 * x),
  pitchY: Math.round(100 * y),
});

export const toBaseballGameFields = (game: Game, { moment }: GameState) => {
  if (moment < 0) return { InningDetails: [], LiveDetails: null };
  const script = scriptOf(game);
  const { place, pitches } = findAtBat(script, moment);
  const currentAtBat = script.atBats[place] ?? script.atBats.at(-1);
  const previousAtBat = script.atBats[place - 1];
  const isSameHalf = previousAtBat?.half === currentAtBat?.half && previousAtBat?.inning === currentAtBat?.inning;
  const bases = isSameHalf ? (previousAtBat?.bases ?? []) : [];
  return {
    InningDetails: getInningDetails(script.atBats.slice(0, place), currentAtBat?.inning ?? 0),
    LiveDetails: currentAtBat && {
      inning: currentAtBat.inning,
      half: currentAtBat.half,
      atBat: currentAtBat.hitter.id,
      pitching: currentAtBat.pitcher.id,
      lineupPosition: currentAtBat.order,
      runners: bases.flatMap((player, i) => (player ? [{ base: i + 1, playerId: player.id }] : [])),
      pitches: pitchesOf(game, currentAtBat, place).slice(0, pitches).map(toLivePitch),
    },
  };
};

export const toBaseballPlayerStats = (player: Player, game: Game, { moment }: GameState) => {
  const script = scriptOf(game);
  const playerStats = moment > 0 ? getStatsByPlayer(script, moment).get(player) : undefined;
  const side = script.sides.find(({ hitters, pitchers, bench }) =>
    [...hitters, ...pitchers, ...bench].includes(player),
  );
  const { batting, pitching, total } = playerStats
    ? calculateScores(playerStats)
    : { batting: 0, pitching: 0, total: 0 };
  return {
    ...(playerStats ?? createEmptyStats()),
    InningsPitched: Math.floor((playerStats?.EliminatedBatters ?? 0) / 3),
    GameId: game.id,
    PlayerId: player.id,
    TeamId: side?.team ?? '',
    Position: player.position,
    LineupPosition: (side?.hitters.indexOf(player) ?? -1) + 1,
    Started: !!side && [...side.hitters, side.pitchers[0]].includes(player),
    Played: !!playerStats,
    OnRoster: !!side,
    Score: total,
    VX5Score: total,
    BattingScore: batting,
    PitchingScore: pitching,
  };
};

/**
 * At-bats and pitching changes share one sequence. At-bats have odd numbers, and a pitching change has the even number
 * before the next at-bat.
 */
const getAtBatSequenceNumber = (index: number) => 2 * index + 1;
const getPitchingChangeSequenceNumber = ({ before }: PitchingChange) => 2 * before;

const OUTCOME_DESCRIPTIONS: Partial<Record<Outcome, string>> = {
  [Outcome.bB]: 'walks',
  [Outcome.aHBP]: 'is hit by a pitch',
  [Outcome.aS]: 'singles',
  [Outcome.aD]: 'doubles',
  [Outcome.aT]: 'triples',
  [Outcome.aHR]: 'hits a home run',
  [Outcome.aROE]: 'reaches on an error',
  [Outcome.kKS]: 'strikes out swinging',
  [Outcome.kKL]: 'strikes out looking',
  [Outcome.oGO]: 'grounds out',
  [Outcome.oFO]: 'flies out',
  [Outcome.oLO]: 'lines out',
  [Outcome.oPO]: 'pops out',
};

const getAtBatId = (game: Game, index: number) => `${game.id}-${index}`;

/** Returns an at-bat's first `count` pitches. The last pitch of the at-bat lists the runners who scored. */
export const toPitchRecords = (game: Game, atBat: AtBat, index: number, count: number): BaseballPitchRecord[] =>
  pitchesOf(game, atBat, index)
    .slice(0, count)
    .map((pitch, i) => ({
      id: `${getAtBatId(game, index)}-${i}`,
      type: 'pitch',
      outcome_id: pitch.outcome,
      count: { pitch_count: i + 1 },
      pitcher: { pitch_type: pitch.kind, pitch_speed: pitch.speed },
      runners:
        i === countPitches(atBat) - 1
          ? atBat.runs.map(({ id, matchName }) => ({ id, description: `${matchName} scores` }))
          : [],
    }));

/** Returns an at-bat without its pitches. */
export const toAtBatRecord = (game: Game, { hitter, pitcher, outcome }: AtBat, index: number, isOver: boolean) => ({
  id: getAtBatId(game, index),
  sequence_number: getAtBatSequenceNumber(index),
  hitter_id: hitter.id,
  pitcher_id: pitcher.id,
  description: isOver ? `${hitter.matchName} ${OUTCOME_DESCRIPTIONS[outcome]}` : `${hitter.matchName} at bat`,
});

export const toPitchingChangeRecord = (game: Game, change: PitchingChange) => ({
  id: `${game.id}-change-${change.before}`,
  sequence_number: getPitchingChangeSequenceNumber(change),
  player_id: change.on.id,
  team_id: change.team,
  position: 0,
  order: 0,
  description: `${change.on.matchName} pitches for ${change.off.matchName}`,
});

/**
 * Returns the events that a game's subscribers receive when a pitch is thrown. `gameRow` is the game as it appears in
 * lists.
 */
export const getBaseballEvents = (game: Game, { moment }: GameState, gameRow: object) => {
  const script = scriptOf(game);
  // Looks up the moment before the pitch, because after its last pitch, an at-bat is no longer the current one.
  const { place, pitches } = findAtBat(script, moment - 1);
  const atBat = script.atBats[place];
  if (!atBat) return [];
  const { inning, half } = atBat;
  const isOver = pitches === countPitches(atBat) - 1;
  const atBatEvent = {
    event: 'mlb_live_new_at_bat',
    data: { game_id: game.id, half, inning, at_bat: toAtBatRecord(game, atBat, place, isOver) },
  };
  const changes = pitches ? [] : script.changes.filter(({ before }) => before === place);
  return [
    ...changes.map((change) => {
      const { id, sequence_number, player_id, team_id, position, order, description } = toPitchingChangeRecord(
        game,
        change,
      );
      return {
        event: 'mlb_live_new_lineup',
        data: {
          game_id: game.id,
          Id: id,
          SequenceNumber: sequence_number,
          Half: half,
          Inning: inning,
          PlayerId: player_id,
          TeamId: team_id,
          Position: position,
          Order: order,
          Description: description,
        },
      };
    }),
    ...(pitches && !isOver ? [] : [atBatEvent]),
    {
      event: 'mlb_live_new_pitch',
      data: {
        game_id: game.id,
        at_bat_id: getAtBatId(game, place),
        pitch: toPitchRecords(game, atBat, place, pitches + 1).at(-1),
      },
    },
    { event: 'mlb_live_event', data: gameRow },
  ];
};
