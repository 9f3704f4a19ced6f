import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { useTapShield } from '@/kit/TapShield';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { singleLine } from '@/theme/fonts';
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface DeleteOnSwipeLeftProps {
  /** While the card is moved, it is not to be pressed: a mouse that lets go of it would do so. */
  children: (isMoved: boolean) => ReactNode;
  onDelete: () => void;
}

/** Offers to delete a card behind its right edge. */
export const DeleteOnSwipeLeft = ({ children, onDelete }: DeleteOnSwipeLeftProps) => {
  const write = useWrite();
  const raiseShield = useTapShield();
  const swipeable = useRef<SwipeableMethods>(null);
  const [isMoved, setIsMoved] = useState(false);
  const press = () => {
    raiseShield(); // the card comes back under the finger
    swipeable.current?.close();
    onDelete();
  };
  return (
    <ReanimatedSwipeable
      ref={swipeable}
      overshootLeft={false}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => setIsMoved(true)}
      onSwipeableClose={() => setIsMoved(false)}
      renderRightActions={() => (
        <View style={styles.place}>
          <ThemedTouchableOpacity
            role="button"
            // Before the swipe it lies behind the card.
            aria-hidden={!isMoved}
            activeOpacity={ACTIVE_OPACITIES.light}
            backgroundColorRef="error"
            onPress={press}
            style={styles.panel}
          >
            <Icon name="Delete" colorRef="white" />
            <Label colorRef="white" {...singleLine}>
              {write('buttons.delete')}
            </Label>
          </ThemedTouchableOpacity>
        </View>
      )}
    >
      {children(isMoved)}
    </ReanimatedSwipeable>
  );
};

/** How far it reaches under the card, whose corners are round. */
const OVERLAP = SPACING.xxxl;
const styles = StyleSheet.create({
  place: { width: 100 },
  panel: {
    alignItems: 'center',
    borderBottomRightRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    bottom: 0,
    gap: SPACING.xxs,
    justifyContent: 'center',
    left: -OVERLAP,
    paddingLeft: OVERLAP,
    position: 'absolute',
    right: 0,
    top: 0,
  },
});
