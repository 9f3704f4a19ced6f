import type { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getPlayerFavoriteStatus } from '@/store/watchlists/operations';
import { selectFavoritePlayer } from '@/store/watchlists/selectors';
import { PlayerToggle, type PlayerToggleLook } from './PlayerToggle';

interface FavoritePlayerIndicatorProps extends PlayerToggleLook {
  /** Of a new watchlist that is made for him. */
  sport?: Sports | '';
}

/** On while the player is in one of the manager's watchlists; leads to the choice of those that he is in. */
export const FavoritePlayerIndicator = ({ sport, ...look }: FavoritePlayerIndicatorProps) => {
  const { playerId, playerName } = look;
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const favorite = useAppSelector((state) => selectFavoritePlayer(state, playerId));
  return (
    <PlayerToggle
      {...look}
      icon={ToggleButtonIcons.Favorite}
      active={favorite?.isFavorite}
      isKnown={!!favorite}
      ask={() => dispatch(getPlayerFavoriteStatus(playerId))}
      onPress={() => push('PlayerLinksToWatchlistsModal', { playerId, playerName, sport })}
    />
  );
};
