import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import type { IconName } from '@/theme/icons/iconNames';
import { SPACING } from '@/theme/sizes';

export interface XSEmptyStateProps {
  text: string;
  icon?: IconName;
}

/** Text on top of a faint icon, shown in place of an empty section. */
export const XSEmptyState = ({ text, icon = 'SportsSoccer' }: XSEmptyStateProps) => (
  <View style={styles.section}>
    <View style={styles.icon}>
      <Icon name={icon} width={50} colorRef="transparentInverseSurfaceLow" />
    </View>
    <Body size="small" colorRef="onSurfaceVariant" adjustsFontSizeToFit numberOfLines={3} style={styles.text}>
      {text}
    </Body>
  </View>
);

const styles = StyleSheet.create({
  section: { height: 50, justifyContent: 'center', paddingHorizontal: SPACING.s, width: '100%' },
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  text: { textAlign: 'center' },
});
