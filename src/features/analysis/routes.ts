import type { Routes, TabName } from '@/navigation/route';

const PARENT_TABS: readonly TabName[] = ['GameweekCenterNavigator'];

export const analysis = {
  GameweekAnalysis: { tabs: PARENT_TABS, screen: () => require('./GameweekAnalysis').GameweekAnalysis },
  GameweekData: { tabs: PARENT_TABS, screen: () => require('./GameweekData').GameweekData },
  ImpactPlayers: { tabs: PARENT_TABS, screen: () => require('./ImpactPlayers').ImpactPlayers },
  ImpactPlayersFilters: { as: 'modal', screen: () => require('./ImpactPlayersFilters').ImpactPlayersFilters },
  ImpactPlayersTournament: {
    as: 'sheet',
    screen: () => require('./ImpactPlayersTournament').ImpactPlayersTournament,
  },
  Matchups: { tabs: PARENT_TABS, screen: () => require('./Matchups').Matchups },
  MatchupsFilters: { as: 'modal', screen: () => require('./MatchupsFilters').MatchupsFilters },
  MatchupsLeagues: { as: 'sheet', screen: () => require('./MatchupsLeagues').MatchupsLeagues },
  PickScorePosition: { as: 'sheet', screen: () => require('./PickScorePosition').PickScorePosition },
  PickScoresFilters: { as: 'sheet', screen: () => require('./PickScoresFilters').PickScoresFilters },
  PickScoresPreferences: { as: 'modal', screen: () => require('./PickScoresPreferences').PickScoresPreferences },
  PickScoreTournament: { as: 'sheet', screen: () => require('./PickScoreTournament').PickScoreTournament },
  PerformersFilters: { as: 'sheet', screen: () => require('./PerformersFilters').PerformersFilters },
  PerformersPosition: { as: 'sheet', screen: () => require('./PerformersPosition').PerformersPosition },
} satisfies Routes;
