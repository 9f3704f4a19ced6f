import { useEffect, useRef } from 'react';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPlayerFavoriteStatus } from '@/store/watchlists/operations';
import { selectFavoritePlayer } from '@/store/watchlists/selectors';

export interface FavoritePlayerIndicatorProps extends Pick<ToggleIconButtonProps, 'closed'> {
  /** While it is empty the heart is off. */
  playerId: string;
  playerName: string;
  /** One colour, for top bars. */
  mono?: boolean;
  /** For dark backgrounds and pictures. */
  white?: boolean;
  neutralOpaqueBackground?: boolean;
  small?: boolean;
}

/** On while the player is in one of the manager's watchlists; leads to the choice of those that he is in. */
export const FavoritePlayerIndicator = ({
  playerId,
  playerName,
  mono = false,
  white = false,
  ...look
}: FavoritePlayerIndicatorProps) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const favorite = useAppSelector((state) => selectFavoritePlayer(state, playerId));
  const isKnown = !!favorite;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (isKnown) hasAsked.current = false;
    if (isKnown || hasAsked.current || !playerId) return;
    hasAsked.current = true;
    void dispatch(getPlayerFavoriteStatus(playerId));
  }, [dispatch, isKnown, playerId]);

  return (
    <ToggleIconButton
      {...look}
      of={playerName}
      icon={ToggleButtonIcons.Favorite}
      active={favorite?.isFavorite}
      mono={mono}
      white={white}
      neutral={!white && !mono}
      onPress={() => push('PlayerLinksToWatchlistsModal', { playerId, playerName })}
    />
  );
};
