import { StyleSheet, View } from 'react-native';
import box from '@/assets/images/rewards/boxLite.png';
import money from '@/assets/images/rewards/money.png';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { LandingPageTiles } from '@/constants/games';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { fetchTilesData } from '@/store/gameweeks/landingPageOperations';
import {
  selectHaveManagersFailed,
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
import { ManagerColumns } from './ManagerColumns';
import { TileRule } from './TileRule';

/** To the managers whom one watches, with the first three of them. */
export const ManagerWatchlistsLink = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectManagersPerformanceIsLoading);
  const managers = useAppSelector(selectManagersToDisplayLandingPage);
  const watchlist = useAppSelector(selectManagersSelectedWatchlist);
  const hasFailed = useAppSelector(selectHaveManagersFailed);
  const watchlistId = useAppSelector(selectManagersSelectedWatchlistId);
  const refetch = () => dispatch(fetchTilesData([LandingPageTiles.TileManagerWatchlists]));
  const none = translate(watchlistId ? 'gwCenter.emptyStates.noManagers' : 'gwCenter.landing.noWatchlist');
  return (
    <LandingTile title="gwCenter.landing.managerWatchlists" page="ManagersWatchlists">
      <TileRule />
      <View style={styles.rows}>
        <Answer
          small
          to={{ isFetching: isLoading, isError: hasFailed, refetch }}
          isThere={managers.length > 0}
          waiting={<Skeleton />}
          none={<SmallEmptyState icon="trophy" withMarginTop={false} text={upperFirst(none)} />}
        >
          <Legend />
          {managers.map((item, i) => (
            <LandingPageManagerWatchList key={i} item={item} />
          ))}
          <Body size="small" colorRef="onSurfaceVariant" style={styles.name}>
            {watchlist?.name}
          </Body>
        </Answer>
      </View>
    </LandingTile>
  );
};

const small = { height: SMALL_ICON_WIDTH, width: SMALL_ICON_WIDTH };

/** Screen readers hear it with each figure. */
const Legend = () => {
  const write = useWrite();
  return (
    <ThemedView aria-hidden backgroundColorRef="surfaceContainerHigh" style={styles.legend}>
      <Label size="small" colorRef="onSurfaceVariant">
        {write('manager.manager', { count: 1 })}
      </Label>
      <ManagerColumns
        cards={SCARCITY_COLUMNS.map((scarcity) => (
          <VexaloCardIcon key={scarcity} small scarcity={scarcity} />
        ))}
        money={<Image source={money} style={small} />}
        boxes={<Image source={box} style={small} />}
      />
    </ThemedView>
  );
};

const Skeleton = () => (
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
