import { BaseballHalf, BaseballPitchOutcome as Outcome } from '@/constants/liveEvents';
import type { BaseballPitchRecord } from '@/records/baseballGames';
import { atBatAt, pitchCount, pitchesOf, scriptOf, type AtBat, type Change } from '../world/baseball/script';
import { emptySheet, scoresOf, sheetsIn } from '../world/baseball/sheet';
import type { Game, GameState, Player } from '../world/types';

const HITS: Outcome[] = [Outcome.aS, Outcome.aD, Outcome.aT, Outcome.aHR];

/** Runs, hits and errors, inning by inning, up to the one that is on. */
const inningDetails = (atBats: AtBat[], inning: number) => {
  const innings = Array.from({ length: inning }, () => ({
    home: { runs: 0, hits: 0, errors: 0 },
    away: { runs: 0, hits: 0, errors: 0 },
  }));
  for (const { inning: number, half, runs, outcome } of atBats) {
    const line = innings[number - 1];
    if (!line) continue;
    const [batting, fielding] = half === BaseballHalf.B ? [line.home, line.away] : [line.away, line.home];
    batting.runs += runs.length;
    if (HITS.includes(outcome)) batting.hits++;
    if (outcome === Outcome.aROE) fielding.errors++;
  }
  return innings;
};

/** The edges of the strike zone lie at 100 on every side. */
const pitchInZone = ({ outcome, x, y }: ReturnType<typeof pitchesOf>[0]) => ({
  outcome,
  pitchX: Math.round(100 * x),
  pitchY: Math.round(100 * y),
});

export const baseballRow = (game: Game, { moment }: GameState) => {
  if (moment < 0) return { InningDetails: [], LiveDetails: null };
  const script = scriptOf(game);
  const { place, pitches } = atBatAt(script, moment);
  const current = script.atBats[place] ?? script.atBats.at(-1);
  const before = script.atBats[place - 1];
  const isSameHalf = before?.half === current?.half && before?.inning === current?.inning;
  const bases = isSameHalf ? (before?.bases ?? []) : [];
  return {
    InningDetails: inningDetails(script.atBats.slice(0, place), current?.inning ?? 0),
    LiveDetails: current && {
      inning: current.inning,
      half: current.half,
      atBat: current.hitter.id,
      pitching: current.pitcher.id,
      lineupPosition: current.order,
      runners: bases.flatMap((player, i) => (player ? [{ base: i + 1, playerId: player.id }] : [])),
      pitches: pitchesOf(game, current, place).slice(0, pitches).map(pitchInZone),
    },
  };
};

/** A player's statistics in a game. */
export const baseballStats = (player: Player, game: Game, { moment }: GameState) => {
  const script = scriptOf(game);
  const sheet = moment > 0 ? sheetsIn(script, moment).get(player) : undefined;
  const side = script.sides.find(({ hitters, pitchers, bench }) =>
    [...hitters, ...pitchers, ...bench].includes(player),
  );
  const { batting, pitching, total } = sheet ? scoresOf(sheet) : { batting: 0, pitching: 0, total: 0 };
  return {
    ...(sheet ?? emptySheet()),
    InningsPitched: Math.floor((sheet?.EliminatedBatters ?? 0) / 3),
    GameId: game.id,
    PlayerId: player.id,
    TeamId: side?.team ?? '',
    Position: player.position,
    LineupPosition: (side?.hitters.indexOf(player) ?? -1) + 1,
    Started: !!side && [...side.hitters, side.pitchers[0]].includes(player),
    Played: !!sheet,
    OnRoster: !!side,
    Score: total,
    VX5Score: total,
    BattingScore: batting,
    PitchingScore: pitching,
  };
};

/** At-bats and new pitchers are counted together, in the order in which they come. */
const sequenceOfAtBat = (place: number) => 2 * place + 1;
const sequenceOfChange = ({ before }: Change) => 2 * before;

const RESULTS: Partial<Record<Outcome, string>> = {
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

const atBatId = (game: Game, place: number) => `${game.id}-${place}`;

/** So many of an at-bat's pitches. The last one tells who came home on it. */
export const pitchRecords = (game: Game, atBat: AtBat, place: number, count: number): BaseballPitchRecord[] =>
  pitchesOf(game, atBat, place)
    .slice(0, count)
    .map((pitch, i) => ({
      id: `${atBatId(game, place)}-${i}`,
      type: 'pitch',
      outcome_id: pitch.outcome,
      count: { pitch_count: i + 1 },
      pitcher: { pitch_type: pitch.kind, pitch_speed: pitch.speed },
      runners:
        i === pitchCount(atBat) - 1
          ? atBat.runs.map(({ id, matchName }) => ({ id, description: `${matchName} scores` }))
          : [],
    }));

/** An at-bat without its pitches. */
export const atBatRecord = (game: Game, { hitter, pitcher, outcome }: AtBat, place: number, isOver: boolean) => ({
  id: atBatId(game, place),
  sequence_number: sequenceOfAtBat(place),
  hitter_id: hitter.id,
  pitcher_id: pitcher.id,
  description: isOver ? `${hitter.matchName} ${RESULTS[outcome]}` : `${hitter.matchName} at bat`,
});

export const changeRecord = (game: Game, change: Change) => ({
  id: `${game.id}-change-${change.before}`,
  sequence_number: sequenceOfChange(change),
  player_id: change.on.id,
  team_id: change.team,
  position: 0,
  order: 0,
  description: `${change.on.matchName} pitches for ${change.off.matchName}`,
});

/** What followers of a game hear when a pitch is thrown. `row` is the game as lists have it. */
export const baseballEvents = (game: Game, { moment }: GameState, row: object) => {
  const script = scriptOf(game);
  // The pitch that ends an at-bat belongs to it, though the next one is on by then.
  const { place, pitches } = atBatAt(script, moment - 1);
  const atBat = script.atBats[place];
  if (!atBat) return [];
  const { inning, half } = atBat;
  const isOver = pitches === pitchCount(atBat) - 1;
  const atBatEvent = {
    event: 'mlb_live_new_at_bat',
    data: { game_id: game.id, half, inning, at_bat: atBatRecord(game, atBat, place, isOver) },
  };
  const changes = pitches ? [] : script.changes.filter(({ before }) => before === place);
  return [
    ...changes.map((change) => {
      const { id, sequence_number, player_id, team_id, position, order, description } = changeRecord(game, change);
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
        at_bat_id: atBatId(game, place),
        pitch: pitchRecords(game, atBat, place, pitches + 1).at(-1),
      },
    },
    { event: 'mlb_live_event', data: row },
  ];
};
