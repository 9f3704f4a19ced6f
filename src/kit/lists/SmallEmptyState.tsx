import { StyleSheet, View } from 'react-native';
import { Illustration, type IllustrationName } from '@/kit/images/Illustration';
import { Body } from '@/kit/text/Body';
import { useKeyboardHeight } from '@/platform/keyboardHeight';
import { EMPTY_STATE_MARGIN_TOP, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

export interface SmallEmptyStateProps {
  /** What stands above the text; a card, unless another is named. */
  icon?: Uncapitalize<IllustrationName>;
  text: string;
  subText?: string;
  withMarginTop?: boolean;
}

/** Where a list or a screen has nothing to show. The keyboard of a search leaves room for the words alone. */
export const SmallEmptyState = ({ icon = 'vexaloCard', text, subText, withMarginTop = true }: SmallEmptyStateProps) => {
  const isWhole = !useKeyboardHeight();
  return (
    <View style={[styles.column, withMarginTop && isWhole && styles.withMarginTop]}>
      {isWhole && <Illustration name={upperFirst(icon) as IllustrationName} />}
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {text}
      </Body>
      {!!subText && (
        <Body size="small" colorRef="onSurfaceVariant" style={styles.subText}>
          {subText}
        </Body>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: SPACING.l, width: '100%' },
  withMarginTop: { marginTop: EMPTY_STATE_MARGIN_TOP },
  text: { marginTop: SPACING.m, textAlign: 'center' },
  subText: { marginTop: SPACING.s, textAlign: 'center' },
});
