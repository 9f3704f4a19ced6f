import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineupHeader, type LineupHeaderProps } from '@/components/lineups/LineupHeader';
import { useShareView } from '@/hooks/useShareView';
import { useThemeColor } from '@/hooks/useThemeColor';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

type SharedLineupProps = Omit<LineupHeaderProps, 'showHideBtn' | 'sharing' | 'onPressShareButton'> & {
  children: ReactNode;
};

/** A lineup by its head and its cards, which can be shared as a picture. */
export const SharedLineup = ({ children, ...header }: SharedLineupProps) => {
  const viewRef = useRef<View>(null);
  const { share, sharing } = useShareView({ viewRef });
  const backgroundColor = useThemeColor('surfaceContainer');
  return (
    // Only a view that the phone really has can be made a picture.
    <View ref={viewRef} collapsable={false} style={[styles.lineup, { backgroundColor }, sharing && styles.sharing]}>
      <LineupHeader {...header} showHideBtn={false} sharing={sharing} onPressShareButton={share} />
      <View style={styles.cards}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  lineup: { borderRadius: BORDER_RADIUS.small, paddingBottom: SPACING.s, paddingHorizontal: SPACING.s },
  sharing: { borderRadius: 0 },
  // They take the whole width.
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', marginHorizontal: -SPACING.s },
});
