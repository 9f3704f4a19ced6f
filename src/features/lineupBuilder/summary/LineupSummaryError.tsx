import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Label } from '@/kit/text/Label';
import { upperFirst } from '@/utils/upperFirst';

/** In place of a lineup that could not be loaded. */
export const LineupSummaryError = ({ refetch }: { refetch: () => void }) => {
  const translate = useTranslate();
  const title = upperFirst(translate('lineupBuilder.summary.errorTitle'));
  useAnnouncement(title);
  return (
    <View style={styles.column}>
      <Label role="alert" size="large" colorRef="white" style={styles.text}>
        {title}
      </Label>
      <Label colorRef="white" style={styles.text}>
        {upperFirst(translate('lineupBuilder.summary.errorSubTitle'))}
      </Label>
      <FilledButton secondary autoWidth title={upperFirst(translate('buttons.retry'))} onPress={refetch} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', height: 150, justifyContent: 'space-between', width: '50%' },
  text: { textAlign: 'center' },
});
