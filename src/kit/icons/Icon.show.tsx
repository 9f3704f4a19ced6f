import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLineCropped } from '@/theme/fonts';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { IconName } from '@/theme/icons/iconNames';
import { ICON_PATHS } from '@/theme/icons/iconPaths';
import { MULTICOLOR_ICONS } from '@/theme/icons/multicolorIcons';
import { Icon } from './Icon';

const IconGrid = ({ names }: { names: object }) => (
  <ThemedView style={styles.sheet}>
    {Object.keys(names).map((name) => (
      <View key={name} style={styles.icon}>
        <Icon name={name as IconName} width={32} />
        <Label size="extraSmall" colorRef="onSurfaceVariant" {...singleLineCropped}>
          {name}
        </Label>
      </View>
    ))}
  </ThemedView>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12, rowGap: 16, width: '100%' },
  icon: { alignItems: 'center', gap: 4, width: '20%' },
});

const rowStyle = { alignItems: 'center', flexDirection: 'row', gap: 12, padding: 12 } as const;

export default {
  'single-color icons': <IconGrid names={ICON_PATHS} />,
  'multicolor icons': <IconGrid names={MULTICOLOR_ICONS} />,
  cards: <IconGrid names={CARD_ICONS} />,
  'unselected cards': (
    <ThemedView style={rowStyle}>
      {(Object.keys(CARD_ICONS) as IconName[]).map((name) => (
        <Icon key={name} name={name} colorRef="onSurfaceVariant" />
      ))}
    </ThemedView>
  ),
  'sizes and colors': (
    <ThemedView style={rowStyle}>
      <Icon name="Shield" width={12} colorRef="primary" />
      <Icon name="Shield" width={16} colorRef="error" />
      <Icon name="Shield" colorRef="vexaloBrand" />
      <Icon name="Shield" width={64} colorRef="outline" />
    </ThemedView>
  ),
};
