import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionNameShort } from '@/i18n/positionNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { GraphicBackground } from '@/kit/themed/GraphicBackground';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { Image } from '@/platform/image';
import { isAndroid } from '@/platform/operatingSystem';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { PLAYER_FINDER_TILE_HEIGHT } from '@/theme/playerSizes';
import {
  layout,
  MAIN_CONTAINER_PADDING,
  WIDTH_WITH_PADDING,
  BLUR_INTENSITY,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { FavoritePlayerIndicator } from './FavoritePlayerIndicator';
import { FavoriteScarcityFloor } from './FavoriteScarcityFloor';
import { FootballPlayerAvatarForModalHeader } from './FootballPlayerAvatarForModalHeader';
import { PlayerScoresWithNextGame } from './PlayerScoresWithNextGame';
import { PlayerTeamsLogos } from './PlayerTeamsLogos';
import { PriceAlertIndicator } from './PriceAlertIndicator';

const Picture = ({ player, team }: PlayerFinderResultRecord) => {
  const pictureUrl = player?.SquaredPictureUrl || player?.Avatar;
  return (
    <View style={styles.picture}>
      <View style={styles.watermark}>
        <TeamImage onGraphic source={team?.PictureUrl} length={WATERMARK_SIZE} />
      </View>
      {pictureUrl ? (
        <Image source={pictureUrl} recyclingKey={pictureUrl} contentFit="contain" style={styles.photograph} />
      ) : (
        <FootballPlayerAvatarForModalHeader height={PLAYER_FINDER_TILE_HEIGHT} />
      )}
    </View>
  );
};

/** Blurs the picture behind a band, so that its texts are legible. On Android, it is only tinted, but more strongly. */
const Blurred = ({ children }: { children: ReactNode }) => (
  <BlurView
    tint={useSafeTheme()}
    intensity={isAndroid ? BLUR_INTENSITY.strong : BLUR_INTENSITY.light}
    style={styles.blur}
  >
    {children}
  </BlurView>
);

/** A player in a list, with their average scores, floor price and, in football, next game. */
export const PlayerFinderTile = ({ result }: { result: PlayerFinderResultRecord }) => {
  const push = useNavigationPush();
  const { player, team } = result;
  const { PlayerId: id = '', DisplayName: name = '', Country, Position, PlayingStatus } = player ?? {};
  const openPlayer = () => push('SelectedPlayer', { id });
  const toggleProps = { small: true, neutralOpaqueBackground: true, playerId: id, playerName: name };
  const playingStatus = upperFirst(getDisplayablePlayingStatus(PlayingStatus));
  return (
    <ThemedPressableAnimatedOpacity accessible={false} onPress={openPlayer} viewStyle={styles.tile}>
      <GraphicBackground style={styles.ground} contentStyle={styles.content}>
        <Picture player={player} team={team} />
        <View style={styles.header}>
          <CardAccessibilityTarget onPress={openPlayer} style={styles.texts}>
            <PlayerTeamsLogos clubPictureUrl={team?.PictureUrl} country={Country} />
            <Title colorRef="onSurfaceVariant" numberOfLines={2}>
              {name}
            </Title>
            <Label colorRef="onSurfaceVariant">
              {[getPositionNameShort(Position).toUpperCase(), playingStatus].filter(Boolean).join(' · ')}
            </Label>
          </CardAccessibilityTarget>
          <View style={styles.toggles}>
            <PriceAlertIndicator {...toggleProps} closed={['bottom']} />
            <FavoritePlayerIndicator {...toggleProps} sport={player?.Sport} closed={['top']} />
          </View>
        </View>
        <Blurred>
          <PlayerScoresWithNextGame result={result} />
        </Blurred>
        <Blurred>
          <FavoriteScarcityFloor result={result} />
        </Blurred>
      </GraphicBackground>
    </ThemedPressableAnimatedOpacity>
  );
};

const WATERMARK_SIZE = PLAYER_FINDER_TILE_HEIGHT - 2 * SPACING.l;
const styles = StyleSheet.create({
  tile: {
    borderRadius: BORDER_RADIUS.large,
    height: PLAYER_FINDER_TILE_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    overflow: 'hidden',
    width: WIDTH_WITH_PADDING,
  },
  ground: { flex: 1 },
  content: { flex: 1, gap: SPACING.s, justifyContent: 'flex-end', padding: SPACING.s },
  picture: {
    alignItems: 'center',
    height: PLAYER_FINDER_TILE_HEIGHT,
    left: 50,
    position: 'absolute',
    top: 0,
    width: layout.width,
  },
  watermark: { bottom: 0, opacity: 0.1, position: 'absolute', right: 60 },
  photograph: { height: '100%', width: '100%' },
  header: { flexDirection: 'row', flex: 1, justifyContent: 'space-between' },
  texts: { gap: SPACING.s, justifyContent: 'flex-end', paddingLeft: SPACING.s, width: '58%' },
  toggles: { gap: SPACING.s },
  blur: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
});
