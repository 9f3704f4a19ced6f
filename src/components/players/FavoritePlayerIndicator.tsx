import type { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPlayerFavoriteStatus } from '@/store/watchlists/operations';
import { selectFavoritePlayer } from '@/store/watchlists/selectors';
import { PlayerToggle, type PlayerToggleOptions } from './PlayerToggle';

interface FavoritePlayerIndicatorProps extends PlayerToggleOptions {
  /** The sport of the new watchlist, if the user creates one for the player. */
  sport?: Sports | '';
}

/**
 * A heart that is on while the player is in one of the user's watchlists. Tapping it opens a modal in which the user
 * selects the player's watchlists.
 */
export const FavoritePlayerIndicator = ({ sport, ...toggleProps }: FavoritePlayerIndicatorProps) => {
  const { playerId, playerName } = toggleProps;
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const favoriteStatus = useAppSelector((state) => selectFavoritePlayer(state, playerId));
  return (
    <PlayerToggle
      {...toggleProps}
      icon={ToggleButtonIcons.Favorite}
      active={favoriteStatus?.isFavorite}
      isLoaded={!!favoriteStatus}
      fetchState={() => dispatch(getPlayerFavoriteStatus(playerId))}
      onPress={() => push('PlayerLinksToWatchlistsModal', { playerId, playerName, sport })}
    />
  );
};
