import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { MomentumBars } from '@/components/games/MomentumBars';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballGameWithLineupsRecord } from '@/records/liveGames';
import { selectAwayTeamBarMomentum, selectHomeTeamBarMomentum } from '@/store/liveGames/momentumSelectors';
import { getFootballGameMomentum } from '@/store/liveGames/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WIDTH_WITH_DOUBLE_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { MatchSection } from './MatchSection';
import { AWAY_COLOR, HOME_COLOR } from './teamColors';

const CHART_HEIGHT = 190;
/** Number of five-minute intervals in a game, including added time. */
const GAME_INTERVAL_COUNT = 20;

/** Shows both teams' performance in five-minute intervals, the home team above the line and the away team below. */
export const GameMomentum = ({ game }: { game: FootballGameWithLineupsRecord }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { gameId, homeTeam, awayTeam } = game;
  const homeBars = useAppSelector((state) => selectHomeTeamBarMomentum(state, gameId, homeTeam.TeamId));
  const awayBars = useAppSelector((state) => selectAwayTeamBarMomentum(state, gameId, awayTeam.TeamId));
  const hasFailed = useAppSelector((state) => state.LiveFootballMomentum.failed[gameId]);
  if (!homeBars.length || !awayBars.length) {
    if (!hasFailed) return null;
    return (
      <MatchSection title="gameDetails.sections.momentum">
        <RequestErrorMessage small onRetry={() => void dispatch(getFootballGameMomentum(gameId))} />
      </MatchSection>
    );
  }
  return (
    <MatchSection title="gameDetails.sections.momentum">
      <MomentumBars
        bars={[
          ...homeBars.map((bar) => ({ ...bar, colorRef: HOME_COLOR })),
          ...awayBars.map((bar) => ({ ...bar, colorRef: AWAY_COLOR })),
        ]}
        lastMin={5 * (Math.max(homeBars.length, GAME_INTERVAL_COUNT) - 1)}
        width={WIDTH_WITH_DOUBLE_PADDING}
        height={CHART_HEIGHT}
      />
      <View style={styles.row}>
        <TimeLabel text="0'" />
        <DashedLine />
        <TimeLabel text="HT" />
        <DashedLine />
        <TimeLabel text="FT" />
      </View>
      <View style={[styles.row, styles.footer]}>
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
    </MatchSection>
  );
};

const TimeLabel = ({ text }: { text: string }) => (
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
  footer: { justifyContent: 'space-between', marginTop: SPACING.m },
  line: { flex: 1 },
  swatch: { borderRadius: BORDER_RADIUS.fullCircle, height: 12, width: 32 },
});
