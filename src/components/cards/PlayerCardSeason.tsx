import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { singleLineCropped } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';

interface PlayerCardSeasonProps {
  isInSeason: boolean;
  scarcity: string;
  /** A formatted price or the card's season. */
  seasonOrPrice: string;
}

/** Shows whether a card is in season. In-season cards use the color of their scarcity. */
export const PlayerCardSeason = ({ isInSeason, scarcity, seasonOrPrice }: PlayerCardSeasonProps) => {
  const t = useT();
  const colorRef = isInSeason ? getScarcityColorRef(scarcity) : 'onSurfaceVariant';
  return (
    <View style={styles.box}>
      <Label size="small" colorRef={colorRef} {...singleLineCropped}>
        {t(`card.seasonTypeSingular.${isInSeason ? 'inSeason' : 'classic'}`)}
      </Label>
      <Label colorRef={colorRef} {...singleLineCropped}>
        {seasonOrPrice}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  // Aligns the texts with the prices beside them.
  box: { flex: 1, justifyContent: 'space-between', paddingVertical: SPACING.s, width: '100%' },
});
