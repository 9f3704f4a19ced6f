import { createAction } from '@reduxjs/toolkit';
import type {
  BaseballAtBatEvent,
  BaseballGameResponse,
  BaseballLineupChangeEvent,
  BaseballPitchEvent,
  BaseballPlaysResponse,
} from '@/records/baseballGames';
import type { BasketballGameResponse, BasketballPlayEvent, BasketballStatsRecord } from '@/records/basketballGames';
import type { FootballPlayerStatsByGameRecord, GameRow, GameWithTeams } from '@/records/games';
import type {
  FootballCommentaryEntryRecord,
  FootballGameWithLineupsRecord,
  LiveFootballMomentumRecord,
  FootballPreGameRecord,
} from '@/records/liveGames';
import type { PlayerRecord, PlayerStatusRecord } from '@/records/players';
import type { TeamRecord } from '@/records/teams';
import { createOperationType } from '@/store/createOperation';
import { registerUserChanges } from '@/store/userChanges';

/** Fetches all data of a football game except its momentum, or what is available before its lineups are published. */
export const getFootballGame = createOperationType<
  {
    gameId: string;
    /** Whether any notification is turned on for the game. */
    notified?: boolean;
    game: GameWithTeams;
  } & (
    | {
        gameData: FootballGameWithLineupsRecord;
        commentary?: FootballCommentaryEntryRecord[];
        /** Statistics of all players of both teams. */
        playersStatsByGame: FootballPlayerStatsByGameRecord[];
        allPlayers: PlayerRecord[];
        /** The players' clubs, which differ from the playing teams in a game between national teams. */
        allTeams: (TeamRecord | undefined)[];
        allPlayerStatuses: (PlayerStatusRecord | undefined)[];
      }
    | { preGameData: FootballPreGameRecord }
  ),
  string
>('liveFootballGames/getFootballGame');

export const getFootballGameMomentum = createOperationType<Partial<LiveFootballMomentumRecord>, string>(
  'liveFootballGames/getFootballGameMomentum',
);

export const getBasketballGame = createOperationType<BasketballGameResponse, string>(
  'liveBasketballGames/getBasketballGame',
);

// Websocket events of basketball games
export const newBasketballPlayEventReceived = createAction<BasketballPlayEvent>(
  'basketballPlays/newBasketballPlayEventReceived',
);
/** Updates the statistics of one player. */
export const newBasketballLiveStats = createAction<BasketballStatsRecord>(
  'basketballPlayersStatsByGame/newBasketballLiveStats',
);

/** Fetches all data of a baseball game except its plays. */
export const getBaseballGame = createOperationType<BaseballGameResponse, string>('liveBaseballGames/getBaseballGame');
export const getBaseballGamePlays = createOperationType<BaseballPlaysResponse, string>(
  'liveBaseballGames/getBaseballGamePlays',
);

// Websocket events of baseball games

/** Updates the current state of a baseball game. */
export const newBaseballLiveEventReceived = createAction<GameRow>(
  'liveBaseballGamesDetails/newBaseballLiveEventReceived',
);
export const newBaseballPitchEventReceived = createAction<BaseballPitchEvent>(
  'baseballPlays/newBaseballPitchEventReceived',
);
export const newBaseballAtBatEventReceived = createAction<BaseballAtBatEvent>(
  'baseballPlays/newBaseballAtBatEventReceived',
);
// The response to an older request lacks these events, so they are applied again after it.
registerUserChanges(newBaseballPitchEventReceived, newBaseballAtBatEventReceived);
// Each substitution event from the server dispatches both of these actions.
export const newBaseballLineupEventReceived = createAction<BaseballLineupChangeEvent>(
  'baseballPlays/newBaseballLineupEventReceived',
);
export const newBaseballSubstitutionEventReceived = createAction<BaseballLineupChangeEvent>(
  'liveBaseballSubstitutions/newBaseballSubstitutionEventReceived',
);
