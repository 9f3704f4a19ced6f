export const getGameIsHome = (game: { HomeTeamId?: string }, team: { TeamId?: string }): boolean =>
  game.HomeTeamId === team.TeamId;
