import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardCollectionMetadataRecord } from '@/records/gallery';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getCollectionGain } from '@/utils/collections';
import { getPercent } from '@/utils/numbers';

interface PlayerCollectionCardScoreProps {
  metadata: CardCollectionMetadataRecord;
  isOwned: boolean;
  collectionScore: number;
  highestOwnedScore: number;
}

/** What a card adds to the collection, or would add. */
export const PlayerCollectionCardScore = ({
  metadata,
  isOwned,
  collectionScore,
  highestOwnedScore,
}: PlayerCollectionCardScoreProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const gain = getCollectionGain(metadata, highestOwnedScore);
  const points = translate('gallery.collections.playerCollectionCards.points');
  const name = isOwned ? 'pointsInCollection' : 'effectOnCollection';
  const gainColorRef: ColorRef = gain ? 'qualityScaleVeryGoodOnSurfaceContainer' : 'onSurfaceVariant';
  const colorRef = isOwned ? 'primary' : gainColorRef;
  const share = displayPercentOrDashes(String(Math.round(getPercent(metadata.total, collectionScore))));
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.box}>
      <Body size="small" colorRef="onSurfaceVariant">
        {write(`gallery.collections.playerCollectionCards.${name}`)}
      </Body>
      <View style={styles.row}>
        <Label colorRef={colorRef}>
          {isOwned ? metadata.total : `${collectionScore} -> ${collectionScore + gain} ${points}`}
          {isOwned && <Label colorRef="onSurfaceVariant">{`/${collectionScore} ${points}`}</Label>}
        </Label>
        <Label colorRef={colorRef}>{isOwned ? share : `+${gain}`}</Label>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, gap: SPACING.xxs, padding: SPACING.s },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
