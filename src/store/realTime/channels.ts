import type { UnknownAction } from '@reduxjs/toolkit';
import { WebsocketEvents } from '@/constants/liveEvents';
import { getPusherState, PusherConnectionStates, realTime } from '@/platform/realTime';
import type { BaseballAtBatEvent, BaseballLineupEvent, BaseballPitchEvent } from '@/records/baseballGames';
import type { BasketballPlayEvent, BasketballStatsRecord } from '@/records/basketballGames';
import type { GameRow } from '@/records/games';
import { takeBasketballStats } from '@/store/liveGames/operations';
import {
  newBasketballPlayEventReceived,
  newBaseballAtBatEventReceived,
  newBaseballLineupEventReceived,
  newBaseballLiveEventReceived,
  newBaseballPitchEventReceived,
  newBaseballSubstitutionEventReceived,
} from '@/store/liveGames/operationTypes';
import type { PlainOperation } from '@/store/store';
import { nullsAsAbsent } from '@/utils/nullsAsAbsent';
import { withoutGaps } from '@/utils/withoutGaps';
import { selectWebsocketChannels } from './selectors';
import { addWebsocketChannel, removeWebsocketChannel } from './websocketSlice';

/** A failure of the connection is only noted: the game is still asked for now and then. */
const attempt = (problem: string, act: () => void) => {
  try {
    act();
    return true;
  } catch (error) {
    console.error(problem, error);
    return false;
  }
};

/** What each event changes. */
const TAKERS: Partial<Record<WebsocketEvents, (record: object) => (UnknownAction | PlainOperation<void>)[]>> = {
  [WebsocketEvents.BasketballLiveEvent]: (record) => [newBasketballPlayEventReceived(record as BasketballPlayEvent)],
  [WebsocketEvents.BasketballLiveStats]: (record) => [takeBasketballStats(record as BasketballStatsRecord)],
  [WebsocketEvents.BaseballLiveEvent]: (record) => [newBaseballLiveEventReceived(record as GameRow)],
  [WebsocketEvents.BaseballNewPitch]: (record) => [newBaseballPitchEventReceived(record as BaseballPitchEvent)],
  [WebsocketEvents.BaseballNewAtBat]: (record) => [newBaseballAtBatEventReceived(record as BaseballAtBatEvent)],
  [WebsocketEvents.BaseballNewLineup]: (record) => [
    newBaseballLineupEventReceived(record as BaseballLineupEvent),
    newBaseballSubstitutionEventReceived(record as BaseballLineupEvent),
  ],
};

/** Takes in what is heard of a game. `record` names the game itself. */
export const onWebSocketEvent =
  (eventName: string, record: unknown): PlainOperation<void> =>
  (dispatch) => {
    if (typeof record !== 'object' || record === null) {
      console.error('[onWebSocketEvent] error parsing data', record);
      return;
    }
    nullsAsAbsent(record);
    const take = TAKERS[eventName as WebsocketEvents];
    if (!take) console.warn('[onWebSocketEvent] unknown event', eventName);
    // One that lacks what it is about changes nothing. An entry of its lists that is null costs only itself.
    else
      attempt('[onWebSocketEvent] event dropped', () =>
        take(withoutGaps(record)).forEach((action) => dispatch(action as UnknownAction)),
      );
  };

/**
 * Follows a channel. One that is followed already gets a fresh connection, which takes up all channels again.
 * `onFollowed` is for what was missed until then.
 */
export const enableWebsocketChannel =
  (channel: string, onFollowed?: (isAgain: boolean) => void): PlainOperation<void> =>
  (dispatch, getState) => {
    if (selectWebsocketChannels(getState()).includes(channel)) {
      attempt('[enableWebsocketChannel] connection update failed', () => {
        realTime.disconnect();
        realTime.connect();
      });
      return;
    }
    dispatch(addWebsocketChannel(channel));
    if (getPusherState() !== PusherConnectionStates.Connected)
      attempt('[useWebsockets] connection update failed', realTime.connect);
    attempt('[enableWebsocketChannel] failed to subscribe to channel', () =>
      realTime.subscribe(channel, (name, record) => dispatch(onWebSocketEvent(name, record)), onFollowed),
    );
  };

/** The last channel that is given up ends the connection. */
export const disableWebsocketChannel =
  (channel: string): PlainOperation<void> =>
  (dispatch, getState) => {
    if (!selectWebsocketChannels(getState()).includes(channel)) return;
    if (!attempt('[disableWebsocketChannel] unsubscribe failed', () => realTime.unsubscribe(channel))) return;
    dispatch(removeWebsocketChannel(channel));
    if (!selectWebsocketChannels(getState()).length)
      attempt('[useWebsockets] connection update failed', realTime.disconnect);
  };
