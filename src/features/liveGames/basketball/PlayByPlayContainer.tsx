import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { BasketballPlayTypes } from '@/constants/liveEvents';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballPlayRecord } from '@/records/basketballGames';
import { selectBasketballGameTeamPictureUrl, selectLastTenPlays } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { fonts } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GameSectionTitle } from './GameSectionTitle';
import { PlayDescription } from './PlayDescription';

/** The last ten plays, newest first. */
export const PlayByPlayContainer = ({ gameId }: { gameId: string }) => {
  const t = useT();
  const plays = useAppSelector((state) => selectLastTenPlays(state, gameId));
  return plays.length ? (
    <View>
      <GameSectionTitle title={t('gameDetails.sections.playByPlay')} />
      <View style={styles.plays}>
        {plays.map((play, index) => (
          <BasketballPlayLine key={play.id} play={play} last={index === 9} />
        ))}
      </View>
    </View>
  ) : null;
};

const POINTS_BY_PLAY_TYPE: Partial<Record<string, number>> = {
  [BasketballPlayTypes.FreeThrowMade]: 1,
  [BasketballPlayTypes.TwoPointMade]: 2,
  [BasketballPlayTypes.ThreePointMade]: 3,
};
const getPointsMade = ({ type = '' }: BasketballPlayRecord) => POINTS_BY_PLAY_TYPE[type] ?? 0;

interface PlayProps {
  play: BasketballPlayRecord;
}
const BasketballPlayLine = ({ play, last }: PlayProps & { last: boolean }) => {
  const pointsMade = getPointsMade(play);
  return (
    <ThemedView borderColorRef="outlineVariant" style={[styles.line, last && styles.last]}>
      <PlayByPlayIcon play={play} />
      <PlayDescription bold={pointsMade > 0} description={play.description} clock={play.clock} />
      <PlayByPlayScore play={play} pointsMade={pointsMade} />
    </ThemedView>
  );
};

/** Logo of the team that made the play, or an icon for the end of a period. */
const PlayByPlayIcon = ({ play: { gameId, teamId, type, quarter } }: PlayProps) => {
  const teamLogo = useAppSelector((state) => selectBasketballGameTeamPictureUrl(state, gameId, teamId));
  return (
    <View style={styles.icon}>
      {type === BasketballPlayTypes.EndPeriod ? (
        <EndOfPeriodIcon quarter={quarter} />
      ) : (
        !!teamLogo && <TeamImage source={teamLogo} length={24} />
      )}
    </View>
  );
};

const PlayByPlayScore = ({ play, pointsMade }: PlayProps & { pointsMade: number }) => {
  const { homeScore = 0, awayScore = 0 } = play;
  return (
    <View style={styles.score}>
      <ThemedView backgroundColorRef={pointsMade ? 'black' : 'transparent'} style={styles.scores}>
        <Score score={homeScore} isEmphasized={homeScore >= awayScore} onBlack={pointsMade > 0} />
        <Label colorRef="onSurfaceVariant" forceDark={pointsMade > 0}>
          -
        </Label>
        <Score score={awayScore} isEmphasized={awayScore >= homeScore} onBlack={pointsMade > 0} />
      </ThemedView>
      {pointsMade > 0 && (
        <ThemedView backgroundColorRef="qualityScaleVeryGoodQualityContainerDimFixed" style={styles.made}>
          <Label size="small" colorRef="qualityScaleVeryGoodOnDimQualityContainerFixed">
            {`+${pointsMade}`}
          </Label>
        </ThemedView>
      )}
    </View>
  );
};

const Score = ({ score, isEmphasized, onBlack }: { score: number; isEmphasized: boolean; onBlack: boolean }) => (
  <Label
    size="small"
    colorRef={isEmphasized ? 'onSurface' : 'onSurfaceVariant'}
    forceDark={onBlack}
    style={isEmphasized && styles.leading}
  >
    {score}
  </Label>
);

/** SVG paths of a clock icon: the outline, and the filled part by the number of finished quarters. */
const CLOCK_OUTLINE_PATH =
  'M9 .67a8.33 8.33 0 1 0 0 16.66A8.33 8.33 0 0 0 9 .67zm0 1.66a6.67 6.67 0 1 1 0 13.34A6.67 6.67 0 0 1 9 2.33z';
const CLOCK_FILL_PATHS: Partial<Record<number, string>> = {
  1: 'M9 9V2.33A6.67 6.67 0 0 1 15.67 9z',
  2: 'M9 2.33a6.67 6.67 0 0 1 0 13.34z',
  3: 'M9 9V2.33A6.67 6.67 0 1 1 2.33 9z',
};
const WHISTLE_PATH =
  'M4 7.5h18.5v3.2l-5.6.9a5.6 5.6 0 1 1-10.9-1.6A3 3 0 1 1 4 7.5zm.2 1.5a1.5 1.5 0 1 0 1.3 2.2V9zM11.5 11a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM11.2.5h1.6v4h-1.6zM6.2 2l1.3-1 2.2 3.2-1.3 1zM17.8 2l-1.3-1-2.2 3.2 1.3 1z';

/** A clock face for the end of the first three quarters, and a whistle for the fourth. */
const EndOfPeriodIcon = ({ quarter = 0 }: { quarter?: number }) => {
  const color = useThemeColor('onSurface');
  const clockFillPath = CLOCK_FILL_PATHS[quarter];
  if (clockFillPath) {
    return (
      <Svg width={18} height={18}>
        <Path d={CLOCK_OUTLINE_PATH + clockFillPath} fill={color} fillRule="evenodd" />
      </Svg>
    );
  }
  return quarter === 4 ? (
    <Svg width={23} height={19}>
      <Path d={WHISTLE_PATH} fill={color} fillRule="evenodd" />
    </Svg>
  ) : null;
};

const styles = StyleSheet.create({
  plays: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  // Tall enough for the longest description, so that new plays don't change the row's height and move the box score.
  line: { alignItems: 'center', borderBottomWidth: 1, flexDirection: 'row', minHeight: 60, padding: SPACING.s },
  last: { borderBottomWidth: 0 },
  icon: { alignItems: 'center', height: 24, justifyContent: 'center', width: 24 },
  score: { borderRadius: BORDER_RADIUS['extra-small'], overflow: 'hidden', width: 50 },
  scores: { alignItems: 'center', flexDirection: 'row', gap: 1, height: 18, justifyContent: 'center' },
  made: { alignItems: 'center', height: 15, justifyContent: 'center' },
  leading: { fontFamily: fonts.families.interBold },
});
