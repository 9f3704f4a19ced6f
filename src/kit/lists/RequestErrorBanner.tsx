import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { RequestResult, type RequestState } from './RequestResult';

interface RequestErrorBannerProps {
  /** Name of the data that the request loads, such as "odds". */
  name: string;
  request: RequestState<unknown>;
}

/** Error message with a retry button, shown above a list if part of the data in its rows failed to load. */
export const RequestErrorBanner = ({ name, request }: RequestErrorBannerProps) => {
  const translate = useTranslate();
  if (!request.isError) return null;
  return (
    <View style={styles.line}>
      <Label colorRef="onSurfaceVariant" style={styles.text}>
        {`${upperFirst(name)}: ${translate('filters.error')}`}
      </Label>
      {/* Cached data is left out, because `RequestResult` would render nothing instead of the retry button. */}
      <RequestResult small request={{ ...request, currentData: undefined }} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, paddingBottom: SPACING.s },
  text: { flex: 1 },
});
