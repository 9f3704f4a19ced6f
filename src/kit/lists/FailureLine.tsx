import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { Answer, type Asked } from './Answer';

interface FailureLineProps {
  /** What all rows lack, such as their odds. */
  name: string;
  request: Asked<unknown>;
}

/** Above a list that is there while something in its rows could not be had: another try for all of them. */
export const FailureLine = ({ name, request }: FailureLineProps) => {
  const translate = useTranslate();
  if (!request.isError) return null;
  return (
    <View style={styles.line}>
      <Label colorRef="onSurfaceVariant" style={styles.text}>
        {`${upperFirst(name)}: ${translate('filters.error')}`}
      </Label>
      <Answer small to={{ ...request, currentData: undefined }} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, paddingBottom: SPACING.s },
  text: { flex: 1 },
});
