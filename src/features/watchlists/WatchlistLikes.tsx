import { StyleSheet, View } from 'react-native';
import { useRoundBigIntegers } from '@/hooks/useRoundBigIntegers';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';

/** Number of managers who follow a watchlist. */
export const WatchlistLikes = ({ numberOfFollowers }: { numberOfFollowers: number }) => {
  const translate = useTranslate();
  const roundBigIntegers = useRoundBigIntegers();
  return (
    <View style={styles.row}>
      <Icon name="Favorite" colorRef="onSurfaceVariant" width={SMALL_ICON_WIDTH} />
      <Label
        size="large"
        colorRef="onSurfaceVariant"
        aria-label={translate('app.followers', { count: numberOfFollowers })}
      >
        {roundBigIntegers(numberOfFollowers)}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'flex-end' },
});
