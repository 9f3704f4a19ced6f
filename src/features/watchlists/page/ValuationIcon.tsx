import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ValuationOrigins } from '@/constants/market';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { fonts, singleLine } from '@/theme/fonts';
import type { ColorRef } from '@/theme/themeColors';

interface PriceBadgeProps {
  /** Background color of the badge. Its content is white. */
  colorRef: ColorRef;
}

const CROWN_PATH =
  'M1 1.6 3 3.4 5.5.8 8 3.4l2-1.8-.9 3.3H1.9zM1.9 5.7h7.2V7H1.9zM.2 1a.7.7 0 1 0 1.4 0A.7.7 0 1 0 .2 1M4.8.7a.7.7 0 1 0 1.4 0 .7.7 0 1 0-1.4 0M9.4 1a.7.7 0 1 0 1.4 0A.7.7 0 1 0 9.4 1';

/** Badge for a floor price, which is the lowest price on the market. */
export const FloorPrice = ({ colorRef }: PriceBadgeProps) => (
  <ThemedView backgroundColorRef={colorRef} style={styles.badge}>
    <Svg width={11} height={7} viewBox="0 0 11 7">
      <Path d={CROWN_PATH} fill={useThemeColor('white')} />
    </Svg>
  </ThemedView>
);

const LastSalePrice = ({ colorRef }: PriceBadgeProps) => {
  const translate = useTranslate();
  return (
    <ThemedView backgroundColorRef={colorRef} style={styles.badge}>
      {(['last', 'sale'] as const).map((word) => (
        <Label key={word} colorRef="white" style={styles.word} {...singleLine}>
          {translate(`scout.rankings.${word}`).toUpperCase()}
        </Label>
      ))}
    </ThemedView>
  );
};

interface ValuationIconProps extends PriceBadgeProps {
  origin?: ValuationOrigins | '';
}

/** Shows whether an average price is based on the floor price, the last sale or the sales of several days. */
export const ValuationIcon = ({ origin, colorRef }: ValuationIconProps) => {
  if (!origin || origin === ValuationOrigins.startingPrice) return null;
  if (origin === ValuationOrigins.bmp) return <FloorPrice colorRef={colorRef} />;
  if (origin === ValuationOrigins.lastSale) return <LastSalePrice colorRef={colorRef} />;
  return (
    <View>
      <ThemedView backgroundColorRef={colorRef} style={styles.badge}>
        <Label size="small" colorRef="white">
          {/^\d*/.exec(origin)?.[0]}
        </Label>
      </ThemedView>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { alignItems: 'center', borderRadius: 2, height: 17, justifyContent: 'center', width: 17 },
  word: { fontSize: fonts.sizes.xxxxs, lineHeight: 7, textAlign: 'center' },
});
