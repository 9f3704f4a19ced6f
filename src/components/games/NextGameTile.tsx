import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { RoundImage } from '@/kit/images/RoundImage';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { NextGameTileRecord } from '@/records/games';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { MatchupDifficulty } from './MatchupDifficulty';
import { NextGameTime } from './NextGameTime';

export const NEXT_GAME_TILE_HEIGHT = 96;

/** A team's upcoming game, with the logos of both teams in the background. */
export const NextGameTile = ({ game: nextGame }: { game: NextGameTileRecord }) => {
  const t = useT();
  const { game, home, currentLogo, opponentLogo, compCountryPictureUrl } = nextGame;
  const renderWatermark = (logo: string | undefined, side: 'left' | 'right') =>
    !!logo && (
      <View style={[styles.watermark, { [side]: 0 }]}>
        <TeamImage source={logo} length={WATERMARK_SIZE} />
      </View>
    );
  return (
    <ThemedView style={styles.tile}>
      {renderWatermark(home ? currentLogo : opponentLogo, 'left')}
      {renderWatermark(home ? opponentLogo : currentLogo, 'right')}
      <NextGameTime
        game={game}
        home={home}
        currentLogo={currentLogo}
        opponentLogo={opponentLogo}
        gwNumber={nextGame.vexaloGwNumber}
      />
      <View style={styles.details}>
        {!!game.CompDisplayName && (
          <View style={styles.competition}>
            <DefaultTag
              cropped
              label={upperFirst(game.CompDisplayName)}
              picture={
                compCountryPictureUrl ? (
                  <View style={styles.flag}>
                    <RoundImage uri={compCountryPictureUrl} />
                  </View>
                ) : undefined
              }
            />
          </View>
        )}
        <View style={styles.matchup}>
          <Label size="small" colorRef="onSurfaceVariant">
            {t('scores.matchup.matchup')}
          </Label>
          <MatchupDifficulty
            isOverallScore
            matchupDifficulty={nextGame.matchupScore}
            matchupLabel={nextGame.matchupLabel}
          />
        </View>
      </View>
    </ThemedView>
  );
};

const WATERMARK_SIZE = 140;
const styles = StyleSheet.create({
  tile: {
    borderRadius: BORDER_RADIUS.large,
    height: NEXT_GAME_TILE_HEIGHT,
    overflow: 'hidden',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.m,
    width: WIDTH_WITH_PADDING,
  },
  watermark: { bottom: -20, opacity: 0.07, pointerEvents: 'none', position: 'absolute' },
  details: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    justifyContent: 'center',
    marginTop: SPACING.m,
  },
  competition: { flexShrink: 1 },
  flag: { height: SMALL_ICON_WIDTH, width: SMALL_ICON_WIDTH },
  matchup: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
});
