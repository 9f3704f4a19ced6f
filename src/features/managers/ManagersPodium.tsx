import { StyleSheet, View } from 'react-native';
import podium from '@/assets/images/managers/podium.png';
import { ManagerAvatar } from '@/components/managers/ManagerAvatar';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { ManagerSummary } from '@/records/results';
import { singleLineCropped } from '@/theme/fonts';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const PODIUM_HEIGHT = 180;
/** Scales horizontal positions, which were measured in a picture 343 points wide, to the picture's actual width. */
const PICTURE_SCALE = WIDTH_WITH_PADDING / 343;

/**
 * Layout of each step of the podium, first place first. `middle` is the horizontal center of the step and `width` the
 * maximum width of the name.
 */
const PODIUM_STEP_LAYOUTS = [
  { middle: 174.5, width: 112, avatarTop: 20, avatarLength: 49, nameTop: 114 },
  { middle: 65, width: 78, avatarTop: 64, avatarLength: 32, nameTop: 124 },
  { middle: 281, width: 70, avatarTop: 64, avatarLength: 32, nameTop: 124 },
] as const;

interface ManagersPodiumProps {
  /** The first three managers of the list, in order. Steps without a manager show a placeholder picture. */
  managers: readonly (ManagerSummary | undefined)[];
}

export const ManagersPodium = ({ managers }: ManagersPodiumProps) => {
  const t = useT();
  return (
    <View style={styles.podium}>
      <Image source={podium} contentFit="fill" style={StyleSheet.absoluteFill} />
      <Title role="heading" colorRef="onTertiaryFixed" style={styles.title}>
        {t('gwCenter.managers.podium')}
      </Title>
      {PODIUM_STEP_LAYOUTS.map(({ middle, width, avatarTop, avatarLength, nameTop }, index) => {
        const { Slug = '', Nickname, PictureUrl } = managers[index] ?? {};
        const columnStyle = { left: (middle - width / 2) * PICTURE_SCALE, width: width * PICTURE_SCALE };
        return (
          <View key={index} style={[styles.place, columnStyle]}>
            <View style={[styles.avatar, { top: avatarTop }]}>
              <ManagerAvatar pictureUrl={PictureUrl} slug={Slug} nickname={Nickname} length={avatarLength} />
            </View>
            {!!Nickname && (
              // Hidden from screen readers, which already read the name with the avatar.
              <ThemedView aria-hidden backgroundColorRef="surfaceContainer" style={[styles.name, { top: nameTop }]}>
                <Label size={index === 0 ? 'medium' : 'small'} {...singleLineCropped}>
                  {Nickname}
                </Label>
              </ThemedView>
            )}
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  podium: { height: PODIUM_HEIGHT, width: WIDTH_WITH_PADDING },
  title: { left: SPACING.l, position: 'absolute', top: SPACING.l },
  place: { alignItems: 'center', height: PODIUM_HEIGHT, position: 'absolute' },
  avatar: { position: 'absolute' },
  name: {
    borderRadius: BORDER_RADIUS.halfCircle,
    maxWidth: '100%',
    paddingHorizontal: SPACING.s,
    paddingVertical: SPACING.xxxs,
    position: 'absolute',
  },
});
