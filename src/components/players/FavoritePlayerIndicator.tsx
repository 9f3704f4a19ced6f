import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from '@/kit/buttons/ToggleIconButton';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPlayerFavoriteStatus } from '@/store/watchlists/operations';
import { selectFavoritePlayer } from '@/store/watchlists/selectors';
import { AskUntilKnown } from './AskUntilKnown';

export interface FavoritePlayerIndicatorProps extends Pick<ToggleIconButtonProps, 'closed'> {
  /** While it is empty nobody is asked. */
  playerId: string;
  playerName: string;
  /** One colour, for top bars. */
  mono?: boolean;
  /** For dark backgrounds and pictures. */
  white?: boolean;
  neutralOpaqueBackground?: boolean;
  small?: boolean;
}

/**
 * On while the player is in one of the manager's watchlists; leads to the choice of those that he is in. Until that is
 * known it is disabled.
 */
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
  return (
    <>
      {!favorite && !!playerId && (
        <AskUntilKnown key={playerId} ask={() => dispatch(getPlayerFavoriteStatus(playerId))} />
      )}
      <ToggleIconButton
        {...look}
        of={playerName}
        icon={ToggleButtonIcons.Favorite}
        active={favorite?.isFavorite}
        disabled={!favorite}
        mono={mono}
        white={white}
        neutral={!white && !mono}
        onPress={() => push('PlayerLinksToWatchlistsModal', { playerId, playerName })}
      />
    </>
  );
};
