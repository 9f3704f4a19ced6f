import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { FlashList } from '@/kit/lists/FlashList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Body } from '@/kit/text/Body';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerNewsRecord } from '@/records/playerPage';
import { useGetPlayerNewsQuery } from '@/store/playerPage/playerStatsPageApi';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { PlayerNews } from './PlayerNews';

export const PlayerNewsHeader = () => {
  const t = useT();
  return (
    <View style={styles.header}>
      <ScreenSectionTitle withTopMargin={false} label={t('playerPage.latestNews')} />
      <View style={styles.provider}>
        <Body size="small" colorRef="onSurfaceVariant">
          {t('playerPage.providedBy')}
        </Body>
        {/* Placeholder for the provider's logo. */}
        <ThemedView aria-hidden backgroundColorRef="surfaceContainerHigh" style={styles.logo}>
          <Icon name="Info" width={16} colorRef="onSurfaceVariant" />
        </ThemedView>
      </View>
    </View>
  );
};

export const PlayerNewsLoading = () => <SkeletonColumn count={3} height={300} gap={SPACING.m} />;

const renderNews = ({ item }: { item: PlayerNewsRecord }) => <PlayerNews news={item} />;
const Separator = () => <View style={styles.separator} />;

/** Tab with news about a basketball player. */
export const PlayerNewsList = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const { data, isFetching, isError, refetch } = useGetPlayerNewsQuery(playerId, { skip: !playerId });
  const renderEmptyState = () => {
    if (isFetching || !playerId) return <PlayerNewsLoading />;
    if (isError) return <RequestErrorMessage onRetry={() => void refetch()} />;
    return <SmallEmptyState icon="message" text={t('playerPage.noNews')} />;
  };
  return (
    <FlashList
      data={data}
      renderItem={renderNews}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={PlayerNewsHeader}
      ListEmptyComponent={renderEmptyState()}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingVertical: SPACING.l },
  separator: { height: SPACING.m },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: SPACING.m,
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  provider: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  logo: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    height: 27,
    justifyContent: 'center',
    width: 79,
  },
});
