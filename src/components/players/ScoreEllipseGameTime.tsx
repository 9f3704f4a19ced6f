import { StyleSheet } from 'react-native';
import { hoursAndMinutes } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useIsToday } from '@/hooks/useIsToday';
import { Label } from '@/kit/text/Label';
import { fonts } from '@/theme/fonts';

interface ScoreEllipseGameTimeProps {
  gameTime?: string;
  gameHasStarted: boolean;
}

/** The time of a game today, or the day of any other game. Renders nothing once the game has started. */
export const ScoreEllipseGameTime = ({ gameTime, gameHasStarted }: ScoreEllipseGameTimeProps) => {
  const getLocalizedDate = useGetLocalizedDate();
  const isToday = useIsToday(gameHasStarted ? undefined : gameTime);
  if (!gameTime || gameHasStarted) return null;
  return (
    <Label size="large" colorRef="onSurfaceVariant" style={styles.time}>
      {isToday ? getLocalizedDate(gameTime, hoursAndMinutes) : getLocalizedDate(gameTime, 'E d').toUpperCase()}
    </Label>
  );
};

const styles = StyleSheet.create({ time: { fontSize: fonts.sizes.xxs } });
