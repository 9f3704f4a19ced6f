import { StyleSheet, View } from 'react-native';
import footerWithReward from '@/assets/images/lineupsRewards/footerWithReward.png';
import { AllRewards } from '@/components/rewards/AllRewards';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { Image } from '@/platform/image';
import type { LineupRewardRecord } from '@/records/results';
import { singleLineCropped } from '@/theme/fonts';
import { LINEUP_SUMMARY_FOOTER_HEIGHT } from '@/theme/lineupResultsSizes';
import { SMALL_ICON_WIDTH, layout, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface LineupRewardBottomBarProps {
  reward: LineupRewardRecord;
  coinsReward?: number;
  /** Ignored on the podium, where the background is translucent. */
  backgroundColorRef: ColorRef;
  /** Only used if the lineup has a reward. */
  textColorRef: ColorRef;
  isPodium?: boolean;
  /** Always uses the colors of the light theme, which are readable on a gold, silver or bronze background. */
  forceLight?: boolean;
  /** The points that the lineup still needs for its next reward. */
  gapToNextReward?: number;
  /** The lineup whose reward overview opens when the bar is tapped. */
  lineupId?: string;
  managerSlug?: string;
  disabled?: boolean;
  /** `false` if the bar is part of an element that is tapped as a whole. */
  accessible?: boolean;
}

/** A footer with the rewards of a lineup or league. */
export const LineupRewardBottomBar = ({
  reward,
  coinsReward,
  backgroundColorRef,
  textColorRef,
  isPodium = false,
  forceLight,
  gapToNextReward = 0,
  lineupId,
  managerSlug,
  disabled = false,
  accessible,
}: LineupRewardBottomBarProps) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const push = useNavigationPush();
  const colorRef = reward.hasReward ? textColorRef : 'onSurfaceVariant';
  const isPressable = !disabled && !!lineupId && !!managerSlug;
  return (
    <ThemedTouchableOpacity
      role={isPressable ? 'button' : undefined}
      backgroundColorRef={isPodium ? 'neutral100A15' : backgroundColorRef}
      accessible={accessible}
      disabled={!isPressable}
      onPress={() => isPressable && push('RewardOverview', { lineupId, managerSlug })}
      style={styles.bar}
    >
      {reward.hasReward && !isPodium && <Image source={footerWithReward} style={styles.picture} />}
      <AllRewards reward={reward} coinsReward={coinsReward} forceLight={forceLight} />
      {gapToNextReward > 0 && (
        <View style={styles.gap}>
          <Label size="small" colorRef={colorRef} forceLight={forceLight} {...singleLineCropped} style={styles.text}>
            {`${localizeNumber(gapToNextReward, 2, 2)} ${translate('gwCenter.lineups.toNextTier')}`}
          </Label>
          <Icon name="Info" colorRef={colorRef} forceLight={forceLight} width={SMALL_ICON_WIDTH} />
        </View>
      )}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    height: LINEUP_SUMMARY_FOOTER_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: SPACING.m,
    width: '100%',
  },
  picture: { height: LINEUP_SUMMARY_FOOTER_HEIGHT, left: 0, position: 'absolute', top: 0, width: layout.width },
  gap: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.xxs },
  text: { flexShrink: 1, textAlign: 'right' },
});
