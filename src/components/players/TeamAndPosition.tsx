import { StyleSheet, View } from 'react-native';
import { FootballFullPosition, FootballPositions } from '@/constants/positions';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey } from '@/i18n/translate';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

export interface TeamAndPositionProps {
  mainPosition?: string;
  /** Only shown if it is a football position, and never for goalkeepers. */
  secondaryPosition?: string | null;
  clubPictureUrl?: string | null;
  verticalDisplay?: boolean;
}

const isFootballFullPosition = (position?: string | null): position is FootballFullPosition =>
  !!position && position in FootballFullPosition;

/** A player's club and positions, such as "FOR · LF". */
export const TeamAndPosition = ({
  mainPosition = '',
  secondaryPosition,
  clubPictureUrl,
  verticalDisplay = false,
}: TeamAndPositionProps) => {
  const translate = useTranslate();
  const positionKey = `playerPositionsShort.${mainPosition.toLowerCase()}`;
  const positions = [isTextKey(positionKey) ? translate(positionKey) : mainPosition];
  if (isFootballFullPosition(secondaryPosition) && mainPosition !== FootballPositions.Goalkeeper) {
    positions.push(translate(`playerFullPositionsShort.${secondaryPosition}`));
  }
  return (
    <View style={verticalDisplay ? styles.column : styles.row}>
      <TeamImage source={clubPictureUrl} length={16} />
      <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.positions}>
        {positions.filter(Boolean).join(' · ').toUpperCase()}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  column: { alignItems: 'flex-start', gap: SPACING.xxs },
  positions: { flexShrink: 1 },
});
