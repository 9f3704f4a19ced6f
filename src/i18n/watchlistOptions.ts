import type { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

interface Watchlist {
  id: string;
  name: string;
  type: WatchlistTypes;
  sport: Sports;
  ownerDisplayName: string;
  nbItems: number;
}

/** The player watchlists of a sport, in the order of `ids`. */
export const getWatchlistsAsBottomSheetItems = (
  watchlists: readonly Watchlist[],
  ids: readonly string[],
  sport: Sports,
) =>
  ids
    .flatMap((id) => watchlists.find((watchlist) => watchlist.id === id) ?? [])
    .filter((watchlist) => watchlist.type === WatchlistTypes.Player && watchlist.sport === sport)
    .map(({ id, name, ownerDisplayName, nbItems }) => ({
      name,
      value: id,
      secondaryLabel: `${upperFirst(translate('watchlists.createdBy'))} ${ownerDisplayName}`,
      tagProps: { neutral: true, label: translate('player.playersCount', { count: nbItems }) },
    }));
