import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { BaseballHalf } from '@/constants/liveEvents';
import type {
  BaseballPlayRecord,
  BaseballPlaysAnswer,
  BaseballSubstitutionRecord,
  LiveBaseballGameDetailsRecord,
  LiveBaseballGameRecord,
} from '@/records/baseballGames';
import type { GameRow } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { momentOf } from '@/store/moments';
import { recordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { isBackOn } from './americanGameDetails';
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
export const baseballDetailsAdapter = recordCache<LiveBaseballGameDetailsRecord>(({ GameId }) => GameId);
export const baseballPlaysAdapter = createEntityAdapter<BaseballPlayRecord>();
export const liveBaseballSubstitutionsAdapter = createEntityAdapter<BaseballSubstitutionRecord>();

/** The baseball games that were opened, as they were last answered. */
export const liveBaseballGamesSlice = createSlice({
  name: 'liveBaseballGames',
  initialState: liveBaseballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen.addCase(getBaseballGame.fulfilled, (state, { payload }) => {
      liveBaseballGamesAdapter.setOne(state, { ...payload, ...getRefreshFields(payload.game.game) });
    }),
});

const halvesOf = ({ LiveDetails }: GameRow) =>
  2 * (LiveDetails?.inning ?? 0) + Number(LiveDetails?.half === BaseballHalf.B);
const runsOf = ({ HomeScore = 0, AwayScore = 0 }: GameRow) => HomeScore + AwayScore;
/** Events may come late, or twice. One that doesn't say when it was is taken for one of now. */
const getHalvesAhead = (heard: GameRow, held: GameRow) => (heard.LiveDetails ? halvesOf(heard) - halvesOf(held) : 0);

/** Where baseball games stand: the one record that every screen reads, whoever told it. */
export const liveBaseballGamesDetailsSlice = createSlice({
  name: 'liveBaseballGamesDetails',
  initialState: baseballDetailsAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen.addCase(newBaseballLiveEventReceived, (state, action) => {
      const row = action.payload;
      const held = baseballDetailsAdapter.selectById(state, row.GameId) ?? row;
      const ahead = getHalvesAhead(row, held);
      if (ahead < 0 || isBackOn(held, row.Status)) return;
      // With fewer runs in the same half it is late, or some were taken back. Which of the two the next answer tells: the
      // event has no moment, so that this one doesn't pass for older.
      const isLater = ahead > 0 || isBackOn(row, held.Status);
      const isSure = isLater || runsOf({ ...held, ...withoutAbsent(row) }) >= runsOf(held);
      const { HomeScore, AwayScore, InningDetails } = isSure ? row : held;
      const told = withoutAbsent({ ...row, HomeScore, AwayScore, InningDetails });
      // Nor has one that tells no runs: an answer on its way may know of some.
      const hasMoment = isLater || (isSure && ('HomeScore' in told || 'AwayScore' in told));
      baseballDetailsAdapter.upsertMany(state, [told], hasMoment ? momentOf(action) : undefined);
    });
    keepBrought(listen, 'baseballGames', (state, games, moment) =>
      baseballDetailsAdapter.upsertMany(state, games.map(withoutAbsent), moment),
    );
  },
});

const idOf = (gameId: string, sequenceNumber: number) => `${gameId}${sequenceNumber}`;

const formatPlaysFromApi = ({ game_id: gameId, events }: BaseballPlaysAnswer) =>
  (events?.innings ?? []).flatMap(({ number: inning, halfs }) =>
    (halfs ?? []).flatMap(({ half, events: plays }) =>
      (plays ?? []).flatMap(({ at_bat, lineup }): BaseballPlayRecord[] => {
        const place = { gameId, inning, half };
        if (at_bat) {
          const id = idOf(gameId, at_bat.sequence_number);
          return [{ ...place, id, pitcherId: at_bat.pitcher_id, type: 'atBat', event: at_bat }];
        }
        if (!lineup) return [];
        return [{ ...place, id: idOf(gameId, lineup.sequence_number), pitcherId: '', type: 'lineup', event: lineup }];
      }),
    ),
  );

/** At-bats, and whoever came on. */
export const baseballPlaysSlice = createSlice({
  name: 'baseballPlays',
  initialState: baseballPlaysAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    listen
      .addCase(getBaseballGamePlays.fulfilled, (state, { payload }) => {
        baseballPlaysAdapter.upsertMany(state, formatPlaysFromApi(payload));
      })
      .addCase(newBaseballPitchEventReceived, (state, { payload: { game_id, at_bat_id, pitch } }) => {
        const isHit = ({ type, gameId, event }: BaseballPlayRecord) =>
          type === 'atBat' && gameId === game_id && event.id === at_bat_id;
        const play = Object.values(state.entities).find(isHit);
        if (play?.type !== 'atBat' || !pitch) return;
        // A fetch may have brought it already, or the at-bat before its first pitch.
        const pitches = (play.event.events ??= []);
        if (!pitches.some(({ id }) => id === pitch.id)) pitches.push(pitch);
      })
      .addCase(newBaseballAtBatEventReceived, (state, { payload: { game_id: gameId, half, inning, at_bat } }) => {
        const id = idOf(gameId, at_bat.sequence_number);
        const held = state.entities[id];
        // An event brings neither pitches nor scoring: those that are known stay. A score that isn't known is no 0.
        const { events, scoring } = held?.type === 'atBat' ? held.event : {};
        const event = { ...at_bat, events: events ?? [], scoring };
        const { pitcher_id: pitcherId } = at_bat;
        baseballPlaysAdapter.upsertOne(state, { id, gameId, half, inning, pitcherId, type: 'atBat', event });
      })
      .addCase(newBaseballLineupEventReceived, (state, { payload }) => {
        const { game_id: gameId, SequenceNumber, Half: half, Inning: inning } = payload;
        baseballPlaysAdapter.upsertOne(state, {
          id: idOf(gameId, SequenceNumber),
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
  extraReducers: (listen) =>
    listen
      .addCase(getBaseballGamePlays.fulfilled, (state, { payload: { game_id: gameId, substitutions } }) => {
        const records = (substitutions ?? []).map((one) => ({ ...one, gameId, id: idOf(gameId, one.sequence_number) }));
        liveBaseballSubstitutionsAdapter.upsertMany(state, records);
      })
      .addCase(newBaseballSubstitutionEventReceived, (state, { payload }) => {
        liveBaseballSubstitutionsAdapter.upsertOne(state, {
          id: idOf(payload.game_id, payload.SequenceNumber),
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
