import { StyleSheet, View } from 'react-native';
import { WatchlistsTabs } from '@/constants/watchlists';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getCommunityWatchlists, getWatchlists } from '@/store/watchlists/listOperations';
import {
  selectShownWatchlistsSearchQuery,
  selectWatchlistsHaveFailed,
  selectWatchlistsSelectedTab,
} from '@/store/watchlists/tabSelectors';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** Why the chosen view shows no watchlist. */
export const EmptyWatchlist = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const isCommunity = useAppSelector(selectWatchlistsSelectedTab) === WatchlistsTabs.Community;
  const hasSearch = useAppSelector(selectShownWatchlistsSearchQuery) !== '';
  if (useAppSelector(selectWatchlistsHaveFailed))
    return (
      <View style={styles.failure}>
        <SmallEmptyState icon="pin" text={translate('filters.error')} />
        <FilledButton
          autoWidth
          title={upperFirst(translate('app.tryAgain'))}
          onPress={() => void (isCommunity ? dispatch(getCommunityWatchlists()) : dispatch(getWatchlists()))}
        />
      </View>
    );
  return <SmallEmptyState icon="pin" text={translate(`scout.watchlistTab.${hasSearch ? 'noMatch' : 'empty'}`)} />;
};

const styles = StyleSheet.create({ failure: { alignItems: 'center', gap: SPACING.l } });
