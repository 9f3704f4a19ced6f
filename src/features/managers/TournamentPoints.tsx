import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';

interface TournamentPointsProps {
  hasLineup: boolean;
  // Either may come as text.
  score?: number | string;
  /** Of the cards that have still to play; absent in basketball. */
  powerLeft?: number | string;
}

export const TournamentPoints = ({ hasLineup, score = 0, powerLeft = 0 }: TournamentPointsProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.column}>
      {hasLineup ? (
        <Label size="large">{`${localizeNumber(Number(score), 2)} pts`}</Label>
      ) : (
        <Label colorRef="onSurfaceVariant" style={styles.none}>
          {write('gwCenter.managers.noLineupForTournament')}
        </Label>
      )}
      {hasLineup && Number(powerLeft) > 0 && (
        <Label colorRef="onSurfaceVariant">
          {`${localizeNumber(Number(powerLeft), 2, 2)}x ${translate('gwCenter.lineups.left')}`}
        </Label>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' }, none: { textAlign: 'right' } });
