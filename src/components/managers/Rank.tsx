import { View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { MEDALS } from '@/theme/icons/medals';

/** A medal for the first three places, "#4" for others. */
export const Rank = ({ rank }: { rank: number }) => {
  const text = `#${useLocalizeNumber()(rank, 0)}`;
  const medal = MEDALS[rank];
  return medal ? (
    <View accessible role="img" aria-label={text}>
      <Icon name={medal} />
    </View>
  ) : (
    <Label size="small" colorRef="onSurfaceVariant">
      {text}
    </Label>
  );
};
