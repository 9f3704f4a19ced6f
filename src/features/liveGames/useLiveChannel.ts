import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useSyncExternalStore } from 'react';
import { WebsocketChannels } from '@/constants/liveEvents';
import { Sports } from '@/constants/sports';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { getPusherState, PusherConnectionStates, realTime } from '@/platform/realTime';
import { updateGame } from '@/store/liveGames/operations';
import { disableWebsocketChannel, enableWebsocketChannel } from '@/store/realTime/channels';
import { selectWebsocketChannels } from '@/store/realTime/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

const CHANNEL_PREFIXES = {
  [Sports.VexaloBasketball]: WebsocketChannels.BasketballGames,
  [Sports.VexaloBaseball]: WebsocketChannels.BaseballGames,
};

const { Connected, Connecting } = PusherConnectionStates;
const isConnectedOrConnecting = () => {
  const state = getPusherState();
  return state === Connected || state === Connecting;
};
/** Whether the app receives live events. Also `true` while it is connecting, for up to ten seconds. */
export const useHasLiveConnection = () => useSyncExternalStore(realTime.onStateChange, isConnectedOrConnecting);

/**
 * Subscribes to a live game's events until the view unmounts, even if the game ends before that. If two tabs show the
 * same game, closing one of them unsubscribes from the channel, so the remaining tab subscribes again. After the app
 * has been in the background, the hook resubscribes as soon as the game is focused. Events sent before the subscription
 * are lost, so the game is refetched as soon as the subscription is active. Without this, the next basketball event
 * would mark the incomplete game as up to date. Baseball games are refetched every minute anyway, so they need this
 * only after a lost connection.
 */
export const useLiveChannel = (sport: keyof typeof CHANNEL_PREFIXES, gameId: string, isLive: boolean) => {
  const dispatch = useAppDispatch();
  const channel = `${CHANNEL_PREFIXES[sport]}_${gameId}`;
  const isActive = useIsAppActive();
  const isFocused = useIsFocused();
  const isFollowed = useAppSelector((state) => selectWebsocketChannels(state).includes(channel));
  const wasInBackground = useRef(false);
  useEffect(() => {
    if (!isActive) wasInBackground.current = true;
    if (!isActive || !isLive) return;
    if (isFollowed && !(wasInBackground.current && isFocused)) return;
    wasInBackground.current = false;
    const refetchGame = (isReconnect: boolean) =>
      void dispatch(updateGame(gameId, sport, !isReconnect && sport === Sports.VexaloBaseball));
    dispatch(enableWebsocketChannel(channel, refetchGame));
  }, [dispatch, channel, gameId, sport, isActive, isFocused, isFollowed, isLive]);
  useEffect(() => () => dispatch(disableWebsocketChannel(channel)), [dispatch, channel]);
};
