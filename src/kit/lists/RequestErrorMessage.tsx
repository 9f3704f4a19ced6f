import { StyleSheet, View } from 'react-native';
import { useScreenReaderAnnouncement } from '@/hooks/useScreenReaderAnnouncement';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { TextButton } from '@/kit/buttons/TextButton';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';

/** Error message with a retry button, shown instead of content that failed to load. */
export const RequestErrorMessage = ({ onRetry, small = false }: { onRetry: () => void; small?: boolean }) => {
  const translate = useTranslate();
  const t = useT();
  const text = translate('filters.error');
  useScreenReaderAnnouncement(text);
  if (small) return <TextButton primary small autoWidth title={t('buttons.retry')} onPress={onRetry} />;
  return (
    <View style={styles.column}>
      <Body role="alert" colorRef="onSurfaceVariant" style={styles.text}>
        {text}
      </Body>
      <FilledButton neutral autoWidth title={t('buttons.retry')} onPress={onRetry} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.l, paddingHorizontal: SPACING.l, paddingVertical: SPACING.xxl },
  text: { textAlign: 'center' },
});
