import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { LINEUP_CARD_BORDER_RADIUS } from '@/features/lineupBuilder/lineupCardsLayout';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useFlipCardAnimation, type ShowCardBackSelector } from './useFlipCardAnimation';

/** Card sizes, which depend on the lineup's grid. */
export interface LineupCardSizes {
  lineupCardHeight: number;
  lineupCardWidth: number;
  playerPictureWidth: number;
}

export interface LineupCardProps extends LineupCardSizes {
  selectShowCardBack?: ShowCardBackSelector;
}

interface LineupCardFaceProps extends Omit<LineupCardProps, 'playerPictureWidth'> {
  isBack?: boolean;
  /** A color value, not a theme token. Defaults to the background color, which makes the border invisible. */
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The front or back of a lineup card. The two sides overlap, so the hidden one ignores touches and is hidden from
 * screen readers.
 */
export const LineupCardFace = ({
  isBack = false,
  selectShowCardBack,
  lineupCardHeight: height,
  lineupCardWidth: width,
  borderColor,
  style,
  children,
}: LineupCardFaceProps) => {
  const { flipStyle, flipStyleBack, showCardBack } = useFlipCardAnimation(selectShowCardBack);
  const backgroundColor = useThemeColor('surfaceContainer');
  const isHidden = isBack !== showCardBack;
  return (
    <Animated.View
      aria-hidden={isHidden}
      style={[
        styles.face,
        { backgroundColor, borderColor: borderColor ?? backgroundColor, height, width },
        { pointerEvents: isHidden ? 'none' : 'auto' },
        style,
        isBack ? flipStyleBack : flipStyle,
      ]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  face: {
    borderRadius: LINEUP_CARD_BORDER_RADIUS,
    borderWidth: 2,
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    top: 0,
  },
});
