import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { singleLineCropped } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';

interface PlayerCardSeasonProps {
  isInSeason: boolean;
  scarcity: string;
  /** What stands under the name of the split: a price as it is written, or a card's season. */
  seasonOrPrice: string;
}

/** Whether a card counts as one of the season in progress. Those have the colour of their scarcity. */
export const PlayerCardSeason = ({ isInSeason, scarcity, seasonOrPrice }: PlayerCardSeasonProps) => {
  const write = useWrite();
  const colorRef = isInSeason ? getScarcityColorRef(scarcity) : 'onSurfaceVariant';
  return (
    <View style={styles.box}>
      <Label size="small" colorRef={colorRef} {...singleLineCropped}>
        {write(`card.seasonTypeSingular.${isInSeason ? 'inSeason' : 'classic'}`)}
      </Label>
      <Label colorRef={colorRef} {...singleLineCropped}>
        {seasonOrPrice}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  // Its texts stand level with the prices beside it.
  box: { flex: 1, justifyContent: 'space-between', paddingVertical: SPACING.s, width: '100%' },
});
