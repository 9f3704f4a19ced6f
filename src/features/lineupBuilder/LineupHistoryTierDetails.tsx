import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import { useCloseWhen } from '@/hooks/useCloseWhen';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { LineupPerformanceRecord } from '@/records/lineupHistory';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { getRewardsWithThreshold } from '@/utils/cardRewards';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { upperFirst } from '@/utils/upperFirst';
import { TIER_DETAILS_LINE_HEIGHT } from './lineupHistorySizes';

interface TierDetailsLineProps {
  value?: number;
  noBorder?: boolean;
  children: ReactNode;
}

const TierDetailsLine = ({ value, noBorder = false, children }: TierDetailsLineProps) => (
  <ThemedView
    backgroundColorRef="transparent"
    borderColorRef="outlineVariant"
    style={[styles.line, noBorder && styles.borderless]}
  >
    {children}
    <Title size="small">{displayNumberOrDash(useLocalizeNumber()(value, 2))}</Title>
  </ThemedView>
);

const TextLine = ({ text, value }: { text: string; value?: number }) => (
  <TierDetailsLine value={value}>
    <Label>{upperFirst(text)}</Label>
  </TierDetailsLine>
);

interface TierDetailsProps {
  gameweek?: number;
  performance: LineupPerformanceRecord;
  onClose: () => void;
}

const Details = ({ gameweek = 0, performance, onClose }: TierDetailsProps) => {
  const translate = useTranslate();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    onClose,
  });
  const { totalScore, totalCost, bountyThreshold, tierScoreThresholds } = performance;
  const rewards = getRewardsWithThreshold(tierScoreThresholds);
  const title = translate('lineupBuilder.summary.tierDetailsForGW', { gw: getDisplayedGameweekNumber(gameweek) || '' });
  return (
    <BottomSheet header={<BottomSheetHeader noBorder title={upperFirst(title)} closeBottomSheet={closeBottomSheet} />}>
      <SheetScrollView>
        <TextLine text={translate('lineupBuilder.summary.yourLineupScore')} value={totalScore} />
        <TextLine text={translate('lineupBuilder.summary.yourLineupCost')} value={totalCost} />
        {!!bountyThreshold && bountyThreshold > 0 && (
          <TextLine text={translate('lineupBuilder.summary.threshold')} value={bountyThreshold} />
        )}
        {rewards.map(({ threshold, cards }, index) => (
          <TierDetailsLine key={threshold} value={threshold} noBorder={index === rewards.length - 1}>
            <CardsRewards onSurface rewards={cards} />
          </TierDetailsLine>
        ))}
      </SheetScrollView>
    </BottomSheet>
  );
};

/** Bottom sheet with a lineup's score and cost in a past gameweek, and the score needed for each reward. */
export const LineupHistoryTierDetails = ({ route }: ScreenProps<'LineupHistoryTierDetails'>) => {
  const goBack = useGoBack();
  const { gameweekSelected, lineupPerformance } = route.params ?? {};
  const onClose = () => goBack();
  useCloseWhen(!lineupPerformance);
  return lineupPerformance && <Details gameweek={gameweekSelected} performance={lineupPerformance} onClose={onClose} />;
};

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    height: TIER_DETAILS_LINE_HEIGHT,
    justifyContent: 'space-between',
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  borderless: { borderBottomWidth: 0 },
});
