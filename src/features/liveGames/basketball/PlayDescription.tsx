import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { fonts } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

interface PlayDescriptionProps {
  description?: string;
  clock?: string;
  bold?: boolean;
  /** Whether the background is dark in both themes. */
  dark?: boolean;
}

/** Description of a play and the time on the game clock. */
export const PlayDescription = ({ description, clock, bold = false, dark = false }: PlayDescriptionProps) => (
  <View style={styles.text}>
    <Label numberOfLines={2} adjustsFontSizeToFit colorRef={dark ? 'white' : 'onSurface'} style={bold && styles.bold}>
      {description}
    </Label>
    <Label size="small" colorRef="onSurfaceVariant" forceDark={dark}>
      {clock}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  text: { flex: 1, marginHorizontal: SPACING.s },
  bold: { fontFamily: fonts.families.interBold },
});
