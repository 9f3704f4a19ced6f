import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { BaseballHalf } from '@/constants/liveEvents';
import type {
  BaseballPlayRecord,
  BaseballPlaysResponse,
  BaseballSubstitutionRecord,
  LiveBaseballGameDetailsRecord,
  LiveBaseballGameRecord,
} from '@/records/baseballGames';
import type { GameRow } from '@/records/games';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { getSequenceNumber } from '@/store/sequence';
import { collectRecords } from '@/store/sharedRecords';
import { omitUndefined } from '@/utils/omitUndefined';
import { isStaleStatus } from './americanGameDetails';
import {
  getBaseballGame,
  getBaseballGamePlays,
  newBaseballAtBatEventReceived,
  newBaseballLineupEventReceived,
  newBaseballLiveEventReceived,
  newBaseballPitchEventReceived,
  newBaseballSubstitutionEventReceived,
} from './operationTypes';
import { getRefreshFields } from './refreshable';

export const liveBaseballGamesAdapter = createEntityAdapter<LiveBaseballGameRecord, string>({
  selectId: ({ game }) => game.game.GameId,
});
export const baseballGameDetailsAdapter = createRecordCacheAdapter<LiveBaseballGameDetailsRecord>(
  ({ GameId }) => GameId,
);
export const baseballPlaysAdapter = createEntityAdapter<BaseballPlayRecord>();
export const liveBaseballSubstitutionsAdapter = createEntityAdapter<BaseballSubstitutionRecord>();

/** The last response of `getBaseballGame` for each game. */
export const liveBaseballGamesSlice = createSlice({
  name: 'liveBaseballGames',
  initialState: liveBaseballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder.addCase(getBaseballGame.fulfilled, (state, { payload }) => {
      liveBaseballGamesAdapter.setOne(state, { ...payload, ...getRefreshFields(payload.game.game) });
    }),
});

const getHalfInningNumber = ({ LiveDetails }: GameRow) =>
  2 * (LiveDetails?.inning ?? 0) + Number(LiveDetails?.half === BaseballHalf.B);
const countRuns = ({ HomeScore = 0, AwayScore = 0 }: GameRow) => HomeScore + AwayScore;
/**
 * Number of half-innings that an event is ahead of the stored game. Negative if the event is late, and 0 if it doesn't
 * say when it happened.
 */
const getHalfInningsAhead = (received: GameRow, stored: GameRow) =>
  received.LiveDetails ? getHalfInningNumber(received) - getHalfInningNumber(stored) : 0;

/** The current state of baseball games, merged from responses and live events. */
export const liveBaseballGameDetailsSlice = createSlice({
  name: 'liveBaseballGamesDetails',
  initialState: baseballGameDetailsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(newBaseballLiveEventReceived, (state, action) => {
      const received = action.payload;
      const stored = baseballGameDetailsAdapter.selectById(state, received.GameId) ?? received;
      const halfInningsAhead = getHalfInningsAhead(received, stored);
      if (halfInningsAhead < 0 || isStaleStatus(stored, received.Status)) return;
      // An event with fewer runs in the same half-inning is either late or a correction. The next response decides, so
      // the event is stored without a sequence number. Otherwise, that response could seem older than the event.
      const isNewer = halfInningsAhead > 0 || isStaleStatus(received, stored.Status);
      const isReliable = isNewer || countRuns({ ...stored, ...omitUndefined(received) }) >= countRuns(stored);
      const { HomeScore, AwayScore, InningDetails } = isReliable ? received : stored;
      const changes = omitUndefined({ ...received, HomeScore, AwayScore, InningDetails });
      // In the same half-inning, events without a score get no sequence number either, because a pending response may
      // contain the score.
      const needsSequenceNumber = isNewer || (isReliable && ('HomeScore' in changes || 'AwayScore' in changes));
      baseballGameDetailsAdapter.upsertMany(
        state,
        [changes],
        needsSequenceNumber ? getSequenceNumber(action) : undefined,
      );
    });
    collectRecords(builder, 'baseballGames', (state, games, sequence) =>
      baseballGameDetailsAdapter.upsertMany(state, games.map(omitUndefined), sequence),
    );
  },
});

