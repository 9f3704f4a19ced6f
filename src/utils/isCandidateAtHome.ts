import type { FootballCandidateRecord } from '@/records/lineupBuilder';

type Game = Pick<FootballCandidateRecord, 'next_game' | 'opposing_team'>;

/** Whether a football player's next game is at home, be it with his club or for his country. */
export const isCandidateAtHome = ({ next_game: game, opposing_team: opponent }: Game): boolean =>
  !!game.GameId && game.HomeTeamId !== opponent.TeamId;
