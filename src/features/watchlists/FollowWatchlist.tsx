import { ToggleButtonIcons } from '@/kit/buttons/ToggleIcon';
import { ToggleIconButton } from '@/kit/buttons/ToggleIconButton';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { toggleFollowWatchlist } from '@/store/watchlists/operations';
import { selectWatchlistById } from '@/store/watchlists/selectors';

/** Nobody follows his own watchlists. */
export const FollowWatchlist = ({ watchlistId }: { watchlistId: string }) => {
  const dispatch = useAppDispatch();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  return (
    <ToggleIconButton
      neutral
      of={watchlist?.name}
      icon={ToggleButtonIcons.Favorite}
      active={watchlist?.isFollowed}
      disabled={watchlist?.isOwned}
      onPress={() => void dispatch(toggleFollowWatchlist(watchlistId))}
    />
  );
};
