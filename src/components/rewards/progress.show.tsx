import { DivisionProgress } from './DivisionProgress';
import { LeagueProgress } from './LeagueProgress';
import { LeagueProgressSkeleton } from './LeagueProgressSkeleton';

export default {
  'division: ongoing, complete, all cards live, no cards': (
    <>
      <DivisionProgress competition={{ cardsPlayed: 3000, cardsLeft: 12_345, cardsLive: 1200 }} />
      <DivisionProgress competition={{ cardsPlayed: 10 }} />
      <DivisionProgress competition={{ cardsLive: 1 }} />
      <DivisionProgress competition={{}} />
    </>
  ),
  'league: almost complete, complete, loading': (
    <>
      <LeagueProgress progress={{ totalProgress: 99.6, gwProgress: 45.2, pastOrOngoingGw: 4, totalGw: 8 }} />
      <LeagueProgress progress={{ totalProgress: 100, gwProgress: 100, pastOrOngoingGw: 8, totalGw: 8 }} />
      <LeagueProgressSkeleton />
    </>
  ),
};