const createEventId = (gameId: string, sequenceNumber: number) => `${gameId}${sequenceNumber}`;

const formatPlaysFromApi = ({ game_id: gameId, events }: BaseballPlaysResponse) =>
  (events?.innings ?? []).flatMap(({ number: inning, halfs }) =>
    (halfs ?? []).flatMap(({ half, events: plays }) =>
      (plays ?? []).flatMap(({ at_bat, lineup }): BaseballPlayRecord[] => {
        const halfInning = { gameId, inning, half };
        if (at_bat) {
          const id = createEventId(gameId, at_bat.sequence_number);
          return [{ ...halfInning, id, pitcherId: at_bat.pitcher_id, type: 'atBat', event: at_bat }];
        }
        if (!lineup) return [];
        return [
          {
            ...halfInning,
            id: createEventId(gameId, lineup.sequence_number),
            pitcherId: '',
            type: 'lineup',
            event: lineup,
          },
        ];
      }),
    ),
  );

/** At-bats and lineup changes of all fetched games. */
export const baseballPlaysSlice = createSlice({
  name: 'baseballPlays',
  initialState: baseballPlaysAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getBaseballGamePlays.fulfilled, (state, { payload }) => {
        baseballPlaysAdapter.upsertMany(state, formatPlaysFromApi(payload));
      })
      .addCase(newBaseballPitchEventReceived, (state, { payload: { game_id, at_bat_id, pitch } }) => {
        const isMatchingAtBat = ({ type, gameId, event }: BaseballPlayRecord) =>
          type === 'atBat' && gameId === game_id && event.id === at_bat_id;
        const play = Object.values(state.entities).find(isMatchingAtBat);
        if (play?.type !== 'atBat' || !pitch) return;
        // The stored at-bat may have no pitches yet, or may already contain this one from a response.
        const pitches = (play.event.events ??= []);
        if (!pitches.some(({ id }) => id === pitch.id)) pitches.push(pitch);
      })
      .addCase(newBaseballAtBatEventReceived, (state, { payload: { game_id: gameId, half, inning, at_bat } }) => {
        const id = createEventId(gameId, at_bat.sequence_number);
        const stored = state.entities[id];
        // At-bat events contain neither pitches nor scoring, so the stored ones are kept. Unknown scoring must not
        // become 0.
        const { events, scoring } = stored?.type === 'atBat' ? stored.event : {};
        const event = { ...at_bat, events: events ?? [], scoring };
        const { pitcher_id: pitcherId } = at_bat;
        baseballPlaysAdapter.upsertOne(state, { id, gameId, half, inning, pitcherId, type: 'atBat', event });
      })
      .addCase(newBaseballLineupEventReceived, (state, { payload }) => {
        const { game_id: gameId, SequenceNumber, Half: half, Inning: inning } = payload;
        baseballPlaysAdapter.upsertOne(state, {
          id: createEventId(gameId, SequenceNumber),
          gameId,
          half,
          inning,
          pitcherId: '',
          type: 'lineup',
          event: {
            id: payload.Id,
            sequence_number: SequenceNumber,
            player_id: payload.PlayerId,
            team_id: payload.TeamId,
            position: payload.Position,
            order: payload.Order,
            description: payload.Description,
          },
        });
      }),
});

export const liveBaseballSubstitutionsSlice = createSlice({
  name: 'liveBaseballSubstitutions',
  initialState: liveBaseballSubstitutionsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getBaseballGamePlays.fulfilled, (state, { payload: { game_id: gameId, substitutions } }) => {
        const records = (substitutions ?? []).map((substitution) => ({
          ...substitution,
          gameId,
          id: createEventId(gameId, substitution.sequence_number),
        }));
        liveBaseballSubstitutionsAdapter.upsertMany(state, records);
      })
      .addCase(newBaseballSubstitutionEventReceived, (state, { payload }) => {
        liveBaseballSubstitutionsAdapter.upsertOne(state, {
          id: createEventId(payload.game_id, payload.SequenceNumber),
          gameId: payload.game_id,
          half: payload.Half,
          inning: payload.Inning,
          sequence_number: payload.SequenceNumber,
          player_in: payload.PlayerId,
          player_out: '',
          position: payload.Position,
        });
      }),
});
