import { StyleSheet } from 'react-native';
import { SCORES_SCALES } from '@/constants/scoreScales';
import type { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { getTextColorRefBrightFixedFromScoreScale } from '@/theme/statColors';

interface ScoreEllipsePlayerScoreProps {
  score: number;
  sport: Sports;
  power: number;
  small: boolean;
  hasPlayed: boolean;
  onBench: boolean;
  outOfGameSheet: boolean;
  dnp: boolean;
}

export const ScoreEllipsePlayerScore = ({
  score,
  sport,
  power,
  small,
  hasPlayed,
  onBench,
  outOfGameSheet,
  dnp,
}: ScoreEllipsePlayerScoreProps) => {
  const localizeNumber = useLocalizeNumber();
  const translate = useTranslate();
  const getStatusText = () => {
    if (onBench) return translate('playingStatus.sub');
    if (outOfGameSheet) return translate('playingStatus.out');
    return dnp ? translate('playingStatus.dnp') : '0';
  };
  const hasScore = hasPlayed && !dnp;
  return (
    <Label
      size={small ? 'small' : 'large'}
      colorRef={hasScore ? getTextColorRefBrightFixedFromScoreScale(score, SCORES_SCALES[sport]) : 'onSurfaceVariant'}
      style={styles.score}
    >
      {hasScore ? localizeNumber(score * (power || 1), small ? 0 : 1, 0) : getStatusText()}
    </Label>
  );
};

const styles = StyleSheet.create({ score: { textAlign: 'center' } });
