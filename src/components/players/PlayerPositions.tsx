import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { getPositionName } from '@/i18n/positionNames';
import { isTextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface PlayerPositionsProps {
  /** The player's position on Vexalo. */
  position?: string;
  /** Codes of the positions in which the player has played, the usual one first. `null` hides them. */
  positionShortNames: readonly string[] | null;
}

export const PlayerPositions = ({ position, positionShortNames }: PlayerPositionsProps) => {
  const translate = useTranslate();
  const renderCaption = (text: string) => (
    <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
      {text.toUpperCase()}
    </Label>
  );
  const [usualPosition, ...otherPositions] = (positionShortNames ?? []).map((code) => {
    const key = `playerFullPositionsMap.${code}`;
    return isTextKey(key) ? translate(key) : code;
  });
  return (
    <View collapsable={false} style={styles.column}>
      {positionShortNames && (
        <>
          {renderCaption(translate('playerPage.inGamePosition'))}
          <Label style={styles.text}>
            {usualPosition}
            {otherPositions.length > 0 && (
              <Label size="small" colorRef="onSurfaceVariant">
                {['', ...otherPositions].join(' · ')}
              </Label>
            )}
          </Label>
        </>
      )}
      {renderCaption(translate('playerPage.vexaloPosition'))}
      <Label style={styles.text}>{upperFirst(getPositionName(position))}</Label>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexShrink: 1, gap: SPACING.xxs, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
