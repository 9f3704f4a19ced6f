import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import bronzeBackground from '@/assets/images/lineupsRewards/bronzeBackground.png';
import goldBackground from '@/assets/images/lineupsRewards/goldBackground.png';
import silverBackground from '@/assets/images/lineupsRewards/silverBackground.png';
import { useHideLineupWithUndo, type HideAction } from '@/hooks/useHideLineupWithUndo';
import { useTapShield } from '@/kit/TapShield';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { LineupRewardRecord } from '@/records/results';
import { LINEUP_SUMMARY_BODY_HEIGHT, LINEUP_SUMMARY_ITEM_HEIGHT } from '@/theme/lineupResultsSizes';
import { BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { HideButton } from './HideButton';
import { LineupRankBody, type LineupRankBodyProps } from './LineupRankBody';
import { LineupRewardBottomBar } from './LineupRewardBottomBar';

export interface LineupRankProps extends Omit<
  LineupRankBodyProps,
  'isPodium' | 'onPress' | 'separatorColorRef' | 'textColorRef'
> {
  reward: LineupRewardRecord;
  /** The points that the lineup still needs for its next reward. */
  gapToNextReward?: number;
  lineupId?: string;
  backgroundColorRef?: ColorRef;
  onPressBody?: () => void;
  /** Whether to show the body. If `false`, an empty space is left in its place. */
  displayBody?: boolean;
  /** Whether to show the footer with the rewards. */
  displayFooter?: boolean;
  /** Whether the row can be swiped to reveal the button that hides the lineup or shows it again. */
  renderHideBtn?: boolean;
  isHiddenSummary?: boolean;
  hideLineup?: HideAction;
  unhideLineup?: HideAction;
}

const createPodiumStyle = (picture: number, place: 'First' | 'Second' | 'Third') => {
  const textColorRef: ColorRef = `graphicPodium${place}OnPodiumContainerFixed`;
  const separatorColorRef: ColorRef = `graphicPodium${place}PodiumOutlineFixed`;
  return { picture, textColorRef, footerColorRef: textColorRef, separatorColorRef };
};
const PODIUM_STYLES: Partial<Record<number, ReturnType<typeof createPodiumStyle>>> = {
  1: createPodiumStyle(goldBackground, 'First'),
  2: createPodiumStyle(silverBackground, 'Second'),
  3: createPodiumStyle(bronzeBackground, 'Third'),
};
const NON_PODIUM_STYLE = {
  picture: undefined,
  textColorRef: 'onSurfaceVariant',
  footerColorRef: 'white',
  separatorColorRef: 'outlineVariant',
} as const;

/**
 * A row with a lineup's competition, rank and rewards. The first three ranks have a gold, silver or bronze background
 * once they have points.
 */
export const LineupRank = ({
  renderHideBtn = true,
  isHiddenSummary = false,
  hideLineup,
  unhideLineup,
  ...rowProps
}: LineupRankProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const { hide, unhide } = useHideLineupWithUndo({ hideLineup, unhideLineup });
  const blockNextTap = useTapShield();
  const swipeableRef = useRef<SwipeableMethods>(null);
  // Long lists reuse rows for other lineups. A reused row must not start with its button revealed.
  const closeReusedRow = useEffectEvent(() => {
    if (isOpen) swipeableRef.current?.close();
  });
  useEffect(() => closeReusedRow(), [rowProps.lineupId]);
  if (!renderHideBtn) return <LineupRankRow {...rowProps} />;
  return (
    <ReanimatedSwipeable
      ref={swipeableRef}
      overshootLeft={false}
      overshootRight={false}
      onSwipeableWillOpen={() => setIsOpen(true)}
      onSwipeableClose={() => setIsOpen(false)}
      renderRightActions={(_, __, { close }) => {
        const closeRowAfter = (action: () => unknown) => () => {
          blockNextTap(); // a second tap would hit the row while it slides back
          void action();
          close();
        };
        return (
          <ThemedView backgroundColorRef="onSurfaceVariant" style={styles.action}>
            <HideButton
              isHidden={isHiddenSummary}
              hideAction={closeRowAfter(hide)}
              unHideAction={closeRowAfter(unhide)}
            />
          </ThemedView>
        );
      }}
    >
      <LineupRankRow {...rowProps} isOpen={isOpen} />
    </ReanimatedSwipeable>
  );
};

const LineupRankRow = ({
  reward,
  gapToNextReward,
  lineupId,
  backgroundColorRef = 'surfaceContainer',
  onPressBody,
  displayBody = true,
  displayFooter = true,
  isOpen = false,
  ...bodyProps
}: LineupRankProps & { isOpen?: boolean }) => {
  const { rank = Infinity, score, rankColorRef, managerSlug, disabled = false } = bodyProps;
  const isPodium = rank <= 3 && score !== 0;
  const { picture, textColorRef, footerColorRef, separatorColorRef } =
    (isPodium && PODIUM_STYLES[rank]) || NON_PODIUM_STYLE;
  return (
    <ThemedView
      backgroundColorRef={backgroundColorRef}
      style={[styles.row, displayFooter && styles.withFooter, isOpen && styles.open]}
    >
      {picture && <Image source={picture} contentFit="fill" style={StyleSheet.absoluteFill} />}
      {displayBody ? (
        <LineupRankBody
          {...bodyProps}
          isPodium={isPodium}
          onPress={onPressBody}
          rankColorRef={isPodium ? textColorRef : rankColorRef}
          separatorColorRef={separatorColorRef}
          textColorRef={textColorRef}
        />
      ) : (
        <View style={styles.noBody} />
      )}
      {displayBody && !isPodium && <Divider colorRef="transparentInverseSurfaceLow" style={styles.line} />}
      {displayFooter && (
        <LineupRewardBottomBar
          backgroundColorRef={backgroundColorRef}
          coinsReward={0}
          accessible={!disabled}
          disabled={disabled || !lineupId}
          gapToNextReward={gapToNextReward}
          isPodium={isPodium}
          forceLight={!!picture}
          lineupId={lineupId}
          managerSlug={managerSlug}
          reward={reward}
          textColorRef={footerColorRef}
        />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    borderBottomLeftRadius: BORDER_RADIUS.large,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.medium,
    height: LINEUP_SUMMARY_BODY_HEIGHT,
    overflow: 'hidden',
    width: '100%',
  },
  withFooter: { height: LINEUP_SUMMARY_ITEM_HEIGHT },
  // No rounded corners next to the revealed button.
  open: { borderBottomRightRadius: 0, borderTopRightRadius: 0 },
  noBody: { height: LINEUP_SUMMARY_BODY_HEIGHT },
  line: { left: 0, position: 'absolute', top: LINEUP_SUMMARY_BODY_HEIGHT - 1 },
  action: {
    alignItems: 'center',
    borderBottomRightRadius: BORDER_RADIUS.medium,
    borderTopRightRadius: BORDER_RADIUS.medium,
    height: '100%',
    justifyContent: 'center',
    width: 64,
  },
});
