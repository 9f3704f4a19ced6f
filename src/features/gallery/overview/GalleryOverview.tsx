import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HallOfFame } from '@/features/gallery/hallOfFame/HallOfFame';
import { useHallOfFame } from '@/features/gallery/hallOfFame/useHallOfFame';
import { useRefetchOnFocus } from '@/hooks/useRefetchOnFocus';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { ErrorBoundaries } from '@/kit/ErrorBoundary';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { useGetGalleryManagerInfoQuery, useGetManagerRewardsSplitQuery } from '@/store/gallery/galleryApi';
import { useAppDispatch } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { GalleryBreakdown } from './GalleryBreakdown';
import { GalleryOverviewLoading } from './GalleryOverviewLoading';
import { ManagerBiography } from './ManagerBiography';
import { QuickAccess } from './QuickAccess';
import { RewardsWon } from './RewardsWon';
import { SettingsButton } from './SettingsButton';

/** Typical height of the rewards section, used for its skeleton. */
const REWARDS_SKELETON_HEIGHT = 270;

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => {
  const t = useT();
  return (
    <View style={styles.section}>
      <ScreenSectionTitle withTopMargin={false} label={t(title)} />
      {children}
    </View>
  );
};

/** Overview of a manager and their gallery. All data is refetched whenever the screen is focused again. */
export const GalleryOverview = ({ id, managerSlug }: { id: string; managerSlug: string }) => {
  const dispatch = useAppDispatch();
  const managerInfoRequest = useGetGalleryManagerInfoQuery({ managerSlug });
  const rewardsRequest = useGetManagerRewardsSplitQuery({ managerSlug });
  const hallOfFame = useHallOfFame(id, managerSlug);
  const scrollViewRef = useRef<ScrollView>(null);
  useScrollToTop(scrollViewRef);

  useRefetchOnFocus(() => {
    void managerInfoRequest.refetch();
    void hallOfFame.refetch();
    void rewardsRequest.refetch();
  });
  // Fetches the watchlists, because the gallery's card filters offer them.
  useFocusEffect(() => void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty()));
  const refreshControlProps = usePullToRefresh(() => {
    void hallOfFame.refetch();
    return managerInfoRequest.refetch();
  });

  const { data } = managerInfoRequest;
  const hasManagerInfo = !!data?.manager && !!data.winning_pct;
  return (
    <ScrollView
      ref={scrollViewRef}
      refreshControl={<RefreshControlCustom {...refreshControlProps} />}
      contentContainerStyle={[listStyles.pullable, styles.content]}
    >
      {hasManagerInfo ? (
        <ErrorBoundaries>
          <ManagerBiography {...data} />
          <Section title="gallery.overview.quickAccess">
            <View style={styles.fullWidth}>
              <QuickAccess id={id} />
            </View>
          </Section>
          <Section title="gallery.overview.breakdown">
            <GalleryBreakdown managerInfo={data} />
          </Section>
          <Section title="gallery.overview.rewardsWon">
            {rewardsRequest.data && <RewardsWon rewards={rewardsRequest.data} />}
            {!rewardsRequest.data && rewardsRequest.isFetching && (
              <ContainerSkeleton height={REWARDS_SKELETON_HEIGHT} width="100%" />
            )}
            {!rewardsRequest.data && !rewardsRequest.isFetching && (
              <RequestErrorMessage onRetry={() => void rewardsRequest.refetch()} />
            )}
          </Section>
          <Section title="gallery.overview.hallOfFame">
            <HallOfFame {...hallOfFame} managerNickname={data.manager?.Nickname} />
          </Section>
        </ErrorBoundaries>
      ) : managerInfoRequest.isFetching ? (
        <GalleryOverviewLoading />
      ) : (
        <>
          <View style={styles.settings}>
            <SettingsButton />
          </View>
          <RequestErrorMessage onRetry={() => void managerInfoRequest.refetch()} />
        </>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.xl, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  section: { gap: SPACING.m },
  fullWidth: { marginHorizontal: -MAIN_CONTAINER_PADDING },
  settings: { alignItems: 'flex-end' },
});
