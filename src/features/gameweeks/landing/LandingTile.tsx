import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardFace } from '@/components/cards/CardFace';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Title } from '@/kit/text/Title';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import type { TabPages } from '@/navigation/routeParameters';
import type { IconName } from '@/theme/icons/iconNames';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

/** The pages that need no parameters. */
export type LandingPageTarget = {
  [Name in keyof TabPages]: undefined extends TabPages[Name] ? Name : never;
}[keyof TabPages];

export interface LandingTileProps {
  title: TextKey;
  /** What a press opens. */
  page: LandingPageTarget;
  disabled?: boolean;
  children?: ReactNode;
}

/** A tile of the landing page: a title that leads to a page, and the first of what one finds there. */
export const LandingTile = ({ title, page, disabled = false, children }: LandingTileProps) => {
  const push = useNavigationPush();
  const open = () => push(page);
  return (
    <ThemedPressable
      accessible={false}
      disabled={disabled}
      onPress={open}
      pressedBackgroundColorRef="containersSurfacePressNeutralTint"
      viewStyle={styles.tile}
    >
      <CardFace role="link" onPress={disabled ? undefined : open}>
        <LandingTileTitle title={title} icon="ChevronRight" />
      </CardFace>
      {children}
    </ThemedPressable>
  );
};

interface LandingTileTitleProps {
  title: TextKey;
  colorRef?: ColorRef;
  /** None where it leads nowhere. */
  icon?: IconName | false;
}

export const LandingTileTitle = ({ title, colorRef = 'onSurface', icon = 'ChevronRight' }: LandingTileTitleProps) => {
  const write = useWrite();
  return (
    <View style={styles.title}>
      <Title size="small" colorRef={colorRef}>
        {write(title)}
      </Title>
      {icon && <Icon name={icon} colorRef={colorRef} />}
    </View>
  );
};

export const tileStyle = {
  borderRadius: BORDER_RADIUS.medium,
  paddingHorizontal: MAIN_CONTAINER_PADDING,
  paddingVertical: SPACING.l,
};
const styles = StyleSheet.create({
  tile: tileStyle,
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
});
