import { StyleSheet, View } from 'react-native';
import { SMALL_LINEUP_CARD_HEIGHT, SMALL_LINEUP_CARD_WIDTH } from '@/features/lineupBuilder/lineupSummarySizes';
import { AllProjectedGames } from '@/features/lineupBuilder/players/AllProjectedGames';
import { Range } from '@/features/lineupBuilder/players/Range';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import { selectPowerAdjustedEnabled } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { LineupSummaryMainStats, MVPIndicator } from './BasketballFigures';
import { LineupCardFace, type LineupCardProps } from './LineupCardFace';

interface LineupSummaryBackCardBasketballProps extends Omit<LineupCardProps, 'playerPictureWidth'> {
  player: BasketballCandidateRecord;
  isMVP: boolean;
}

/** The back of a basketball card: how far a score may lie from what is expected, and the games one by one. */
export const LineupSummaryBackCardBasketball = ({
  player: entry,
  isMVP,
  ...face
}: LineupSummaryBackCardBasketballProps) => {
  const { card, player, projections, team } = entry;
  const write = useWrite();
  const mvpColor = useThemeColor('costLinearStartFixed');
  const power = useAppSelector(selectPowerAdjustedEnabled) ? Number(card.Power ?? 1) : 1;
  const isTall = face.lineupCardHeight > SMALL_LINEUP_CARD_HEIGHT;
  const padding = face.lineupCardWidth > SMALL_LINEUP_CARD_WIDTH && styles.padded;

  const range = (names: readonly ('dwn' | 'up' | 'flr' | 'ceil')[], ...ends: (number | undefined)[]) => {
    const [value1, value2] = ends.map((end) => (end === undefined ? undefined : end * power));
    return (
      <View style={styles.range}>
        <Label size="small" colorRef="onSurfaceVariant">
          {names.map((name) => write(`lineupBuilder.selection.legendTitle.${name}`)).join(' - ')}
        </Label>
        <Range value1={value1} value2={value2} />
      </View>
    );
  };
  return (
    <LineupCardFace isBack {...face} borderColor={isMVP ? mvpColor : undefined}>
      {isMVP && <MVPIndicator isSmall />}
      <Label style={styles.name} {...singleLineCropped}>
        {player.DisplayName}
      </Label>
      <View style={[styles.figures, padding]}>
        <LineupSummaryMainStats player={entry} lineupCardWidth={face.lineupCardWidth} />
        <View style={{ gap: isTall ? SPACING.s : SPACING.xxxs }}>
          {range(['dwn', 'up'], entry.downside, entry.upside)}
          {range(['flr', 'ceil'], entry.floor, entry.ceiling)}
        </View>
      </View>
      <View style={[styles.games, padding, isTall && styles.tall]}>
        <AllProjectedGames
          isColumn
          displayMinutesAndScore
          smallColumn={face.lineupCardHeight < SMALL_LINEUP_CARD_HEIGHT}
          smallItems={!isTall && (projections?.length ?? 0) > 2}
          projections={projections}
          playerTeam={team}
          cardPower={card.Power}
        />
      </View>
    </LineupCardFace>
  );
};

const styles = StyleSheet.create({
  name: { marginTop: SPACING.m, paddingHorizontal: SPACING.xxs, textAlign: 'center' },
  padded: { paddingHorizontal: SPACING.xxs },
  figures: { alignItems: 'center', flex: 1, justifyContent: 'space-evenly' },
  range: { alignItems: 'center' },
  games: { alignItems: 'center', flex: 0.9 },
  tall: { paddingTop: SPACING.xxxs },
});
