import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { IconName } from '@/theme/icons/iconNames';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface NotificationsOffNoticeProps {
  text: string;
  /** The title of the button. */
  action: string;
  icon: IconName;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** A notice about disabled notifications, with a button for enabling them. */
export const NotificationsOffNotice = ({ text, action, icon, onPress, style }: NotificationsOffNoticeProps) => (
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
    // No bottom padding is needed, because the button is taller than its text.
    paddingTop: SPACING.xs,
    width: '100%',
  },
  text: { textAlign: 'center' },
});
