import { StyleSheet, View } from 'react-native';
import podium from '@/assets/images/managers/podium.png';
import { ManagerAvatar } from '@/components/managers/ManagerAvatar';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { ListedManager } from '@/records/results';
import { singleLineCropped } from '@/theme/fonts';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const PODIUM_HEIGHT = 180;
/** The picture is as wide as the list, and its steps lie where they do at a width of 343. */
const SCALE = WIDTH_WITH_PADDING / 343;

/** Where the middle of each step lies, how wide a name on it may be, and how far down picture and name begin. */
const PLACES = [
  { middle: 174.5, width: 112, avatarTop: 20, avatarLength: 49, nameTop: 114 },
  { middle: 65, width: 78, avatarTop: 64, avatarLength: 32, nameTop: 124 },
  { middle: 281, width: 70, avatarTop: 64, avatarLength: 32, nameTop: 124 },
] as const;

interface ManagersPodiumProps {
  /** The first ones of the list, in its order. Places without a manager stay empty. */
  managers: readonly (ListedManager | undefined)[];
}

export const ManagersPodium = ({ managers }: ManagersPodiumProps) => {
  const write = useWrite();
  return (
    <View style={styles.podium}>
      <Image source={podium} contentFit="fill" style={StyleSheet.absoluteFill} />
      <Title role="heading" colorRef="onTertiaryFixed" style={styles.title}>
        {write('gwCenter.managers.podium')}
      </Title>
      {PLACES.map(({ middle, width, avatarTop, avatarLength, nameTop }, place) => {
        const { Slug = '', Nickname, PictureUrl } = managers[place] ?? {};
        const column = { left: (middle - width / 2) * SCALE, width: width * SCALE };
        return (
          <View key={place} style={[styles.place, column]}>
            <View style={[styles.avatar, { top: avatarTop }]}>
              <ManagerAvatar pictureUrl={PictureUrl} slug={Slug} nickname={Nickname} length={avatarLength} />
            </View>
            {!!Nickname && (
              // The picture above it says the name too.
              <ThemedView aria-hidden backgroundColorRef="surfaceContainer" style={[styles.name, { top: nameTop }]}>
                <Label size={place === 0 ? 'medium' : 'small'} {...singleLineCropped}>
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
