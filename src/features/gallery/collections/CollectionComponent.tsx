import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { displayNotNullPercentOrDash } from '@/i18n/displayValues';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { CollectionRecord } from '@/records/gallery';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCollectionId } from '@/utils/collections';
import { capitalize } from '@/utils/texts';
import { COLLECTION_ITEM_HEIGHT } from './collectionSizes';
import { CollectionStat } from './CollectionStat';
import { ScarcityStrip } from './ScarcityStrip';
import { ScarcityTag } from './ScarcityTag';

/** Tile of a collection with the user's progress. Tapping it opens the collection. */
export const CollectionComponent = ({ collection }: { collection: CollectionRecord }) => {
  const push = useNavigationPush();
  const { teamId, team, scarcity, season, cardsNb, totalCards, totalScore, bonus, progress } = collection;
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={() => push('CollectionPage', { collectionId: getCollectionId(teamId, scarcity, season) })}
      style={styles.tile}
    >
      <ScarcityStrip scarcity={scarcity} />
      <View style={styles.team}>
        <TeamImage source={team?.PictureUrl} length={48} />
        <Title size="small" aria-label={team?.DisplayName}>
          {team?.Code}
        </Title>
      </View>
      <Divider colorRef="outline" height="100%" />
      <View style={styles.figures}>
        <View style={styles.row}>
          <ScarcityTag noIcon scarcity={scarcity} label={capitalize(scarcity)} />
          <DefaultTag emphasizedOpaque label={String(season)} />
        </View>
        <View style={[styles.row, styles.spread]}>
          <CollectionStat name="cards" value={totalCards ? `${cardsNb ?? '-'}/${totalCards}` : String(cardsNb ?? 0)} />
          <CollectionStat name="score" value={totalScore} />
          <CollectionStat name="bonus" value={displayNotNullPercentOrDash(bonus)} />
        </View>
        <ProgressBar lineWidth="100%" progress={progress / 100} colorRef={getScarcityColorRef(scarcity)} />
      </View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    height: COLLECTION_ITEM_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    overflow: 'hidden',
  },
  team: { alignItems: 'center', gap: SPACING.xs, width: 72 },
  figures: { flex: 1, height: '100%', justifyContent: 'space-between', padding: SPACING.m },
  row: { flexDirection: 'row', gap: SPACING.xs },
  spread: { justifyContent: 'space-between' },
});
