import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { WebsocketChannels } from '@/constants/liveEvents';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { disableWebsocketChannel, enableWebsocketChannel } from '@/store/realTime/channels';
import { useAppDispatch } from '@/store/store';

/**
 * Follows the events of a live game until its view is gone, also when the game has ended meanwhile. Back from the
 * background the connection is made anew, once the game is in front again.
 */
export const useLiveChannel = (kind: WebsocketChannels, gameId: string, isLive: boolean) => {
  const dispatch = useAppDispatch();
  const channel = `${kind}_${gameId}`;
  const isActive = useIsAppActive();
  const isFocused = useIsFocused();
  const followed = useRef('');
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!isActive) hasLeft.current = true;
    if (!isActive || !isLive) return;
    const isNew = followed.current !== channel;
    if (!isNew && !(hasLeft.current && isFocused)) return;
    followed.current = channel;
    hasLeft.current = false;
    dispatch(enableWebsocketChannel(channel));
  }, [dispatch, channel, isActive, isFocused, isLive]);
  useEffect(
    () => () => {
      followed.current = '';
      dispatch(disableWebsocketChannel(channel));
    },
    [dispatch, channel],
  );
};
