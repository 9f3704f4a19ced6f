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

const CHANNELS = {
  [Sports.VexaloBasketball]: WebsocketChannels.BasketballGames,
  [Sports.VexaloBaseball]: WebsocketChannels.BaseballGames,
};

const { Connected, Connecting } = PusherConnectionStates;
const isOnline = () => {
  const state = getPusherState();
  return state === Connected || state === Connecting;
};
/** Whether events come by themselves. A connection that is being made counts, for ten seconds. */
export const useIsRealTime = () => useSyncExternalStore(realTime.onStateChange, isOnline);

/**
 * Follows the events of a live game until its view is gone, also when the game has ended meanwhile. Two tabs may show the
 * same game: the one that stays follows it again when the other is left. Back from the background the connection is made
 * anew, once the game is in front again. What a broken connection has missed is asked for: the next event would let the
 * game pass for fresh. In basketball so is what happened until the first one stood: baseball is asked for each minute.
 */
export const useLiveChannel = (sport: keyof typeof CHANNELS, gameId: string, isLive: boolean) => {
  const dispatch = useAppDispatch();
  const channel = `${CHANNELS[sport]}_${gameId}`;
  const isActive = useIsAppActive();
  const isFocused = useIsFocused();
  const isFollowed = useAppSelector((state) => selectWebsocketChannels(state).includes(channel));
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isActive) hasLeft.current = true;
    if (!isActive || !isLive) return;
    if (isFollowed && !(hasLeft.current && isFocused)) return;
    hasLeft.current = false;
    const follow = (isAgain: boolean) =>
      void dispatch(updateGame(gameId, sport, !isAgain && sport === Sports.VexaloBaseball));
    dispatch(enableWebsocketChannel(channel, follow));
  }, [dispatch, channel, gameId, sport, isActive, isFocused, isFollowed, isLive]);
  useEffect(() => () => dispatch(disableWebsocketChannel(channel)), [dispatch, channel]);
};
