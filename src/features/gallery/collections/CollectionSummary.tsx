import { ScrollView, StyleSheet, View } from 'react-native';
import { TeamLink } from '@/components/teams/TeamLink';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CollectionDetailRecord, CollectionRecord } from '@/records/gallery';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { CollectionScoreProgress } from './CollectionScoreProgress';
import { COLLECTION_SUMMARY_BANNER_HEIGHT } from './collectionSizes';
import { CollectionStat } from './CollectionStat';
import { ScarcityStrip } from './ScarcityStrip';
import { ScarcityTag } from './ScarcityTag';
import { useCollectionDetail } from './useCollectionDetail';

interface CollectionBannerProps {
  collection: CollectionRecord;
  detail: CollectionDetailRecord;
}

const CollectionBanner = ({ collection: { team, scarcity, season }, detail }: CollectionBannerProps) => (
  <ThemedView style={styles.banner}>
    <View style={styles.watermark}>
      <TeamImage source={team?.PictureUrl} length={COLLECTION_SUMMARY_BANNER_HEIGHT} />
    </View>
    <ScarcityStrip scarcity={scarcity} />
    <View style={styles.bannerBody}>
      <View style={styles.row}>
        <TeamImage source={team?.PictureUrl} length={48} />
        <ScarcityTag noIcon scarcity={scarcity} label={capitalize(scarcity)} />
        <DefaultTag emphasizedOpaque label={String(season)} />
      </View>
      <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.figures}>
        <CollectionStat name="players" value={`${detail.players ?? 0}/${detail.totalCards}`} />
        <CollectionStat name="cards" value={detail.ownedCards} />
        <CollectionStat name="bonus" value={`${detail.bonus ?? 0}%`} />
      </ThemedView>
    </View>
  </ThemedView>
);

const BREAKDOWN_ROWS: [TextKey, 'firstSerial' | 'jerseyMint' | 'onlyOwner' | 'held' | 'specialEdition'][] = [
  ['gallery.collections.breakdown.serial', 'firstSerial'],
  ['gallery.collections.breakdown.jerseyMint', 'jerseyMint'],
  ['gallery.collections.breakdown.onlyOwner', 'onlyOwner'],
  ['gallery.collections.breakdown.held', 'held'],
  ['gallery.collections.breakdown.special', 'specialEdition'],
];
const CollectionBreakdown = ({ detail }: { detail: CollectionDetailRecord }) => {
  const t = useT();
  return (
    <ThemedView style={styles.breakdown}>
      {BREAKDOWN_ROWS.map(([titleKey, field]) => (
        <View key={field} style={styles.breakdownRow}>
          <Body colorRef="onSurfaceVariant">{t(titleKey)}</Body>
          <Label>{`${detail[field] ?? 0}/${detail.totalCards}`}</Label>
        </View>
      ))}
    </ThemedView>
  );
};

const SKELETON_HEIGHTS = [COLLECTION_SUMMARY_BANNER_HEIGHT, 170, 108];

/** Summary of a collection, with its bonus, its score and the number of the user's cards. */
export const CollectionSummary = ({ collection }: { collection: CollectionRecord }) => {
  const { data: detail, isFetching, refetch } = useCollectionDetail(collection);
  const { team, teamId, scarcity } = collection;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {detail ? (
        <>
          <CollectionBanner collection={collection} detail={detail} />
          <TeamLink teamId={teamId} teamName={team?.DisplayName ?? ''} />
          <CollectionBreakdown detail={detail} />
          <CollectionScoreProgress detail={detail} scarcity={scarcity} />
        </>
      ) : isFetching ? (
        SKELETON_HEIGHTS.map((height) => <ContainerSkeleton key={height} height={height} width={WIDTH_WITH_PADDING} />)
      ) : (
        <RequestErrorMessage onRetry={() => void refetch()} />
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING },
  banner: {
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    height: COLLECTION_SUMMARY_BANNER_HEIGHT,
    overflow: 'hidden',
  },
  watermark: { bottom: 0, opacity: 0.1, position: 'absolute', right: -56 },
  bannerBody: { flex: 1, justifyContent: 'space-between', padding: SPACING.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  figures: {
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    padding: SPACING.s,
  },
  breakdown: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, padding: SPACING.m },
  breakdownRow: { flexDirection: 'row', justifyContent: 'space-between' },
});
