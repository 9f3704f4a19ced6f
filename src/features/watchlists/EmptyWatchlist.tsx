import { WatchlistsTabs } from '@/constants/watchlists';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getCommunityWatchlists, getWatchlists } from '@/store/watchlists/listOperations';
import {
  selectShownWatchlistsSearchQuery,
  selectWatchlistsHaveFailed,
  selectWatchlistsSelectedTab,
} from '@/store/watchlists/tabSelectors';

/** Explains why the selected tab shows no watchlists. After a failed request, it shows a retry button. */
export const EmptyWatchlist = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const isCommunity = useAppSelector(selectWatchlistsSelectedTab) === WatchlistsTabs.Community;
  const hasSearch = useAppSelector(selectShownWatchlistsSearchQuery) !== '';
  if (useAppSelector(selectWatchlistsHaveFailed))
    return (
      <RequestFailure onRetry={() => (isCommunity ? dispatch(getCommunityWatchlists()) : dispatch(getWatchlists()))} />
    );
  return <SmallEmptyState icon="pin" text={translate(`scout.watchlistTab.${hasSearch ? 'noMatch' : 'empty'}`)} />;
};
