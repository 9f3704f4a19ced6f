import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { useAppSelector } from '@/store/store';
import { selectCommunityWatchlistsSortOrderLabel } from '@/store/watchlists/tabSelectors';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { CommunityWatchlistsFirstRow } from './CommunityWatchlistsFirstRow';
import { SearchCommunityWatchlist } from './SearchCommunityWatchlist';

/** The order and the search of the community's table, and its head. */
export const CommunityWatchlistsFilters = () => {
  const push = useNavigationPush();
  const order = useAppSelector(selectCommunityWatchlistsSortOrderLabel);
  return (
    <>
      <View style={styles.controls}>
        <PullDownButton
          neutralOpaqueBackground
          fullWidth
          label={order}
          onPress={() => push('CommunityWatchlistsSortOrder')}
        />
        <SearchCommunityWatchlist />
      </View>
      <CommunityWatchlistsFirstRow />
    </>
  );
};

const styles = StyleSheet.create({
  controls: { gap: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING, marginTop: SPACING.s },
});
