import { createAction } from '@reduxjs/toolkit';
import type {
  BaseballAtBatEvent,
  BaseballGameAnswer,
  BaseballLineupEvent,
  BaseballPitchEvent,
  BaseballPlaysAnswer,
} from '@/records/baseballGames';
import type { BasketballGameAnswer, BasketballPlayEvent, BasketballStatsRecord } from '@/records/basketballGames';
import type { FootballPlayerStatsByGameRecord, GameRow, GameWithTeams } from '@/records/games';
import type {
  FootballCommentaryEntryRecord,
  FullGameRecord,
  LiveFootballMomentumRecord,
  PreGameRecord,
} from '@/records/liveGames';
import type { PlayerRecord, PlayerStatusRecord } from '@/records/players';
import type { TeamRecord } from '@/records/teams';
import { operationType } from '@/store/operation';

/** A football game in full, or what is known of it before its line-ups. Rejected with the game's id. */
export const getFootballGame = operationType<
  { gameId: string; notified?: boolean; game: GameWithTeams } & (
    | {
        gameData: FullGameRecord;
        commentary?: FootballCommentaryEntryRecord[];
        /** All players of both sides. */
        playersStatsByGame: FootballPlayerStatsByGameRecord[];
        allPlayers: PlayerRecord[];
        /** Their clubs: in a game of national teams others than those that play. */
        allTeams: (TeamRecord | undefined)[];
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

/** All but the plays. Rejected with the game's id. */
export const getBaseballGame = operationType<BaseballGameAnswer, string>('liveBaseballGames/getBaseballGame');
export const getBaseballGamePlays = operationType<BaseballPlaysAnswer, string>(
  'liveBaseballGames/getBaseballGamePlays',
);

/** Where the game stands. */
export const newBaseballLiveEventReceived = createAction<GameRow>(
  'liveBaseballGamesDetails/newBaseballLiveEventReceived',
);
export const newBaseballPitchEventReceived = createAction<BaseballPitchEvent>(
  'baseballPlays/newBaseballPitchEventReceived',
);
export const newBaseballAtBatEventReceived = createAction<BaseballAtBatEvent>(
  'baseballPlays/newBaseballAtBatEventReceived',
);
// Both are told that somebody came on.
export const newBaseballLineupEventReceived = createAction<BaseballLineupEvent>(
  'baseballPlays/newBaseballLineupEventReceived',
);
export const newBaseballSubstitutionEventReceived = createAction<BaseballLineupEvent>(
  'liveBaseballSubstitutions/newBaseballSubstitutionEventReceived',
);
