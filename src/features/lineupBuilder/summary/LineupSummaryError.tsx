import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Label } from '@/kit/text/Label';

/** In place of a lineup that could not be loaded. */
export const LineupSummaryError = ({ refetch }: { refetch: () => void }) => {
  const write = useWrite();
  const title = write('lineupBuilder.summary.errorTitle');
  useAnnouncement(title);
  return (
    <View style={styles.column}>
      <Label role="alert" size="large" colorRef="white" style={styles.text}>
        {title}
      </Label>
      <Label colorRef="white" style={styles.text}>
        {write('lineupBuilder.summary.errorSubTitle')}
      </Label>
      <FilledButton secondary autoWidth title={write('buttons.retry')} onPress={refetch} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', height: 150, justifyContent: 'space-between', width: '50%' },
  text: { textAlign: 'center' },
});
