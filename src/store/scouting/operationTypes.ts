import type {
  AutocompleteAnswer,
  PlayerFinderResultRecord,
  PlayersFoundByNameAnswer,
  PlayersRankingRecord,
  TrendingPlayerRecord,
} from '@/records/scouting';
import type { PageOfList } from '@/store/lists/description';
import { operationType } from '@/store/operation';

// The three ways to find a player: by filters (and once more by the same), while one types, and by his name.
export const getPlayersForPlayerFinder = operationType<PlayerFinderResultRecord[]>(
  'playerFinder/getPlayersForPlayerFinder',
);
export const refetchPlayersForPlayerFinder = operationType<PlayerFinderResultRecord[]>('playerFinder/refetchPlayers');
export const searchPlayerWithAutocomplete = operationType<{ results: AutocompleteAnswer; text: string }>(
  'playerFinder/searchPlayerWithAutocomplete',
);
export const searchPlayerByName = operationType<PlayersFoundByNameAnswer>('playerFinder/searchPlayerByName');

export const getTrendingPlayers = operationType<TrendingPlayerRecord[]>('scoutPlayers/getTrendingPlayers');

// The first page of the ranking, its next one, and what is shown of it once more.
type RankingPage = { players: PlayersRankingRecord[] } & PageOfList;
export const getPlayersRankings = operationType<RankingPage>('playersRankings/getPlayersRankings');
export const getMorePlayersRankings = operationType<RankingPage>('playersRankings/getMorePlayersRankings');
export const refetchPlayersRankings = operationType<RankingPage>('playersRankings/refetchPlayersRankings');
