import type {
  AutocompleteResponse,
  PlayerFinderResultRecord,
  PlayersFoundByNameResponse,
  PlayersRankingRecord,
  TrendingPlayerRecord,
} from '@/records/scouting';
import { createOperationType } from '@/store/createOperation';
import type { PaginationInfo } from '@/store/lists/description';

// Player searches, in this order: with filters, with the same filters again, with the text typed so far, and by name.
export const getPlayersForPlayerFinder = createOperationType<PlayerFinderResultRecord[]>(
  'playerFinder/getPlayersForPlayerFinder',
);
export const refetchPlayersForPlayerFinder =
  createOperationType<PlayerFinderResultRecord[]>('playerFinder/refetchPlayers');
export const searchPlayerWithAutocomplete = createOperationType<{ results: AutocompleteResponse; text: string }>(
  'playerFinder/searchPlayerWithAutocomplete',
);
export const searchPlayerByName = createOperationType<PlayersFoundByNameResponse>('playerFinder/searchPlayerByName');

export const getTrendingPlayers = createOperationType<TrendingPlayerRecord[]>('scoutPlayers/getTrendingPlayers');

// Requests for the first page of the rankings, for the next page, and for all rows shown so far.
type RankingPage = { players: PlayersRankingRecord[] } & PaginationInfo;
export const getPlayersRankings = createOperationType<RankingPage>('playersRankings/getPlayersRankings');
export const getMorePlayersRankings = createOperationType<RankingPage>('playersRankings/getMorePlayersRankings');
export const refetchPlayersRankings = createOperationType<RankingPage>('playersRankings/refetchPlayersRankings');
