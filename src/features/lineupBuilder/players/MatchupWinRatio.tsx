import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { GameFullOddsRecord } from '@/records/lineupBuilder';
import { singleLine } from '@/theme/fonts';
import { isVerySmallDevice, SPACING } from '@/theme/sizes';
import { getMatchupChance } from '@/utils/matchups';
import { roundHalfAwayFromZero } from '@/utils/numbers';
import type { ResultChances } from '@/utils/odds';

export interface MatchupWinRatioProps {
  hasNextGame: boolean;
  isNextGameHome: boolean;
  opposingTeamPictureUrl?: string | null;
  opposingTeamName?: string;
  /** Rank in the league table, or 0 if unknown. */
  opposingTeamRank?: number;
  gameOdds?: ResultChances;
  playerOdds?: GameFullOddsRecord;
  /** The lineup position to fill, which determines the probability shown. */
  positionSelected?: LineupBuilderPlayerPositions;
  /** Whether to make the matchup smaller and omit the rank and the probability. */
  small?: boolean;
}

/**
 * A football player's next matchup, such as "vs. [logo] 3rd · 25% CS". On very small devices, "vs." is omitted to make
 * room for the stats.
 */
export const MatchupWinRatio = ({
  hasNextGame,
  isNextGameHome,
  opposingTeamPictureUrl,
  opposingTeamName,
  opposingTeamRank,
  gameOdds,
  playerOdds,
  positionSelected,
  small = false,
}: MatchupWinRatioProps) => {
  const translate = useTranslate();
  const t = useT();
  const addOrdinalSuffix = useWithOrdinalSuffix();
  if (!hasNextGame) {
    return (
      <Label size="small" colorRef="onSurfaceVariant">
        {t('games.gamesCount.zero')}
      </Label>
    );
  }
  const { chance, of } = getMatchupChance({ gameOdds, playerOdds, isNextGameHome, positionSelected });
  const labelGetters = {
    cleanSheet: () => translate('lineupBuilder.moreStats.cs').toUpperCase(),
    threeGoals: () => translate('lineupBuilder.moreStats.gs'),
    win: () => t('lineupBuilder.selection.win'),
  };
  const stats = [
    addOrdinalSuffix(opposingTeamRank),
    chance && `${roundHalfAwayFromZero(chance)}% ${labelGetters[of]()}`,
  ];
  const statsText = stats.filter(Boolean).join(' · ');
  return (
    <View style={styles.row}>
      <HomeOrAway home={isNextGameHome} small={small} />
      {(small || !isVerySmallDevice) && (
        <Label size={small ? 'small' : 'medium'} colorRef="onSurfaceVariant">
          vs.
        </Label>
      )}
      <TeamImage source={opposingTeamPictureUrl} length={small ? 13 : 16} name={opposingTeamName} />
      {!small && opposingTeamRank !== undefined && !!statsText && (
        <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.stats}>
          {statsText}
        </Label>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexShrink: 1,
    gap: SPACING.xxs,
    height: '100%',
    justifyContent: 'center',
  },
  stats: { flexShrink: 1 },
});
