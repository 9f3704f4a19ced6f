import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Captain } from '@/components/players/Captain';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';
import { BORDER_RADIUS } from '@/theme/scales';
import { getScarcityGradientColorsRefs, getScarcityTransparentContainersRefs } from '@/theme/scarcityColors';

interface LineupPlayerAvatarFootballProps {
  index: number;
  player: LineupBuilderCardRecord | null;
}

/** A player in the row of a lineup. Each lies over those that follow. */
export const LineupPlayerAvatarFootball = ({ index, player }: LineupPlayerAvatarFootballProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const stacked = { zIndex: 10 - index };
  if (!player) {
    return (
      <ThemedView backgroundColorRef="surfaceContainerHighest" style={[styles.circle, stacked]}>
        <UnknownPlayerAvatar size={32} sport={sport} />
      </ThemedView>
    );
  }
  return (
    <View style={stacked}>
      <Picture entry={player} />
      {player.captain && (
        <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.captain}>
          <Captain width={SMALL_ICON_WIDTH} />
        </ThemedView>
      )}
    </View>
  );
};

/** Cards of the running season shine. */
const Picture = ({ entry: { card, player } }: { entry: LineupBuilderCardRecord }) => {
  const { startColorRef, endColorRef } = getScarcityGradientColorsRefs(card.Scarcity);
  const flat = useThemeColor(getScarcityTransparentContainersRefs(card.Scarcity));
  const gradient = [useThemeColor(startColorRef), useThemeColor(endColorRef)] as const;
  const source = player.Avatar || card.AvatarUrl;
  return (
    <LinearGradient colors={card.CardPower?.season === '0' ? [flat, flat] : gradient} style={styles.circle}>
      <Image source={source} recyclingKey={source} contentFit="contain" style={styles.picture} />
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 40,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 40,
  },
  picture: { height: '100%', width: '100%' },
  captain: { borderRadius: BORDER_RADIUS.fullCircle, left: -2, position: 'absolute', top: -2 },
});
