import { StyleSheet, View } from 'react-native';
import { LineupsWatermark } from '@/components/lineups/LineupsWatermark';
import { AllRewards } from '@/components/rewards/AllRewards';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LineupRewardRecord, DivisionChangeRecord } from '@/records/results';
import { selectFootballDivisionChange } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import {
  DETAILED_CARD_FOOTER,
  DETAILED_CARD_FOOTER_PROMOTION_HEIGHT,
  DETAILED_CARD_FOOTER_WITH_REWARDS,
} from '@/theme/lineupResultsSizes';
import { SMALL_ICON_WIDTH, SPACING, BORDER_RADIUS } from '@/theme/sizes';
import { getDivisionMove } from '@/utils/divisions';

export interface LineupFooterProps {
  lineupId: string;
  managerSlug: string;
  reward?: LineupRewardRecord;
  coinsReward?: number;
  /** What it lacks for more; may be empty. */
  nextRewardText: string;
  rank?: number;
  /** Where it is expected to end, and the best and worst places that it can still take. */
  projectedRank?: number;
  maxRank?: number;
  minRank?: number;
  divisionId?: string;
  divisionNumber?: string;
}

/** The foot of a lineup that is shown whole: what it wins, and where it goes. */
export const LineupFooter = ({
  lineupId,
  managerSlug,
  reward,
  coinsReward = 0,
  nextRewardText,
  rank,
  projectedRank,
  maxRank,
  minRank,
  divisionId = '',
  divisionNumber,
}: LineupFooterProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const push = useNavigationPush();
  const divisionChange = useAppSelector((state) =>
    selectFootballDivisionChange(state, managerSlug, divisionId, lineupId),
  );
  const isLeaving = getDivisionMove(divisionChange, rank) !== undefined;
  const height =
    (reward?.hasReward || reward?.boxRewards ? DETAILED_CARD_FOOTER_WITH_REWARDS : DETAILED_CARD_FOOTER) +
    (isLeaving ? DETAILED_CARD_FOOTER_PROMOTION_HEIGHT : 0);
  const range = maxRank ? `(${withOrdinalSuffix(maxRank)} - ${withOrdinalSuffix(minRank)})` : '';
  const text = rank === 1 ? translate('gwCenter.lineups.rewards.checkThresholds') : nextRewardText;
  return (
    <ThemedTouchableOpacity
      role="button"
      backgroundColorRef="transparent"
      borderColorRef="outlineVariant"
      onPress={() => push('RewardOverview', { lineupId, managerSlug })}
      style={[styles.footer, { height }]}
    >
      {reward && (reward.hasReward || !!reward.boxRewards?.length) && (
        <AllRewards onSurface reward={reward} coinsReward={coinsReward} />
      )}
      <View style={styles.line}>
        <Icon name="Info" colorRef="onSurfaceVariant" width={SMALL_ICON_WIDTH} />
        <Label size="small" colorRef="onSurfaceVariant" {...singleLine} style={styles.text}>
          {text.toUpperCase()}
        </Label>
        {projectedRank !== undefined && (
          <>
            <Divider colorRef="transparentInverseSurfaceLow" height={SMALL_ICON_WIDTH} />
            <Label size="small" colorRef="onSurfaceVariant">
              {`${write('lineupBuilder.summary.projection')} ${withOrdinalSuffix(projectedRank)} ${range}`}
            </Label>
          </>
        )}
      </View>
      <View style={styles.mark}>
        <LineupsWatermark />
      </View>
      <LineupDivisionChange divisionChange={divisionChange} divisionNumber={divisionNumber || '0'} rank={rank} />
    </ThemedTouchableOpacity>
  );
};

interface LineupDivisionChangeProps {
  divisionChange: DivisionChangeRecord | null;
  divisionNumber: string;
  rank?: number;
}

const MOVES = {
  promotion: { icon: 'DoubleArrowUp', colorRef: 'qualityScaleExcellentOnSurfaceContainer', step: -1 },
  relegation: { icon: 'DoubleArrowDown', colorRef: 'qualityScaleTerribleOnSurfaceContainer', step: 1 },
} as const;

/** Says to which division a lineup goes; nothing where it stays. */
const LineupDivisionChange = ({ divisionChange, divisionNumber, rank }: LineupDivisionChangeProps) => {
  const write = useWrite();
  const move = getDivisionMove(divisionChange, rank);
  if (!move) return null;
  const { icon, colorRef, step } = MOVES[move];
  return (
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.strip}>
      <Icon name={icon} colorRef={colorRef} width={SMALL_ICON_WIDTH} />
      <Label size="small" colorRef={colorRef}>
        {`${write(`gwCenter.lineups.${move}`)} ${Number(divisionNumber) + step}`}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, gap: SPACING.s, justifyContent: 'center', width: '100%' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, height: SMALL_ICON_WIDTH },
  text: { flexShrink: 1 },
  mark: { pointerEvents: 'none', position: 'absolute', right: 0, top: SPACING.s },
  strip: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: 24,
    justifyContent: 'center',
    width: '100%',
  },
});
