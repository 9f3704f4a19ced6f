import { StyleSheet, View } from 'react-native';
import type { Sports } from '@/constants/sports';
import { PAST_GAME_TILE_HEIGHT } from '@/features/teams/teamPageSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { RoundImage } from '@/kit/images/RoundImage';
import { TeamImage } from '@/kit/images/TeamImage';
import { Title } from '@/kit/text/Title';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import type { TeamGameRecord } from '@/records/teamPage';
import { SMALL_ICON_WIDTH, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { GameGameweekAndDate } from './GameGameweekAndDate';
import { GameTileScore } from './GameTileScore';

const LOGO_SIZE = 24;

/** Tile of a past game. Tapping it opens the game's page. */
export const PastGameTile = ({ game: teamGame, sport }: { game: TeamGameRecord; sport: Sports }) => {
  const push = useNavigationPush();
  const { game, home, currentLogo, opponentLogo, compCountryPictureUrl, vexaloGwNumber } = teamGame;
  const [homeLogo, awayLogo] = home ? [currentLogo, opponentLogo] : [opponentLogo, currentLogo];
  const countryFlag = (
    <View style={styles.flag}>
      <RoundImage uri={compCountryPictureUrl} />
    </View>
  );
  return (
    <ThemedPressable
      role="button"
      backgroundColorRef="surfaceContainer"
      pressedBackgroundColorRef="containersSurfacePressNeutralTint"
      onPress={() => push('Game', { gameId: game.GameId, sport })}
      viewStyle={styles.tile}
    >
      <GameGameweekAndDate gameTime={game.GameTime} gameweekNumber={vexaloGwNumber} />
      <View style={styles.teams}>
        <View style={[styles.team, styles.home]}>
          <Title size="small">{game.HomeCode}</Title>
          <TeamImage source={homeLogo} length={LOGO_SIZE} />
        </View>
        <GameTileScore game={game} home={home} />
        <View style={styles.team}>
          <TeamImage source={awayLogo} length={LOGO_SIZE} />
          <Title size="small">{game.AwayCode}</Title>
        </View>
      </View>
      {!!game.CompDisplayName && (
        <DefaultTag
          cropped
          label={upperFirst(game.CompDisplayName)}
          picture={compCountryPictureUrl ? countryFlag : undefined}
        />
      )}
    </ThemedPressable>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    height: PAST_GAME_TILE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACING.m,
    width: WIDTH_WITH_PADDING,
  },
  teams: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
  team: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s },
  home: { justifyContent: 'flex-end' },
  flag: { height: SMALL_ICON_WIDTH, width: SMALL_ICON_WIDTH },
});
