import { Sports } from '@/constants/sports';
import type { GameWithTeams } from '@/records/games';
import type { Availability } from '@/records/players';
import type { FootballLineup, FootballLineupsAnswer, ManagerTournamentResultsRecord } from '@/records/results';
import { brings } from '@/store/brings';
import { formatFootballLineupResultsToStats } from '@/store/games/footballPlayerStats';
import { getBaseballDetailsFromLineups, getBasketballDetailsFromLineups } from '@/store/liveGames/americanGameDetails';
import { entriesWith } from '@/utils/entriesWith';
import { getPlayersStatsFromLineups } from '@/utils/gamesOfLineups';
import { playersIn } from '@/utils/playerRows';
import { getTeamsOfGame } from '@/utils/teamRecords';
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
const inLineups = (lineups: readonly FootballLineup[] | null | undefined) => playersIn(cardsIn(lineups));

const teamsIn = (games: Record<string, GameWithTeams> | null | undefined, lineups?: readonly FootballLineup[] | null) =>
  games && [...entriesWith(Object.values(games)).flatMap(getTeamsOfGame), ...cardsIn(lineups).map(({ team }) => team)];

const byPlayer = (statuses: Record<string, Availability> | null | undefined) =>
  Object.entries(statuses ?? {}).map(([playerId, status]) => ({ ...status, playerId }));

brings(getFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups.lineups),
  availability: ({ lineups }) => byPlayer(lineups.playerStatuses),
  games: ({ lineups }) => Object.values(lineups.games ?? {}),
  teams: ({ lineups }) => teamsIn(lineups.games, lineups.lineups),
  gameStatistics: ({ lineups }) => formatFootballLineupResultsToStats(lineups.lineups ?? [], lineups),
});

brings(getManagerFootballLineupsResults, {
  players: ({ lineups }) => inLineups(lineups),
  availability: ({ playerStatuses }) => byPlayer(playerStatuses),
  games: ({ games }) => Object.values(games ?? {}),
  teams: ({ games, lineups }) => teamsIn(games, lineups),
  gameStatistics: (answer, { managerSlug, isOwn }) =>
    formatFootballLineupResultsToStats(answer.lineups ?? [], answer, isOwn ? '' : managerSlug),
});

brings(getBasketballLineupsResults, {
  basketballGames: ({ lineups }) => getBasketballDetailsFromLineups(lineups.lineups),
  basketballStatistics: ({ lineups }) => getPlayersStatsFromLineups(lineups.lineups),
});

brings(getManagerBasketballLineupsResults, {
  basketballGames: ({ lineups }) => getBasketballDetailsFromLineups(lineups),
  basketballStatistics: ({ lineups }) => getPlayersStatsFromLineups(lineups),
});

brings(fetchBaseballLineupsResults, {
  baseballGames: ({ lineups }) => getBaseballDetailsFromLineups(lineups.lineups),
  baseballStatistics: ({ lineups }) => getPlayersStatsFromLineups(lineups.lineups),
});

/** The basketball answer has the same type; nothing of it is kept here. */
const footballIn = ({
  sport,
  tournamentResults,
}: {
  sport: Sports;
  tournamentResults: ManagerTournamentResultsRecord;
}) =>
  sport === Sports.VexaloFootball
    ? (tournamentResults as Omit<FootballLineupsAnswer, 'lineups'> & {
        managers?: { lineup?: FootballLineup | null }[];
      })
    : undefined;
const lineupsOf = (answer: ReturnType<typeof footballIn>) => answer?.managers?.flatMap(({ lineup }) => lineup ?? []);

brings(getManagersTournamentPerformance, {
  players: (answer) => inLineups(lineupsOf(footballIn(answer))),
  games: (answer) => Object.values(footballIn(answer)?.games ?? {}),
  teams: (answer) => teamsIn(footballIn(answer)?.games),
  gameStatistics: (answer) => {
    const football = footballIn(answer);
    return football && formatFootballLineupResultsToStats(lineupsOf(football) ?? [], football, '', true);
  },
});
