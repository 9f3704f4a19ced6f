import type { UnknownAction } from '@reduxjs/toolkit';
import { WebsocketEvents } from '@/constants/liveEvents';
import { getPusherState, PusherConnectionStates, realTime } from '@/platform/realTime';
import type { BaseballAtBatEvent, BaseballLineupChangeEvent, BaseballPitchEvent } from '@/records/baseballGames';
import type { BasketballPlayEvent, BasketballStatsRecord } from '@/records/basketballGames';
import type { GameRow } from '@/records/games';
import { receiveBasketballStats } from '@/store/liveGames/operations';
import {
  newBasketballPlayEventReceived,
  newBaseballAtBatEventReceived,
  newBaseballLineupEventReceived,
  newBaseballLiveEventReceived,
  newBaseballPitchEventReceived,
  newBaseballSubstitutionEventReceived,
} from '@/store/liveGames/operationTypes';
import type { AppThunk } from '@/store/store';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { replaceNulls } from '@/utils/replaceNulls';
import { selectWebsocketChannels } from './selectors';
import { addWebsocketChannel, removeWebsocketChannel } from './websocketSlice';

/**
 * Runs a function and returns whether it succeeded. Errors are only logged, because games are also refetched at
 * intervals.
 */
const runOrLogError = (message: string, run: () => void) => {
  try {
    run();
    return true;
  } catch (error) {
    console.error(message, error);
    return false;
  }
};

/** Functions that return the actions to dispatch, by event. */
const ACTION_CREATOR_BY_EVENT: Partial<
  Record<WebsocketEvents, (record: object) => (UnknownAction | AppThunk<void>)[]>
> = {
  [WebsocketEvents.BasketballLiveEvent]: (record) => [newBasketballPlayEventReceived(record as BasketballPlayEvent)],
  [WebsocketEvents.BasketballLiveStats]: (record) => [receiveBasketballStats(record as BasketballStatsRecord)],
  [WebsocketEvents.BaseballLiveEvent]: (record) => [newBaseballLiveEventReceived(record as GameRow)],
  [WebsocketEvents.BaseballNewPitch]: (record) => [newBaseballPitchEventReceived(record as BaseballPitchEvent)],
  [WebsocketEvents.BaseballNewAtBat]: (record) => [newBaseballAtBatEventReceived(record as BaseballAtBatEvent)],
  [WebsocketEvents.BaseballNewLineup]: (record) => [
    newBaseballLineupEventReceived(record as BaseballLineupChangeEvent),
    newBaseballSubstitutionEventReceived(record as BaseballLineupChangeEvent),
  ],
};

/** Handles a game's live event. `record` contains the game's id. */
export const onWebSocketEvent =
  (eventName: string, record: unknown): AppThunk<void> =>
  (dispatch) => {
    if (typeof record !== 'object' || record === null) {
      console.error('[onWebSocketEvent] error parsing data', record);
      return;
    }
    replaceNulls(record);
    const createActions = ACTION_CREATOR_BY_EVENT[eventName as WebsocketEvents];
    if (!createActions) console.warn('[onWebSocketEvent] unknown event', eventName);
    // An event that lacks required fields is dropped. Malformed entries in its lists are removed.
    else
      runOrLogError('[onWebSocketEvent] event dropped', () =>
        createActions(dropNullEntries(record)).forEach((action) => dispatch(action as UnknownAction)),
      );
  };

/**
 * Subscribes to a channel. If the channel is already subscribed, reconnects instead, which subscribes to all channels
 * again. `onSubscribed` can then fetch the events that were missed.
 */
export const enableWebsocketChannel =
  (channel: string, onSubscribed?: (isResubscription: boolean) => void): AppThunk<void> =>
  (dispatch, getState) => {
    if (selectWebsocketChannels(getState()).includes(channel)) {
      runOrLogError('[enableWebsocketChannel] connection update failed', () => {
        realTime.disconnect();
        realTime.connect();
      });
      return;
    }
    dispatch(addWebsocketChannel(channel));
    if (getPusherState() !== PusherConnectionStates.Connected)
      runOrLogError('[useWebsockets] connection update failed', realTime.connect);
    runOrLogError('[enableWebsocketChannel] failed to subscribe to channel', () =>
      realTime.subscribe(channel, (name, record) => dispatch(onWebSocketEvent(name, record)), onSubscribed),
    );
  };

/** Unsubscribes from a channel, and disconnects after the last one. */
export const disableWebsocketChannel =
  (channel: string): AppThunk<void> =>
  (dispatch, getState) => {
    if (!selectWebsocketChannels(getState()).includes(channel)) return;
    if (!runOrLogError('[disableWebsocketChannel] unsubscribe failed', () => realTime.unsubscribe(channel))) return;
    dispatch(removeWebsocketChannel(channel));
    if (!selectWebsocketChannels(getState()).length)
      runOrLogError('[useWebsockets] connection update failed', realTime.disconnect);
  };
