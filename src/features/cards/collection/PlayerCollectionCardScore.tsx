import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardCollectionMetadataRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getCollectionPointsGain } from '@/utils/collections';
import { getPercent } from '@/utils/numbers';

interface PlayerCollectionCardScoreProps {
  metadata: CardCollectionMetadataRecord;
  isOwned: boolean;
  collectionScore: number;
  highestOwnedScore: number;
}

/** The points that a card contributes to the collection, or would contribute if the user bought it. */
export const PlayerCollectionCardScore = ({
  metadata,
  isOwned,
  collectionScore,
  highestOwnedScore,
}: PlayerCollectionCardScoreProps) => {
  const translate = useTranslate();
  const t = useT();
  const pointsGained = getCollectionPointsGain(metadata, highestOwnedScore);
  const pointsLabel = translate('gallery.collections.playerCollectionCards.points');
  const titleKey = isOwned ? 'pointsInCollection' : 'effectOnCollection';
  const gainColorRef: ColorRef = pointsGained ? 'qualityScaleVeryGoodOnSurfaceContainer' : 'onSurfaceVariant';
  const colorRef = isOwned ? 'primary' : gainColorRef;
  const percentage = displayPercentOrDashes(String(Math.round(getPercent(metadata.total, collectionScore))));
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.box}>
      <Body size="small" colorRef="onSurfaceVariant">
        {t(`gallery.collections.playerCollectionCards.${titleKey}`)}
      </Body>
      <View style={styles.row}>
        <Label colorRef={colorRef}>
          {isOwned ? metadata.total : `${collectionScore} -> ${collectionScore + pointsGained} ${pointsLabel}`}
          {isOwned && <Label colorRef="onSurfaceVariant">{`/${collectionScore} ${pointsLabel}`}</Label>}
        </Label>
        <Label colorRef={colorRef}>{isOwned ? percentage : `+${pointsGained}`}</Label>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, gap: SPACING.xxs, padding: SPACING.s },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
