import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HallOfFame } from '@/features/gallery/hallOfFame/HallOfFame';
import { useHallOfFame } from '@/features/gallery/hallOfFame/useHallOfFame';
import { useAskOnReturn } from '@/hooks/useAskOnReturn';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import { Parts } from '@/kit/SafetyNet';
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

/** Of the rewards, as they usually are. */
const REWARDS_HEIGHT = 270;

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => {
  const write = useWrite();
  return (
    <View style={styles.section}>
      <ScreenSectionTitle withTopMargin={false} label={write(title)} />
      {children}
    </View>
  );
};

/** A manager and his gallery at a glance. Each return to it asks for everything anew. */
export const GalleryOverview = ({ id, managerSlug }: { id: string; managerSlug: string }) => {
  const dispatch = useAppDispatch();
  const info = useGetGalleryManagerInfoQuery({ managerSlug });
  const rewards = useGetManagerRewardsSplitQuery({ managerSlug });
  const hallOfFame = useHallOfFame(id, managerSlug);
  const ref = useRef<ScrollView>(null);
  useScrollToTop(ref);

  useAskOnReturn(() => {
    void info.refetch();
    void hallOfFame.refetch();
    void rewards.refetch();
  });
  useEffect(() => void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty()), [dispatch]); // what filters offer
  const pull = usePullToRefresh(() => {
    void hallOfFame.refetch();
    return info.refetch();
  });

  const { data } = info;
  const isComplete = !!data?.manager && !!data.winning_pct;
  return (
    <ScrollView
      ref={ref}
      refreshControl={<RefreshControlCustom {...pull} />}
      contentContainerStyle={[listStyles.pullable, styles.content]}
    >
      {isComplete ? (
        <Parts>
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
            {rewards.data && <RewardsWon rewards={rewards.data} />}
            {!rewards.data && rewards.isFetching && <ContainerSkeleton height={REWARDS_HEIGHT} width="100%" />}
            {!rewards.data && !rewards.isFetching && <RequestFailure onRetry={() => void rewards.refetch()} />}
          </Section>
          <Section title="gallery.overview.hallOfFame">
            <HallOfFame {...hallOfFame} managerNickname={data.manager?.Nickname} />
          </Section>
        </Parts>
      ) : info.isFetching ? (
        <GalleryOverviewLoading />
      ) : (
        <>
          <View style={styles.settings}>
            <SettingsButton />
          </View>
          <RequestFailure onRetry={() => void info.refetch()} />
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
