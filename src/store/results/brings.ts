import { Sports } from '@/constants/sports';
import type { Availability } from '@/records/players';
import type { FootballLineup, ManagerTournamentResultsRecord } from '@/records/results';
import { brings } from '@/store/brings';
import { formatFootballLineupResultsToStats } from '@/store/games/footballPlayerStats';
import { playersIn } from '@/utils/playerRows';
import {
  getFootballLineupsResults,
  getManagerFootballLineupsResults,
  getManagersTournamentPerformance,
} from './operationTypes';

const inLineups = (lineups: readonly FootballLineup[] | null | undefined) =>
  playersIn(lineups?.flatMap(({ players }) => [...(players?.common_players ?? []), ...(players?.rare_players ?? [])]));

const byPlayer = (statuses: Record<string, Availability> | null | undefined) =>
  Object.entries(statuses ?? {}).map(([playerId, status]) => ({ ...status, playerId }));

brings(getFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups.lineups),
  availability: ({ lineups }) => byPlayer(lineups.playerStatuses),
  games: ({ lineups }) => Object.values(lineups.games ?? {}),
  gameStatistics: ({ lineups }) => formatFootballLineupResultsToStats(lineups.lineups ?? [], lineups),
});

brings(getManagerFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups),
  availability: ({ playerStatuses }) => byPlayer(playerStatuses),
  games: ({ games }) => Object.values(games ?? {}),
  gameStatistics: (answer, { managerSlug }) =>
    formatFootballLineupResultsToStats(answer.lineups ?? [], answer, managerSlug),
});

const lineupsOf = ({ managers }: ManagerTournamentResultsRecord) => managers?.flatMap(({ lineup }) => lineup ?? []);

brings(getManagersTournamentPerformance, {
  players: ({ sport, tournamentResults }) =>
    sport === Sports.VexaloFootball ? inLineups(lineupsOf(tournamentResults)) : null,
  gameStatistics: ({ sport, tournamentResults }) =>
    sport === Sports.VexaloFootball
      ? formatFootballLineupResultsToStats(lineupsOf(tournamentResults) ?? [], tournamentResults, '', true)
      : null,
});
