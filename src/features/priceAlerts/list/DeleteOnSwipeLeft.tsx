import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { useTapShield } from '@/kit/TapShield';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { singleLine } from '@/theme/fonts';
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface DeleteOnSwipeLeftProps {
  /**
   * Renders the card. While `isSwiped`, the card must ignore taps, because releasing the mouse at the end of a swipe
   * would click it.
   */
  children: (isSwiped: boolean) => ReactNode;
  onDelete: () => void;
}

/** Reveals a delete button when the user swipes a card to the left. */
export const DeleteOnSwipeLeft = ({ children, onDelete }: DeleteOnSwipeLeftProps) => {
  const t = useT();
  const blockNextTap = useTapShield();
  const swipeableRef = useRef<SwipeableMethods>(null);
  const [isSwiped, setIsSwiped] = useState(false);
  const handleDelete = () => {
    blockNextTap(); // a second tap would hit the card as it moves back
    swipeableRef.current?.close();
    onDelete();
  };
  return (
    <ReanimatedSwipeable
      ref={swipeableRef}
      overshootLeft={false}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => setIsSwiped(true)}
      onSwipeableClose={() => setIsSwiped(false)}
      renderRightActions={() => (
        <View style={styles.place}>
          <ThemedTouchableOpacity
            role="button"
            // Screen readers skip the button while the card covers it.
            aria-hidden={!isSwiped}
            activeOpacity={ACTIVE_OPACITIES.light}
            backgroundColorRef="error"
            onPress={handleDelete}
            style={styles.panel}
          >
            <Icon name="Delete" colorRef="white" />
            <Label colorRef="white" {...singleLine}>
              {t('buttons.delete')}
            </Label>
          </ThemedTouchableOpacity>
        </View>
      )}
    >
      {children(isSwiped)}
    </ReanimatedSwipeable>
  );
};

/** How far the red panel extends under the card, so that it also fills the space behind the card's rounded corners. */
const PANEL_OVERLAP = SPACING.xxxl;
const styles = StyleSheet.create({
  place: { width: 100 },
  panel: {
    alignItems: 'center',
    borderBottomRightRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    bottom: 0,
    gap: SPACING.xxs,
    justifyContent: 'center',
    left: -PANEL_OVERLAP,
    paddingLeft: PANEL_OVERLAP,
    position: 'absolute',
    right: 0,
    top: 0,
  },
});
