import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import type {
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
  GameProjectionRecord,
  LineupBuilderCardRecord,
} from '@/records/lineupBuilder';
import { entriesWith } from '@/utils/entriesWith';
import { knownAverage } from '@/utils/playerAverages';

const NO_GAME = { GameId: '' } as const;
const NO_TEAM = { TeamId: '' };
const NO_PROJECTION = {
  guesses: 0,
  reliabilityLevel: LineupBuilderProjectionReliability.low,
  pickPctAdjusted: 0,
  missPctAdjusted: 0,
  outPctAdjusted: 0,
};

/** Slot by slot. One whose card is not told is free, and of a player who isn't told the card is shown alone. */
export const slotsOf = <Slot extends Pick<LineupBuilderCardRecord, 'card' | 'player'>>(
  slots: readonly (Slot | null)[] | null | undefined,
) => (slots ?? []).map((slot) => (slot?.card ? { ...slot, player: slot.player ?? { PlayerId: '' } } : null));

/** Football candidates of whom something is not told: they have no game, no club, or nobody has guessed. */
export const wholeCandidates = <Candidate extends FootballCandidateRecord>(
  candidates: readonly (Candidate | null | undefined)[] | null | undefined,
) =>
  entriesWith(candidates, 'card', 'player').map((candidate) => ({
    ...candidate,
    next_game: candidate.next_game ?? NO_GAME,
    opposing_team: candidate.opposing_team ?? NO_TEAM,
    player_team: candidate.player_team ?? NO_TEAM,
    projected_lineup: candidate.projected_lineup ?? NO_PROJECTION,
  }));

const withTeams = <Game extends Pick<GameProjectionRecord, 'homeTeam' | 'awayTeam'>>(game: Game) => ({
  ...game,
  homeTeam: game.homeTeam ?? NO_TEAM,
  awayTeam: game.awayTeam ?? NO_TEAM,
});

const knownAverages = ({ AverageNoDnp, GamesPlayed }: BasketballCandidateRecord['average'] = {}) => ({
  AverageNoDnp: knownAverage(AverageNoDnp),
  GamesPlayed: knownAverage(GamesPlayed),
});

/** Basketball's and baseball's: a game of which nothing is told is left out, and one without its teams has no logo. */
export const wholeAmericanCandidates = <Candidate extends BasketballCandidateRecord | BaseballCandidateRecord>(
  candidates: readonly (Candidate | null | undefined)[] | null | undefined,
) =>
  entriesWith(candidates, 'card', 'player').map((candidate) => ({
    ...candidate,
    average: knownAverages(candidate.average),
    team: candidate.team ?? NO_TEAM,
    bestGame: entriesWith([candidate.bestGame], 'game').map(withTeams)[0],
    projections: entriesWith(candidate.projections, 'game', 'projection').map(withTeams),
  }));
