import { StyleSheet, View } from 'react-native';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { useWrite } from '@/hooks/useWrite';
import { getPositionNameShort } from '@/i18n/positionNames';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/scales';

interface InlineRecentGamesRankingsProps {
  position?: string;
  /** 0 and -1 stand for no rank. Without one in his position, none is shown. */
  positionRanking?: number;
  overallRanking?: number;
}

/** A player's places among those of his position, and among all: "3rd MID, 45th Overall". */
export const InlineRecentGamesRankings = ({
  position,
  positionRanking,
  overallRanking = 0,
}: InlineRecentGamesRankingsProps) => {
  const write = useWrite();
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const getPlace = (ranking: number) => {
    if (positionRanking === undefined) return '';
    return ranking > 0 ? withOrdinalSuffix(ranking) : '-';
  };
  const shortName = getPositionNameShort(position).replaceAll('-', ' ').toUpperCase();
  const overall = write('playerPositions.overall');
  return (
    <View style={styles.row}>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.text} {...singleLine}>
        {write('playerPage.rankingsL15')}
      </Label>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.text} {...singleLine}>
        {`${getPlace(positionRanking ?? 0)} ${shortName}, ${getPlace(overallRanking)} ${overall}`}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between', padding: SPACING.m, width: '100%' },
  text: { flexShrink: 1 },
});
