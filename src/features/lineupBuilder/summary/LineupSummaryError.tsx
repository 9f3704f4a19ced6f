import { StyleSheet, View } from 'react-native';
import { useScreenReaderAnnouncement } from '@/hooks/useScreenReaderAnnouncement';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Label } from '@/kit/text/Label';

/** Shown instead of a lineup that failed to load. */
export const LineupSummaryError = ({ refetch }: { refetch: () => void }) => {
  const t = useT();
  const title = t('lineupBuilder.summary.errorTitle');
  useScreenReaderAnnouncement(title);
  return (
    <View style={styles.column}>
      <Label role="alert" size="large" colorRef="white" style={styles.text}>
        {title}
      </Label>
      <Label colorRef="white" style={styles.text}>
        {t('lineupBuilder.summary.errorSubTitle')}
      </Label>
      <FilledButton secondary autoWidth title={t('buttons.retry')} onPress={refetch} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', height: 150, justifyContent: 'space-between', width: '50%' },
  text: { textAlign: 'center' },
});
