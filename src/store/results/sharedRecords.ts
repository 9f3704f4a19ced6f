import { Sports } from '@/constants/sports';
import type { GameWithTeams } from '@/records/games';
import type { Availability } from '@/records/players';
import type { FootballLineup, FootballLineupsResponse, ManagerTournamentResultsRecord } from '@/records/results';
import { formatFootballLineupResultsToStats } from '@/store/games/footballPlayerStats';
import { getBaseballDetailsFromLineups, getBasketballDetailsFromLineups } from '@/store/liveGames/americanGameDetails';
import { providesRecords } from '@/store/sharedRecords';
import { getPlayersStatsFromLineups } from '@/utils/gamesOfLineups';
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

const cardsIn = (lineups: readonly FootballLineup[] | null | undefined) =>
  lineups?.flatMap(({ players }) => [...(players?.common_players ?? []), ...(players?.rare_players ?? [])]) ?? [];
const inLineups = (lineups: readonly FootballLineup[] | null | undefined) => extractPlayers(cardsIn(lineups));

const teamsIn = (games: Record<string, GameWithTeams> | null | undefined, lineups?: readonly FootballLineup[] | null) =>
  games && [...withFields(Object.values(games)).flatMap(getTeamsFromGame), ...cardsIn(lineups).map(({ team }) => team)];

const toAvailabilityList = (statuses: Record<string, Availability> | null | undefined) =>
  Object.entries(statuses ?? {}).map(([playerId, status]) => ({ ...status, playerId }));

providesRecords(getFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups.lineups),
  availability: ({ lineups }) => toAvailabilityList(lineups.playerStatuses),
  games: ({ lineups }) => Object.values(lineups.games ?? {}),
  teams: ({ lineups }) => teamsIn(lineups.games, lineups.lineups),
  gameStatistics: ({ lineups }) => formatFootballLineupResultsToStats(lineups.lineups ?? [], lineups),
});

providesRecords(getManagerFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups),
  availability: ({ playerStatuses }) => toAvailabilityList(playerStatuses),
  games: ({ games }) => Object.values(games ?? {}),
  teams: ({ games, lineups }) => teamsIn(games, lineups),
  gameStatistics: (response, { managerSlug, isOwn }) =>
    formatFootballLineupResultsToStats(response.lineups ?? [], response, isOwn ? '' : managerSlug),
});

providesRecords(getBasketballLineupsResults, {
  basketballGames: ({ lineups }) => getBasketballDetailsFromLineups(lineups.lineups),
  basketballStatistics: ({ lineups }) => getPlayersStatsFromLineups(lineups.lineups),
});

providesRecords(getManagerBasketballLineupsResults, {
  basketballGames: ({ lineups }) => getBasketballDetailsFromLineups(lineups),
  basketballStatistics: ({ lineups }) => getPlayersStatsFromLineups(lineups),
});

providesRecords(fetchBaseballLineupsResults, {
  baseballGames: ({ lineups }) => getBaseballDetailsFromLineups(lineups.lineups),
  baseballStatistics: ({ lineups }) => getPlayersStatsFromLineups(lineups.lineups),
});

/** Returns the results for football only. Basketball results have the same type but provide no shared records. */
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
const lineupsOf = (response: ReturnType<typeof getFootballResults>) =>
  response?.managers?.flatMap(({ lineup }) => lineup ?? []);

providesRecords(getManagersTournamentPerformance, {
  players: (response) => inLineups(lineupsOf(getFootballResults(response))),
  games: (response) => Object.values(getFootballResults(response)?.games ?? {}),
  teams: (response) => teamsIn(getFootballResults(response)?.games),
  gameStatistics: (response) => {
    const footballResults = getFootballResults(response);
    return (
      footballResults && formatFootballLineupResultsToStats(lineupsOf(footballResults) ?? [], footballResults, '', true)
    );
  },
});
