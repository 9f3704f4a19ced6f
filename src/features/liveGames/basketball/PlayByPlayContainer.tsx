import { StyleSheet, View } from 'react-native';
import { BasketballPlayTypes } from '@/constants/liveEvents';
import { useWrite } from '@/hooks/useWrite';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballPlayRecord } from '@/records/basketballGames';
import { selectBasketballGameTeamPictureUrl, selectLastTenPlays } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { fonts } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { EndOfPeriodIcon } from './EndOfPeriodIcon';
import { GameSectionTitle } from './GameSectionTitle';
import { PlayDescription } from './PlayDescription';

/** The newest plays. */
export const PlayByPlayContainer = ({ gameId }: { gameId: string }) => {
  const write = useWrite();
  const plays = useAppSelector((state) => selectLastTenPlays(state, gameId));
  return plays.length ? (
    <View>
      <GameSectionTitle title={write('gameDetails.sections.playByPlay')} />
      <View style={styles.plays}>
        {plays.map((play, place) => (
          <BasketballPlayLine key={play.id} play={play} last={place === 9} />
        ))}
      </View>
    </View>
  ) : null;
};

const POINTS: Partial<Record<string, number>> = {
  [BasketballPlayTypes.FreeThrowMade]: 1,
  [BasketballPlayTypes.TwoPointMade]: 2,
  [BasketballPlayTypes.ThreePointMade]: 3,
};
const getPointsMade = ({ type = '' }: BasketballPlayRecord) => POINTS[type] ?? 0;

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

/** Whose play it was, or which period ended. */
const PlayByPlayIcon = ({ play: { gameId, teamId, type, quarter } }: PlayProps) => {
  const logo = useAppSelector((state) => selectBasketballGameTeamPictureUrl(state, gameId, teamId));
  return (
    <View style={styles.icon}>
      {type === BasketballPlayTypes.EndPeriod ? (
        <EndOfPeriodIcon quarter={quarter} />
      ) : (
        !!logo && <TeamImage source={logo} length={24} />
      )}
    </View>
  );
};

const PlayByPlayScore = ({ play, pointsMade }: PlayProps & { pointsMade: number }) => {
  const { homeScore = 0, awayScore = 0 } = play;
  return (
    <View style={styles.score}>
      <ThemedView backgroundColorRef={pointsMade ? 'black' : 'transparent'} style={styles.scores}>
        <Score score={homeScore} isLeading={homeScore >= awayScore} onBlack={pointsMade > 0} />
        <Label colorRef="onSurfaceVariant" forceDark={pointsMade > 0}>
          -
        </Label>
        <Score score={awayScore} isLeading={awayScore >= homeScore} onBlack={pointsMade > 0} />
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

const Score = ({ score, isLeading, onBlack }: { score: number; isLeading: boolean; onBlack: boolean }) => (
  <Label
    size="small"
    colorRef={isLeading ? 'onSurface' : 'onSurfaceVariant'}
    forceDark={onBlack}
    style={isLeading && styles.leading}
  >
    {score}
  </Label>
);

const styles = StyleSheet.create({
  plays: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  line: { alignItems: 'center', borderBottomWidth: 1, flexDirection: 'row', padding: SPACING.s },
  last: { borderBottomWidth: 0 },
  icon: { alignItems: 'center', height: 24, justifyContent: 'center', width: 24 },
  score: { borderRadius: BORDER_RADIUS['extra-small'], overflow: 'hidden', width: 50 },
  scores: { alignItems: 'center', flexDirection: 'row', gap: 1, height: 18, justifyContent: 'center' },
  made: { alignItems: 'center', height: 15, justifyContent: 'center' },
  leading: { fontFamily: fonts.families.interBold },
});
