import { WatchlistsTabs } from '@/constants/watchlists';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getCommunityWatchlists, getWatchlists } from '@/store/watchlists/listOperations';
import {
  selectShownWatchlistsSearchQuery,
  selectHasWatchlistsRequestFailed,
  selectWatchlistsSelectedTab,
} from '@/store/watchlists/tabSelectors';

/** Explains why the selected tab shows no watchlists. After a failed request, it shows a retry button. */
export const EmptyWatchlist = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const isCommunityTab = useAppSelector(selectWatchlistsSelectedTab) === WatchlistsTabs.Community;
  const hasSearch = useAppSelector(selectShownWatchlistsSearchQuery) !== '';
  if (useAppSelector(selectHasWatchlistsRequestFailed))
    return (
      <RequestErrorMessage
        onRetry={() => (isCommunityTab ? dispatch(getCommunityWatchlists()) : dispatch(getWatchlists()))}
      />
    );
  return <SmallEmptyState icon="pin" text={translate(`scout.watchlistTab.${hasSearch ? 'noMatch' : 'empty'}`)} />;
};
