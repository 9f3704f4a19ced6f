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

const PLACEHOLDER_GAME = { GameId: '' } as const;
const PLACEHOLDER_TEAM = { TeamId: '' };
const PLACEHOLDER_PROJECTION = {
  guesses: 0,
  reliabilityLevel: LineupBuilderProjectionReliability.low,
  pickPctAdjusted: 0,
  missPctAdjusted: 0,
  outPctAdjusted: 0,
};

/**
 * Normalizes the slots of a lineup. Slots without a card become `null`. A missing player gets an empty id so that the
 * card can still be shown.
 */
export const normalizeCardSlots = <Slot extends Pick<LineupBuilderCardRecord, 'card' | 'player'>>(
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
    next_game: candidate.next_game ?? PLACEHOLDER_GAME,
    opposing_team: candidate.opposing_team ?? PLACEHOLDER_TEAM,
    player_team: candidate.player_team ?? PLACEHOLDER_TEAM,
    projected_lineup: candidate.projected_lineup ?? PLACEHOLDER_PROJECTION,
  }));

const addMissingTeams = <Game extends Pick<GameProjectionRecord, 'homeTeam' | 'awayTeam'>>(game: Game) => ({
  ...game,
  homeTeam: game.homeTeam ?? PLACEHOLDER_TEAM,
  awayTeam: game.awayTeam ?? PLACEHOLDER_TEAM,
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
    team: candidate.team ?? PLACEHOLDER_TEAM,
    bestGame: withFields([candidate.bestGame], 'game').map(addMissingTeams)[0],
    projections: withFields(candidate.projections, 'game', 'projection').map(addMissingTeams),
  }));
