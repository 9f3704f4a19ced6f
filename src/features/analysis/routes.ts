import type { Routes } from '@/navigation/route';

export const analysis: Routes = {
  ImpactPlayersFilters: { as: 'modal', screen: () => require('./ImpactPlayersFilters').ImpactPlayersFilters },
  ImpactPlayersTournament: {
    as: 'sheet',
    screen: () => require('./ImpactPlayersTournament').ImpactPlayersTournament,
  },
  MatchupsFilters: { as: 'modal', screen: () => require('./MatchupsFilters').MatchupsFilters },
  MatchupsLeagues: { as: 'sheet', screen: () => require('./MatchupsLeagues').MatchupsLeagues },
  PerformersFilters: { as: 'sheet', screen: () => require('./PerformersFilters').PerformersFilters },
  PerformersPosition: { as: 'sheet', screen: () => require('./PerformersPosition').PerformersPosition },
};
