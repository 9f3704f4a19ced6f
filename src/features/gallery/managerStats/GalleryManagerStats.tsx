import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Locales } from '@/constants/locales';
import { useLocale } from '@/hooks/useLocale';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ButtonSkeleton } from '@/kit/lists/ButtonSkeleton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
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

/** An account without the outside game has spent and won nothing. */
const NOTHING = {};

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

/** What the manager's cards have cost and brought him, in figures and over time. */
export const GalleryManagerStats = ({ id }: { id: string }) => {
  const write = useWrite();
  const isFrench = useLocale() === Locales.fr;
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const sports = useAppSelector((state) => selectManagerStatsSport(state, id));
  const currency = useAppSelector((state) => selectManagerStatsCurrencyFilters(state, id));
  const secondaryCurrency = useAppSelector(selectSecondaryCurrency);
  const { data, currentData, isFetching, refetch } = useGetManagerStatsQuery(
    { managerSlug, sports, currency, secondaryCurrency },
    { skip: !managerSlug },
  );
  /** The day that both graphs mark, as a place in their series. */
  const [positionSelected, setPositionSelected] = useState(-1);
  const graph = { positionSelected, setPositionSelected };
  const pull = usePullToRefresh(refetch);
  const ref = useRef<ScrollView>(null);
  useScrollToTop(ref);

  // While others are asked for, the figures of before stay; once these cannot be had, they would be wrong.
  const stats = managerSlug ? (isFetching ? data : currentData) : NOTHING;
  if (!stats && isFetching) return <ManagerStatsLoading />;
  return (
    <ScrollView
      ref={ref}
      refreshControl={managerSlug ? <RefreshControlCustom {...pull} /> : undefined}
      contentContainerStyle={[listStyles.pullable, styles.content]}
    >
      <ManagerStatsFilters id={id} />
      <View style={styles.demo}>
        <FilledButton
          neutral
          autoWidth
          title={write('gallery.managerStats.demo')}
          onPress={() => void goToExternalLink(isFrench ? config.statsVideoFrench() : config.statsVideo())}
        />
      </View>
      {stats ? (
        <>
          <ManagerStatsCards stats={stats} />
          <View>
            <RoasterSizeGraph {...graph} stats={stats} />
            <FinancialHistoryGraph {...graph} stats={stats} />
          </View>
        </>
      ) : (
        <RequestFailure onRetry={() => void refetch()} />
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  demo: { alignItems: 'center' },
});
