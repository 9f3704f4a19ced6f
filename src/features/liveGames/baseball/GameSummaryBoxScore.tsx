import { StyleSheet, View } from 'react-native';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { InningRecord } from '@/records/games';
import { selectLiveBaseballGameDetailsById } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import { calculateInningsSum } from './innings';

type TeamSide = 'away' | 'home';
const REGULAR_INNINGS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const NO_INNINGS: InningRecord[] = [];

/** Both teams' runs per inning, with their total runs, hits and errors. */
export const GameSummaryBoxScore = ({ gameId }: { gameId: string }) => {
  const gameDetails = useAppSelector((state) => selectLiveBaseballGameDetailsById(state, gameId));
  const currentInning = gameDetails?.LiveDetails?.inning ?? 0;
  const innings = gameDetails?.InningDetails ?? NO_INNINGS;
  return (
    <View style={styles.table}>
      <ThemedView style={styles.innings}>
        <BoxScoreStatsLine currentInning={currentInning} />
        <BoxScoreStatsLine
          side="away"
          currentInning={currentInning}
          innings={innings}
          teamLogo={gameDetails?.away_team_logo}
        />
        <BoxScoreStatsLine
          side="home"
          currentInning={currentInning}
          innings={innings}
          teamLogo={gameDetails?.home_team_logo}
        />
      </ThemedView>
      <ThemedView style={styles.totals}>
        <BoxScoreSecondaryStatsLine innings={innings} />
        <BoxScoreSecondaryStatsLine side="away" innings={innings} />
        <BoxScoreSecondaryStatsLine side="home" innings={innings} />
      </ThemedView>
    </View>
  );
};

interface BoxScoreLineProps {
  /** `undefined` in the header row. */
  side?: TeamSide;
  innings?: readonly InningRecord[];
}
const getLineStyle = (side?: TeamSide) => [styles.line, side === 'home' && styles.last];

const BoxScoreStatsLine = ({
  side,
  innings = NO_INNINGS,
  currentInning,
  teamLogo,
}: BoxScoreLineProps & { currentInning: number; teamLogo?: string }) => (
  <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={getLineStyle(side)}>
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.team}>
      {!!teamLogo && <TeamImage source={teamLogo} length={24} />}
    </ThemedView>
    {REGULAR_INNINGS.map((inning) => (
      <BoxScoreStat
        key={inning}
        value={side ? innings[inning - 1]?.[side]?.runs : inning}
        isCurrentInning={inning === currentInning}
        isLast={inning === REGULAR_INNINGS.length}
      />
    ))}
  </ThemedView>
);

const BoxScoreSecondaryStatsLine = ({ side, innings = NO_INNINGS }: BoxScoreLineProps) => {
  const { runs, hits, errors } = side ? calculateInningsSum(innings, side) : { runs: 'R', hits: 'H', errors: 'E' };
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={getLineStyle(side)}>
      <BoxScoreStat value={runs} isResult={!!side} />
      <BoxScoreStat value={hits} />
      <BoxScoreStat isLast value={errors} />
    </ThemedView>
  );
};

interface BoxScoreStatProps {
  value?: number | string;
  isCurrentInning?: boolean;
  /** Whether the value is the team's total runs, which are highlighted. */
  isResult?: boolean;
  isLast?: boolean;
}
const BoxScoreStat = ({ value, isCurrentInning = false, isResult = false, isLast = false }: BoxScoreStatProps) => {
  const getColor = () => {
    if (isCurrentInning) return 'liveOnSurface';
    return isResult ? 'onSurface' : 'onSurfaceVariant';
  };
  return (
    <ThemedView
      backgroundColorRef={isCurrentInning ? 'transparentInverseSurfaceLow' : 'transparent'}
      borderColorRef="outlineVariant"
      style={[styles.cell, isLast && styles.lastCell]}
    >
      <Label colorRef={getColor()} {...singleLine}>
        {value}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  table: { flexDirection: 'row', justifyContent: 'space-between' },
  innings: { borderRadius: BORDER_RADIUS.small, flexShrink: 1, overflow: 'hidden' },
  totals: { borderRadius: BORDER_RADIUS.small, overflow: 'hidden' },
  line: { borderBottomWidth: 1, flexDirection: 'row', height: 32 },
  last: { borderBottomWidth: 0 },
  team: { alignItems: 'center', borderRightWidth: 1, flexShrink: 1, justifyContent: 'center', minWidth: 26, width: 46 },
  cell: { alignItems: 'center', borderRightWidth: 1, justifyContent: 'center', width: 24 },
  lastCell: { borderRightWidth: 0 },
});
