import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Locales } from '@/constants/locales';
import { useLocale } from '@/hooks/useLocale';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ButtonSkeleton } from '@/kit/lists/ButtonSkeleton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import { config } from '@/platform/config';
import { goToExternalLink } from '@/platform/externalLinks';
import { useGetManagerStatsQuery } from '@/store/gallery/galleryApi';
import {
  selectGalleryManagerSlug,
  selectManagerStatsCurrencyFilters,
  selectManagerStatsSport,
} from '@/store/gallery/gallerySlice';
import { useAppSelector } from '@/store/store';
import { selectSecondaryCurrency } from '@/store/user/selectors';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { FinancialHistoryGraph } from './FinancialHistoryGraph';
import { ManagerStatsCards } from './ManagerStatsCards';
import { ManagerStatsFilters } from './ManagerStatsFilters';
import { RoasterSizeGraph } from './RoasterSizeGraph';

/** Empty stats, shown until the manager is known. */
const NO_STATS = {};

const ManagerStatsLoading = () => (
  <View style={styles.content}>
    <ButtonSkeleton width={WIDTH_WITH_PADDING} />
    <ButtonSkeleton width={WIDTH_WITH_PADDING} />
    <View style={styles.demo}>
      <ButtonSkeleton width={100} />
    </View>
    <TextSkeleton height={25} maxWidth={100} />
    <ContainerSkeleton height={300} width={WIDTH_WITH_PADDING} />
  </View>
);

/** Shows what the manager's cards have cost and earned, as key stats and as graphs over time. */
export const GalleryManagerStats = ({ id }: { id: string }) => {
  const t = useT();
  const isFrench = useLocale() === Locales.fr;
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const sport = useAppSelector((state) => selectManagerStatsSport(state, id));
  const currency = useAppSelector((state) => selectManagerStatsCurrencyFilters(state, id));
  const secondaryCurrency = useAppSelector(selectSecondaryCurrency);
  const { data, currentData, isFetching, refetch } = useGetManagerStatsQuery(
    { managerSlug, sports: sport, currency, secondaryCurrency },
    { skip: !managerSlug },
  );
  /** Index of the day that is selected in both graphs, or -1 if none is selected. */
  const [positionSelected, setPositionSelected] = useState(-1);
  const graphProps = { positionSelected, setPositionSelected };
  const refreshControlProps = usePullToRefresh(refetch);
  const scrollRef = useRef<ScrollView>(null);
  useScrollToTop(scrollRef);

  // The previous stats stay visible while those for new filters are loading. If the request fails, they are removed,
  // because they don't match the filters.
  const stats = managerSlug ? (isFetching ? data : currentData) : NO_STATS;
  if (!stats && isFetching) return <ManagerStatsLoading />;
  return (
    <ScrollView
      ref={scrollRef}
      refreshControl={managerSlug ? <RefreshControlCustom {...refreshControlProps} /> : undefined}
      contentContainerStyle={[listStyles.pullable, styles.content]}
    >
      <ManagerStatsFilters id={id} />
      <View style={styles.demo}>
        <FilledButton
          neutralAlt
          autoWidth
          title={t('gallery.managerStats.demo')}
          onPress={() => void goToExternalLink(isFrench ? config.statsVideoFrenchUrl() : config.statsVideoUrl())}
        />
      </View>
      {stats ? (
        <>
          <ManagerStatsCards stats={stats} />
          <View>
            <RoasterSizeGraph {...graphProps} stats={stats} />
            <FinancialHistoryGraph {...graphProps} stats={stats} />
          </View>
        </>
      ) : (
        <RequestErrorMessage onRetry={() => void refetch()} />
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  demo: { alignItems: 'center' },
});
