import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Title } from '@/kit/text/Title';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import type { TabPageParamList } from '@/navigation/routeParameters';
import type { IconName } from '@/theme/icons/iconNames';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

/** Name of a page that can be opened without parameters. */
export type ParameterlessPage = {
  [Name in keyof TabPageParamList]: undefined extends TabPageParamList[Name] ? Name : never;
}[keyof TabPageParamList];

export interface LandingTileProps {
  title: TextKey;
  /** Page that the tile links to. */
  page: ParameterlessPage;
  disabled?: boolean;
  children?: ReactNode;
}

/** Landing page tile with a title that links to a page, and a preview of that page. */
export const LandingTile = ({ title, page, disabled = false, children }: LandingTileProps) => {
  const push = useNavigationPush();
  const openPage = () => push(page);
  return (
    <ThemedPressable
      accessible={false}
      disabled={disabled}
      onPress={openPage}
      pressedBackgroundColorRef="containersSurfacePressNeutralTint"
      viewStyle={styles.tile}
    >
      <CardAccessibilityTarget role="link" onPress={disabled ? undefined : openPage}>
        <LandingTileTitle title={title} icon="ChevronRight" />
      </CardAccessibilityTarget>
      {children}
    </ThemedPressable>
  );
};

interface LandingTileTitleProps {
  title: TextKey;
  colorRef?: ColorRef;
  /** `false` hides the icon. */
  icon?: IconName | false;
}

export const LandingTileTitle = ({ title, colorRef = 'onSurface', icon = 'ChevronRight' }: LandingTileTitleProps) => {
  const t = useT();
  return (
    <View style={styles.title}>
      <Title size="small" colorRef={colorRef}>
        {t(title)}
      </Title>
      {icon && <Icon name={icon} colorRef={colorRef} />}
    </View>
  );
};

export const landingTileStyle = {
  borderRadius: BORDER_RADIUS.medium,
  paddingHorizontal: MAIN_CONTAINER_PADDING,
  paddingVertical: SPACING.l,
};
const styles = StyleSheet.create({
  tile: landingTileStyle,
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
});
