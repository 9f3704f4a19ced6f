import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useT } from '@/hooks/useT';

interface CardAccessibilityTargetProps {
  /** Describes the whole card to screen readers. Defaults to the texts inside this element. */
  label?: string;
  /** `link` if a tap opens another screen. */
  role?: 'button' | 'link';
  onPress?: () => void;
  /** Adds an accessibility action for deleting, for cards that are otherwise deleted with a swipe. */
  onDelete?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ACTIVATE_ACTION = { name: 'activate' };

/**
 * The part of a card that screen readers focus and activate, for cards that can be tapped as a whole but also contain
 * buttons. Screen readers on devices can't reach anything inside a touchable element. So the card itself is
 * `accessible={false}`, and this element is a sibling of the buttons. The card's other content can be described by
 * `label` and hidden from screen readers, or form its own `accessible` group.
 */
export const CardAccessibilityTarget = ({
  label,
  role = 'button',
  onPress,
  onDelete,
  style,
  children,
}: CardAccessibilityTargetProps) => {
  const t = useT();
  return (
    <View
      accessible
      role={role}
      aria-label={label}
      aria-disabled={!onPress}
      accessibilityActions={
        onDelete ? [ACTIVATE_ACTION, { name: 'delete', label: t('buttons.delete') }] : [ACTIVATE_ACTION]
      }
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'delete' ? onDelete : onPress)?.()}
      style={style}
    >
      {children}
    </View>
  );
};
