import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { MomentumBars } from '@/components/games/MomentumBars';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FullGameRecord } from '@/records/liveGames';
import { selectAwayTeamBarMomentum, selectHomeTeamBarMomentum } from '@/store/liveGames/momentumSelectors';
import { getFootballGameMomentum } from '@/store/liveGames/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WIDTH_WITH_DOUBLE_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { Section } from './Section';
import { AWAY_COLOR, HOME_COLOR } from './teamColors';

const HEIGHT = 190;
/** Both halves, with the added time of each. */
const WHOLE_GAME = 20;

/** Which team had the better of each five minutes: the home team above the line, the other below it. */
export const GameMomentum = ({ game }: { game: FullGameRecord }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { gameId, homeTeam, awayTeam } = game;
  const home = useAppSelector((state) => selectHomeTeamBarMomentum(state, gameId, homeTeam.TeamId));
  const away = useAppSelector((state) => selectAwayTeamBarMomentum(state, gameId, awayTeam.TeamId));
  const hasFailed = useAppSelector((state) => state.LiveFootballMomentum.failed[gameId]);
  if (!home.length || !away.length) {
    if (!hasFailed) return null;
    return (
      <Section title="gameDetails.sections.momentum">
        <RequestFailure small onRetry={() => void dispatch(getFootballGameMomentum(gameId))} />
      </Section>
    );
  }
  return (
    <Section title="gameDetails.sections.momentum">
      <MomentumBars
        bars={[
          ...home.map((bar) => ({ ...bar, colorRef: HOME_COLOR })),
          ...away.map((bar) => ({ ...bar, colorRef: AWAY_COLOR })),
        ]}
        lastMin={5 * (Math.max(home.length, WHOLE_GAME) - 1)}
        width={WIDTH_WITH_DOUBLE_PADDING}
        height={HEIGHT}
      />
      <View style={styles.row}>
        <Time text="0'" />
        <DashedLine />
        <Time text="HT" />
        <DashedLine />
        <Time text="FT" />
      </View>
      <View style={[styles.row, styles.foot]}>
        <View style={styles.row}>
          <TeamImage source={game.homeLogo} length={24} />
          <ThemedView backgroundColorRef={HOME_COLOR} style={styles.swatch} />
        </View>
        <Label size="small" colorRef="onSurfaceVariant">
          {translate('gameDetails.legend').toUpperCase()}
        </Label>
        <View style={styles.row}>
          <ThemedView backgroundColorRef={AWAY_COLOR} style={styles.swatch} />
          <TeamImage source={game.awayLogo} length={24} />
        </View>
      </View>
    </Section>
  );
};

const Time = ({ text }: { text: string }) => (
  <Body size="small" colorRef="onSurfaceVariant">
    {text}
  </Body>
);

const DashedLine = () => (
  <View style={styles.line}>
    <Svg width="100%" height={2}>
      <Line
        x1="0"
        x2="100%"
        y1="1"
        y2="1"
        stroke={useThemeColor('outlineVariant')}
        strokeWidth={2}
        strokeDasharray="10 2"
      />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  foot: { justifyContent: 'space-between', marginTop: SPACING.m },
  line: { flex: 1 },
  swatch: { borderRadius: BORDER_RADIUS.fullCircle, height: 12, width: 32 },
});
