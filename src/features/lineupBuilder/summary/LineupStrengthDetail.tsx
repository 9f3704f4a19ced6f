import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { LineupStrengthComponent } from '@/features/lineupBuilder/drafts/LineupStrength';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { RewardThreshold } from '@/records/lineupBuilder';
import { selectLineupBuilderSelectedCompetitionId } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getIsCap240OddsEligible } from '@/utils/lineupStrength';
import { roundHalfAwayFromZero } from '@/utils/numbers';
import { withFields } from '@/utils/withFields';

/**
 * Pairs of a strength and a translation key. A lineup uses the first key whose strength it exceeds. An empty lineup
 * uses `dnp`.
 */
const STRENGTH_TEXT_KEYS = [
  [90, 'over90'],
  [75, 'over75'],
  [60, 'over60'],
  [45, 'over45'],
  [25, 'over25'],
  [0, 'over0'],
] as const;
/** Returns the translation key of the text that describes a strength. */
export const getStrengthText = (strength: number) =>
  `lineupBuilder.strength.${STRENGTH_TEXT_KEYS.find(([lowerBound]) => strength > lowerBound)?.[1] ?? 'dnp'}` as const;

const THRESHOLDS_PER_ROW = 3;
const THRESHOLD_WIDTH =
  (layout.width - 2 * MAIN_CONTAINER_PADDING - SPACING.s * (THRESHOLDS_PER_ROW + 1)) / THRESHOLDS_PER_ROW;

/** Shows the lineup's odds of reaching a score that wins a reward. */
const ThresholdOdd = ({ percentage, score, usdAmount }: RewardThreshold) => (
  <View style={styles.threshold}>
    <Title colorRef="white">{displayPercentOrDashes(String(roundHalfAwayFromZero(percentage ?? NaN)))}</Title>
    <Label size="small" colorRef="white">
      {`${usdAmount}$ - ${score} pts`}
    </Label>
  </View>
);

/** Modal that explains a lineup's strength. In eligible divisions, it also shows the odds of winning a reward. */
export const LineupStrengthDetail = ({ route: { params } }: ScreenProps<'LineupStrengthDetailModal'>) => {
  const { strength = 0, indicators } = params;
  const t = useT();
  const goBack = useGoBack();
  const hasRewardThresholds = getIsCap240OddsEligible(useAppSelector(selectLineupBuilderSelectedCompetitionId));
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={t('lineupBuilder.strength.title')} closeBottomSheet={close} />
      <View style={styles.content}>
        <LineupStrengthComponent score={strength} />
        <Body size="large">{t(getStrengthText(strength))}</Body>
        <ThemedView backgroundColorRef="surfaceContainer" style={styles.legend}>
          <Icon name="Info" colorRef="onSurfaceVariant" />
          <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
            {t('lineupBuilder.strength.legend')}
          </Body>
        </ThemedView>
        {hasRewardThresholds && (
          <>
            <Divider />
            <LinearGradient colors={['#03312B', '#056155']} style={styles.thresholds}>
              <Label colorRef="white">{t('lineupBuilder.threshold.title')}</Label>
              <View style={styles.row}>
                {withFields(indicators?.indicators, 'slug', 'score', 'usdAmount').map((threshold) => (
                  <ThresholdOdd key={threshold.slug} {...threshold} />
                ))}
              </View>
              <Label size="small" colorRef="white">
                {t('lineupBuilder.threshold.legend')}
              </Label>
            </LinearGradient>
          </>
        )}
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.l, padding: MAIN_CONTAINER_PADDING },
  legend: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.s,
    padding: SPACING.m,
    width: '100%',
  },
  text: { flex: 1 },
  thresholds: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.s,
    paddingVertical: SPACING.m,
    width: '100%',
  },
  row: { flexDirection: 'row', gap: SPACING.s, justifyContent: 'center' },
  threshold: {
    alignItems: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
    borderRadius: BORDER_RADIUS.small,
    height: 63,
    justifyContent: 'center',
    width: THRESHOLD_WIDTH,
  },
});
