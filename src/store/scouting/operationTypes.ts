import type {
  AutocompleteResponse,
  PlayerFinderResultRecord,
  PlayerNameSearchResponse,
  PlayersRankingRecord,
  TrendingPlayerRecord,
} from '@/records/scouting';
import { createOperationType } from '@/store/createOperation';
import type { PaginationInfo } from '@/store/lists/description';

// Operations that search for players. The first two use the player finder's filters, the third the text typed so far,
// and the last a player's name.
export const getPlayersForPlayerFinder = createOperationType<PlayerFinderResultRecord[]>(
  'playerFinder/getPlayersForPlayerFinder',
);
export const refetchPlayersForPlayerFinder =
  createOperationType<PlayerFinderResultRecord[]>('playerFinder/refetchPlayers');
export const searchPlayerWithAutocomplete = createOperationType<{ results: AutocompleteResponse; text: string }>(
  'playerFinder/searchPlayerWithAutocomplete',
);
export const searchPlayerByName = createOperationType<PlayerNameSearchResponse>('playerFinder/searchPlayerByName');

export const getTrendingPlayers = createOperationType<TrendingPlayerRecord[]>('scoutPlayers/getTrendingPlayers');

// Requests for the first page of the rankings, for the next page, and for a refresh of all loaded rows.
type RankingPage = { players: PlayersRankingRecord[] } & PaginationInfo;
export const getPlayersRankings = createOperationType<RankingPage>('playersRankings/getPlayersRankings');
export const getMorePlayersRankings = createOperationType<RankingPage>('playersRankings/getMorePlayersRankings');
export const refetchPlayersRankings = createOperationType<RankingPage>('playersRankings/refetchPlayersRankings');
