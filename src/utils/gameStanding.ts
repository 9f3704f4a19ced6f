import type { GameRow } from '@/records/games';
import { withoutAbsent } from './withoutAbsent';

/** How a game stands, for lists that keep a short form of it: what is not told stays as it was. */
export const getGameStanding = (game: Partial<GameRow>) =>
  withoutAbsent({
    status: game.Status,
    period: game.Period,
    timeMin: game.TimeMin,
    homeGoals: (game.HomeGoals || game.HomeScore) ?? game.HomeGoals,
    awayGoals: (game.AwayGoals || game.AwayScore) ?? game.AwayGoals,
    hasLineups: game.HasLineups,
  });
