import { StyleSheet, View } from 'react-native';
import { Illustration, type IllustrationName } from '@/kit/images/Illustration';
import { Body } from '@/kit/text/Body';
import { useKeyboardHeight } from '@/platform/keyboardHeight';
import { EMPTY_STATE_MARGIN_TOP, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

export interface SmallEmptyStateProps {
  /** Illustration above the text. By default, a card. */
  icon?: Uncapitalize<IllustrationName>;
  text: string;
  subText?: string;
  withMarginTop?: boolean;
}

/**
 * Illustration and text for an empty list or screen. While the keyboard is open, only the text is shown, because there
 * is no room for the illustration.
 */
export const SmallEmptyState = ({ icon = 'vexaloCard', text, subText, withMarginTop = true }: SmallEmptyStateProps) => {
  const isKeyboardHidden = !useKeyboardHeight();
  return (
    <View style={[styles.column, withMarginTop && isKeyboardHidden && styles.withMarginTop]}>
      {isKeyboardHidden && <Illustration name={upperFirst(icon) as IllustrationName} />}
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
