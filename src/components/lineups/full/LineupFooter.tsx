import { StyleSheet, View } from 'react-native';
import { LineupsWatermark } from '@/components/lineups/LineupsWatermark';
import { AllRewards } from '@/components/rewards/AllRewards';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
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
import { getPromotionOrRelegation } from '@/utils/divisions';

export interface LineupFooterProps {
  lineupId: string;
  managerSlug: string;
  reward?: LineupRewardRecord;
  coinsReward?: number;
  /** The points needed for the next reward, such as "3 pts to tier 1 rare". May be empty. */
  nextRewardText: string;
  rank?: number;
  /** The expected final rank, between `maxRank` (best case) and `minRank` (worst case). */
  projectedRank?: number;
  maxRank?: number;
  minRank?: number;
  divisionId?: string;
  divisionNumber?: string;
}

/** The footer of a full lineup, with its rewards, its projected rank and any promotion or relegation. */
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
  const t = useT();
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const push = useNavigationPush();
  const divisionChange = useAppSelector((state) =>
    selectFootballDivisionChange(state, managerSlug, divisionId, lineupId),
  );
  const isChangingDivision = getPromotionOrRelegation(divisionChange, rank) !== undefined;
  // An empty `boxRewards` list also makes the footer taller, although no rewards are shown then.
  const height =
    (reward?.hasReward || reward?.boxRewards ? DETAILED_CARD_FOOTER_WITH_REWARDS : DETAILED_CARD_FOOTER) +
    (isChangingDivision ? DETAILED_CARD_FOOTER_PROMOTION_HEIGHT : 0);
  const rankRangeText = maxRank ? `(${addOrdinalSuffix(maxRank)} - ${addOrdinalSuffix(minRank)})` : '';
  const rewardText = rank === 1 ? translate('gwCenter.lineups.rewards.checkThresholds') : nextRewardText;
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
          {rewardText.toUpperCase()}
        </Label>
        {projectedRank !== undefined && (
          <>
            <Divider colorRef="transparentInverseSurfaceLow" height={SMALL_ICON_WIDTH} />
            <Label size="small" colorRef="onSurfaceVariant">
              {`${t('lineupBuilder.summary.projection')} ${addOrdinalSuffix(projectedRank)} ${rankRangeText}`}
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

const DIVISION_CHANGE_DETAILS = {
  promotion: { icon: 'DoubleArrowUp', colorRef: 'qualityScaleExcellentOnSurfaceContainer', step: -1 },
  relegation: { icon: 'DoubleArrowDown', colorRef: 'qualityScaleTerribleOnSurfaceContainer', step: 1 },
} as const;

/** The division to which a lineup is promoted or relegated. Renders nothing if the lineup stays in its division. */
const LineupDivisionChange = ({ divisionChange, divisionNumber, rank }: LineupDivisionChangeProps) => {
  const t = useT();
  const direction = getPromotionOrRelegation(divisionChange, rank);
  if (!direction) return null;
  const { icon, colorRef, step } = DIVISION_CHANGE_DETAILS[direction];
  return (
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.strip}>
      <Icon name={icon} colorRef={colorRef} width={SMALL_ICON_WIDTH} />
      <Label size="small" colorRef={colorRef}>
        {`${t(`gwCenter.lineups.${direction}`)} ${Number(divisionNumber) + step}`}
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
