import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineupHeader, type LineupHeaderProps } from '@/components/lineups/LineupHeader';
import { useShareView } from '@/hooks/useShareView';
import { useThemeColor } from '@/hooks/useThemeColor';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

type ShareableLineupProps = Omit<LineupHeaderProps, 'showHideBtn' | 'sharing' | 'onPressShareButton'> & {
  children: ReactNode;
};

/** A lineup that can be shared as a picture. */
export const ShareableLineup = ({ children, ...headerProps }: ShareableLineupProps) => {
  const viewRef = useRef<View>(null);
  const { share, isSharing } = useShareView({ viewRef });
  const backgroundColor = useThemeColor('surfaceContainer');
  return (
    // `collapsable={false}` keeps the native view, which is needed to capture it as a picture.
    <View ref={viewRef} collapsable={false} style={[styles.lineup, { backgroundColor }, isSharing && styles.sharing]}>
      <LineupHeader {...headerProps} showHideBtn={false} sharing={isSharing} onPressShareButton={share} />
      <View style={styles.cards}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  lineup: { borderRadius: BORDER_RADIUS.small, paddingBottom: SPACING.s, paddingHorizontal: SPACING.s },
  sharing: { borderRadius: 0 },
  // Cancels the padding, so that the cards use the full width.
  cards: { flexDirection: 'row', justifyContent: 'space-evenly', marginHorizontal: -SPACING.s },
});
