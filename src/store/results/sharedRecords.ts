import { Sports } from '@/constants/sports';
import type { GameWithTeams } from '@/records/games';
import type { PlayerAvailabilityRecord } from '@/records/players';
import type { FootballLineup, FootballLineupsResponse, ManagerTournamentResultsRecord } from '@/records/results';
import { formatFootballLineupResultsToStats } from '@/store/games/footballPlayerStats';
import {
  getBaseballGameDetailsFromLineups,
  getBasketballGameDetailsFromLineups,
} from '@/store/liveGames/americanGameDetails';
import { providesRecords } from '@/store/sharedRecords';
import { getPlayerStatsFromLineups } from '@/utils/gamesOfLineups';
import { extractPlayers } from '@/utils/playerRows';
import { getTeamsFromGame } from '@/utils/teamRecords';
import { withFields } from '@/utils/withFields';
import {
  fetchBaseballLineupsResults,
  getBasketballLineupsResults,
  getFootballLineupsResults,
  getManagerBasketballLineupsResults,
  getManagerFootballLineupsResults,
  getManagersTournamentPerformance,
} from './operationTypes';

const getCardsFromLineups = (lineups: readonly FootballLineup[] | null | undefined) =>
  lineups?.flatMap(({ players }) => [...(players?.common_players ?? []), ...(players?.rare_players ?? [])]) ?? [];
const inLineups = (lineups: readonly FootballLineup[] | null | undefined) =>
  extractPlayers(getCardsFromLineups(lineups));

const collectTeams = (
  games: Record<string, GameWithTeams> | null | undefined,
  lineups?: readonly FootballLineup[] | null,
) =>
  games && [
    ...withFields(Object.values(games)).flatMap(getTeamsFromGame),
    ...getCardsFromLineups(lineups).map(({ team }) => team),
  ];

const toAvailabilityList = (statuses: Record<string, PlayerAvailabilityRecord> | null | undefined) =>
  Object.entries(statuses ?? {}).map(([playerId, status]) => ({ ...status, playerId }));

providesRecords(getFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups.lineups),
  availability: ({ lineups }) => toAvailabilityList(lineups.playerStatuses),
  games: ({ lineups }) => Object.values(lineups.games ?? {}),
  teams: ({ lineups }) => collectTeams(lineups.games, lineups.lineups),
  gameStatistics: ({ lineups }) => formatFootballLineupResultsToStats(lineups.lineups ?? [], lineups),
});

providesRecords(getManagerFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups),
  availability: ({ playerStatuses }) => toAvailabilityList(playerStatuses),
  games: ({ games }) => Object.values(games ?? {}),
  teams: ({ games, lineups }) => collectTeams(games, lineups),
  gameStatistics: (response, { managerSlug, isOwn }) =>
    formatFootballLineupResultsToStats(response.lineups ?? [], response, isOwn ? '' : managerSlug),
});

providesRecords(getBasketballLineupsResults, {
  basketballGames: ({ lineups }) => getBasketballGameDetailsFromLineups(lineups.lineups),
  basketballStatistics: ({ lineups }) => getPlayerStatsFromLineups(lineups.lineups),
});

providesRecords(getManagerBasketballLineupsResults, {
  basketballGames: ({ lineups }) => getBasketballGameDetailsFromLineups(lineups),
  basketballStatistics: ({ lineups }) => getPlayerStatsFromLineups(lineups),
});

providesRecords(fetchBaseballLineupsResults, {
  baseballGames: ({ lineups }) => getBaseballGameDetailsFromLineups(lineups.lineups),
  baseballStatistics: ({ lineups }) => getPlayerStatsFromLineups(lineups.lineups),
});

/**
 * Returns the tournament results in football, and `undefined` in other sports. Basketball results have the same type
 * but provide no shared records.
 */
const getFootballResults = ({
  sport,
  tournamentResults,
}: {
  sport: Sports;
  tournamentResults: ManagerTournamentResultsRecord;
}) =>
  sport === Sports.VexaloFootball
    ? (tournamentResults as Omit<FootballLineupsResponse, 'lineups'> & {
        managers?: { lineup?: FootballLineup | null }[];
      })
    : undefined;
const getLineupsFromResults = (response: ReturnType<typeof getFootballResults>) =>
  response?.managers?.flatMap(({ lineup }) => lineup ?? []);

providesRecords(getManagersTournamentPerformance, {
  players: (response) => inLineups(getLineupsFromResults(getFootballResults(response))),
  games: (response) => Object.values(getFootballResults(response)?.games ?? {}),
  teams: (response) => collectTeams(getFootballResults(response)?.games),
  gameStatistics: (response) => {
    const footballResults = getFootballResults(response);
    return (
      footballResults &&
      formatFootballLineupResultsToStats(getLineupsFromResults(footballResults) ?? [], footballResults, '', true)
    );
  },
});
