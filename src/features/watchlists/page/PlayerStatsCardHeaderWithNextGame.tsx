import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionName } from '@/i18n/positionNames';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Image } from '@/platform/image';
import type { WatchlistPlayerRecord } from '@/records/watchlists';
import { colors } from '@/theme/colors';
import { singleLineCropped } from '@/theme/fonts';
import {
  AVATAR_TOP_PADDING,
  BIG_AVATAR_LENGTH,
  NEXT_GAME_HEIGHT,
  PLAYER_STATS_CARD_HEADER_HEIGHT_WITH_NEXT_GAME,
} from '@/theme/playerSizes';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { ellipsizeAt } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';
import { CardHeaderNextGameLine } from './CardHeaderNextGameLine';

interface PlayerStatsCardHeaderWithNextGameProps {
  row: WatchlistPlayerRecord;
  /** Id of the watchlist if the user owns it, otherwise `undefined`. */
  ownWatchlistId?: string;
  /** Opens the player's page for screen reader users. For others, the card around the header handles taps. */
  onPress: () => void;
}

const MAX_NAME_LENGTH = 25;

/** Profile and next opponent of a player in a watchlist, with buttons for the available actions. */
export const PlayerStatsCardHeaderWithNextGame = ({
  row,
  ownWatchlistId,
  onPress,
}: PlayerStatsCardHeaderWithNextGameProps) => {
  const push = useNavigationPush();
  const { player, team, availability_status } = row;
  const { PlayerId: playerId, DisplayName: playerName = '', SquaredPictureUrl: pictureUrl } = player;
  const profileTexts = [
    upperFirst(getPositionName(player.Position)),
    player.Age,
    upperFirst(getDisplayablePlayingStatus(player.PlayingStatus)),
  ];
  return (
    <LinearGradient colors={[colors.darkBlue1, colors.darkBlue2]} style={styles.header}>
      <View style={styles.strip} />
      <CardAccessibilityTarget role="link" onPress={onPress} style={styles.texts}>
        <View style={styles.lines}>
          <View style={styles.name}>
            <Label size="large" colorRef="white" aria-label={playerName} {...singleLineCropped}>
              {ellipsizeAt(playerName, MAX_NAME_LENGTH)}
            </Label>
            <PlayerAvailabilityContainer playerAvailability={availability_status} />
            {player.InternationalTrip && <Icon name="International" width={SMALL_ICON_WIDTH} />}
          </View>
          <Body size="small" colorRef="white" {...singleLineCropped}>
            {profileTexts.filter(Boolean).join(' - ')}
          </Body>
          <Label colorRef="white" {...singleLineCropped}>
            {[team?.ClubName, team?.League && `(${team.League})`].filter(Boolean).join(' ')}
          </Label>
        </View>
        <CardHeaderNextGameLine TeamId={player.TeamId} NationalTeam={player.NationalTeam} />
      </CardAccessibilityTarget>
      <View style={styles.picture}>
        {pictureUrl ? (
          <Image source={pictureUrl} recyclingKey={pictureUrl} contentFit="contain" style={styles.photograph} />
        ) : (
          <UnknownPlayerAvatar size={BIG_AVATAR_LENGTH} sport={player.Sport || Sports.VexaloFootball} />
        )}
      </View>
      <View style={styles.actions}>
        {ownWatchlistId ? (
          <IconButton
            white
            small
            icon="MoreHoriz"
            of={playerName}
            onPress={() =>
              push('PlayerOptionsModal', { playerId, playerName, sport: player.Sport, watchlistId: ownWatchlistId })
            }
          />
        ) : (
          <>
            <FavoritePlayerIndicator white small playerId={playerId} playerName={playerName} sport={player.Sport} />
            <PriceAlertIndicator white small playerId={playerId} playerName={playerName} />
          </>
        )}
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    height: PLAYER_STATS_CARD_HEADER_HEIGHT_WITH_NEXT_GAME,
    overflow: 'hidden',
    paddingLeft: MAIN_CONTAINER_PADDING,
  },
  strip: {
    backgroundColor: colors.black,
    bottom: 0,
    height: NEXT_GAME_HEIGHT,
    left: 0,
    opacity: 0.2,
    position: 'absolute',
    right: 0,
  },
  texts: { flex: 1 },
  lines: { flex: 1, justifyContent: 'space-evenly', paddingVertical: SPACING.xxs },
  name: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  picture: {
    justifyContent: 'flex-end',
    marginRight: 48,
    paddingTop: AVATAR_TOP_PADDING,
    width: BIG_AVATAR_LENGTH,
  },
  photograph: { height: BIG_AVATAR_LENGTH, width: BIG_AVATAR_LENGTH },
  actions: {
    alignItems: 'center',
    gap: SPACING.m, // makes it easier to tap the intended button
    position: 'absolute',
    right: SPACING.xs,
    top: SPACING.xs,
    width: 36,
  },
});
