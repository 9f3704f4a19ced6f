import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { getPositionName } from '@/i18n/positionNames';
import { hasText } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface PlayerPositionsProps {
  /** As the outside game lists him. */
  position?: string;
  /** Where he has played, as codes, the usual one first. Null leaves them out. */
  positionShortNames: readonly string[] | null;
}

export const PlayerPositions = ({ position, positionShortNames }: PlayerPositionsProps) => {
  const translate = useTranslate();
  const caption = (text: string) => (
    <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
      {text.toUpperCase()}
    </Label>
  );
  const [first, ...others] = (positionShortNames ?? []).map((code) => {
    const key = `playerFullPositionsMap.${code}`;
    return hasText(key) ? translate(key) : code;
  });
  return (
    <View collapsable={false} style={styles.column}>
      {positionShortNames && (
        <>
          {caption(translate('playerPage.inGamePosition'))}
          <Label style={styles.text}>
            {first}
            {others.length > 0 && (
              <Label size="small" colorRef="onSurfaceVariant">
                {['', ...others].join(' · ')}
              </Label>
            )}
          </Label>
        </>
      )}
      {caption(translate('playerPage.vexaloPosition'))}
      <Label style={styles.text}>{upperFirst(getPositionName(position))}</Label>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexShrink: 1, gap: SPACING.xxs, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
