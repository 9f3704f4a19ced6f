import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { useWrite } from '@/hooks/useWrite';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { GameFullOddsRecord } from '@/records/lineupBuilder';
import { singleLine } from '@/theme/fonts';
import { isVerySmallDevice, SPACING } from '@/theme/sizes';
import { getMatchupChance } from '@/utils/matchups';
import { roundAway } from '@/utils/numbers';
import type { ResultChances } from '@/utils/odds';

export interface MatchupWinRatioProps {
  hasNextGame: boolean;
  isNextGameHome: boolean;
  opposingTeamPictureUrl?: string | null;
  opposingTeamName?: string;
  /** Its place in the table; 0 when it is not known. */
  opposingTeamRank?: number;
  gameOdds?: ResultChances;
  playerOdds?: GameFullOddsRecord;
  /** The slot of the lineup that he would fill: it decides which chance is shown. */
  positionSelected?: LineupBuilderPlayerPositions;
  /** Without rank and chance. */
  small?: boolean;
}

/** A football player's next game: "vs. [logo] 3rd · 25% CS". On the narrowest phones the figures need the room of "vs." */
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
  const write = useWrite();
  const withOrdinalSuffix = useWithOrdinalSuffix();
  if (!hasNextGame) {
    return (
      <Label size="small" colorRef="onSurfaceVariant">
        {write('games.gamesCount.zero')}
      </Label>
    );
  }
  const { chance, of } = getMatchupChance({ gameOdds, playerOdds, isNextGameHome, positionSelected });
  const words = {
    cleanSheet: () => translate('lineupBuilder.moreStats.cs').toUpperCase(),
    threeGoals: () => translate('lineupBuilder.moreStats.gs'),
    win: () => write('lineupBuilder.selection.win'),
  };
  const figures = [withOrdinalSuffix(opposingTeamRank), chance && `${roundAway(chance)}% ${words[of]()}`];
  const told = figures.filter(Boolean).join(' · ');
  return (
    <View style={styles.row}>
      <HomeOrAway home={isNextGameHome} small={small} />
      {(small || !isVerySmallDevice) && (
        <Label size={small ? 'small' : 'medium'} colorRef="onSurfaceVariant">
          vs.
        </Label>
      )}
      <TeamImage source={opposingTeamPictureUrl} length={small ? 13 : 16} name={opposingTeamName} />
      {!small && opposingTeamRank !== undefined && !!told && (
        <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.told}>
          {told}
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
  told: { flexShrink: 1 },
});
