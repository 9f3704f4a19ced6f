import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Label } from '@/kit/text/Label';
import { upperFirst } from '@/utils/upperFirst';

/** In place of a lineup that could not be loaded, on its dark ground. */
export const LineupSummaryError = ({ refetch }: { refetch: () => void }) => {
  const translate = useTranslate();
  return (
    <View style={styles.error}>
      <Label role="alert" size="large" colorRef="white" style={styles.text}>
        {upperFirst(translate('lineupBuilder.summary.errorTitle'))}
      </Label>
      <Label colorRef="white" style={styles.text}>
        {upperFirst(translate('lineupBuilder.summary.errorSubTitle'))}
      </Label>
      <FilledButton secondary autoWidth title={upperFirst(translate('buttons.retry'))} onPress={refetch} />
    </View>
  );
};

const styles = StyleSheet.create({
  error: { alignSelf: 'center', justifyContent: 'space-between', minHeight: 150, width: '50%' },
  text: { textAlign: 'center' },
});
