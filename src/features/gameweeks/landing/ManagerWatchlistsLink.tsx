import { StyleSheet, View } from 'react-native';
import box from '@/assets/images/rewards/boxLite.png';
import money from '@/assets/images/rewards/money.png';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { LandingPageTiles } from '@/constants/games';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { fetchTileData } from '@/store/gameweeks/landingPageOperations';
import {
  selectHasManagersRequestFailed,
  selectManagersPerformanceIsLoading,
  selectManagersSelectedWatchlist,
  selectManagersSelectedWatchlistId,
  selectManagersToDisplayLandingPage,
} from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { LandingPageManagerWatchList, SCARCITY_COLUMNS } from './LandingPageManagerWatchList';
import { LandingTile } from './LandingTile';
import { ManagerRewardColumns } from './ManagerRewardColumns';
import { TileDivider } from './TileDivider';

/** Tile that links to the manager watchlists and shows the first three managers of the selected watchlist. */
export const ManagerWatchlistsLink = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectManagersPerformanceIsLoading);
  const managers = useAppSelector(selectManagersToDisplayLandingPage);
  const watchlist = useAppSelector(selectManagersSelectedWatchlist);
  const hasFailed = useAppSelector(selectHasManagersRequestFailed);
  const watchlistId = useAppSelector(selectManagersSelectedWatchlistId);
  const refetch = () => dispatch(fetchTileData([LandingPageTiles.TileManagerWatchlists]));
  const emptyText = translate(watchlistId ? 'gwCenter.emptyStates.noManagers' : 'gwCenter.landing.noWatchlist');
  return (
    <LandingTile title="gwCenter.landing.managerWatchlists" page="ManagersWatchlists">
      <TileDivider />
      <View style={styles.rows}>
        <RequestResult
          small
          request={{ isFetching: isLoading, isError: hasFailed, refetch }}
          hasData={managers.length > 0}
          loading={<WatchlistSkeleton />}
          empty={<SmallEmptyState icon="trophy" withMarginTop={false} text={upperFirst(emptyText)} />}
        >
          <Legend />
          {managers.map((item, index) => (
            <LandingPageManagerWatchList key={index} item={item} />
          ))}
          <Body size="small" colorRef="onSurfaceVariant" style={styles.name}>
            {watchlist?.name}
          </Body>
        </RequestResult>
      </View>
    </LandingTile>
  );
};

const iconStyle = { height: SMALL_ICON_WIDTH, width: SMALL_ICON_WIDTH };

/**
 * Column titles above the managers' rewards. Hidden from screen readers, which read a label for each manager's rewards
 * instead.
 */
const Legend = () => {
  const t = useT();
  return (
    <ThemedView aria-hidden backgroundColorRef="surfaceContainerHigh" style={styles.legend}>
      <Label size="small" colorRef="onSurfaceVariant">
        {t('manager.manager', { count: 1 })}
      </Label>
      <ManagerRewardColumns
        cards={SCARCITY_COLUMNS.map((scarcity) => (
          <VexaloCardIcon key={scarcity} small scarcity={scarcity} />
        ))}
        money={<Image source={money} style={iconStyle} />}
        boxes={<Image source={box} style={iconStyle} />}
      />
    </ThemedView>
  );
};

const WatchlistSkeleton = () => (
  <>
    <SkeletonBox shape={styles.loadingRows} />
    <SkeletonBox shape={styles.loadingName} />
  </>
);

const styles = StyleSheet.create({
  rows: { gap: SPACING.s },
  legend: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: 40,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.xs,
  },
  name: { textAlign: 'center' },
  loadingRows: { borderRadius: BORDER_RADIUS.small, height: 140, width: '100%' },
  loadingName: { alignSelf: 'center', borderRadius: BORDER_RADIUS.small, height: SPACING.l, width: 40 },
});
