import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { DotIndicator } from '@/kit/icons/DotIndicator';
import { Icon } from '@/kit/icons/Icon';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SMALL_BUTTON_ICON_WIDTH, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { TIER_DETAILS_LINE_HEIGHT } from './lineupHistorySizes';

// Symbols for the threshold line and the bars in the chart.
const DashedLine = () => (
  <Svg width={18} height={1}>
    <Line x2="18" y1="0.5" y2="0.5" stroke="#9F28FC" strokeDasharray="2" />
  </Svg>
);
const ScoreSvg = () => (
  <Svg width={15} height={12}>
    <Path d="M.5 7.5a7 7 0 0 1 14 0V11H.5z" fill={useThemeColor('limitedOnSurfaceContainer')} stroke="#997100" />
  </Svg>
);
const CostSvg = () => (
  <Svg width={15} height={12}>
    <Path d="M0 7.5a7.5 7.5 0 0 1 15 0v4H0z" fill="#BDBDBD" fillOpacity={0.5} />
  </Svg>
);

const LegendLine = ({
  text,
  noBorder = false,
  children,
}: {
  text: string;
  noBorder?: boolean;
  children: ReactNode;
}) => (
  <ThemedView
    backgroundColorRef="transparent"
    borderColorRef="outlineVariant"
    style={[styles.line, noBorder && styles.borderless]}
  >
    <View style={styles.symbol}>{children}</View>
    <Label>{upperFirst(text)}</Label>
  </ThemedView>
);

/** Bottom sheet that explains the symbols in a lineup's history chart. */
export const LineupHistoryLegend = () => {
  const translate = useTranslate();
  const t = useT();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader noBorder title={t('lineupBuilder.summary.legend')} closeBottomSheet={closeBottomSheet} />
      }
    >
      <SheetScrollView>
        <LegendLine text={translate('lineupBuilder.summary.threshold')}>
          <DashedLine />
        </LegendLine>
        <LegendLine text={translate('lineupBuilder.summary.tier')}>
          <DotIndicator colorRef="limitedOnSurfaceContainer" diameter={6} />
        </LegendLine>
        <LegendLine text={translate('lineupBuilder.summary.score')}>
          <ScoreSvg />
        </LegendLine>
        <LegendLine text={translate('lineupBuilder.summary.cost')}>
          <CostSvg />
        </LegendLine>
        <LegendLine text={translate('lineupBuilder.summary.teamValidated')}>
          <Icon name="CheckCircle" width={SMALL_BUTTON_ICON_WIDTH} />
        </LegendLine>
        <LegendLine noBorder text={translate('lineupBuilder.summary.teamRejected')}>
          <Icon name="EmergencyHome" width={SMALL_BUTTON_ICON_WIDTH} />
        </LegendLine>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: TIER_DETAILS_LINE_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  borderless: { borderBottomWidth: 0 },
  symbol: { alignItems: 'center', width: 20 },
});
