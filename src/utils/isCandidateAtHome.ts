import type { FootballCandidateRecord } from '@/records/lineupBuilder';

type Candidate = Pick<FootballCandidateRecord, 'next_game' | 'opposing_team' | 'player_team'>;

/**
 * Whether a football player's next game is at home, for their club or their national team. If the opponent is missing,
 * only the club's home games count.
 */
export const isCandidateAtHome = ({
  next_game: game,
  opposing_team: opponent,
  player_team: club,
}: Candidate): boolean =>
  !!game.GameId && (opponent.TeamId ? game.HomeTeamId !== opponent.TeamId : game.HomeTeamId === club.TeamId);
