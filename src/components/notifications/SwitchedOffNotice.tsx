import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { IconName } from '@/theme/icons/iconNames';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface SwitchedOffNoticeProps {
  text: string;
  /** What switches them on. */
  action: string;
  icon: IconName;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** Both notices of switched-off notifications are drawn by it. */
export const SwitchedOffNotice = ({ text, action, icon, onPress, style }: SwitchedOffNoticeProps) => (
  <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={[styles.notice, style]}>
    <Body colorRef="onSurfaceVariant" style={styles.text}>
      {text}
    </Body>
    <TextButton primary icon={icon} title={action} onPress={onPress} />
  </ThemedView>
);

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    borderWidth: 1,
    paddingHorizontal: SPACING.s,
    // The button has as much room within itself.
    paddingTop: SPACING.xs,
    width: '100%',
  },
  text: { textAlign: 'center' },
});
