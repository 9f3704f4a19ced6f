import {
  BaseballHalf,
  BaseballPitchOutcome,
  LIVE_BASEBALL_PITCH_OUT,
  LIVE_BASEBALL_PITCH_STRIKE,
} from '@/constants/liveEvents';
import type { BaseballPitcherMarker, BaseballPlayRecord, LiveBaseballGameDetailsRecord } from '@/records/baseballGames';
import type { LiveDetailsRecord } from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

export type BaseballPlayRow = BaseballPlayRecord | BaseballPitcherMarker;

/** A half-inning with what happened in it. */
export interface BaseballPlaysSectionRecord {
  /** Its place in the game, from 0 for the top of the first inning. */
  index: number;
  inning: number;
  half: BaseballHalf;
  /** Of the side that bats. */
  teamName: string;
  teamLogo?: string;
  run: number;
  hit: number;
  errors: number;
  /** The latest first. */
  data: BaseballPlayRow[];
}

const STRIKES = 3;
/** After two strikes a foul isn't the third. */
export const countStrikes = (outcomes: readonly string[]) =>
  outcomes
    .filter((outcome) => LIVE_BASEBALL_PITCH_STRIKE.has(outcome))
    .reduce((count, outcome) => (count === STRIKES - 1 && outcome === BaseballPitchOutcome.kF ? count : count + 1), 0);

const isOut = (play: BaseballPlayRecord) => {
  if (play.type !== 'atBat') return false;
  const outcomes = (play.event.events ?? []).flatMap(({ outcome_id }) => outcome_id ?? []);
  return LIVE_BASEBALL_PITCH_OUT.has(outcomes.at(-1) ?? '') || countStrikes(outcomes) >= STRIKES;
};
/** How many batters are out in a half-inning. Of runners nothing is told. */
export const countOuts = (plays: readonly BaseballPlayRecord[], { inning, half }: LiveDetailsRecord) =>
  plays.filter((play) => play.inning === inning && play.half === half && isOut(play)).length;

const isScoring = (play: BaseballPlayRecord) => play.type === 'atBat' && (play.event.scoring?.points ?? 0) > 0;

/** Puts each pitcher above the plays that were his. */
const withPitchers = (
  plays: readonly BaseballPlayRecord[],
  { GameId: gameId, home_team_name: homeTeam = '', away_team_name: awayTeam = '' }: LiveBaseballGameDetailsRecord,
): BaseballPlayRow[] => {
  const markerOf = (pitcherId: string): BaseballPitcherMarker => {
    const playerId = getPlayerStatsByGameId(pitcherId, gameId);
    return { type: 'pitcher', gameId, event: { playerId, homeTeam, awayTeam } };
  };
  // Where somebody came on last, the pitcher is that of the latest at-bat.
  let current = plays.find(({ pitcherId }) => pitcherId)?.pitcherId ?? '';
  const rows: BaseballPlayRow[] = current ? [markerOf(current)] : [];
  for (const play of plays) {
    if (play.pitcherId && play.pitcherId !== current) {
      current = play.pitcherId;
      rows.push(markerOf(current));
    }
    rows.push(play);
  }
  return rows;
};

export const formatPlaysToDisplay = (
  plays: readonly BaseballPlayRecord[],
  details: LiveBaseballGameDetailsRecord,
  inning: number,
  half: BaseballHalf,
  scoringOnly: boolean,
): BaseballPlaysSectionRecord => {
  const isHome = half === BaseballHalf.B;
  const known = details.InningDetails?.[inning - 1];
  const { runs, hits, errors } = (isHome ? known?.home : known?.away) ?? {};
  const shown = plays.filter(
    (play) => known && play.inning === inning && play.half === half && (!scoringOnly || isScoring(play)),
  );
  return {
    index: 2 * (inning - 1) + Number(isHome),
    inning,
    half,
    teamName: (isHome ? details.HomeCode : details.AwayCode) ?? '',
    teamLogo: isHome ? details.home_team_logo : details.away_team_logo,
    run: Number(runs ?? 0),
    hit: Number(hits ?? 0),
    errors: Number(errors ?? 0),
    data: withPitchers(shown.reverse(), details),
  };
};
