import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { GalleryEllipseIcon, GalleryIcon } from '@/kit/icons/GalleryIcon';
import { Icon } from '@/kit/icons/Icon';
import { ClubImage } from '@/kit/images/ClubImage';
import { Label } from '@/kit/text/Label';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { useAppSelector } from '@/store/store';
import { selectUserManager } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import { DEFAULT_ICON_WIDTH, layout, SPACING } from '@/theme/sizes';

const ProfilePicture = ({ focused }: { focused: boolean }) => {
  const manager = useAppSelector(selectUserManager);
  if (manager?.PictureUrl === '') return <GalleryIcon focused={focused} />;
  return (
    <View style={styles.frame}>
      {focused && (
        <View style={StyleSheet.absoluteFill}>
          <GalleryEllipseIcon />
        </View>
      )}
      <ClubImage uri={manager?.PictureUrl} size={20} />
    </View>
  );
};

interface TabItemProps extends BottomTabBarButtonProps {
  title: string;
  /** Defaults to the user's profile picture. */
  icon?: IconName;
}

export const TabItem = ({ title, icon, 'aria-selected': focused = false, onPress }: TabItemProps) => {
  const colorRef = focused ? 'primary' : 'onSurfaceVariant';
  return (
    <ThemedPressableAnimatedOpacity
      role="tab"
      aria-label={title}
      aria-selected={focused}
      onPress={onPress}
      viewStyle={styles.item}
    >
      {icon ? <Icon name={icon} colorRef={colorRef} /> : <ProfilePicture focused={focused} />}
      <Label colorRef={colorRef} {...singleLine}>
        {title}
      </Label>
    </ThemedPressableAnimatedOpacity>
  );
};

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    alignSelf: 'center',
    flex: 1,
    gap: SPACING.xxs,
    justifyContent: layout.bottomInset ? 'flex-end' : 'center',
    maxWidth: 80,
    paddingHorizontal: SPACING.xxxs,
    width: '100%',
  },
  frame: { alignItems: 'center', height: DEFAULT_ICON_WIDTH, justifyContent: 'center', width: DEFAULT_ICON_WIDTH },
});
