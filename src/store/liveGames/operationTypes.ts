import { createAction } from '@reduxjs/toolkit';
import type { BasketballGameAnswer, BasketballPlayEvent, BasketballStatsRecord } from '@/records/basketballGames';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import type {
  FootballCommentaryEntryRecord,
  FullGameRecord,
  LiveFootballMomentumRecord,
  PreGameRecord,
} from '@/records/liveGames';
import type { PlayerRecord, PlayerStatusRecord } from '@/records/players';
import { operationType } from '@/store/operation';

/** A football game in full, or what is known of it before its line-ups. Rejected with the game's id. */
export const getFootballGame = operationType<
  { gameId: string; notified?: boolean } & (
    | {
        gameData: FullGameRecord;
        commentary?: FootballCommentaryEntryRecord[];
        /** All players of both sides. */
        playersStatsByGame: FootballPlayerStatsByGameRecord[];
        allPlayers: PlayerRecord[];
        allPlayerStatuses: (PlayerStatusRecord | undefined)[];
      }
    | { preGameData: PreGameRecord }
  ),
  string
>('liveFootballGames/getFootballGame');

/** Rejected with the game's id. */
export const getFootballGameMomentum = operationType<Partial<LiveFootballMomentumRecord>, string>(
  'liveFootballGames/getFootballGameMomentum',
);

/** Rejected with the game's id. */
export const getBasketballGame = operationType<BasketballGameAnswer, string>('liveBasketballGames/getBasketballGame');

// What a game's followers hear by themselves.
export const newBasketballPlayEventReceived = createAction<BasketballPlayEvent>(
  'basketballPlays/newBasketballPlayEventReceived',
);
/** One player's statistics, as they are now. */
export const newBasketballLiveStats = createAction<BasketballStatsRecord>(
  'basketballPlayersStatsByGame/newBasketballLiveStats',
);
