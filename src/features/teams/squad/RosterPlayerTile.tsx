import { StyleSheet, View } from 'react-native';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { FootballPlayerAvatarForModalHeader } from '@/components/players/FootballPlayerAvatarForModalHeader';
import { PlayerAvailability } from '@/components/players/PlayerAvailability';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { PlayingStatus } from '@/constants/playerStatuses';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getFullPosition } from '@/i18n/positionNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { TeamRosterEntryRecord } from '@/records/players';
import { useAppSelector } from '@/store/store';
import { selectTeamPictureUrl, selectTeamRosterPlayersDisplayed } from '@/store/teams/selectors';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getMatchName } from '@/utils/playerNames';
import { upperFirst } from '@/utils/upperFirst';

const PICTURE_SIZE = 147;

interface RosterPlayerTileProps {
  playerData: TeamRosterEntryRecord;
  /** Id of the team whose page is open. For a national team, it isn't the player's club. */
  teamId: string;
}

/** A player in a team's squad, with their average scores. */
export const RosterPlayerTile = ({ playerData, teamId }: RosterPlayerTileProps) => {
  const t = useT();
  const push = useNavigationPush();
  const { player, availabilityStatus, qbScoresLite: scores } = playerData;
  const { PlayerId: id, DisplayName = '', SquaredPictureUrl } = player;
  const clubLogoUrl = useAppSelector((state) => selectTeamPictureUrl(state, player.TeamId ?? ''));
  const isShowingAllPlayers = useAppSelector(
    (state) => selectTeamRosterPlayersDisplayed(state, teamId) === RosterPlayersDisplayed.All,
  );
  const positions = [
    getFullPosition(player.Position, player.MainPosition),
    upperFirst(getDisplayablePlayingStatus(player.PlayingStatus)),
  ];
  const indicatorProps = { small: true, neutralOpaqueBackground: true, playerId: id, playerName: DisplayName };
  return (
    <View style={styles.tile}>
      <ThemedPressableAnimatedOpacity role="button" onPress={() => push('SelectedPlayer', { id })}>
        <ThemedView style={styles.ground}>
          <View style={styles.watermark}>
            <TeamImage source={clubLogoUrl} length={220} />
          </View>
          <View style={styles.picture}>
            {SquaredPictureUrl ? (
              <Image
                source={SquaredPictureUrl}
                recyclingKey={SquaredPictureUrl}
                contentFit="contain"
                style={styles.photograph}
              />
            ) : (
              <FootballPlayerAvatarForModalHeader height={PICTURE_SIZE} />
            )}
          </View>
          <View style={styles.name}>
            <Label size="large">{getMatchName(player)}</Label>
            {availabilityStatus && <PlayerAvailability playerAvailability={availabilityStatus} />}
          </View>
          <Body size="small" colorRef="onSurfaceVariant" style={styles.positions}>
            {positions.filter(Boolean).join(' · ')}
          </Body>
          <PlayerScoreAverages
            // Despite its name, `average20` is the average of 15 games.
            averages={{ average5: scores?.avg5, average20: scores?.avg15, average40: scores?.avg40 }}
            gamesPlayed5Pct={scores?.gamesPlayed5Pct}
            gamesPlayed15Pct={scores?.gamesPlayed15Pct}
            gamesPlayed40Pct={scores?.gamesPlayed40Pct}
          />
          {isShowingAllPlayers && player.PlayingStatus === PlayingStatus.Starter && (
            <ThemedView backgroundColorRef="onSurfaceVariant" borderColorRef="surfaceContainer" style={styles.ribbon}>
              <Label size="small" colorRef="surfaceContainer">
                {t('teamPage.rosterPlayers.starters')}
              </Label>
            </ThemedView>
          )}
        </ThemedView>
      </ThemedPressableAnimatedOpacity>
      <View style={styles.toggles}>
        <PriceAlertIndicator {...indicatorProps} closed={['bottom']} />
        <FavoritePlayerIndicator {...indicatorProps} sport={player.Sport} closed={['top']} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { width: WIDTH_WITH_PADDING },
  ground: {
    alignItems: 'flex-start',
    borderRadius: BORDER_RADIUS.large,
    overflow: 'hidden',
    paddingHorizontal: SPACING.m,
    paddingVertical: SPACING.l,
  },
  watermark: { bottom: -60, opacity: 0.05, position: 'absolute', right: -30 },
  picture: {
    alignItems: 'flex-end',
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    right: 20,
    top: 10,
  },
  photograph: { height: PICTURE_SIZE, width: PICTURE_SIZE },
  name: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  positions: { marginBottom: SPACING.m, marginTop: SPACING.xxs },
  toggles: { gap: SPACING.s, position: 'absolute', right: SPACING.m, top: SPACING.m },
  ribbon: {
    borderLeftWidth: 2,
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopWidth: 2,
    bottom: 0,
    paddingHorizontal: SPACING.m,
    paddingVertical: SPACING.xs,
    position: 'absolute',
    right: 0,
  },
});
