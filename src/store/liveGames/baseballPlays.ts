import {
  BaseballHalf,
  BaseballPitchOutcome,
  LIVE_BASEBALL_PITCH_OUT,
  LIVE_BASEBALL_PITCH_STRIKE,
} from '@/constants/liveEvents';
import type { BaseballPitcherRow, BaseballPlayRecord, LiveBaseballGameDetailsRecord } from '@/records/baseballGames';
import type { LiveDetailsRecord } from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

export type BaseballPlayRow = BaseballPlayRecord | BaseballPitcherRow;

/** The plays of a half-inning. */
export interface BaseballPlaysSectionRecord {
  /** Number of the half-inning, starting with 0 for the top of the first inning. */
  index: number;
  inning: number;
  half: BaseballHalf;
  /** The batting team's code. */
  teamName: string;
  teamLogo?: string;
  run: number;
  hit: number;
  errors: number;
  /** Plays and pitcher rows, with the latest play first. */
  data: BaseballPlayRow[];
}

const STRIKES_PER_OUT = 3;
/** Returns the number of strikes. A foul never counts as the third strike. */
export const countStrikes = (outcomes: readonly string[]) =>
  outcomes
    .filter((outcome) => LIVE_BASEBALL_PITCH_STRIKE.has(outcome))
    .reduce(
      (count, outcome) => (count === STRIKES_PER_OUT - 1 && outcome === BaseballPitchOutcome.kF ? count : count + 1),
      0,
    );

const isOut = (play: BaseballPlayRecord) => {
  if (play.type !== 'atBat') return false;
  const outcomes = (play.event.events ?? []).flatMap(({ outcome_id }) => outcome_id ?? []);
  return LIVE_BASEBALL_PITCH_OUT.has(outcomes.at(-1) ?? '') || countStrikes(outcomes) >= STRIKES_PER_OUT;
};
/**
 * The number of batters who are out in a half-inning. Runners aren't counted because the server doesn't report when
 * they are out.
 */
export const countOuts = (plays: readonly BaseballPlayRecord[], { inning, half }: LiveDetailsRecord) =>
  plays.filter((play) => play.inning === inning && play.half === half && isOut(play)).length;

const isScoringPlay = (play: BaseballPlayRecord) => play.type === 'atBat' && (play.event.scoring?.points ?? 0) > 0;

/** Inserts a row for each pitcher above their plays. */
const addPitcherRows = (
  plays: readonly BaseballPlayRecord[],
  { GameId: gameId, home_team_name: homeTeam = '', away_team_name: awayTeam = '' }: LiveBaseballGameDetailsRecord,
): BaseballPlayRow[] => {
  const createPitcherRow = (pitcherId: string): BaseballPitcherRow => {
    const playerId = getPlayerStatsByGameId(pitcherId, gameId);
    return { type: 'pitcher', gameId, event: { playerId, homeTeam, awayTeam } };
  };
  // Substitutions have no pitcher, so start with the pitcher of the latest at-bat.
  let currentPitcherId = plays.find(({ pitcherId }) => pitcherId)?.pitcherId ?? '';
  const rows: BaseballPlayRow[] = currentPitcherId ? [createPitcherRow(currentPitcherId)] : [];
  for (const play of plays) {
    if (play.pitcherId && play.pitcherId !== currentPitcherId) {
      currentPitcherId = play.pitcherId;
      rows.push(createPitcherRow(currentPitcherId));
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
  const inningDetails = details.InningDetails?.[inning - 1];
  const { runs, hits, errors } = (isHome ? inningDetails?.home : inningDetails?.away) ?? {};
  const shownPlays = plays.filter(
    (play) => inningDetails && play.inning === inning && play.half === half && (!scoringOnly || isScoringPlay(play)),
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
    data: addPitcherRows(shownPlays.reverse(), details),
  };
};
