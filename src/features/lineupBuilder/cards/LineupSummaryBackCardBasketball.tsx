import { StyleSheet, View } from 'react-native';
import { SMALL_LINEUP_CARD_HEIGHT, SMALL_LINEUP_CARD_WIDTH } from '@/features/lineupBuilder/lineupSummarySizes';
import { AllProjectedGames } from '@/features/lineupBuilder/players/AllProjectedGames';
import { Range } from '@/features/lineupBuilder/players/Range';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Label } from '@/kit/text/Label';
import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import { selectPowerAdjustedEnabled } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { LineupSummaryMainStats, MVPIndicator } from './BasketballCardStats';
import { LineupCardFace, type LineupCardProps } from './LineupCardFace';

interface LineupSummaryBackCardBasketballProps extends Omit<LineupCardProps, 'playerPictureWidth'> {
  player: BasketballCandidateRecord;
  isMVP: boolean;
}

/** The back of a basketball card, with the player's possible range of scores and each projected game. */
export const LineupSummaryBackCardBasketball = ({
  player: candidate,
  isMVP,
  ...faceProps
}: LineupSummaryBackCardBasketballProps) => {
  const { card, player, projections, team } = candidate;
  const t = useT();
  const mvpColor = useThemeColor('costLinearStartFixed');
  const power = useAppSelector(selectPowerAdjustedEnabled) ? Number(card.Power ?? 1) : 1;
  const isTall = faceProps.lineupCardHeight > SMALL_LINEUP_CARD_HEIGHT;
  const paddingStyle = faceProps.lineupCardWidth > SMALL_LINEUP_CARD_WIDTH && styles.padded;

  const renderRange = (titleKeys: readonly ('dwn' | 'up' | 'flr' | 'ceil')[], ...bounds: (number | undefined)[]) => {
    const [lowerBound, upperBound] = bounds.map((bound) => (bound === undefined ? undefined : bound * power));
    return (
      <View style={styles.range}>
        <Label size="small" colorRef="onSurfaceVariant">
          {titleKeys.map((titleKey) => t(`lineupBuilder.selection.legendTitle.${titleKey}`)).join(' - ')}
        </Label>
        <Range lowerBound={lowerBound} upperBound={upperBound} />
      </View>
    );
  };
  return (
    <LineupCardFace isBack {...faceProps} borderColor={isMVP ? mvpColor : undefined}>
      {isMVP && <MVPIndicator isSmall />}
      <Label style={styles.name} {...singleLineCropped}>
        {player.DisplayName}
      </Label>
      <View style={[styles.figures, paddingStyle]}>
        <LineupSummaryMainStats player={candidate} lineupCardWidth={faceProps.lineupCardWidth} />
        <View style={{ gap: isTall ? SPACING.s : SPACING.xxxs }}>
          {renderRange(['dwn', 'up'], candidate.downside, candidate.upside)}
          {renderRange(['flr', 'ceil'], candidate.floor, candidate.ceiling)}
        </View>
      </View>
      <View style={[styles.games, paddingStyle, isTall && styles.tall]}>
        <AllProjectedGames
          isColumn
          displayMinutesAndScore
          smallColumn={faceProps.lineupCardHeight < SMALL_LINEUP_CARD_HEIGHT}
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
