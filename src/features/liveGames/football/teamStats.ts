/** Returns the away team's share of a stat's bar, from 0 to 1. */
export const getAwayTeamShare = (home = 0, away = 0, isPercentage = false) => {
  if (!home && !away) return 0.5;
  if (!home) return 1;
  return isPercentage ? Math.min(away / 100, 1) : away / (home + away);
};
