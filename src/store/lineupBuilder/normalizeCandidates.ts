import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import type {
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
  GameProjectionRecord,
  LineupBuilderCardRecord,
} from '@/records/lineupBuilder';
import { averageOrUndefined } from '@/utils/playerAverages';
import { withFields } from '@/utils/withFields';

const NO_GAME = { GameId: '' } as const;
const NO_TEAM = { TeamId: '' };
const NO_PROJECTION = {
  guesses: 0,
  reliabilityLevel: LineupBuilderProjectionReliability.low,
  pickPctAdjusted: 0,
  missPctAdjusted: 0,
  outPctAdjusted: 0,
};

/**
 * Returns `null` for each slot without a card. A missing player gets an empty id so that the card can still be shown.
 */
export const normalizeSlots = <Slot extends Pick<LineupBuilderCardRecord, 'card' | 'player'>>(
  slots: readonly (Slot | null)[] | null | undefined,
) => (slots ?? []).map((slot) => (slot?.card ? { ...slot, player: slot.player ?? { PlayerId: '' } } : null));

/**
 * Fills in missing games, teams and projections of football candidates, and drops candidates without a card or player.
 */
export const normalizeFootballCandidates = <Candidate extends FootballCandidateRecord>(
  candidates: readonly (Candidate | null | undefined)[] | null | undefined,
) =>
  withFields(candidates, 'card', 'player').map((candidate) => ({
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

const normalizeAverages = ({ AverageNoDnp, GamesPlayed }: BasketballCandidateRecord['average'] = {}) => ({
  AverageNoDnp: averageOrUndefined(AverageNoDnp),
  GamesPlayed: averageOrUndefined(GamesPlayed),
});

/**
 * Fills in missing teams of basketball and baseball candidates and their games. Drops games without data, and
 * candidates without a card or player.
 */
export const normalizeAmericanCandidates = <Candidate extends BasketballCandidateRecord | BaseballCandidateRecord>(
  candidates: readonly (Candidate | null | undefined)[] | null | undefined,
) =>
  withFields(candidates, 'card', 'player').map((candidate) => ({
    ...candidate,
    average: normalizeAverages(candidate.average),
    team: candidate.team ?? NO_TEAM,
    bestGame: withFields([candidate.bestGame], 'game').map(withTeams)[0],
    projections: withFields(candidate.projections, 'game', 'projection').map(withTeams),
  }));
