import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FloatingActionButton } from '@/kit/buttons/FloatingActionButton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { FeaturePageProps } from '@/navigation/routeParameters';
import { resetCreatePriceAlertParams, updatePriceAlerts } from '@/store/priceAlerts/choices';
import { priceAlertsList } from '@/store/priceAlerts/list';
import {
  selectFilteredPriceAlertsIds,
  selectPriceAlertsAreLoading,
  selectPriceAlertsAreRefreshing,
} from '@/store/priceAlerts/listSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SPACING } from '@/theme/sizes';
import { PlayerPriceAlert } from './PlayerPriceAlert';
import { PriceAlertsHeader } from './PriceAlertsHeader';
import { PRICE_ALERTS_CARD_HEIGHT, PRICE_ALERTS_SEPARATOR_HEIGHT } from './priceAlertSizes';

const PriceAlertsLoading = () => (
  <SkeletonColumn count={6} height={PRICE_ALERTS_CARD_HEIGHT} gap={PRICE_ALERTS_SEPARATOR_HEIGHT} />
);

/** Loading, error or empty state that is shown while the list has no alerts. */
const PriceAlertsPlaceholder = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const isLoading = useAppSelector(selectPriceAlertsAreLoading);
  const hasFailed = useAppSelector((state) => priceAlertsList.select(state).hasFailed);
  if (isLoading) return <PriceAlertsLoading />;
  if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(updatePriceAlerts())} />;
  return <SmallEmptyState icon="message" text={translate('scout.notifications.emptyState')} />;
};

const renderAlert = ({ item }: { item: string }) => <PlayerPriceAlert alertConfigId={item} />;
const listHeader = <PriceAlertsHeader />;
const listPlaceholder = <PriceAlertsPlaceholder />;

export const PriceAlerts = ({ modifyScrollY }: FeaturePageProps['PriceAlerts']) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const alertIds = useAppSelector(selectFilteredPriceAlertsIds);
  const isRefreshing = useAppSelector(selectPriceAlertsAreRefreshing);
  const listRef = useRef<FlashListRef<string>>(null);
  useScrollToTop(listRef);
  useEffect(() => {
    void dispatch(updatePriceAlerts());
    dispatch(resetCreatePriceAlertParams());
  }, [dispatch]);
  useRefreshWhenStale(() => dispatch(updatePriceAlerts()));
  return (
    <>
      <LongList
        ref={listRef}
        data={alertIds}
        keyExtractor={(id) => id}
        renderItem={renderAlert}
        ListHeaderComponent={listHeader}
        ListEmptyComponent={listPlaceholder}
        refreshControl={
          <RefreshControlCustom refreshing={isRefreshing} onRefresh={() => void dispatch(updatePriceAlerts(true))} />
        }
        onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.content}
      />
      <FloatingActionButton
        secondary
        icon="Add"
        title={t('notifications.priceAlerts.addPriceAlert')}
        onPress={() => push('SearchPlayerToCreatePriceAlert')}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT, paddingTop: SPACING.l },
});
