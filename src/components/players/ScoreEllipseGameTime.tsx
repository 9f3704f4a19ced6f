import { isToday } from 'date-fns/isToday';
import { StyleSheet } from 'react-native';
import { hoursAndMinutes } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { Label } from '@/kit/text/Label';
import { fonts } from '@/theme/fonts';

interface ScoreEllipseGameTimeProps {
  gameTime?: string;
  gameHasStarted: boolean;
}

/** The time of a game today, the day of any other. */
export const ScoreEllipseGameTime = ({ gameTime, gameHasStarted }: ScoreEllipseGameTimeProps) => {
  const getLocalizedDate = useGetLocalizedDate();
  if (!gameTime || gameHasStarted) return null;
  return (
    <Label size="large" colorRef="onSurfaceVariant" style={styles.time}>
      {isToday(gameTime)
        ? getLocalizedDate(gameTime, hoursAndMinutes)
        : getLocalizedDate(gameTime, 'E d').toUpperCase()}
    </Label>
  );
};

const styles = StyleSheet.create({ time: { fontSize: fonts.sizes.xxs } });
